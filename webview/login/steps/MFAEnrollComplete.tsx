import { translate } from '@/core/l10n';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { FormHeader } from '@/ui-kit/lists/FormHeader';
import { notifyError } from '@/ui-kit/notifications';
import { L10n } from '@/ui-kit/text/L10n';
import { useChallenge, type StepProps } from '../ChallengeContext';

export function MFAEnrollComplete({ challenge, submit }: StepProps) {
  const { isSubmitting } = useChallenge();
  const goOn = () => submit(challenge).catch((error: unknown) => notifyError({ message: error }));
  return (
    <div className="login-form-step">
      <div className="login-form-fields">
        <FormHeader
          title="credentials.mfa-complete.heading"
          subText={translate('credentials.mfa-complete.description')}
        />
        <L10n tag="p" weight="bold" name="credentials.mfa-complete.text" />
      </div>
      <FormActions
        className="fixed-sm-bottom"
        submitLabel={translate('credentials.mfa-confirmation.submit.btn')}
        onSubmit={goOn}
        submitBtnColSize={6}
        isSubmitting={isSubmitting}
      />
    </div>
  );
}
