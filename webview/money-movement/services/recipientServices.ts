import type {
  MicroDeposits,
  PostalAddress,
  Recipient,
  RecipientDraft,
  RecipientGroup,
  RecipientProvider,
  SecondaryAccount,
} from '@/api/money-movement';
import { TransferMethod } from '@/api/money-movement-values';
import { getState } from '@/core/global';
import { type QueryParams, type RequestOptions, writeAll } from '@/core/rest';
import { unlessMissing } from '@/core/rest/unlessMissing';
import { AddRecipientType } from '../model/enumerations';
import {
  areRemindersEnabled,
  isBusinessProfile,
  normalizeRecipient,
  normalizeRecipients,
  refreshApprovalsCount,
  toEndpointRequest,
} from '../model/recipient';
import { getAvailableTransferMethods } from '../state/providerProps';
import { RecipientsSelectors } from '../state/recipientsSlice';
import { moneyMovementApi as api } from './moneyMovementApi';
import { choosePreferredAccountId } from './preferredAccounts';
import { resolveRecipientGroup } from './recipientGroups';

export interface DestinationQuery {
  sourceId?: number | string;
  transferMethod?: string | string[];
  source?: string;
  endpointId?: string;
}

/** What can be paid now, each with its details. */
export async function fetchDestinationEndpoints({
  transferMethod = getAvailableTransferMethods(),
  ...query
}: DestinationQuery = {}): Promise<Recipient[]> {
  const params: QueryParams = { role: 'DESTINATION', status: 'ACTIVE', details: true, transferMethod, ...query };
  return normalizeRecipients((await api.getEndpointsWithDetails({ params })).data);
}

const ACH_PERSON = 'ACH:PERSON';

/** A company pays its employees together, not one by one. */
export const fetchExternalRecipients = (contentType?: AddRecipientType): Promise<Recipient[]> =>
  fetchDestinationEndpoints({
    source: 'EXTERNAL',
    transferMethod: getAvailableTransferMethods(contentType).filter(
      (method) => method !== ACH_PERSON || !isBusinessProfile(),
    ),
  });

export const fetchFedwireDestinations = (sourceId?: number | string): Promise<Recipient[]> =>
  fetchDestinationEndpoints({ sourceId, transferMethod: TransferMethod.Fedwire, source: 'EXTERNAL' });

/** Between accounts: the customer's own ones here and elsewhere, and those of others at this bank. */
export const ACCOUNT_TRANSFER_METHODS: string[] = [
  TransferMethod.Internal,
  TransferMethod.OnUs,
  TransferMethod.TransferNow,
  'ACH:ACCOUNT',
];

export const fetchDestinationsForSource = (method: TransferMethod, sourceId?: number | string): Promise<Recipient[]> =>
  method === TransferMethod.Fedwire
    ? fetchFedwireDestinations(sourceId)
    : fetchDestinationEndpoints({ sourceId, transferMethod: ACCOUNT_TRANSFER_METHODS });

/** The recipient with all that its page shows, as the server answers it. */
export const requestRecipient = (id: string) =>
  api.getEndpointWithEbillDetails(id, { ebillDetails: true, ...(areRemindersEnabled() && { reminderDetails: true }) });

export const fetchRecipient = async (id: string): Promise<Recipient> =>
  normalizeRecipient((await requestRecipient(id)).data);

/** Pass the headers of a one-time code as options when the bank has asked for one. */
export async function createRecipient(
  recipient: RecipientDraft,
  groups?: readonly RecipientGroup[],
  options?: RequestOptions,
): Promise<Recipient> {
  const { newGroupName, groupId = recipient.group?.id } = recipient;
  const { group } = await resolveRecipientGroup({ groupId, newGroupName, groups });
  const { data } = await api.createEndpoint(toEndpointRequest({ ...recipient, groupId: group?.id }), undefined, options);
  return normalizeRecipient({ ...data, groupId: data.groupId ?? (group?.id as number | undefined) }, group && [group]);
}

export interface RecipientChanges {
  recipient: Recipient;
  /** Only when it was changed; the empty text forgets the stored one. */
  preferredAccountId?: number | string;
  /** Only when it was changed. */
  provider?: RecipientProvider;
  /** Without it the recipient stays in its group; null takes it out. */
  group?: RecipientGroup | null;
}

function groupIdAfter({ recipient, group }: RecipientChanges) {
  if (group === null) return undefined;
  return group && !group.isDefault ? group.id : recipient.groupId;
}

export async function saveRecipient(changes: RecipientChanges): Promise<Recipient> {
  const { recipient, preferredAccountId, provider = recipient.provider, group } = changes;
  const { id } = recipient;
  const [saved] = await writeAll([
    // Both requests carry the new provider: whichever arrives last, nothing old comes back.
    api.updateEndpoint$PUT$v3_mm_endpoints_endpointId(
      id,
      toEndpointRequest({ ...recipient, provider, groupId: groupIdAfter(changes) }),
    ),
    preferredAccountId != null && choosePreferredAccountId(id, preferredAccountId),
    changes.provider?.id !== undefined && saveRecipientProvider(id, changes.provider.id, changes.provider),
  ]);
  const groups = RecipientsSelectors.getRecipientGroups(getState()) ?? [];
  // All is saved by now: when the details can't be read, that is no failure of the save.
  const { data } = await requestRecipient(id).catch(() => saved);
  return normalizeRecipient(data, group ? [group, ...groups] : groups);
}

/** Takes the recipient out of its group. */
export const saveRecipientWithoutGroup = (changes: Omit<RecipientChanges, 'group'>): Promise<Recipient> =>
  saveRecipient({ ...changes, group: null });

export async function saveRecipientProvider(
  recipientId: string,
  providerId: number,
  provider: RecipientProvider,
  preferredAccountId?: number | string,
): Promise<RecipientProvider> {
  const { data } = await api.updateEndpointProvider(recipientId, providerId, provider);
  if (typeof preferredAccountId === 'string') await choosePreferredAccountId(recipientId, preferredAccountId);
  return data;
}

/** Where a payment in a hurry is delivered. The bank takes the whole record: all else stays as it is by now. */
export async function saveSecondaryAddress(recipientId: string, secondaryAddress?: PostalAddress): Promise<void> {
  const { provider } = await fetchRecipient(recipientId);
  if (provider.id !== undefined) await saveRecipientProvider(recipientId, provider.id, { ...provider, secondaryAddress });
}

/** The provider with its new status: also wrong amounts are answered, not refused. */
export const verifyRecipientProvider = async (
  recipientId: string,
  providerId: number,
  amounts: MicroDeposits,
): Promise<RecipientProvider> => (await api.verifyEndpointProvider(recipientId, providerId, amounts)).data;

export const saveSecondaryAccount = async ({ id, provider }: Recipient, account: SecondaryAccount) =>
  (await api.addSecondaryAccount(id, provider.id!, account)).data;

export const removeSecondaryAccount = ({ id, provider }: Recipient) => api.deleteSecondaryAccount(id, provider.id!);

export async function removeRecipient(id: string): Promise<void> {
  await api.deleteEndpoint$DELETE$v3_mm_endpoints_endpointId(id).catch(unlessMissing);
  // With the recipient go the payments that wait for a second person.
  refreshApprovalsCount();
}
