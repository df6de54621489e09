import { useState } from 'react';
import { dispatch } from '@/core/global';
import { removeGuards } from '@/core/navigation';
import { mayHaveActed } from '@/core/rest';
import { useHistory } from '@/core/router';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { notifyError, notifySuccess, notifyWarning } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { refreshApprovalsCount } from '../../model/recipient';
import { cancelWorksheetById } from '../../services/worksheetServices';
import { worksheetL10n } from '../../texts/worksheetTexts';

const texts = worksheetL10n.worksheet.cancel;

/** Calls a whole batch back, after asking, and leads to the list of what is scheduled. */
export function CancelWorksheetButton({ id }: { id: number | string }) {
  const history = useHistory();
  const [isAsking, setAsking] = useState(false);

  const leave = () => {
    refreshApprovalsCount();
    // What was edited in the batch is pointless now.
    dispatch(removeGuards());
    history.push('/money-movement/transfers');
  };
  const cancel = async () => {
    try {
      await cancelWorksheetById(id);
    } catch (error) {
      if (!mayHaveActed(error)) {
        notifyError({ title: texts.error, message: error });
        return;
      }
      notifyWarning({ message: texts.lostAnswer });
      leave();
      return;
    }
    notifySuccess({ message: texts.success });
    leave();
  };

  return (
    <>
      <DangerButton text onClick={() => setAsking(true)}>
        {texts.btn}
      </DangerButton>
      <ConfirmModal
        className="cancel-worksheet"
        isOpen={isAsking}
        title={texts.title}
        text={texts.text}
        confirmText={texts.confirmBtn}
        cancelText={texts.cancelBtn}
        onConfirm={cancel}
        onClose={() => setAsking(false)}
      />
    </>
  );
}
