/*
 * Puts the wizard's address, verification, review and code steps on full cards. The screens
 * connect the wizard context to the forms and messages, which take their buttons as children or
 * their reactions as callbacks. Leaving a step without submitting goes through back, cancel or
 * done of that context.
 */
import { OtpFeatureContext, OtpForm } from '@/consent/public';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { CardBody } from '@/ui-kit/layout/CardBody';
import { useTransferWizard } from '../host/TransferWizardContext';
import { useTransferTexts } from '../host/useTransferTexts';
import { TransferAddressForm } from './TransferAddressForm';
import { TransferReviewForm } from './TransferReviewForm';
import { TransferVerification } from './TransferVerification';
import { WizardActions } from './WizardActions';

export function TransferValidateAddressStep() {
  const { cancel, isBusy } = useTransferWizard();
  const texts = useTransferTexts();
  // The actions are children of the form, which lets the submit button send the address.
  return (
    <CardBody className="transfer-validate-address">
      <TransferAddressForm>
        <WizardActions>
          <OutlinedButton className="cancel-button" disabled={isBusy} onClick={() => cancel(true)}>
            {texts.cancelBtn}
          </OutlinedButton>
          <SubmitButton className="next-btn">{texts.nextBtn}</SubmitButton>
        </WizardActions>
      </TransferAddressForm>
    </CardBody>
  );
}

export function TransferVerificationStep() {
  const { data, back, done } = useTransferWizard();
  // done is wrapped, so nothing from the click reaches it as an argument.
  return (
    <CardBody>
      <TransferVerification validationItems={data.validationItems} onBack={back} onContinue={() => done()} />
    </CardBody>
  );
}

export function TransferReviewStep() {
  const { back, cancel, isBusy } = useTransferWizard();
  const texts = useTransferTexts();
  // These two buttons stand before the send button, which TransferReviewForm adds itself. Both are
  // disabled while the wizard is busy.
  return (
    <CardBody className="transfer-review">
      <TransferReviewForm>
        <TextButton className="back-btn" disabled={isBusy} onClick={back}>
          {texts.backBtn}
        </TextButton>
        <OutlinedButton className="cancel-btn" disabled={isBusy} onClick={() => cancel(true)}>
          {texts.cancelBtn}
        </OutlinedButton>
      </TransferReviewForm>
    </CardBody>
  );
}

interface TransferOtpFormProps {
  allowCancel?: boolean;
  compact?: boolean;
}

export function TransferOtpForm(props: TransferOtpFormProps) {
  const { cancel, submitCode } = useTransferWizard();
  // The fixed props come after the spread, so a caller can choose the compact look and the cancel
  // button but not replace the context or the handlers. Cancelling here passes no flag, while the
  // cancel buttons of the address and review steps pass true.
  return (
    <OtpForm {...props} otpContext={OtpFeatureContext.Transfer} onCancel={() => cancel()} onComplete={submitCode} />
  );
}

/**
 * The flag is turned round on its way down: when it is left out, cancelling is allowed.
 */
export function TransferOtpStep({ hideCancelOnOtp = false }: { hideCancelOnOtp?: boolean }) {
  return (
    <CardBody className="transfer-otp">
      <TransferOtpForm allowCancel={!hideCancelOnOtp} />
    </CardBody>
  );
}
