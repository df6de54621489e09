/*
 * Lets the customer choose who receives the transfer, out of the destinations in the transfer
 * details, sorted under their groups. The wizard data decides whether the field waits for a
 * source. The hint below it gives that reason first, then an offer to add somebody where the list
 * is empty, then the caller's own text. A choice goes out as the event
 * `transfer:destination:changed`, while an entry that adds a recipient opens the add dialogue
 * instead. Events about added or connected recipients clear `destinationsFor` in the wizard data.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { eventService } from '@/core/events';
import type { RootState } from '@/core/global';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { ComboboxField } from '@/ui-kit/forms/ComboboxField';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { useFormState } from '@/ui-kit/forms/formState';
import { Text } from '@/ui-kit/text/Text';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { InfoTooltip } from '@/ui-kit/overlays/InfoTooltip';
import { AddRecipientType, TransferType } from '../../../model/enumerations';
import { openAddRecipient } from '../../../recipients/add/openAddRecipient';
import { fetchRecipientGroups } from '../../../services/recipientGroups';
import { canAddRecipient } from '../../../state/recipientOffers';
import { RecipientsSelectors } from '../../../state/recipientsSlice';
import { getAddRecipientL10n } from '../../../texts/recipientKindTexts';
import { recipientListL10n } from '../../../texts/recipientListTexts';
import { destinationL10n } from '../../../texts/transferWizardTexts';
import { useTransferWizard } from '../host/TransferWizardContext';
import { useTransferTexts } from '../host/useTransferTexts';
import { getDestinationOptions, isAddEntry, type DestinationOption } from './destinationOptions';
import { getDefaultGroupLabel } from './SourceField';
import { useTransferDetails } from './TransferDetailsContext';

interface HelperTextWithTooltipProps {
  helperText: string;
  tooltipTitle: string;
  tooltipText: string;
  tooltipSubtext?: string;
  tooltipId: string;
}

/** A hint below a field, and why behind it. */
export const HelperTextWithTooltip = (props: HelperTextWithTooltipProps) => (
  <span className="d-flex justify-content-between">
    <Text size="sm" className="mr-2">
      {props.helperText}
    </Text>
    <InfoTooltip
      id={props.tooltipId}
      title={props.tooltipTitle}
      text={
        <>
          {props.tooltipText}
          {props.tooltipSubtext && (
            <Text size="sm" weight="light" display="block">
              {props.tooltipSubtext}
            </Text>
          )}
        </>
      }
    />
  </span>
);

/**
 * Read once when the module loads. The names match the props of HelperTextWithTooltip, so they can
 * be spread into it as they are.
 */
const { helperText, tooltipTitle, tooltipText, tooltipSubtext } = destinationL10n;
const SourceFirstHelper = () => (
  <HelperTextWithTooltip {...{ helperText, tooltipTitle, tooltipText, tooltipSubtext }} tooltipId="sourceFirstTooltip" />
);

/** A new customer has nobody to choose yet. */
function NobodyToPay() {
  // Somebody who may not add recipients still reads that there are none; just the button is left
  // out.
  const canAdd = useSelector((state: RootState) => canAddRecipient(state, AddRecipientType.Payments));
  return (
    <span className="d-flex align-items-center justify-content-between">
      <Text size="sm">{recipientListL10n.none(AddRecipientType.Payments)}</Text>
      {canAdd && (
        <AsyncButton text onClick={() => openAddRecipient(AddRecipientType.Payments)}>
          {getAddRecipientL10n(AddRecipientType.Payments).addWidget}
        </AsyncButton>
      )}
    </span>
  );
}

export function DestinationField({ helperText: hint }: { helperText?: ReactNode }) {
  const { data, setWizardData } = useTransferWizard();
  const { values, known, destinations } = useTransferDetails();
  // Groups in the store are used at once, and the service is asked only where the store holds null
  // or undefined. While `useAsync` gives undefined, the default in the destructuring takes over.
  const storedGroups = useSelector(RecipientsSelectors.getRecipientGroups);
  // Without them the payees still stand there, in one list.
  const [groups = storedGroups] = useAsync(async () => storedGroups ?? fetchRecipientGroups());
  const texts = useTransferTexts();
  const isWire = data.type === TransferType.Wire;
  // A saved transfer keeps its recipient whatever the wizard data allows. For a new one the flag
  // decides, and a missing flag counts as not allowed.
  const isFixed = !data.allowDestinationChange || Boolean(values.id);
  // A destination that is already set ends the wait, even with no source: with `sourceFirst` and
  // neither value the field is disabled, with a destination alone this rule no longer holds it
  // back.
  const needsSource = data.sourceFirst && !values.source && !values.destination;

  // Where the source comes first, the list holds only whom that account can reach.
  const hasNobody = !data.sourceFirst && known.destinationAccounts?.length === 0;

  const { setFieldTouched } = useFormState();
  // As an effect event this sees the current `setWizardData` and `setFieldTouched`, although the
  // effect below subscribes once and does not list them as dependencies.
  const takeNewRecipient = useEffectEvent(() => {
    setWizardData({ destinationsFor: undefined });
    // Whoever comes back from adding somebody has not missed the field yet.
    void setFieldTouched('destination', false, false);
  });
  // The cleanup has to pass the same `reload` reference that was added; a new arrow function there
  // would leave the listeners in place after the field is gone. The wrapper also keeps the event's
  // argument away from the handler.
  useEffect(() => {
    const reload = () => takeNewRecipient();
    const events = ['recipient:added', 'recipient:connected'];
    for (const event of events) eventService.addEventListener(event, reload);
    return () => {
      for (const event of events) eventService.removeEventListener(event, reload);
    };
  }, []);

  /** An entry that adds a recipient is no choice: the one before stays. */
  const refuseAddEntry = async (option: DestinationOption) => {
    // An ordinary recipient passes here, and the change goes ahead.
    if (!isAddEntry(option)) return;
    // Wires go to companies as well: there, the drawer asks.
    const values = isWire ? undefined : { type: EndpointType.Person, transferMethod: TransferMethod.OnUs };
    // Not awaited, so the choice is refused right away and not after the customer has finished
    // adding somebody.
    void openAddRecipient(AddRecipientType.Transfers, values);
    // The rejected promise is what refuses the change. Returning normally would let the add entry
    // through like a real recipient.
    throw new Error('not a recipient');
  };

  return (
    <>
      <ComboboxField<DestinationOption>
        name="destination"
        label={texts.destinationLabel}
        placeholder={texts.destinationPlaceholder}
        options={getDestinationOptions(known.destinationAccounts ?? [], values.source, data, groups)}
        fieldValue="id"
        optionLabel="label"
        groupBy={({ group }) => group ?? (isWire ? destinationL10n.wireDestinationGroup : getDefaultGroupLabel())}
        sortGroups
        required
        loading={destinations.isLoading}
        disabled={isFixed || needsSource || !known.destinationAccounts}
        helperText={needsSource ? <SourceFirstHelper /> : hasNobody ? <NobodyToPay /> : hint}
        beforeChange={refuseAddEntry}
        onChange={(option) => option && eventService.dispatchEvent('transfer:destination:changed', option)}
      />
      {destinations.hasFailed && <FieldLoadFailure onRetry={destinations.reload} />}
    </>
  );
}
