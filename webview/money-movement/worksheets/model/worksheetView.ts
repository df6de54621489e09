import type { ServerRecipient, ServerWorksheet, SourceOption, WorksheetItem } from '@/api/money-movement';
import { DeliveryMethod, SplitType, TransferMethod, WorksheetSplitAttribute, type EndpointType, type ScheduleType } from '@/api/money-movement-values';
import { readAmount } from '@/ui-kit/format';
import { amountFromPercent, percentOf } from '../../model/amounts';
import { matchEnumValue } from '../../model/enumerations';
import { findById, getAttributeValue, getScheduleTypes, getUserAttribute } from '../../model/recipient';
import { getPreferredAccountId } from '../../services/preferredAccounts';
import { toSourceOptions } from '../../services/transferServices';
import { isFieldVisible, readProviderProp } from '../../state/providerProps';
import { firstDayFrom } from '../../model/cutoff';
import { getDefaultTemplateGroup, getDefaultTemplateName } from './worksheetKinds';

/** What the bank asks of all payments of a batch. */
export interface WorksheetMeta {
  destinationType?: EndpointType;
  singleSourceRequired?: boolean;
  singleDateRequired?: boolean;
  allowedMemoLength: number;
}

/** Who is paid, as far as a line shows it. */
export interface WorksheetDestination {
  id: string;
  name?: string;
  nickname?: string;
  type?: EndpointType;
  transferMethod?: TransferMethod;
  /** Account and date are chosen once, for the whole batch. */
  requireGlobal: boolean;
  accountNumber?: string;
  routingNumber?: string;
  secondaryAccountNumber?: string;
  secondaryRoutingNumber?: string;
  employeeId?: string;
  autoPayEnabled?: boolean;
  scheduleTypes: ScheduleType[];
  splitType?: SplitType;
  splitAmount?: number;
  splitPercent?: number;
}

interface SplitValues {
  /** What goes to the payee's second account. */
  secondarySplitAmount?: number;
  splitPercent?: number;
  splitType?: SplitType;
}

/** One payment of a batch, as the screens hold it. */
export interface WorksheetItemView
  extends Omit<WorksheetItem, 'source' | 'sourceOptions' | 'destination' | 'paperPaymentRequired' | 'captureAttributes'>, SplitValues {
  destination: WorksheetDestination;
  source?: Partial<SourceOption> & { id: string };
  sourceOptions: SourceOption[];
  /** "2024-03-05" */
  date?: string;
  /** Absent without a reminder. */
  reminderActiveInDays?: number;
  expedited: boolean;
  /** Whose answer it takes before the payment goes faster: the bank tells the fee, the customer the address. */
  expediteAwaits?: 'bank' | 'customer';
  /** How the money reaches the payee. */
  deliveryMethod?: DeliveryMethod;
  allowedMemoLength: number;
  groupId?: number;
  /** The customer has edited the line since it was loaded. */
  hasChanged?: boolean;
  /** Refused because the bank knows the same payment already. */
  isDuplicate?: boolean;
  /** The bill that stood in the line has been paid or dismissed elsewhere since. */
  isBillSettled?: boolean;
  /** Filled in, and not to be paid this time. */
  excludeFromSubmit?: boolean;
  /** Picked on the phone, where payees are chosen first. */
  selected?: boolean;
}

/** Payments made at once, or a template of them, as the screens hold it. */
export interface WorksheetView extends Omit<ServerWorksheet, 'items' | 'sourceOptions' | 'captureAttributes'> {
  /** As it was just changed while it waited: nothing more was paid. */
  isCorrection?: boolean;
  name: string;
  group: string;
  items: WorksheetItemView[];
  sourceOptions: SourceOption[];
  meta: WorksheetMeta;
}

const methodOf = ({ provider }: ServerWorksheet) => provider?.transferMethod;

function getMeta(worksheet: ServerWorksheet): WorksheetMeta {
  const method = methodOf(worksheet);
  if (!method) return { allowedMemoLength: 0 };
  const demands = readProviderProp<Partial<WorksheetMeta>[]>(method, 'worksheets', []);
  const hasMemo = isFieldVisible(method, 'transfer', 'memo');
  return {
    ...demands.find(({ destinationType }) => destinationType === worksheet.destinationType),
    allowedMemoLength: hasMemo ? Number(readProviderProp(method, 'attributes.memoMaxLength', 0)) : 0,
  };
}

const toNumber = (text = '') => readAmount(String(text));
const unsentStatuses: readonly unknown[] = [undefined, 'SAVED', 'NEW'];

/** How a payment is shared between the payee's two accounts. */
export function getItemSplitValues(item: WorksheetItem): SplitValues {
  const { amount, secondarySplitAmount, status, destination } = item;
  const splitType = matchEnumValue(getAttributeValue(item, WorksheetSplitAttribute.SplitType), SplitType);
  if (secondarySplitAmount) {
    return { secondarySplitAmount, splitPercent: amount ? percentOf(secondarySplitAmount, amount) : undefined, splitType };
  }
  if (!unsentStatuses.includes(status)) return { splitType: destination?.splitType };
  const splitAmount = toNumber(getAttributeValue(item, WorksheetSplitAttribute.SplitAmount));
  const splitPercent = toNumber(getAttributeValue(item, WorksheetSplitAttribute.SplitPercent));
  if (splitType === SplitType.Amount && splitAmount) {
    return { secondarySplitAmount: splitAmount, splitPercent: amount ? percentOf(splitAmount, amount) : undefined, splitType };
  }
  if (splitType === SplitType.Percent && splitPercent) {
    return { secondarySplitAmount: amountFromPercent(splitPercent, amount ?? 0), splitPercent, splitType };
  }
  return {
    secondarySplitAmount: destination?.splitAmount,
    splitPercent: destination?.splitPercent,
    splitType: destination?.splitType,
  };
}

/** The account that the payment names, or the one from which this payee is usually paid. */
async function chooseSource({ source, destination }: WorksheetItem, options: SourceOption[], method: TransferMethod | undefined) {
  const named = findById(options, source?.id);
  if (named) return named;
  if (method === TransferMethod.BillPay) {
    const preferred = destination && (await getPreferredAccountId(String(destination.id), true));
    const usual = findById(options, preferred ?? getUserAttribute('preferredAcctId'));
    if (usual) return usual;
  }
  return source as WorksheetItemView['source'];
}

function toDestination(party: WorksheetItem['destination'], method: TransferMethod | undefined, meta: WorksheetMeta): WorksheetDestination {
  const { id, name, nickname, type, accountNumber, routingNumber, secondaryAccountNumber, secondaryRoutingNumber } = party ?? { id: '' };
  return {
    id: String(id),
    name,
    nickname,
    type,
    transferMethod: method,
    requireGlobal: Boolean(meta.singleDateRequired || meta.singleSourceRequired),
    accountNumber,
    routingNumber,
    secondaryAccountNumber,
    secondaryRoutingNumber,
    employeeId: party?.employeeId,
    autoPayEnabled: party?.autoPayEnabled,
    scheduleTypes: getScheduleTypes((party ?? {}) as ServerRecipient),
    splitType: party?.splitType,
    splitAmount: party?.splitAmount,
    splitPercent: party?.splitPercent,
  };
}

/** Bills that are paid electronically have no room for a memo. */
const getItemMemoLength = ({ paperPaymentRequired }: WorksheetItem, method: TransferMethod | undefined, meta: WorksheetMeta): number =>
  method === TransferMethod.Ach || (method === TransferMethod.BillPay && paperPaymentRequired) ? meta.allowedMemoLength : 0;

async function toItemView(item: WorksheetItem, method: TransferMethod | undefined, meta: WorksheetMeta): Promise<WorksheetItemView> {
  const { paperPaymentRequired, captureAttributes: _types, ...fields } = item;
  const sourceOptions = toSourceOptions(item.sourceOptions);
  const source = await chooseSource(item, sourceOptions, method);
  const fasterOption = source?.expeditedOption;
  const earliestScheduleDate = item.earliestScheduleDate && firstDayFrom(item.earliestScheduleDate, method);
  const expedited = Boolean(item.providerOption && fasterOption && String(fasterOption.id) === String(item.providerOption.id));
  return {
    ...fields,
    ...getItemSplitValues(item),
    source,
    sourceOptions,
    expedited,
    earliestScheduleDate,
    date: item.scheduledDate || (expedited && fasterOption?.earliestScheduleDate) || earliestScheduleDate,
    deliveryMethod: paperPaymentRequired ? DeliveryMethod.Check : DeliveryMethod.Electronic,
    allowedMemoLength: getItemMemoLength(item, method, meta),
    groupId: item.destination?.groupId,
    destination: toDestination(item.destination, method, meta),
  };
}

/** The server's batch with the account, the date and the split of each payment worked out. */
export async function toWorksheetView(worksheet: ServerWorksheet): Promise<WorksheetView> {
  const { captureAttributes: _types, ...fields } = worksheet;
  const method = methodOf(worksheet);
  const meta = getMeta(worksheet);
  return {
    ...fields,
    name: getDefaultTemplateName(worksheet),
    group: getDefaultTemplateGroup(worksheet),
    items: await Promise.all((worksheet.items ?? []).map((item) => toItemView(item, method, meta))),
    sourceOptions: toSourceOptions(worksheet.sourceOptions),
    meta,
  };
}
