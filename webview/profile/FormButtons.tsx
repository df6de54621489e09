import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { useIsFormSubmitting } from '@/ui-kit/forms/formState';
import { profileL10n } from './profileL10n';

interface Props {
  submitText?: string;
  cancelText?: string;
  /** Without it there is nothing to cancel. */
  onCancel?: () => unknown;
}

export function FormButtons({ submitText = profileL10n.saveBtn(), cancelText = profileL10n.cancelBtn(), onCancel }: Props) {
  const isSubmitting = useIsFormSubmitting();
  return (
    <ButtonRow>
      {onCancel && (
        <AsyncButton outlined className="cancel-btn" disabled={isSubmitting} onClick={onCancel}>
          {cancelText}
        </AsyncButton>
      )}
      <SubmitButton className="save-btn">{submitText}</SubmitButton>
    </ButtonRow>
  );
}
