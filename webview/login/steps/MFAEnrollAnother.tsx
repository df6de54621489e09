import { useState } from 'react';
import { ChallengeAction } from '@/api/challenges';
import { translate } from '@/core/l10n';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { FormHeader } from '@/ui-kit/lists/FormHeader';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { L10n } from '@/ui-kit/text/L10n';
import { useChallenge, type StepProps } from '../ChallengeContext';
import { useActionAnswer } from '../kit/useActionAnswer';

export function MFAEnrollAnother({ challenge, submit }: StepProps) {
  const { isSubmitting } = useChallenge();
  const send = useActionAnswer(challenge, submit);
  const [asksToStop, setAsksToStop] = useState(false);
  const closeQuestion = () => setAsksToStop(false);
  const stop = () => {
    closeQuestion();
    void send(ChallengeAction.StopAnotherMFA);
  };
  return (
    <div className="login-form-step">
      <div className="login-form-fields">
        <FormHeader
          title="credentials.mfa-confirmation.heading"
          subText={translate('credentials.mfa-confirmation.description')}
        />
        <L10n tag="p" weight="bold" name="credentials.mfa-confirmation.text" />
      </div>
      <FormActions
        className="fixed-sm-bottom"
        submitLabel={translate('credentials.mfa-confirmation.continue-another.btn')}
        onSubmit={() => send(ChallengeAction.ContinueAnotherMFA)}
        cancelLabel={translate('credentials.mfa-confirmation.stop-another.btn')}
        onCancel={() => setAsksToStop(true)}
        isSubmitting={isSubmitting}
      />
      <ConfirmModal
        isOpen={asksToStop}
        title="credentials.mfa-confirmation.modal.title"
        text="credentials.mfa-confirmation.modal.text"
        confirmText={translate('credentials.mfa-confirmation.modal.btn.yes', translate('credentials.mfa-enroll.btn.yes'))}
        onConfirm={stop}
        cancelText={translate('credentials.mfa-confirmation.modal.btn.no', translate('credentials.mfa-enroll.btn.no'))}
        onClose={closeQuestion}
      />
    </div>
  );
}
