import { unlessMissing } from '@/core/rest/unlessMissing';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
import type { QuestionTexts } from './QuestionModal';

interface Props {
  label: string;
  /** What is deleted, for those who don't see the row. */
  name: string;
  className?: string;
  texts: QuestionTexts;
  successMessage: string;
  onDelete: () => Promise<unknown>;
  /** Reads the list again. Also after a failure: it may have been deleted on another device, or all the same. */
  refresh: () => Promise<unknown>;
}

/** Asks before it deletes, and tells how that went. */
export function DeleteButton({ label, name, className, texts, successMessage, onDelete, refresh }: Props) {
  const remove = async () => {
    try {
      await onDelete().catch(unlessMissing);
      notifySuccess({ message: successMessage });
    } catch (failure) {
      notifyError({ message: failure });
    }
    await refresh();
  };
  return (
    <AskingButton
      text
      className={className}
      aria-label={`${label} ${name}`}
      question={{ title: texts.title(), text: texts.text(), confirm: texts.confirmBtn(), cancel: texts.cancelBtn() }}
      onConfirm={remove}
    >
      {label}
    </AskingButton>
  );
}
