/*
 * Answers what a transfer method allows, from the provider properties in the store: which fields
 * are shown or locked, which days can be picked, the least amount, and the methods by which
 * recipients are asked for. Some functions take a state, while the others read the live store
 * through `getState`, so their answers follow the store and not a state the caller holds. Field
 * rules go through a list name built from form, recurrence and rule, which is then read as a
 * property of the method.
 */
import type { MethodProps } from '@/api/money-movement';
import { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { getState, type RootState } from '@/core/global';
import { getCompanyAttribute } from '@/core/settings';
import type { CalendarDate } from '@/core/store/startupSlices';
import { formatDisplayDate, parseMoneyMovementDate } from '@/ui-kit/format';
import { AddRecipientType, RecipientRoute } from '../model/enumerations';
import { MoneyMovementSelectors } from './moneyMovementSlice';

// What the bank offers by transfer method. Until it is known, nothing is offered and nothing is hidden.

export const getProviderProps = (state: RootState, method: TransferMethod | undefined): MethodProps | undefined =>
  method && MoneyMovementSelectors.getMMProps(state)?.[method];

export const getProviderProp = <Key extends keyof MethodProps>(state: RootState, method: TransferMethod, key: Key) =>
  getProviderProps(state, method)?.[key];

/** The properties at this moment, for code outside screens. */
export const readProviderProps = (method: TransferMethod): MethodProps | undefined =>
  getProviderProps(getState(), method);

/** The value at a dotted path such as "attributes.memoMaxLength". */
export function readProviderProp<Value>(method: TransferMethod, path: string, defaultValue: Value): Value;
export function readProviderProp<Value>(method: TransferMethod, path: string): Value | undefined;
export function readProviderProp(method: TransferMethod, path: string, defaultValue?: unknown): unknown {
  // Goes down one name at a time and stays undefined from the first missing step on. A null at the
  // end also takes the default, whereas 0, false and empty text are kept.
  const value = path
    .split('.')
    .reduce<any>((record, name) => record?.[name], readProviderProps(method));
  return value ?? defaultValue;
}

/**
 * ACH stands under both types, which is why it has to be split by endpoint type below.
 */
const methodsOfContent: Partial<Record<string, TransferMethod[]>> = {
  [AddRecipientType.Payments]: [TransferMethod.Ach, TransferMethod.BillPay],
  [AddRecipientType.Transfers]: [
    TransferMethod.Ach,
    TransferMethod.Fedwire,
    TransferMethod.IntlWire,
    TransferMethod.OnUs,
    TransferMethod.TransferNow,
  ],
};

/**
 * The offered methods as recipients are asked for by them. For payees or transfer accounts
 * alone, ACH stands as "ACH:COMPANY" and the like, since it reaches both.
 */
export function getAvailableTransferMethods(contentType?: AddRecipientType): string[] {
  const props = MoneyMovementSelectors.getMMProps(getState()) ?? {};
  // A method counts as offered only if its properties name a provider; P2P is left out even then.
  const offered = Object.keys(props).filter(
    (method) => method !== TransferMethod.P2P && props[method as TransferMethod]?.providerName,
  );
  const wanted = contentType && methodsOfContent[contentType];
  // Without a known content type the plain names are returned, ACH undivided.
  if (!wanted) return offered;
  const methods = offered.filter((method) => wanted.includes(method));
  if (!methods.includes(TransferMethod.Ach)) return methods;
  // Compares two booleans: transfers keep the account type only, payments keep everything but it.
  // With account, person and company available, payments get "ACH:PERSON" and "ACH:COMPANY".
  const achTypes = (props[TransferMethod.Ach]?.availableEndpointTypes ?? []).filter(
    (type) => (type === EndpointType.Account) === (contentType === AddRecipientType.Transfers),
  );
  // The divided names take the place of plain ACH, at the end and without repeats. If no endpoint
  // type fits, ACH is gone from the result.
  return [
    ...methods.filter((method) => method !== TransferMethod.Ach),
    ...new Set(achTypes.map((type) => `${TransferMethod.Ach}:${type}`)),
  ];
}

/** The form of a transfer or of a recipient. */
export type MoneyMovementForm = 'transfer' | 'endpoint';

/**
 * The form has one name for the date where the bank's lists may use either of two; one of them
 * being listed is enough.
 */
const serverNames = (field: string) => (field === 'scheduleDate' ? ['scheduledDate', 'startDate'] : [field]);

function isListed(method: TransferMethod, list: string, field: string): boolean {
  // A missing list reads as empty, so the field counts as visible and editable.
  const listed = readProviderProp<string[]>(method, list, []);
  return serverNames(field).some((name) => listed.includes(name));
}

/**
 * A recurring transfer with "HiddenFields" gives "transferRecurringHiddenFields". Recurrence makes
 * no difference to the endpoint form.
 */
const listName = (form: MoneyMovementForm, isRecurring: boolean, ending: string) =>
  `${form}${form === 'transfer' && isRecurring ? 'Recurring' : ''}${ending}`;

export const isFieldVisible = (
  method: TransferMethod,
  form: MoneyMovementForm,
  field: string,
  isRecurring = false,
): boolean => !isListed(method, listName(form, isRecurring, 'HiddenFields'), field);

export const isFieldEditDisabled = (
  method: TransferMethod,
  form: MoneyMovementForm,
  field: string,
  isRecurring = false,
): boolean => isListed(method, listName(form, isRecurring, 'EditDisabledFields'), field);

export interface DatePickerOptions {
  /** 0 is Sunday. */
  weekdaysToExclude: number[];
  /**
   * Either 0 for Sunday or 1 for Monday.
   */
  firstDayOfWeek: number;
  /** As customers read them: "12/25/2024". */
  closedDates: string[];
}

/**
 * One shared object, so callers get the same reference as long as the properties are missing.
 */
const anyDay: DatePickerOptions = { weekdaysToExclude: [], firstDayOfWeek: 0, closedDates: [] };

/**
 * Strict unless told otherwise: a method without properties excludes Sunday (0), Saturday (6) and
 * every closure in the calendar.
 */
function makeDatePickerOptions(props: MethodProps = {}, settings: Record<string, unknown> = {}, calendar: CalendarDate[] = []): DatePickerOptions {
  const { weekendAllowed, closedDatesAllowed } = props;
  return {
    weekdaysToExclude: weekendAllowed ? [] : [0, 6],
    firstDayOfWeek: settings['moneyMovement.calendar.workWeek.startDay'] === 'MONDAY' ? 1 : 0,
    closedDates: closedDatesAllowed
      ? []
      : calendar.filter(({ type }) => type === 'CLOSURE' || type === 'BOTH').map(({ date }) => formatDisplayDate(date)),
  };
}

/**
 * Keeps the last result of each method together with the three inputs it was made from, so it
 * holds at most one entry per method.
 */
const known = new Map<TransferMethod, { sources: Parameters<typeof makeDatePickerOptions>; options: DatePickerOptions }>();

/** The same record while nothing of it changes: hundreds of date fields ask for it at every key press. */
export function getDatePickerOptions(state: RootState, method?: TransferMethod): DatePickerOptions {
  if (!method || !MoneyMovementSelectors.hasMMProps(state)) return anyDay;
  // The order must match the parameters of `makeDatePickerOptions`, since the array is spread into
  // it and compared by position.
  const sources = [getProviderProps(state, method), state.systemSettings, state.calendarDates] as Parameters<typeof makeDatePickerOptions>;
  const last = known.get(method);
  // Compared by identity: an input changed in place would go unseen and the old options would be
  // returned.
  if (last && sources.every((source, index) => source === last.sources[index])) return last.options;
  const options = makeDatePickerOptions(...sources);
  known.set(method, { sources, options });
  return options;
}

/**
 * Without options no day is refused. Closures are compared as display text, so the date goes
 * through the same formatter as the list.
 */
export function isNonBusinessDay(date: string | Date, options?: DatePickerOptions): boolean {
  if (!options) return false;
  return (
    options.weekdaysToExclude.includes(parseMoneyMovementDate(date).day()) ||
    options.closedDates.includes(formatDisplayDate(date))
  );
}

/**
 * A method without an entry, such as IntlWire, gets the general minimum of 0.01.
 */
const minimumSettings: Partial<Record<TransferMethod, string>> = {
  [TransferMethod.BillPay]: 'moneyMovement.billPay.minimum.amount',
  [TransferMethod.Internal]: 'moneyMovement.transfer.internal.minimum.amount',
  [TransferMethod.Ach]: 'moneyMovement.transfer.external.minimum.amount',
  [TransferMethod.Fedwire]: 'moneyMovement.fedwire.transfer.minimum.amount',
  [TransferMethod.OnUs]: 'moneyMovement.onUsTransfer.minimum.amount',
  [TransferMethod.P2P]: 'moneyMovement.p2p.minimum.amount',
  [TransferMethod.TransferNow]: 'moneyMovement.transferNow.transfer.minimum.amount',
};

/**
 * `isEbill` counts for bill pay only. A setting that is missing, zero or not a number falls back
 * to 0.01, since 0 and NaN are both falsy; a setting of "5" gives 5.
 */
export function getAmountLimits(method: TransferMethod, isEbill = false) {
  const isEbillPayment = isEbill && method === TransferMethod.BillPay;
  const setting = isEbillPayment ? 'moneyMovement.billPay.ebill.minimum.amount' : minimumSettings[method];
  return {
    minimumAmount: (setting && Number(getCompanyAttribute<number>(setting))) || 0.01,
    maximumAmount: 999999999.99,
  };
}

/** Where a recipient is listed that is paid in this way. */
export function getRecipientsRouteForMethod(method?: TransferMethod, destinationType?: EndpointType): RecipientRoute {
  // ACH counts as a payee unless the destination is known to be an account, so an absent type
  // leads to payments. An absent method leads to transfers.
  const isPayee =
    method === TransferMethod.BillPay ||
    (method === TransferMethod.Ach && destinationType !== EndpointType.Account);
  return isPayee ? RecipientRoute.Payments : RecipientRoute.Transfers;
}
