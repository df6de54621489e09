import { translate } from '@/core/l10n';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { useChallenge } from '../ChallengeContext';
import { useCancelStep } from './useCancelStep';

interface ChallengeFormActionsProps {
  submitText: string;
  cancelText?: string;
  hideCancel?: boolean;
  /** The step is cancelled once this resolves, and stays when it rejects. */
  beforeCancel?(): Promise<unknown>;
  className?: string;
}

const atOnce = async () => {};

/** The buttons of a step: one submits the form around them, the other ends the sign-in. */
export function ChallengeFormActions({
  submitText,
  cancelText = translate('login.btn.cancel'),
  hideCancel = false,
  beforeCancel = atOnce,
  className,
}: ChallengeFormActionsProps) {
  const { isSubmitting } = useChallenge();
  return (
    <FormActions
      submitLabel={submitText}
      cancelLabel={hideCancel ? undefined : cancelText}
      onCancel={useCancelStep(beforeCancel)}
      isSubmitting={isSubmitting}
      className={className}
    />
  );
}
