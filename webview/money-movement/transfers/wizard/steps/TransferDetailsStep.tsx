/*
 * Shows the first step of the full wizard: the fields for who pays whom, how much, when and how
 * often, with the notices that belong to the choice. TransferDetailsForm holds the values;
 * DetailsFields reads them from its context together with the derived method and service, and
 * decides by these which fields appear. Clearing resets the form and the matching wizard data
 * together.
 */
import { TransferMethod } from '@/api/money-movement-values';
import { getBankToday } from '@/core/session';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { useFormState } from '@/ui-kit/forms/formState';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { ToggleField } from '@/ui-kit/forms/ToggleField';
import { useTypedGuard } from '@/ui-kit/forms/useNavGuard';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Alert } from '@/ui-kit/layout/Alert';
import { CardBody } from '@/ui-kit/layout/CardBody';
import { Divider } from '@/ui-kit/layout/Divider';
import { TransferType } from '../../../model/enumerations';
import { areRemindersEnabled } from '../../../model/recipient';
import { createDefaultTransfer, type TransferFormValues } from '../../../model/transferValues';
import { pastDueNoticeText, reminderDeleteText, wireL10n } from '../../../texts/transferWizardTexts';
import { DescriptionField } from '../fields/DescriptionField';
import { DestinationField } from '../fields/DestinationField';
import { ExpediteCheckbox } from '../fields/ExpediteCheckbox';
import { ApplyToOnlyField, MinimumPaymentDueField } from '../fields/LoanFields';
import { NextButton } from '../fields/NextButton';
import { PaymentDisclosures } from '../fields/PaymentDisclosures';
import { ScheduleDateField } from '../fields/ScheduleDateField';
import { SendByDate } from '../fields/SendByDate';
import { SourceField } from '../fields/SourceField';
import { SplitAmountRows } from '../fields/SplitAmountRows';
import { useTransferDetails } from '../fields/TransferDetailsContext';
import { TransferLimitsText } from '../fields/TransferLimitsText';
import { TransferNowLimits } from '../fields/TransferNowLimits';
import { TransferNowWithdrawalDate } from '../fields/TransferNowWithdrawalDate';
import { TransferRecipientTabs } from '../fields/TransferRecipientTabs';
import { TransferRecurringSection } from '../fields/TransferRecurringSection';
import { WireTemplateSelect } from '../fields/WireTemplateSelect';
import { emptyStart } from '../host/transferHost';
import { useTransferWizard } from '../host/TransferWizardContext';
import { useTransferTexts } from '../host/useTransferTexts';
import { TransferDetailsForm } from './TransferDetailsForm';
import { UnknownOutcome } from './UnknownOutcome';
import { WizardActions } from './WizardActions';

interface TransferDetailsStepProps {
  /**
   * The baseline for the typed guard and, for an existing transfer, also what clearing goes back
   * to.
   */
  defaultValues?: Partial<TransferFormValues>;
}

/**
 * The guard compares amounts as numbers: with a default of 50, typing 50.00 does not count as a
 * change, but 75 does. Without a default amount the comparison is with NaN, which differs from
 * everything, so an amount above zero is enough.
 */
function DetailsFields({ defaultValues }: TransferDetailsStepProps) {
  const { data, isBusy, setWizardData } = useTransferWizard();
  const { resetForm } = useFormState<TransferFormValues>();
  const { values, destination, method, service, transferNowMetaServiceId, transferNowMetadata, showDescriptionField } = useTransferDetails();
  const isMobile = useIsMobile();
  // With sourceFirst the paying account gets the full-width row and the recipient stands beside
  // the amount; otherwise the two change places.
  const { type, sourceFirst, openedForEbill } = data;
  const { id, amount, scheduleDate, recurring, expedited, dueDate, wireTemplateMaxAmount } = values;
  const texts = useTransferTexts();
  // For this method the amount field stays disabled until the metadata is there, and the limits of
  // the method are shown.
  const isTransferNow = method === TransferMethod.TransferNow;
  // Without an amount nothing is lost that takes more than a choice; after a lost answer the message leads away.
  useTypedGuard(Number(amount) > 0 && Number(amount) !== Number(defaultValues?.amount) && !data.hasUnknownOutcome);
  // Only a new transfer may be made to repeat itself or to go faster, unless it pays a bill.
  const canRepeat = !defaultValues?.recurring && !openedForEbill;
  // The toggle asks for more than canRepeat: an existing transfer does not get it, and TransferNow
  // gets it when the service has recurring set. For the expedite checkbox this step checks
  // canRepeat alone.
  const showsToggle = canRepeat && !id && (!isTransferNow || Boolean(service?.recurring));

  // An existing transfer goes back to its own starting values, a new one to an empty start made
  // from the wizard data. The wizard data has to be reset along with the form: wantedDate becomes
  // the original schedule date of an existing transfer and undefined for a new one.
  const clear = () => {
    resetForm({ values: createDefaultTransfer(id ? defaultValues : emptyStart({ ...data, defaultValues })) });
    // The same payee may be chosen again, and has a usual account still.
    setWizardData({ defaultSourceFor: undefined, wantedDate: id ? defaultValues?.scheduleDate : undefined });
  };

  // The expedite checkbox stands beneath the date on a phone and further down otherwise, never in
  // both places. The recurring toggle is disabled without a method or a date, and while the
  // transfer is expedited. The past-due notice needs a due date before the bank's today, so a bill
  // due today shows none. The recipient tabs need a destination and a method, and are left out for
  // internal transfers.
  return (
    <div className="transfer-details">
      <UnknownOutcome />
      {type === TransferType.Wire && <WireTemplateSelect />}
      {sourceFirst ? <SourceField /> : <DestinationField />}
      <div className="row">
        <div className="col-12 col-md-6">{sourceFirst ? <DestinationField /> : <SourceField />}</div>
        <div className="col-12 col-md-6">
          <MoneyField
            name="amount"
            className="amount-field"
            large
            label={texts.amountLabel}
            required
            disabled={isTransferNow && !transferNowMetadata}
            helperText={
              type === TransferType.Wire && wireTemplateMaxAmount
                ? wireL10n.maxAmount(formatCurrency(wireTemplateMaxAmount))
                : undefined
            }
          />
        </div>
      </div>
      <SplitAmountRows />
      <ApplyToOnlyField />
      <MinimumPaymentDueField />
      <TransferLimitsText />
      {isTransferNow && <TransferNowLimits />}
      <Divider my={4} />
      <div className="row">
        <div className="col-12 col-md-6">
          <ScheduleDateField />
          {isMobile && canRepeat && <ExpediteCheckbox />}
        </div>
        {showsToggle && (
          <div className="col-12 col-md-6">
            <ToggleField
              name="recurring"
              className="recurring-toggle"
              label={texts.recurringToggleLabel}
              aria-label={texts.recurringToggleDescription}
              helperText={texts.recurringToggle(recurring)}
              disabled={!method || expedited || !scheduleDate}
            />
          </div>
        )}
      </div>
      {dueDate && dueDate < getBankToday() && (
        <Alert status="error" mb={3} className="past-due-notice">
          {pastDueNoticeText(formatDisplayDate(dueDate))}
        </Alert>
      )}
      <SendByDate />
      {showDescriptionField && <DescriptionField />}
      {transferNowMetaServiceId && Boolean(amount) && (
        <TransferNowWithdrawalDate
          scheduleDate={scheduleDate}
          providerId={transferNowMetaServiceId}
          isRecurring={recurring}
        />
      )}
      {!isMobile && canRepeat && <ExpediteCheckbox />}
      {recurring && <TransferRecurringSection />}
      {recurring && type === TransferType.Payment && areRemindersEnabled() && <Alert mb={3}>{reminderDeleteText()}</Alert>}
      {method && <PaymentDisclosures transferMethod={method} date={scheduleDate} recurring={recurring} />}
      <WizardActions>
        <OutlinedButton className="clear-btn" disabled={isBusy} onClick={clear}>
          {texts.clearBtn}
        </OutlinedButton>
        <NextButton />
      </WizardActions>
      {destination && method && method !== TransferMethod.Internal && <TransferRecipientTabs destination={destination} />}
    </div>
  );
}

/**
 * The form has to stand around DetailsFields, which reads the form state and the details context
 * as soon as it renders.
 */
export function TransferDetailsStep(props: TransferDetailsStepProps) {
  return (
    <CardBody>
      <TransferDetailsForm>
        <DetailsFields {...props} />
      </TransferDetailsForm>
    </CardBody>
  );
}
