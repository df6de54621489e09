/*
 * Button row for a profile form, with a submit button and, if there is a cancel handler, a cancel
 * button before it. It reads the submitting state from the surrounding form, so it has to be
 * placed inside one.
 */
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { useIsFormSubmitting } from '@/ui-kit/forms/formState';
import { profileL10n } from './profileL10n';

interface Props {
  submitText?: string;
  /** While something that the submit needs is missing. */
  isSubmitDisabled?: boolean;
  cancelText?: string;
  /** Without it there is nothing to cancel. */
  onCancel?: () => unknown;
}

export function FormButtons(props: Props) {
  // The default texts apply when a prop is undefined, so a caller such as the address form can
  // pass nothing and get a plain save button.
  const { submitText = profileL10n.saveBtn(), isSubmitDisabled, cancelText = profileL10n.cancelBtn(), onCancel } = props;
  const isSubmitting = useIsFormSubmitting();
  return (
    <ButtonRow>
      {onCancel && (
        <AsyncButton outlined className="cancel-btn" disabled={isSubmitting} onClick={onCancel}>
          {cancelText}
        </AsyncButton>
      )}
      <SubmitButton className="save-btn" disabled={isSubmitDisabled}>
        {submitText}
      </SubmitButton>
    </ButtonRow>
  );
}
