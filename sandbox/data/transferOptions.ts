/*
 * Works out by which ways money can leave an account, on what days at the earliest, at what fee
 * and up to what amount. One table maps each method to its options, and the option lists, the
 * lookup by id and the source accounts are all drawn from it. Dates are counted from the world's
 * clock on each call, so nothing here is stored. Transfers keep the option that the lookup
 * returns, and later read their method and fee from it.
 */
import type { ProviderOption, ServerSourceOption, TransferLimit, TransferNowMetadata } from '../../webview/api/money-movement';
import type { World } from '../area';
import { bankDate, workday } from '../dates';
import type { BankAccount } from './accounts';
import { currentProfile } from '../session';
import { providerPropsOf } from './providerProps';
import { accountAsRecipient, payingAccounts, type BankRecipient } from './recipients';
import { clerkLimit } from './userRights';

// Whoever schedules payments finds the bank's days beside their options.
export { addDays, workday, workdayUpTo } from '../dates';

/**
 * INTERNAL and P2P bypass this and take the plain bank date; every other way counts in workdays,
 * even with 0 days.
 */
const inWorkdays = (world: World, days: number) => workday(bankDate(world.now()), days);

/**
 * Only option 2 carries it; it reaches the booking through the transfer's own providerOption.
 */
const FEE = 14.95;

/** What an account elsewhere can be reached with, the slowest last. */
const speeds = [
  { option: 41, speed: 'INSTANT', days: 0, remainingToday: 500, daily: 500, perTransfer: 500, monthly: 2000 },
  { option: 42, speed: 'NEXT_DAY', days: 1, remainingToday: 2000, daily: 2000, perTransfer: 2000, monthly: 10_000 },
  { option: 43, speed: 'STANDARD', days: 3, remainingToday: 5000, daily: 5000, perTransfer: 5000, monthly: 20_000 },
];

/**
 * Ids go out as strings here but as numbers in the table below, which is why lookups compare both
 * sides as strings.
 */
export const transferNowMeta = (world: World): TransferNowMetadata => ({
  serviceMetas: speeds.map(({ option, days, ...service }) => ({
    ...service,
    providerOptionId: String(option),
    earliestScheduleDate: inWorkdays(world, days),
    recurring: service.speed === 'STANDARD',
  })),
  fallbackEarliestScheduleDate: inWorkdays(world, 3),
});

/** A slow service takes the money so long before it arrives. */
export const withdrawalDate = (option: unknown, date: string): string =>
  workday(date, -(speeds.find((speed) => String(speed.option) === String(option))?.days ?? 0));

/**
 * Ids must be unique across all methods, because the lookup takes the first match whatever its
 * method. The entries are functions since their dates move with the clock.
 */
const optionsOfMethod: Record<string, (world: World) => Omit<ProviderOption, 'transferMethod'>[]> = {
  BILL_PAY: (world) => [
    { id: 1, earliestScheduleDate: inWorkdays(world, 2), disclaimerId: 'MM_BILLPAY' },
    {
      id: 2,
      earliestScheduleDate: inWorkdays(world, 0),
      earliestDeliveryDate: inWorkdays(world, 1),
      feeAmount: FEE,
      secondaryAddressRequired: true,
      disclaimerId: 'MM_BILLPAY',
    },
  ],
  INTERNAL: (world) => [{ id: 11, earliestScheduleDate: bankDate(world.now()) }],
  ON_US: (world) => [{ id: 12, earliestScheduleDate: inWorkdays(world, 0) }],
  ACH: (world) => [{ id: 21, earliestScheduleDate: inWorkdays(world, 1) }],
  FEDWIRE: (world) => [{ id: 31, earliestScheduleDate: inWorkdays(world, 0) }],
  INTL_WIRE: (world) => [{ id: 32, earliestScheduleDate: inWorkdays(world, 1) }],
  // The same ids 41 to 43 lead withdrawalDate back to the days of a speed, so both must come from
  // one list.
  TRANSFER_NOW: (world) => speeds.map(({ option, days }) => ({ id: option, earliestScheduleDate: inWorkdays(world, days) })),
  P2P: (world) => [{ id: 51, earliestScheduleDate: bankDate(world.now()) }],
};

/**
 * A method that isn't in the table has no options rather than failing.
 */
const providerOptions = (world: World, method: string): ProviderOption[] =>
  (optionsOfMethod[method]?.(world) ?? []).map((option) => ({ ...option, transferMethod: method }));

/**
 * The order of the table is also the order in which options are listed.
 */
const METHODS = Object.keys(optionsOfMethod);

/**
 * Without a match a transfer keeps no option, and methodOf then counts it as INTERNAL.
 */
export function findProviderOption(world: World, id: unknown): ProviderOption | undefined {
  return METHODS.flatMap((method) => providerOptions(world, method)).find((option) => String(option.id) === String(id));
}

/**
 * These hold for whoever is signed in; what a clerk may send is a separate matter of clerkLimit.
 */
const limitOf = (method: string): TransferLimit => ({ amount: method === 'FEDWIRE' ? 50_000 : 10_000, period: 'DAILY', count: 10 });
export const transferLimits = limitOf;

/** From where money can go on any of these ways. */
export function sourceOptions(world: World, methods: string[], destination?: BankRecipient): ServerSourceOption[] {
  const offered = Object.keys(providerPropsOf(world));
  // Filtering the table's methods, not the requested ones, drops unknown names and duplicates. P2P
  // needs no provider props to be usable.
  const usable = METHODS.filter((method) => methods.includes(method) && (offered.includes(method) || method === 'P2P'));
  const { profileType } = currentProfile(world);
  // No limit at all also means allowed, so only the word itself rules an account out.
  const isAllowed = ({ id }: BankAccount, method: string) => clerkLimit(world, `INTERNAL:${id}`, method) !== 'forbidden';
  const toOption = (account: BankAccount): ServerSourceOption => ({
    source: { ...accountAsRecipient(world, account), profileType },
    providerOptions: usable.filter((method) => isAllowed(account, method)).flatMap((method) => providerOptions(world, method)),
    sourceLimits: Object.fromEntries(usable.map((method) => [method, limitOf(method)])),
    // The fee and the dates of a payment in a hurry are asked for anew before they count.
    links:
      destination && usable.includes('BILL_PAY')
        ? { providerDetails: { href: `/v3/mm/transfers/source-options/${destination.id}/details`, type: 'GET' } }
        : {},
  });
  // Money can't go from an account to itself. Without a destination nothing is dropped.
  const accounts = payingAccounts(world).filter(({ id }) => `INTERNAL:${id}` !== destination?.id);
  // An account stays if at least one way is open to it, so with no usable method the list is
  // empty.
  return accounts.filter((account) => usable.some((method) => isAllowed(account, method))).map(toOption);
}
