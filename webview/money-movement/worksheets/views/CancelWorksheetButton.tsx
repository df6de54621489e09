import { dispatch } from '@/core/global';
import { removeGuards } from '@/core/navigation';
import { changingMoney } from '@/core/orders';
import { mayHaveActed } from '@/core/rest';
import { endPage, useHistory } from '@/core/router';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess, notifyWarning } from '@/ui-kit/notifications';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
import { refreshApprovalsCount } from '../../model/recipient';
import { cancelWorksheetById } from '../../services/worksheetServices';
import { worksheetL10n } from '../../texts/worksheetTexts';
import { worksheetPath } from '../page/worksheetAddress';

const texts = worksheetL10n.worksheet.cancel;

interface CancelWorksheetButtonProps {
  id: number | string;
  className?: string;
  /** Reads the batch again, when it may stand otherwise than shown. */
  onChanged?(): Promise<unknown>;
}

/** Calls a whole batch back, after asking, and leads to the list of what is scheduled. */
export function CancelWorksheetButton({ id, className, onChanged }: CancelWorksheetButtonProps) {
  const history = useHistory();
  const isShown = useIsShown();

  const leave = () => {
    refreshApprovalsCount();
    // The guards of another page keep what is typed there.
    if (!isShown()) return;
    // What was edited in the batch is pointless now.
    dispatch(removeGuards());
    endPage('/money-movement/transfers', history, worksheetPath(id));
  };
  const cancel = async () => {
    try {
      await changingMoney(cancelWorksheetById(id));
    } catch (error) {
      if (!mayHaveActed(error)) {
        notifyError({ title: texts.error, message: error });
        // Someone may have decided about it meanwhile.
        await onChanged?.();
        return false;
      }
      notifyWarning({ message: texts.lostAnswer });
      leave();
      return true;
    }
    notifySuccess({ message: texts.success });
    leave();
    return true;
  };

  return (
    <AskingButton
      danger
      text
      className={className}
      dialogClass="cancel-worksheet"
      question={{ title: texts.title, text: texts.text, confirm: texts.confirmBtn, cancel: texts.cancelBtn }}
      onConfirm={cancel}
    >
      {texts.btn}
    </AskingButton>
  );
}
