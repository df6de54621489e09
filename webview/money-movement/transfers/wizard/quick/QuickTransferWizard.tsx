/*
 * Runs a payment or transfer inside a card, from the details to the confirmation.
 * QuickTransferWizard wraps everything in TransferWizard, and ActiveStep gets one small screen for
 * each step from the `screens` map. The screens hand little to each other: they read the shared
 * data and the ways on, back and out through useTransferWizard, so they have to be rendered
 * beneath TransferWizard. Most of the forms are those of the steps folder, given fewer buttons or
 * a compact flag here. A customer who needs more choices takes the typed values along into the
 * whole wizard.
 */
import { ChevronRight } from 'lucide-react';
import { useEffect, useState } from 'react';
import { TransferMethod } from '@/api/money-movement-values';
import { openDrawerThrottled, rememberPlace } from '@/core/drawer';
import { eventService } from '@/core/events';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Button } from '@/ui-kit/buttons/Button';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { useFormState } from '@/ui-kit/forms/formState';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { holdLayout } from '@/ui-kit/hooks/useIsMobile';
import { notifyError } from '@/ui-kit/notifications';
import { styleClass } from '@/ui-kit/style';
import { recipientTabsL10n } from '../../../texts/ebillTexts';
import { quickTransferL10n } from '../../../texts/transferWizardTexts';
import { createTransferWizardDrawer } from '../../openTransferWizard';
import { ActiveStep, type StepScreens } from '../ActiveStep';
import { DestinationField, HelperTextWithTooltip } from '../fields/DestinationField';
import { ExpediteCheckbox } from '../fields/ExpediteCheckbox';
import { ApplyToOnlyField } from '../fields/LoanFields';
import { NextButton } from '../fields/NextButton';
import { PaymentDisclosures } from '../fields/PaymentDisclosures';
import { ScheduleDateField } from '../fields/ScheduleDateField';
import { SendByDate } from '../fields/SendByDate';
import { SourceField } from '../fields/SourceField';
import { SplitAmountRows } from '../fields/SplitAmountRows';
import { useTransferDetails } from '../fields/TransferDetailsContext';
import { DescriptionField } from '../fields/DescriptionField';
import { TransferNowWithdrawalDate } from '../fields/TransferNowWithdrawalDate';
import { TransferWizard, type TransferWizardProps } from '../host/TransferWizard';
import { useTransferWizard } from '../host/TransferWizardContext';
import { useTransferTexts } from '../host/useTransferTexts';
import { TransferOtpForm } from '../steps/fullScreens';
import { TransferAddressForm } from '../steps/TransferAddressForm';
import { ConfirmationHeading } from '../steps/TransferConfirmationStep';
import { TransferDetailsForm } from '../steps/TransferDetailsForm';
import { TransferReviewForm } from '../steps/TransferReviewForm';
import { TransferVerification } from '../steps/TransferVerification';
import { UnknownOutcome } from '../steps/UnknownOutcome';
import { WizardActions } from '../steps/WizardActions';
import { TransferReviewSummary } from '../summary/TransferReviewSummary';

/** Some payees have each payment split between two accounts. */
const secondaryAccountHelper = (
  <HelperTextWithTooltip {...quickTransferL10n.secondaryAccount} tooltipId="secondaryAccountTooltip" />
);

/** Beside each other while the card has room for a whole date. */
const pair = styleClass({ 'display': 'flex', 'flexWrap': 'wrap', 'gap': '0 1rem', '& > *': { flex: '1 1 9.5rem', minWidth: 0 } });

/**
 * The values that the card was opened with travel down as a prop, because the whole wizard is
 * later opened with them beside what was typed.
 */
type QuickStepProps = Pick<TransferWizardProps, 'defaultValues'>;

/** Goes on in the whole wizard, with all that was typed; the card has done its part then. */
function AdvancedOptionsButton({ defaultValues }: QuickStepProps) {
  const { data, cancel, isBusy } = useTransferWizard();
  const { values } = useTransferDetails();
  const { type, allowDestinationChange } = data;
  const open = async () => {
    // Has to be taken before the await: it notes where the customer was at the click, for the
    // comparison once the drawer is ready.
    const isStillThere = rememberPlace();
    try {
      // The whole wizard looks for the open bill itself, and shows it. One that it is given would be all that it pays.
      const typed = { ...values, ebillId: undefined };
      const drawer = await createTransferWizardDrawer({ type, values: defaultValues, typed, allowDestinationChange });
      // Whoever has moved on in the meantime gets no drawer over the new place, and the cancel()
      // below is skipped as well.
      if (!isStillThere()) return;
      openDrawerThrottled(drawer);
    } catch (error) {
      notifyError({ message: error });
      // Without this return a failed load would still reach cancel(), and the customer would lose
      // the card with nothing opened in its place.
      return;
    }
    // Comes last on purpose: until the drawer has been asked to open, the card is what holds the
    // typed values.
    cancel();
  };
  return (
    <AsyncButton text className="advanced-options-btn" disabled={isBusy} onClick={open}>
      {quickTransferL10n.advancedOptionsBtn(type)} <ChevronRight size="1.25rem" aria-hidden />
    </AsyncButton>
  );
}

/**
 * Shared by the details, address and review steps. The arrow function keeps the click event away
 * from cancel(), whose first argument means something: the confirmation passes true there to start
 * again.
 */
function CancelButton() {
  const { cancel, isBusy } = useTransferWizard();
  const texts = useTransferTexts();
  return (
    <OutlinedButton className="cancel-btn" disabled={isBusy} onClick={() => cancel()}>
      {texts.cancelBtn}
    </OutlinedButton>
  );
}

/** The card leaves the payee's own split as it is, unless it does not fit the amount. */
function MisfittingSplit() {
  const { errors, submitCount } = useFormState();
  // Goes from false to true and not back, so the rows don't vanish under the customer's hands as
  // soon as the numbers fit again.
  const [isShown, setShown] = useState(false);
  // Set while rendering, which React allows for a component's own state: it renders again at once,
  // and the isShown check prevents a loop. Nothing shows before the first attempt to submit. A
  // split amount of 80 in a payment of 50, for example, breaks the upper bound in
  // getSplitAllocationSchema and brings the rows up.
  if (!isShown && submitCount > 0 && (errors.splitAmount || errors.splitPercent)) setShown(true);
  return isShown && <SplitAmountRows />;
}

function QuickDetailsFields(props: QuickStepProps) {
  const { data } = useTransferWizard();
  // Much below hangs on derived values. Except for wires, `method` is undefined until both
  // accounts are known, so the disclosures wait for them. A failed load of the services matters to
  // TransferNow alone: without them settleDate can't work out that method's earliest date. The
  // withdrawal date needs a chosen service and an amount.
  const { values, destination, method, services, bills, transferNowMetaServiceId, showDescriptionField } = useTransferDetails();
  const texts = useTransferTexts();
  return (
    <>
      <UnknownOutcome />
      {data.sourceFirst ? (
        <>
          <SourceField />
          <DestinationField />
        </>
      ) : (
        <>
          <DestinationField helperText={destination?.provider?.splitType ? secondaryAccountHelper : undefined} />
          <SourceField />
        </>
      )}
      <div className={pair}>
        <MoneyField name="amount" label={texts.amountLabel} required />
        <ScheduleDateField />
      </div>
      <MisfittingSplit />
      <SendByDate />
      {showDescriptionField && <DescriptionField />}
      <ExpediteCheckbox />
      <ApplyToOnlyField />
      {method === TransferMethod.TransferNow && services.hasFailed && <FieldLoadFailure onRetry={services.reload} />}
      {/* Unread, the payee's bill would stay open after this payment. */}
      {bills.hasFailed && <FieldLoadFailure text={recipientTabsL10n.billFailed} onRetry={bills.reload} />}
      {transferNowMetaServiceId && Boolean(values.amount) && (
        <TransferNowWithdrawalDate scheduleDate={values.scheduleDate} providerId={transferNowMetaServiceId} />
      )}
      {method && <PaymentDisclosures transferMethod={method} date={values.scheduleDate} recurring={values.recurring} />}
      <AdvancedOptionsButton {...props} />
      <WizardActions>
        <CancelButton />
        <NextButton />
      </WizardActions>
    </>
  );
}

/**
 * The fields are a component of their own so that their hooks, useTransferDetails and
 * useFormState, run beneath TransferDetailsForm and not beside it.
 */
const QuickTransferDetailsStep = (props: QuickStepProps) => (
  <TransferDetailsForm>
    <QuickDetailsFields {...props} />
  </TransferDetailsForm>
);

function QuickTransferValidateAddressStep() {
  const texts = useTransferTexts();
  // The buttons are passed as children so that SubmitButton stands inside the form that it
  // submits.
  return (
    <TransferAddressForm isCompact>
      <WizardActions>
        <CancelButton />
        <SubmitButton className="next-btn">{texts.nextBtn}</SubmitButton>
      </WizardActions>
    </TransferAddressForm>
  );
}

function QuickTransferVerificationStep() {
  const { data, back, done } = useTransferWizard();
  // done() is called without arguments, whatever TransferVerification passes to its callback.
  return <TransferVerification validationItems={data.validationItems} onBack={back} onContinue={() => done()} />;
}

const QuickTransferReviewStep = () => (
  <TransferReviewForm isCompact>
    <CancelButton />
  </TransferReviewForm>
);

const QuickTransferOtpStep = () => <TransferOtpForm compact />;

function QuickTransferConfirmationStep() {
  const { data, cancel } = useTransferWizard();
  const texts = useTransferTexts();
  // The event goes out first, while this screen still stands; cancel() then ends the card.
  const finish = () => {
    eventService.dispatchEvent('transfer:confirmed');
    cancel();
  };
  // Both buttons leave through cancel(): with true the card begins anew, without it the card
  // closes. The summary is left out when no reviewed transfer is in the data.
  return (
    <>
      <ConfirmationHeading text={texts.heading} />
      {data.reviewed && <TransferReviewSummary reviewed={data.reviewed} />}
      <WizardActions>
        <OutlinedButton className="restart-btn" onClick={() => cancel(true)}>
          {quickTransferL10n.restartBtn(data.type)}
        </OutlinedButton>
        <Button color="callToAction" className="done-btn" onClick={finish}>
          {texts.doneBtn}
        </Button>
      </WizardActions>
    </>
  );
}

/**
 * The screens are declared at module level and so remain the same components between renders.
 * Created during a render, they would be mounted afresh each time and lose their state. The
 * details step alone makes use of defaultValues.
 */
const screens: StepScreens<QuickStepProps> = {
  DETAILS: QuickTransferDetailsStep,
  VALIDATE_ADDRESS: QuickTransferValidateAddressStep,
  VERIFICATION: QuickTransferVerificationStep,
  REVIEW: QuickTransferReviewStep,
  OTP: QuickTransferOtpStep,
  CONFIRMATION: QuickTransferConfirmationStep,
};

/**
 * `onCancel` and `children` are taken out because the card fills them itself, with `close` and the
 * active step.
 */
interface QuickTransferWizardProps extends Omit<TransferWizardProps, 'onCancel' | 'children'> {
  /** Closes the card around it. */
  close: () => void;
}

/** The wizard in a card: the same steps and the same road to the bank, with fewer choices. */
export default function QuickTransferWizard({ close, ...props }: QuickTransferWizardProps) {
  // Another layout would draw the card elsewhere, closed.
  useEffect(() => holdLayout(), []);
  // defaultValues goes two ways: with the other props to the wizard, and through ActiveStep to the
  // button that opens the whole wizard.
  return (
    <TransferWizard {...props} onCancel={close}>
      <ActiveStep screens={screens} defaultValues={props.defaultValues} />
    </TransferWizard>
  );
}
