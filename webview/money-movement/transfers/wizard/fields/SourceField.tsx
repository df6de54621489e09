/*
 * Lets the customer choose the account that pays, out of the sources in the transfer details,
 * sorted under their group names. A choice goes out as the event `transfer:source:changed`, and a
 * failed load puts an offer to retry below the field.
 */
import type { SourceOption } from '@/api/money-movement';
import { eventService } from '@/core/events';
import { endpointOptionLabel } from '@/ui-kit/format';
import { ComboboxField } from '@/ui-kit/forms/ComboboxField';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { isRecipientGroupsEnabled } from '../../../model/recipient';
import { isFieldEditDisabled } from '../../../state/providerProps';
import { recipientGroupsL10n } from '../../../texts/recipientGroupTexts';
import { destinationL10n } from '../../../texts/transferWizardTexts';
import { useTransferWizard } from '../host/TransferWizardContext';
import { useTransferTexts } from '../host/useTransferTexts';
import { useTransferDetails } from './TransferDetailsContext';

/**
 * A function and not a constant, so the setting is asked at each call. DestinationField takes its
 * fallback heading from here too.
 */
export const getDefaultGroupLabel = (): string =>
  isRecipientGroupsEnabled() ? recipientGroupsL10n.unassigned : destinationL10n.accountsDestinationGroup;

const groupByGroupName = ({ group }: SourceOption): string => group?.name ?? getDefaultGroupLabel();

export function SourceField() {
  const { data } = useTransferWizard();
  const { values, known, method, sources } = useTransferDetails();
  const texts = useTransferTexts();
  // Only a saved transfer with a known method can be locked. The chain may end in an id or
  // undefined, hence the `Boolean` further down.
  const isLocked = values.id && method && isFieldEditDisabled(method, 'transfer', 'source', values.recurring);
  // The counterpart of the wait in DestinationField: `sourceFirst` decides which of the two fields
  // waits, so they never wait for each other.
  const isTooSoon = !data.sourceFirst && !values.destination;
  return (
    <>
      <ComboboxField<SourceOption>
        name="source"
        label={texts.sourceLabel}
        placeholder={texts.sourcePlaceholder}
        options={known.sourceAccounts}
        fieldValue="id"
        optionLabel={endpointOptionLabel}
        groupBy={groupByGroupName}
        sortGroups
        required
        loading={sources.isLoading}
        disabled={isTooSoon || !known.sourceAccounts || Boolean(isLocked)}
        onChange={(option) => option && eventService.dispatchEvent('transfer:source:changed', option)}
      />
      {sources.hasFailed && <FieldLoadFailure onRetry={sources.reload} />}
    </>
  );
}
