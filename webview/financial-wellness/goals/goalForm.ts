/*
 * Turns a goal and the accounts on offer into form values, turns those into a request, and checks
 * them in between. The form has one row per account on offer, so whatever else the goal holds is
 * added again by keptAccounts when the request is made. Errors are gathered by field, each being
 * the first broken rule in a list, with dates and accounts checked in functions of their own.
 * toGoalRequest checks nothing itself and counts on findGoalErrors having found nothing.
 */
import dayjs from 'dayjs';
import type { Account } from '@/api/accounts';
import { GoalType, type Goal, type GoalAccount } from '@/api/goals';
import { translate } from '@/core/l10n';
import { apiDateFormat, uiDateFormat } from '@/core/rest';
import { accountLabel, formatCurrency } from '@/ui-kit/format';
import { toDay } from '@/ui-kit/forms/calendarDays';
import { isEmptyValue } from '@/ui-kit/forms/isEmptyValue';
import { sameId } from '@/ui-kit/forms/sameId';
import { financialWellnessL10n } from '../financialWellnessL10n';
import type { NewGoal } from './goalRequests';

const { goalErrors } = financialWellnessL10n;

/**
 * The bounds of the dates in the form. Both days are themselves allowed, as the checks ask for
 * before and after.
 */
export const goalEarliestDate = '1900-01-01';
export const goalLatestDate = '2099-12-31';

/**
 * Both null and the empty text stand for no entry; as a number either would be 0.
 */
type Amount = number | '' | null;

/**
 * One account on offer. The share may be empty as long as the row isn't ticked.
 */
export interface GoalAccountRow {
  id: number;
  name: string;
  include: boolean;
  /** The share of the balance that counts. */
  percentage: Amount;
}

export interface GoalFormValues {
  type: GoalType;
  name: string;
  targetAmount: Amount;
  dateOfBirth: string | null;
  retirementAge: string;
  startDate: string | null;
  targetDate: string | null;
  rateOfReturn: Amount;
  accounts: GoalAccountRow[];
}

/**
 * A goal's account may carry the customer's account inside it; that one's id then counts, and the
 * entry's own id does so without it.
 */
const isOf = ({ userAccount, id }: GoalAccount, account: Pick<Account, 'id'>) => sameId(userAccount?.id ?? id, account.id);

export const goalFormInitialValues = (accounts: readonly Account[], goal?: Goal): GoalFormValues => ({
  type: goal?.type ?? GoalType.Other,
  name: goal?.name ?? '',
  targetAmount: goal?.targetAmount ?? null,
  dateOfBirth: goal?.dateOfBirth ?? null,
  retirementAge: goal?.retirementAge?.toString() ?? '',
  startDate: goal?.startDate ?? null,
  targetDate: goal?.targetDate ?? null,
  rateOfReturn: goal?.rateOfReturn ?? null,
  accounts: accounts.map((account) => {
    // The rows follow the order of the accounts, not of the goal, so names such as
    // 'accounts[2].percentage' point to the account at that place.
    const own = goal?.accounts.find((one) => isOf(one, account));
    // An account that the goal holds at 30 starts ticked with 30; one that it doesn't hold starts
    // unticked with no share.
    return { id: account.id, name: accountLabel(account), include: Boolean(own), percentage: own?.percentage ?? null };
  }),
});

/** The day on which somebody reaches an age. */
const birthdayAt = (dateOfBirth: string | null, age: string) => {
  // Born on 17 May 1980 with age '67' gives 17 May 2047. For 29 February dayjs takes the 28th when
  // the year has no such day.
  const day = toDay(dateOfBirth);
  // An empty age counts as 0 and gives null, as does a date of birth that can't be read.
  return day && Number(age) > 0 ? day.add(Number(age), 'year') : null;
};

/** An account that doesn't count just now isn't on offer, and stays with its goal all the same. */
export const keptAccounts = (accounts: readonly Account[], goal?: Goal): GoalAccount[] =>
  goal?.accounts.filter((one) => !accounts.some((account) => isOf(one, account))) ?? [];

/**
 * Makes the request for a new goal as well as for a changed one; GoalForm adds the id for the
 * latter.
 */
export function toGoalRequest(values: GoalFormValues, accounts: readonly Account[], goal?: Goal): NewGoal {
  const { type, name, dateOfBirth, retirementAge, startDate, targetDate, targetAmount, rateOfReturn } = values;
  // Just the ticked rows count. The request holds the whole account beside its id, so it is looked
  // up again in the list the rows were made from.
  const chosen = values.accounts
    .filter(({ include }) => include)
    .map(({ id, percentage }) => ({
      id,
      percentage: Number(percentage ?? 0),
      userAccount: accounts.find((account) => sameId(account.id, id)),
    }));
  // The part for retirement must stay last: its targetDate, the birthday at the chosen age,
  // replaces the one from the form. For other types false is spread, which adds nothing.
  return {
    type,
    name,
    accounts: [...chosen, ...keptAccounts(accounts, goal)],
    startDate: startDate ?? undefined,
    targetDate: targetDate ?? undefined,
    rateOfReturn: Number(rateOfReturn ?? 0),
    targetAmount: Number(targetAmount ?? 0),
    startAmount: 0,
    ...(type === GoalType.Retirement && {
      dateOfBirth: dateOfBirth ?? undefined,
      retirementAge: Number(retirementAge),
      targetDate: birthdayAt(dateOfBirth, retirementAge)?.format(apiDateFormat),
    }),
  };
}

/** The first rule that is broken speaks; each is a condition with its text key and parameters. */
type Rule = readonly [isBroken: boolean, key: string, params?: Record<string, unknown>];

/**
 * The order of the rules decides which text shows, so a missing entry comes before a wrong one.
 * All conditions are worked out before the search, even those after a broken rule, which is why
 * they have to cope with absent dates. No broken rule gives undefined.
 */
const firstBroken = (...rules: Rule[]): string | undefined => {
  const broken = rules.find(([isBroken]) => isBroken);
  return broken && translate(broken[1], broken[2]);
};

/**
 * Both bounds are allowed. Null and the empty text count as 0, so a field that must be filled
 * needs its own rule before this one.
 */
const isOutside = (value: unknown, { min, max }: { min: number; max: number }) => Number(value) < min || Number(value) > max;

/**
 * These limits serve the check and, for name, age and percentages, the parameters of the error
 * text too, so the two can't drift apart.
 */
const NAME = { min: 2, max: 40 };
const AMOUNT = { min: 1, max: 99_999_999.99 };
const AGE = { min: 1, max: 120 };
const PERCENT = { min: 0, max: 100 };

/**
 * The two constants are valid dates, so the results aren't null; changing them to something
 * unreadable would break the lines below on loading.
 */
const earliest = toDay(goalEarliestDate)!;
const latest = toDay(goalLatestDate)!;
const firstYear = { year: earliest.year() };
const lastYear = { year: latest.year() };

function findDateErrors({ type, dateOfBirth, retirementAge, startDate, targetDate }: GoalFormValues) {
  const [birth, start, target] = [toDay(dateOfBirth), toDay(startDate), toDay(targetDate)];
  const isRetirement = type === GoalType.Retirement;
  const retirement = isRetirement ? birthdayAt(dateOfBirth, retirementAge) : null;
  // The start may not be later than the retirement birthday or, for other types, the target date.
  // As long as that day can't be told this is null or false.
  const latestStart = retirement ?? (!isRetirement && target) ?? null;
  // Needs || and not ??, because latestStart can be false; the limit is then the last day allowed
  // at all. With a target of 1 June a start on 1 June is fine, and one on 2 June is late.
  const startIsLate = Boolean(start?.isAfter(latestStart || latest));
  // Just the fields that belong to the goal's type are checked, so a leftover entry of the other
  // type can't block saving. A start after the target is reported at both fields. The age is
  // compared with full years lived: somebody aged 44 years and some months may enter 44, but not
  // 43.
  return {
    startDate: firstBroken(
      [isEmptyValue(startDate), goalErrors.startDateRequired],
      [!start, 'pattern.date'],
      [Boolean(start?.isBefore(earliest)), goalErrors.startDateMin, firstYear],
      [startIsLate && Boolean(retirement), goalErrors.startDateInvalid],
      [startIsLate, goalErrors.startDateMax, latestStart ? { year: latestStart.format(uiDateFormat) } : lastYear],
    ),
    ...(isRetirement
      ? {
          dateOfBirth: firstBroken(
            [isEmptyValue(dateOfBirth), goalErrors.birthDateRequired],
            [!birth, 'pattern.date'],
            [Boolean(birth?.isAfter(dayjs())), goalErrors.birthDateMax],
            [Boolean(birth?.isBefore(earliest)), goalErrors.birthDateMin, firstYear],
          ),
          retirementAge: firstBroken(
            [isEmptyValue(retirementAge), goalErrors.retirementAgeRequired],
            [isOutside(retirementAge, AGE), goalErrors.retirementAgeRange, AGE],
            [Boolean(birth && Number(retirementAge) < dayjs().diff(birth, 'year')), goalErrors.retirementAgeInvalid],
          ),
        }
      : {
          targetDate: firstBroken(
            [isEmptyValue(targetDate), goalErrors.targetDateRequired],
            [!target, 'pattern.date'],
            [Boolean(target?.isAfter(latest)), goalErrors.targetDateMax, lastYear],
            [
              Boolean(target?.isBefore(start ?? earliest)),
              goalErrors.targetDateMin,
              start ? { year: start.format(uiDateFormat) } : firstYear,
            ],
          ),
        }),
  };
}

/**
 * An unticked row has no error whatever its share holds. A share of 0 is allowed, an empty one
 * isn't.
 */
const findRowError = ({ include, percentage }: GoalAccountRow) =>
  include
    ? firstBroken(
        [isEmptyValue(percentage), goalErrors.associatedAccountPercentRequired],
        [isOutside(percentage, PERCENT), goalErrors.associatedAccountPercentRange, PERCENT],
      )
    : undefined;

function findAccountErrors(rows: readonly GoalAccountRow[], keepsOthers: boolean) {
  // A single text, not a list, as this error belongs to no row.
  if (!keepsOthers && !rows.some(({ include }) => include)) return translate(goalErrors.associatedAccountRequired);
  const errors = rows.map(findRowError);
  // The list keeps the places of the rows: with the second of three wrong it is undefined, an
  // object with the percentage's text, undefined. Without any error the whole is undefined, so
  // that the field counts as right.
  return errors.some(Boolean) ? errors.map((percentage) => percentage && { percentage }) : undefined;
}

/**
 * What is wrong with the entries, by field. One text for all accounts means that none is chosen, which a goal that
 * `keepsOthers` doesn't need.
 */
export function findGoalErrors(values: GoalFormValues, keepsOthers = false): Record<string, unknown> {
  const { type, name, targetAmount, rateOfReturn, accounts } = values;
  // The limits are formatted as money for the text, while the check below uses the plain numbers.
  const amountRange = { min: formatCurrency(AMOUNT.min), max: formatCurrency(AMOUNT.max) };
  // Spaces around the name don't count: ' A ' has a length of 1 and is too short. The rate may be
  // left empty, as it then counts as 0 and lies within its range.
  const errors = {
    type: firstBroken([!type, goalErrors.typeRequired]),
    name: firstBroken(
      [isEmptyValue(name.trim()), goalErrors.nameRequired],
      [isOutside(name.trim().length, NAME), goalErrors.nameRange, NAME],
    ),
    targetAmount: firstBroken(
      [isEmptyValue(targetAmount), goalErrors.amountRequired],
      [isOutside(targetAmount, AMOUNT), goalErrors.amountRange, amountRange],
    ),
    rateOfReturn: firstBroken([isOutside(rateOfReturn ?? 0, PERCENT), goalErrors.expectedRateReturnRange, PERCENT]),
    accounts: findAccountErrors(accounts, keepsOthers),
    ...findDateErrors(values),
  };
  // Fields without an error are taken out, so correct entries give an empty object and not one
  // full of undefined values.
  return Object.fromEntries(Object.entries(errors).filter(([, error]) => error !== undefined));
}
