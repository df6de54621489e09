/*
 * Turns the server's recipients into the form that the pages use and answers questions about them:
 * which group and tags they have, what kind of transfer reaches them, and what the customer may
 * do. `normalizeRecipient` adds the derived fields, and the rules that take a `Recipient` read
 * those; `toEndpointRequest` goes the other way before sending. Most rules work on their arguments
 * alone, but those about permissions, settings or the active profile read the application's state
 * when they are called, so their answers can change with it.
 */
import type {
  ModelAttribute,
  MethodProps,
  Recipient,
  RecipientDraft,
  RecipientGroup,
  RecipientProvider,
  RecipientRequest,
  ServerRecipient,
} from '@/api/money-movement';
import {
  EBillActivationStatus,
  EndpointStatus,
  EndpointType,
  ScheduleType,
  TransferMethod,
} from '@/api/money-movement-values';
import { ActionType } from '@/core/actions';
import { dispatch, getState } from '@/core/global';
import { getActiveProfile } from '@/core/session';
import { hasPermission, isEnabled, ProfileType } from '@/core/settings';
import { sameId } from '@/ui-kit/forms/sameId';
import { readProviderProps } from '../state/providerProps';
import {
  achSecCodeName,
  deleteTexts,
  groupName,
  providerStatusName,
  transferMethodName,
} from '../texts/recipientNames';
import { AchSecCode, AddRecipientType, matchEnumValue, RecipientRoute, TransferType } from './enumerations';

/** The choice of a group that is made together with the recipient, named by `newGroupName`. */
export const NEW_GROUP_ID = 'NEW';
/**
 * Stands for the group of recipients that carry none, see `groupRecipients`.
 */
export const UNASSIGNED_GROUP_ID = 'UNASSIGNED';

/**
 * Loose enough for server records, drafts and normalised recipients alike. The group's id may be a
 * text here, since ids are compared in both forms.
 */
type AnyRecipient = Partial<Omit<Recipient, 'groupId'>> & { groupId?: number | string };

/**
 * An empty nickname gives way to the name too, which `??` would not do.
 */
export const getRecipientDisplayName = ({ nickname, name }: { nickname?: string; name?: string }): string =>
  nickname || name || '';

/** Ids meet as text and as number; see `sameId`. */
export const findById = <Item extends { id?: unknown }>(list: readonly Item[] = [], id: unknown): Item | undefined =>
  list.find((item) => sameId(item.id, id));

/**
 * The first attribute of that name counts. Flags arrive as texts, so callers compare with 'true'
 * rather than test for truth.
 */
export const getAttributeValue = (record: { attributes?: ModelAttribute[] } | undefined, name: string) =>
  record?.attributes?.find((attribute) => attribute.name === name)?.value;

/** The number of "EXTERNAL:7". */
export const getEndpointNumericId = ({ id }: { id?: string }): number => Number(id?.split(':')[1]);

/** The profile's attribute as it stands. */
export const getUserAttribute = (name: string): string | undefined =>
  getActiveProfile(getState())?.userAttributes?.[name];

export const isBusinessProfile = (): boolean => getActiveProfile(getState())?.profileType === ProfileType.Business;

export const refreshApprovalsCount = (): void => dispatch({ type: ActionType.UPDATE_APPROVALS_COUNT });

export const isRecipientGroupsEnabled = (): boolean => isEnabled('moneyMovement.recipients.groups.enabled');

export const areRemindersEnabled = (): boolean => Boolean(readProviderProps(TransferMethod.BillPay)?.remindersEnabled);

/**
 * Statuses without an entry are handled in `getScheduleTypes`: NotAvailable gives no tag, an
 * unknown one gives EbillNotAvailable.
 */
const ebillTags: Record<string, ScheduleType> = {
  [EBillActivationStatus.Active]: ScheduleType.EbillActive,
  [EBillActivationStatus.Capable]: ScheduleType.EbillCapable,
  [EBillActivationStatus.Pending]: ScheduleType.EbillPending,
  [EBillActivationStatus.Rejected]: ScheduleType.EbillRejected,
};

/**
 * At most one tag for autopay or e-bill, then perhaps the one for recurring transfers. Autopay
 * hides the e-bill status: an active e-bill with autopay is tagged AutoPay only.
 */
export function getScheduleTypes({ autoPayEnabled, eBillActivationStatus, inRecurringTransfer }: AnyRecipient) {
  const tags: ScheduleType[] = [];
  if (autoPayEnabled) tags.push(ScheduleType.AutoPay);
  else if (eBillActivationStatus && eBillActivationStatus !== EBillActivationStatus.NotAvailable) {
    tags.push(ebillTags[eBillActivationStatus] ?? ScheduleType.EbillNotAvailable);
  }
  if (inRecurringTransfer) tags.push(ScheduleType.Recurring);
  return tags;
}

interface TransferLike {
  method?: TransferMethod;
  destination?: { type?: EndpointType };
}

/** A transfer tells its method itself, a recipient by its provider. */
export function getTransferType(record: TransferLike | AnyRecipient): TransferType {
  // The key alone isn't enough: a record whose method is empty is read as a recipient.
  const isTransfer = 'method' in record && Boolean(record.method);
  const { provider, providers, type: recipientType } = record as AnyRecipient;
  // A normalised recipient has `provider`, a server record just the list, of which the first entry
  // counts.
  const method = isTransfer ? record.method : (provider?.transferMethod ?? providers?.[0]?.transferMethod);
  const type = isTransfer ? record.destination?.type : recipientType;
  if (method === TransferMethod.Fedwire) return TransferType.Wire;
  // ACH to a person or a company is a payment, while ACH to an account remains a transfer.
  const isAchPayment = method === TransferMethod.Ach && (type === EndpointType.Person || type === EndpointType.Company);
  return method === TransferMethod.BillPay || isAchPayment ? TransferType.Payment : TransferType.Transfer;
}

/** One group without a name must not take all others away. */
export const normalizeGroups = (groups: readonly RecipientGroup[]): RecipientGroup[] =>
  groups.map((group) => ({ ...group, name: group.name ?? '' }));

/**
 * Looks for the recipient's group in the list and otherwise makes a default one from type and id,
 * so the caller gets a group in any case.
 */
export function getRecipientGroup(recipient: AnyRecipient, groups?: readonly RecipientGroup[]): RecipientGroup {
  // A group already attached wins over `groupId`. `withRecipientGroup` takes it off first for that
  // reason.
  const group = findById(groups, recipient.group ? recipient.group.id : recipient.groupId);
  if (group) return group;
  const { type, id = '' } = recipient;
  const isPayee = type === EndpointType.Company || type === EndpointType.Person;
  // The account "EXTERNAL:7" falls into "EXTERNAL-ACCOUNT"; an id without a colon leaves
  // "-ACCOUNT".
  const defaultId = isPayee ? type : `${id.includes(':') ? id.split(':')[0] : ''}-ACCOUNT`;
  return { id: defaultId, name: groupName(defaultId, getTransferType(recipient)), hidden: false, isDefault: true };
}

/**
 * Without providers `provider` is an empty object, so the rules below can read its fields
 * unchecked. The added fields are derived once: whoever changes the status, the providers or the
 * groups has to derive them again.
 */
export const normalizeRecipient = (recipient: ServerRecipient, groups?: readonly RecipientGroup[]): Recipient => ({
  ...recipient,
  provider: recipient.providers?.[0] ?? {},
  scheduleTypes: getScheduleTypes(recipient),
  group: getRecipientGroup(recipient, groups),
});

export const normalizeRecipients = (recipients: readonly ServerRecipient[], groups: readonly RecipientGroup[] = []) =>
  recipients.map((recipient) => normalizeRecipient(recipient, groups));

/** Finds the recipient's group anew, after the groups have changed. */
export function withRecipientGroup(recipient: Recipient, groups: readonly RecipientGroup[] = []): Recipient {
  // With `group` left in, a recipient in the default group "COMPANY" would be searched by that id
  // and its `groupId` 7 ignored. Only where there is no `groupId` does the attached group lead the
  // search.
  const { group, ...stored } = recipient;
  // The bank's id leads to groups that could not be read before.
  return { ...recipient, group: getRecipientGroup(stored.groupId === undefined ? { ...stored, group } : stored, groups) };
}

export function toEndpointRequest({
  provider,
  group: _group,
  newGroupName: _name,
  ...fields
}: RecipientDraft): RecipientRequest {
  // Edits are made in `provider`, so it replaces the stored list, which may still hold old values.
  // `providers` has to come after the spread to win.
  return { ...fields, providers: [provider] };
}

export interface RecipientsOfGroup extends RecipientGroup {
  recipients: Recipient[];
  collapsed: boolean;
}

/**
 * Compares by character code, where capitals come before small letters; callers lower the case
 * first. Equal texts give 0 and keep their order, as sorting is stable.
 */
const byText = (a: string, b: string) => (a < b ? -1 : Number(a > b));

/**
 * Each entry gets a list of its own, and the group passed in stays unchanged when recipients are
 * pushed.
 */
const startGroup = (group: RecipientGroup): RecipientsOfGroup => ({
  ...group,
  recipients: [],
  collapsed: Boolean(group.hidden),
});

/** Visible groups first, then by name. A group without recipients stands among them only when it is asked for. */
export function groupRecipients(
  recipients: readonly Recipient[],
  askedFor: readonly RecipientGroup[] = [],
): RecipientsOfGroup[] {
  const unassigned: RecipientGroup = {
    id: UNASSIGNED_GROUP_ID,
    name: groupName('unassigned', TransferType.Payment),
    hidden: false,
    isDefault: true,
  };
  // Keys are texts, so that the ids 7 and "7" share one entry. Groups asked for are entered first
  // and remain even if no recipient turns up.
  const found = new Map(askedFor.map((group) => [String(group.id), startGroup(group)]));
  for (const recipient of recipients) {
    // The type promises a group, but a recipient without one is still listed, under the unassigned
    // group.
    const group = (recipient.group as RecipientGroup | undefined) ?? unassigned;
    const key = String(group.id);
    // An entry that exists keeps its own name and visibility; the recipient's copy of the group is
    // used only to start a new one.
    const entry = found.get(key) ?? startGroup(group);
    entry.recipients.push(recipient);
    found.set(key, entry);
  }
  return [...found.values()].sort(
    (a, b) =>
      Number(Boolean(a.hidden)) - Number(Boolean(b.hidden)) || byText(a.name.toLowerCase(), b.name.toLowerCase()),
  );
}

/** By the name that the customer sees, whatever its capitals. */
export const sortRecipients = <Item extends { nickname?: string; name?: string }>(recipients: readonly Item[]) =>
  recipients.toSorted((a, b) =>
    byText(getRecipientDisplayName(a).toLowerCase(), getRecipientDisplayName(b).toLowerCase()),
  );

const isIdentified = ({ searchResult, addressOnFile }: RecipientProvider) => Boolean(searchResult || addressOnFile);

/**
 * Applies to companies alone: either the bank's setting asks for the number, or the company is
 * already identified by a search result or an address on file.
 */
export const requiresBillerAccountNumber = ({ type, provider }: RecipientDraft, billPay?: MethodProps): boolean =>
  type === EndpointType.Company && (Boolean(billPay?.endpointAccountNumberRequired) || isIdentified(provider));

/** The company has to be entered by hand, with all that identifies it. */
export const requiresSixFactorEntry = ({ provider }: RecipientDraft): boolean =>
  Boolean(provider.sixFactorRequired) || !isIdentified(provider);

/**
 * A rejected e-bill may be tried again. Starting one needs the create permission, whereas the two
 * rules below need update.
 */
export const canActivateEbill = ({ eBillActivationStatus }: Recipient): boolean =>
  (eBillActivationStatus === EBillActivationStatus.Capable ||
    eBillActivationStatus === EBillActivationStatus.Rejected) &&
  hasPermission('money-movement.ebills.create');

export const canEnableAutoPay = ({ provider, eBillActivationStatus }: Recipient): boolean =>
  provider.ebillAccountDetails?.autoPayEligible === 'true' &&
  eBillActivationStatus === EBillActivationStatus.Active &&
  hasPermission('money-movement.ebills.update');

/**
 * Either attribute will do, whether the trial is still on offer or has begun. It takes an active
 * e-bill, and autopay rules it out.
 */
export const isEbillTrialAvailable = ({ provider, eBillActivationStatus, autoPayEnabled }: Recipient): boolean =>
  ['ebillTrialPeriodAvailable', 'ebillTrialPeriodStarted'].some(
    (name) => getAttributeValue(provider, name) === 'true',
  ) &&
  eBillActivationStatus === EBillActivationStatus.Active &&
  !autoPayEnabled &&
  hasPermission('money-movement.ebills.update');

/**
 * The element type admits undefined so that `includes` accepts a provider without a method; such a
 * provider isn't locked.
 */
const LOCKED_METHODS: (TransferMethod | undefined)[] = [
  TransferMethod.OnUs,
  TransferMethod.Ach,
  TransferMethod.TransferNow,
];

export const canEditProvider = ({ provider }: Recipient): boolean =>
  Boolean(provider.editAllowed) &&
  provider.status === EndpointStatus.Active &&
  !LOCKED_METHODS.includes(provider.transferMethod) &&
  hasPermission('money-movement.recipients.update');

/**
 * Without a status the result is undefined, not an empty text.
 */
export const getProviderStatusLabel = (status?: EndpointStatus): string | undefined =>
  status && providerStatusName(status);

export function getAchSecCode(type: EndpointType | undefined, isBusiness: boolean): AchSecCode {
  switch (type) {
    case EndpointType.Account:
      return AchSecCode.A2A;
    case EndpointType.Company:
      return isBusiness ? AchSecCode.CCD : AchSecCode.CIE;
    case EndpointType.Person:
      return isBusiness ? AchSecCode.PPD : AchSecCode.WEB;
    // Reached for All and for a missing type, so callers with an unchecked type must sort these
    // out first, as `getTransferMethodLabel` does.
    default:
      throw new Error('Unknown type.');
  }
}

export function getRecipientsRoute(type?: AddRecipientType): RecipientRoute {
  if (type === AddRecipientType.Payments) return RecipientRoute.Payments;
  return type === AddRecipientType.Transfers ? RecipientRoute.Transfers : RecipientRoute.All;
}

export function getDeleteRecipientConfirmText(recipient: Recipient): string {
  // An e-bill and autopay are never both tagged, so the text has at most two sentences: what else
  // ends, then the question for an active or inactive provider.
  const tags = getScheduleTypes(recipient);
  return [
    tags.includes(ScheduleType.EbillActive) && deleteTexts.confirmEbill(),
    tags.includes(ScheduleType.AutoPay) && deleteTexts.confirmAutoPay(),
    recipient.provider.status === EndpointStatus.Active ? deleteTexts.confirmDelete() : deleteTexts.confirmInactive(),
  ]
    .filter(Boolean)
    .join(' ');
}

/** How money reaches such a recipient, in words. */
export function getTransferMethodLabel(method?: TransferMethod, type?: EndpointType, isBusiness = false): string {
  // A missing or unknown method gives an empty text, which also makes the `!` on the last line
  // hold.
  if (!matchEnumValue(method, TransferMethod)) return '';
  const kind = matchEnumValue(type, EndpointType);
  // All is excluded because `getAchSecCode` throws for it; the plain name of the method is used
  // then. For a business, ACH to a person is named by the code PPD.
  const isAchOfKind = method === TransferMethod.Ach && kind && kind !== EndpointType.All;
  return isAchOfKind ? achSecCodeName(getAchSecCode(kind, isBusiness)) : transferMethodName(method!);
}
