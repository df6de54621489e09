/*
 * Lays out a cancel and a submit button in a centred row. It reads the submitting state from
 * Formik's context, so it must be drawn inside a Formik form.
 */
import { useFormikContext } from 'formik';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { cx, styleClass } from '@/ui-kit/style';

export interface ModalFormActionsProps {
  confirmText: string;
  cancelText: string;
  onCancel: () => void;
}

/**
 * Two buttons of 8rem and the gap need at least 16.75rem; in a narrower row the second one wraps.
 */
const row = styleClass({
  'display': 'flex',
  'flexWrap': 'wrap',
  'justifyContent': 'center',
  'gap': '0.75rem',
  'marginTop': '1.5rem',
  // As in the dialogs that only ask.
  '& > *': { minWidth: '8rem' },
});

/** The buttons of a dialog that holds a form. */
export function ModalFormActions({ confirmText, cancelText, onCancel }: ModalFormActionsProps) {
  // Cancel is disabled while a submit is running.
  const { isSubmitting } = useFormikContext();
  return (
    <div className={cx('velto-modal-form-actions', row)}>
      <OutlinedButton className="cancel-btn" disabled={isSubmitting} onClick={onCancel}>
        {cancelText}
      </OutlinedButton>
      <SubmitButton className="confirm-btn">{confirmText}</SubmitButton>
    </div>
  );
}
