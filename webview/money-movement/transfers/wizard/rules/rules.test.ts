/*
 * Exercises the transfer wizard's rules as pure functions: a table row gives form values and what
 * is known of accounts, and the result is compared with literal dates, option ids or amounts. The
 * accounts, recipients and services built first are shared by the tables below, so a changed date
 * or limit there moves many expectations. Calls to derive, applyChange, the schemas and
 * reviewTransfer read the same given state and the same frozen clock. The cutoff and zone tests
 * near the end move that clock, so what depends on the first time has to run before them.
 */
import { describe, expect, it, vi } from 'vitest';
import type { Recipient, SourceOption, TransferNowMetadata } from '@/api/money-movement';
import { givenState } from '@/core/givenState.testSupport';
import { schema } from '@/ui-kit/validation';
import { firstDayFrom, getZoneName, isSessionToday } from '../../../model/cutoff';
import { TransferType } from '../../../model/enumerations';
import { createDefaultTransfer, type TransferFormValues } from '../../../model/transferValues';
import { applyChange, type TransferChange } from './applyChange';
import { derive, pairOf, type TransferKnowledge } from './derive';
import { getTransferDetailsSchema } from './detailsSchema';
import { getMemoLinesSchema } from './memoSchema';
import { reviewTransfer } from './reviewTransfer';
import { getRecurringModelSchema } from './scheduleSchemas';
import { getSendByDate } from './sendByDate';
import { addSteps, firstSteps, stepsFrom } from './steps';
import { wireTemplateToFormValues } from './wireTemplateValues';

/**
 * INTERNAL offers monthly series and ACH weekly ones, so that a frequency which is valid for one
 * recipient is refused for the other.
 */
const series = { recurringFrequencies: ['EVERY_MONTH'], recurringEndOptions: ['INDEFINITE', 'OCCURRENCES', 'END_DATE'] };
// The offset is in minutes: -300 puts the bank five hours behind UTC.
givenState(() => ({ moneyMovement: { props: { INTERNAL: series, ACH: { ...series, recurringFrequencies: ['EVERY_WEEK'] } } }, systemSettings: {}, session: { timezoneOffset: -300 } }));
// In UTC this is already 7 March, 02:30, while the bank still has 6 March; code that took the UTC
// day would miss the expected dates by one. Faking Date alone leaves real timers running, so the
// asynchronous validations below can finish.
vi.useFakeTimers({ now: new Date('2024-03-06T21:30:00-05:00'), toFake: ['Date'] });

/**
 * A provider option cut down to what the rules read; `more` comes last and can add to or replace
 * any of it.
 */
const option = (id: number, transferMethod: string, earliestScheduleDate: string, more = {}) => ({
  id,
  transferMethod,
  earliestScheduleDate,
  ...more,
});

/**
 * The first option given also becomes the source's current `providerOption`, so the order of the
 * list matters. The cast goes through unknown because the object lacks most of what a real source
 * has.
 */
const source = (id: string, providerOptions: any[], more = {}) =>
  ({ id, providerOptions, providerOption: providerOptions[0], ...more }) as unknown as SourceOption;

const recipient = (id: string, transferMethod: string, more = {}) =>
  ({ id, provider: { transferMethod }, ...more }) as unknown as Recipient;

const internal = option(11, 'INTERNAL', '2024-03-06');
const ach = option(21, 'ACH', '2024-03-07');
/**
 * Three options share one method, so the method alone can't tell which is meant. Their ids match
 * the `providerOptionId` of the services below, which are strings there and numbers here.
 */
const speeds = [option(41, 'TRANSFER_NOW', '2024-03-06'), option(42, 'TRANSFER_NOW', '2024-03-07'), option(43, 'TRANSFER_NOW', '2024-03-11')];
/**
 * Goes out two days before the ordinary option, for a fee. Source 1 has it as `expeditedOption`
 * and source 2 doesn't, which is how a change of source can take the faster way away.
 */
const faster = option(2, 'BILL_PAY', '2024-03-06', { feeAmount: 14.95 });
const billPay = [option(1, 'BILL_PAY', '2024-03-08'), faster];

/**
 * The limits decide which service can carry an amount: 400 fits all three, 600 is too much for
 * INSTANT, 4000 leaves STANDARD, and 6000 fits none, in which case the fallback date of 12 March
 * applies.
 */
const transferNowMetadata: TransferNowMetadata = {
  fallbackEarliestScheduleDate: '2024-03-12',
  serviceMetas: [
    { providerOptionId: '41', speed: 'INSTANT', earliestScheduleDate: '2024-03-06', remainingToday: 500 },
    { providerOptionId: '42', speed: 'NEXT_DAY', earliestScheduleDate: '2024-03-07', remainingToday: 2000 },
    { providerOptionId: '43', speed: 'STANDARD', earliestScheduleDate: '2024-03-11', remainingToday: 5000 },
  ],
};

/**
 * The services above count for the pair named in `transferNowFor`, source 1 with `fast`. With
 * source 2 the same metadata has to be ignored.
 */
const transfers: TransferKnowledge = {
  type: TransferType.Transfer,
  allowDestinationChange: true,
  sourceAccounts: ['1', '2'].map((id) => source(id, [internal, ach, ...speeds])),
  destinationAccounts: [
    recipient('own', 'INTERNAL'),
    recipient('loan', 'INTERNAL', { minimumPaymentDue: 318.4, paymentDueDate: '2024-03-20' }),
    recipient('outside', 'ACH'),
    recipient('fast', 'TRANSFER_NOW'),
  ],
  transferNowMetadata,
  transferNowFor: pairOf({ source: '1', destination: 'fast' }),
};

/**
 * Carries a split of its own, a quarter to the second account, from which the form's split is
 * filled once there is an amount.
 */
const staff = { id: 'staff', provider: { transferMethod: 'ACH', splitType: 'PERCENT', splitPercent: 25 } } as Recipient;

/**
 * Spreads the transfers and replaces the type and both lists; the service metadata stays but
 * matches no payee here.
 */
const payments: TransferKnowledge = {
  ...transfers,
  type: TransferType.Payment,
  sourceAccounts: [source('1', billPay, { expeditedOption: faster }), source('2', [billPay[0]])],
  destinationAccounts: [recipient('grid', 'BILL_PAY'), recipient('rent', 'BILL_PAY'), staff],
};

/**
 * The template names both ends of the wire, a ceiling of 500 and two memo lines, all of which
 * choosing it writes into the form.
 */
const wires: TransferKnowledge = {
  ...transfers,
  type: TransferType.Wire,
  wireTemplates: [{ id: 5, maxAmount: 500, sourceAccount: { id: '1' }, endpoint: { id: 'own' }, memo1: 'ABC', memo2: 'DEF' }],
};

/**
 * A change by the customer names a field. The other kind, written out in the rows, has `arrived`
 * and stands for data that came in late.
 */
const change = (field: keyof TransferFormValues, value: unknown): TransferChange => ({ field, value });

describe('derive', () => {
  // The fourth value is the id of the chosen option, the last the earliest date. With 400 the
  // earliest day stays 6 March whichever date is picked, while the date picks the service: 6 March
  // gives 41, 7 March 42, and 8 March 43. An amount of 4000 passes the limits of 500 and 2000, so
  // 43 is left and the earliest day becomes 11 March. Without a destination list there is no
  // option, and the bank's today stands in as the earliest day.
  it.each<[string, Partial<TransferFormValues>, Partial<TransferKnowledge>, number | undefined, string]>([
    ['own accounts', { destination: 'own' }, {}, 11, '2024-03-06'],
    ['an account elsewhere', { destination: 'outside' }, {}, 21, '2024-03-07'],
    ['a destination whose list has not come', { destination: 'outside' }, { destinationAccounts: undefined }, undefined, '2024-03-06'],
    ['today', { destination: 'fast', amount: 400, scheduleDate: '2024-03-06' }, {}, 41, '2024-03-06'],
    ['tomorrow', { destination: 'fast', amount: '400', scheduleDate: '2024-03-07' }, {}, 42, '2024-03-06'],
    ['in two days', { destination: 'fast', amount: 400, scheduleDate: '2024-03-08' }, {}, 43, '2024-03-06'],
    ['too much for a fast service', { destination: 'fast', amount: 4000 }, {}, 43, '2024-03-11'],
    ['too much for every service', { destination: 'fast', amount: 6000 }, {}, 43, '2024-03-12'],
    ['services known of another pair', { source: '2', destination: 'fast', amount: 400 }, {}, 41, '2024-03-06'],
  ])('%s', (_title, values, known, optionId, earliestDate) => {
    // Source 1 is a default that a row can override, as the last one does to leave the pair for
    // which the services are known.
    const derived = derive(createDefaultTransfer({ source: '1', ...values }), { ...transfers, ...known });
    expect([derived.providerOption?.id, derived.earliestDate]).toEqual([optionId, earliestDate]);
  });
});

// Choices made by the customer outrank what arrives late: a default source fills an empty field,
// but replaces no source and is ignored when it was fetched for another payee. An empty date is
// filled, whereas null means that the customer has cleared it and is left alone. A date before the
// earliest moves up to it, and a later one stays. With 600 the instant service is out, so the date
// becomes 7 March, the first day of the next one.
describe('what follows from a change', () => {
  // In the split rows the field that wasn't typed is worked out from the total: 25 percent of 200
  // gives 50, and typing 20 of 200 gives 10 percent. A saved split of 20 keeps its amount when the
  // total drops to 100, so its share becomes 20 percent. A recipient's percentage isn't applied
  // before there is a total to take it from. The template's memo pads each line to 35 characters,
  // so that the second one starts at a fixed position.
  it.each<[string, TransferKnowledge, Partial<TransferFormValues>, TransferChange, Partial<TransferFormValues>]>([
    // Whom the money goes to, and from where
    [
      'another payee is paid from other accounts, and has other bills',
      payments,
      { source: '1', destination: 'grid', ebillId: 7, dueDate: '2024-03-01', expedited: true, amount: 25 },
      change('destination', 'rent'),
      { source: '', ebillId: undefined, dueDate: '', expedited: true, amount: 25 },
    ],
    ['the same payee again changes nothing', payments, { source: '1', destination: 'grid' }, change('destination', 'grid'), { source: '1' }],
    ['another source has other destinations', transfers, { source: '1', destination: 'own' }, change('source', '2'), { source: '2', destination: '' }],
    ['… but a saved transfer keeps its own', transfers, { id: 3, source: '1', destination: 'own' }, change('source', '2'), { destination: 'own' }],
    ['… and so does a fixed one', { ...transfers, allowDestinationChange: false }, { source: '1', destination: 'own' }, change('source', '2'), { destination: 'own' }],
    ['… and a loan', { ...transfers, isPayLoan: true }, { source: '1', destination: 'loan' }, change('source', '2'), { destination: 'loan' }],
    [
      'another recipient has no part in a loan',
      transfers,
      { source: '1', destination: 'loan', applyToOnly: 'escrowOnly', minimumPaymentDue: true, splitAmount: 5 },
      change('destination', 'own'),
      { applyToOnly: undefined, minimumPaymentDue: false, splitAmount: undefined },
    ],
    // Lists that come late
    ['a source that the list lacks is gone', payments, { source: 'closed', destination: 'grid' }, { arrived: 'lists' }, { source: '' }],
    ['… but not before the list has come', { ...payments, sourceAccounts: undefined }, { source: '1', destination: 'grid' }, { arrived: 'lists' }, { source: '1' }],
    ['a default source fills a gap', payments, { destination: 'grid' }, { arrived: 'defaultSource', destination: 'grid', source: '2' }, { source: '2', scheduleDate: '2024-03-08' }],
    ['… and replaces no choice', payments, { source: '1', destination: 'grid' }, { arrived: 'defaultSource', destination: 'grid', source: '2' }, { source: '1' }],
    ['… nor serves another payee', payments, { destination: 'rent' }, { arrived: 'defaultSource', destination: 'grid', source: '2' }, { source: '' }],
    ['the bill of a former payee is dropped', payments, { destination: 'rent' }, { arrived: 'ebill', destination: 'grid', ebillId: 7 }, { ebillId: undefined }],
    // The date
    ['the earliest date fills an empty one', transfers, { source: '1' }, change('destination', 'outside'), { scheduleDate: '2024-03-07' }],
    ['… not one that the customer has emptied', transfers, { source: '1', scheduleDate: null as never }, change('destination', 'outside'), { scheduleDate: null as never }],
    ['… nor that of an opened bill', { ...payments, openedForEbill: '7' }, { destination: 'grid', ebillId: 7 }, change('source', '1'), { scheduleDate: '' }],
    ['a date now too early moves up', transfers, { source: '1', scheduleDate: '2024-03-06' }, change('destination', 'outside'), { scheduleDate: '2024-03-07' }],
    ['a later one stays', transfers, { source: '1', scheduleDate: '2024-04-01' }, change('destination', 'outside'), { scheduleDate: '2024-04-01' }],
    ['a fast service starts once the amount is known', transfers, { source: '1', destination: 'fast' }, change('amount', 600), { scheduleDate: '2024-03-07' }],
    // In a hurry
    ['pay it faster', payments, { source: '1', destination: 'grid', scheduleDate: '2024-03-15', recurring: true }, change('expedited', true), { scheduleDate: '2024-03-06', recurring: false }],
    ['not faster after all', payments, { source: '1', destination: 'grid', scheduleDate: '2024-03-06', expedited: true }, change('expedited', false), { scheduleDate: '2024-03-08' }],
    ['no longer offered', payments, { source: '1', destination: 'grid', scheduleDate: '2024-03-06', expedited: true }, change('source', '2'), { expedited: false, scheduleDate: '2024-03-08' }],
    // Recurrence
    ['a fast service does not repeat itself', transfers, { source: '1', destination: 'fast', amount: 400, recurring: true, scheduleDate: '2024-03-20' }, change('scheduleDate', '2024-03-07'), { recurring: false }],
    ['the slow one may', transfers, { source: '1', destination: 'fast', amount: 400, recurring: true, scheduleDate: '2024-03-07' }, change('scheduleDate', '2024-03-20'), { recurring: true }],
    ['another start asks for the end again', transfers, { recurring: true, scheduleDate: '2024-03-07', endDate: '2024-04-07' }, change('scheduleDate', '2024-03-08'), { endDate: undefined }],
    // Loans
    ['the minimum due', transfers, { source: '1', destination: 'loan', applyToOnly: 'escrowOnly' }, change('minimumPaymentDue', true), { amount: 318.4, scheduleDate: '2024-03-20', applyToOnly: undefined }],
    ['another amount takes the tick away', transfers, { destination: 'loan', amount: 318.4, minimumPaymentDue: true, scheduleDate: '2024-03-20' }, change('amount', 400), { amount: 400, minimumPaymentDue: false, scheduleDate: '2024-03-20' }],
    // A recipient with two accounts
    ['the recipient’s own split', payments, { destination: 'staff' }, change('amount', 200), { splitType: 'PERCENT', splitPercent: 25, splitAmount: 50 }],
    ['… waits for the amount', payments, {}, change('destination', 'staff'), { splitType: undefined, splitAmount: undefined }],
    ['… in dollars from the start', payments, { destination: 'staff', splitType: 'AMOUNT' }, change('amount', 200), { splitType: 'AMOUNT', splitPercent: 25, splitAmount: 50 }],
    ['… goes on in dollars', payments, { destination: 'staff', amount: 200, splitType: 'PERCENT', splitPercent: 25, splitAmount: 50 }, change('splitType', 'AMOUNT'), { splitAmount: 50, splitPercent: 25 }],
    ['… as typed', payments, { destination: 'staff', amount: 200, splitType: 'AMOUNT', splitPercent: 25, splitAmount: 50 }, change('splitAmount', 20), { splitAmount: 20, splitPercent: 10 }],
    ['a saved split stays', payments, { id: 3, destination: 'staff', amount: 200, splitAmount: '20' }, change('amount', 100), { splitAmount: '20', splitPercent: 20 }],
    // Wire templates
    ['a template', wires, {}, change('wireTemplateId', 5), { source: '1', destination: 'own', amount: 500, wireTemplateMaxAmount: 500, memo: `${'ABC'.padEnd(35)}${'DEF'.padEnd(35)}` }],
    ['another recipient has no part in it', wires, { source: '1', destination: 'own', wireTemplateId: 5, wireTemplateMaxAmount: 500 }, change('destination', 'outside'), { wireTemplateId: undefined, wireTemplateMaxAmount: undefined }],
  ])('%s', (_title, known, values, one, expected) => {
    // The row's values are laid over a new transfer, so fields that it doesn't mention hold their
    // defaults before the change.
    const next = applyChange(createDefaultTransfer(values), one, known);
    // Picks from the result just the fields that the row names, which lets a row stay silent about
    // side effects on others. A field expected to be undefined must really have been cleared: null
    // would fail.
    expect(Object.fromEntries(Object.keys(expected).map((name) => [name, next[name as keyof TransferFormValues]]))).toEqual(expected);
  });

  // Guards against a value of the former payee, such as a bill, a memo or a split, travelling
  // along to the next one. The rows above check single fields; here the whole result is compared.
  it('of a form with every field filled, another payee gets what is wanted whoever is paid, and nothing else', () => {
    // What belongs to the payment and not to the payee: how much, when, how often and what for.
    const wanted = {
      amount: 25,
      scheduleDate: '2024-03-20',
      expedited: true,
      recurring: true,
      frequency: 'EVERY_WEEK',
      end: 'OCCURRENCES',
      numOfOccurrences: 12,
      endDate: '2024-09-20',
      description: 'Oak boards',
    } as const;
    // `Required` makes the type checker demand a value here for each field added to the form, so a
    // new field can't slip past this test. Its value should differ from the default, or a failure
    // to reset it would go unnoticed.
    const filled: Required<TransferFormValues> = {
      ...wanted,
      id: 3,
      status: 'PENDING',
      links: {},
      attributes: [],
      source: '1',
      destination: 'grid',
      applyToOnly: 'escrowOnly',
      escrowOnly: true,
      principalOnly: true,
      interestOnly: true,
      minimumPaymentDue: true,
      dueDate: '2024-03-21',
      recurringId: 4,
      firstAmount: 999,
      lastAmount: 888,
      thresholdAmount: 100,
      scheduledAlert: true,
      sentAlert: true,
      finalAlert: true,
      note: 'mine',
      memo: 'Account 4821',
      splitAmount: 5,
      splitPercent: 20,
      splitType: 'AMOUNT',
      ebillId: 7,
      wireTemplateId: 5,
      wireTemplateMaxAmount: 500,
      secondaryAddress: { line1: '1 Quay' },
    };
    // The source is cleared as well, since another payee may be paid from other accounts, and even
    // the id and the status of the saved transfer go.
    const next = applyChange(filled, change('destination', 'rent'), payments);
    expect(next).toEqual(createDefaultTransfer({ ...wanted, destination: 'rent' }));
  });

  // On 7 March the next-day service would carry this transfer, and a change of date to that day
  // switches recurrence off in a row above. The arrival of the lists is no choice of the customer,
  // so the saved series has to come through untouched, end date included.
  it('nothing is settled for an edit that has just been opened', () => {
    const saved = createDefaultTransfer({ id: 3, source: '1', destination: 'fast', amount: 400, recurring: true, scheduleDate: '2024-03-07', endDate: '2024-05-01' });
    expect(applyChange(saved, { arrived: 'lists' }, transfers)).toEqual(saved);
  });
});

// The ceiling caps what was typed and fills in for nothing typed: 700 becomes 500, and so does
// undefined. An amount within it keeps the type it had, so '200' stays a string. A ceiling of 0
// means that there is none, not that nothing may be sent.
it.each([
  [{ maxAmount: 500 }, 200, 200, 500],
  [{ maxAmount: 500 }, '200', '200', 500],
  [{ maxAmount: 500 }, 700, 500, 500],
  [{ maxAmount: 500 }, undefined, 500, 500],
  [{ maxAmount: 0 }, 200, 200, undefined],
])('a template of %j with %j typed', (template, typed, amount, cap) => {
  expect(wireTemplateToFormValues(template, { amount: typed })).toMatchObject({ amount, wireTemplateMaxAmount: cap });
});

describe('rules of the form', () => {
  // Gives the names of the refused fields. `abortEarly: false` collects all failures in `inner`
  // instead of stopping at the first; valid input resolves to plain values without `inner`, hence
  // the empty list.
  const refused = async (values: Partial<TransferFormValues>, known = transfers) => {
    // Valid as it stands, which the first row proves, so any refusal comes from what the row
    // itself changes.
    const all = createDefaultTransfer({ source: '1', destination: 'own', amount: 5, scheduleDate: '2024-03-06', ...values });
    const failure = await getTransferDetailsSchema(all, known).validate(all, { abortEarly: false }).catch((error) => error);
    return failure.inner?.map(({ path }: { path: string }) => path) ?? [];
  };

  // Limits are tried at their edges: 500.01 against a ceiling of 500, one occurrence where two are
  // the least, an end date one day before the start and one on the same day. The frequency that a
  // new transfer starts with is offered for INTERNAL but not for ACH, so a new series to `outside`
  // is refused, while a saved one keeps what it has. Values of a series count for nothing when
  // `recurring` is false, and a split of 5.01 exceeds the amount of 5.
  it.each<[Partial<TransferFormValues>, string[]]>([
    [{}, []],
    [{ source: '', destination: '', amount: null as never, scheduleDate: null as never }, ['source', 'destination', 'amount', 'scheduleDate']],
    [{ amount: 0 }, ['amount']],
    [{ amount: 500.01, wireTemplateMaxAmount: 500 }, ['amount']],
    [{ recurring: true, end: 'OCCURRENCES', numOfOccurrences: '1' }, ['numOfOccurrences']],
    [{ recurring: true, end: 'OCCURRENCES', numOfOccurrences: '' }, ['numOfOccurrences']],
    [{ recurring: true, end: 'OCCURRENCES', numOfOccurrences: '12' }, []],
    [{ recurring: false, end: 'OCCURRENCES', numOfOccurrences: '1' }, []],
    [{ recurring: true, end: 'END_DATE' }, ['endDate']],
    [{ recurring: true, end: 'END_DATE', endDate: '2024-03-05' }, ['endDate']],
    [{ recurring: true, end: 'END_DATE', endDate: '2024-03-06' }, []],
    [{ recurring: true, thresholdAmount: 0 }, ['thresholdAmount']],
    [{ recurring: true, destination: 'outside' }, ['frequency']],
    [{ id: 3, recurring: true, destination: 'outside' }, []],
    // No form asks for it.
    [{ recurring: true, firstAmount: 0 }, []],
    [{ splitAmount: 5.01 }, ['splitAmount']],
  ])('%j refuses %j', async (values, paths) => {
    // Sorted on both sides, because the order in which fields are refused carries no meaning.
    expect((await refused(values)).toSorted()).toEqual(paths.toSorted());
  });

  // This model calls its fields `endOption` and `maxOccurrences`, where the transfer form has
  // `end` and `numOfOccurrences`.
  it.each([
    [{ recurring: true, endOption: 'OCCURRENCES', maxOccurrences: 1 }, false],
    [{ recurring: true, endOption: 'OCCURRENCES', maxOccurrences: 12 }, true],
    [{ recurring: true, endOption: 'END_DATE' }, false],
    [{ recurring: false }, true],
  ])('a series %j is valid: %s', async (series, isValid) => {
    // A valid frequency is given in advance, so the way the series ends decides the outcome.
    expect(await schema.object(getRecurringModelSchema()).isValid({ frequency: 'EVERY_MONTH', ...series })).toBe(isValid);
  });

  // Takes a business profile as the source and a company paid by ACH as the recipient. The exact
  // comparison also shows that a date before the earliest one of the option is not this schema's
  // concern: 6 March passes although ACH starts on the 7th.
  it('a company says what it pays people for', async () => {
    const known = {
      ...payments,
      sourceAccounts: [source('1', [ach], { profileType: 'BUSINESS' })],
      destinationAccounts: [recipient('own', 'ACH', { type: 'COMPANY' })],
    };
    expect(await refused({}, known)).toEqual(['description']);
  });

  // Lines have to be filled from the top without gaps: with `memo4` alone, the three before it are
  // refused and not the fourth. The last row is one character longer than the 35 to which a
  // template pads its lines.
  it.each<[Record<string, string>, string[]]>([
    [{ memo1: 'ABC' }, []],
    [{ memo1: 'ABC', memo3: 'DEF' }, ['memo2']],
    [{ memo4: 'DEF' }, ['memo1', 'memo2', 'memo3']],
    [{ memo1: 'A'.repeat(36) }, ['memo1']],
  ])('memo lines %j refuse %j', async (lines, paths) => {
    const failure = await getMemoLinesSchema(140).validate(lines, { abortEarly: false }).catch((error) => error);
    expect((failure.inner ?? []).map(({ path }: { path: string }) => path).toSorted()).toEqual(paths);
  });
});

/**
 * Leaves a gap between the minimum of 3 and the 20.2 due, where an amount settles neither.
 */
const bill = { amountDue: 20.2, balance: 20.2, minimumAmountDue: 3 };

// An amount of 3 meets the minimum and 21 covers all that is due, so both keep the bill; 5 lies
// between them and turns `ebillId` into null, unless the form was opened for that very bill.
// Amounts of a series are dropped when its form wouldn't ask for them, as with `lastAmount` when
// the series has no end. A transfer with an id is exempt from this, because clearing a field that
// its form doesn't show would lose saved data.
it.each<[string, TransferKnowledge, Partial<TransferFormValues>, Partial<TransferFormValues>]>([
  ['one transfer promises no lowest balance', transfers, { thresholdAmount: 100 }, { thresholdAmount: undefined }],
  ['a series does', transfers, { recurring: true, thresholdAmount: 100 }, { thresholdAmount: 100 }],
  ['a series without an end has no last amount', payments, { destination: 'grid', recurring: true, firstAmount: 9, lastAmount: 8 }, { firstAmount: 9, lastAmount: undefined }],
  ['a saved series keeps what its form does not show', transfers, { id: 3, recurring: true, firstAmount: 9 }, { firstAmount: 9 }],
  ['an open bill is settled by what it asks for', { ...payments, bill }, { destination: 'grid', ebillId: 7, amount: 3 }, { ebillId: 7 }],
  ['… or more', { ...payments, bill }, { destination: 'grid', ebillId: 7, amount: 21 }, { ebillId: 7 }],
  ['… and by nothing else', { ...payments, bill }, { destination: 'grid', ebillId: 7, amount: 5 }, { ebillId: null }],
  ['… unless the form was opened for it', { ...payments, bill, openedForEbill: '7' }, { destination: 'grid', ebillId: 7, amount: 5 }, { ebillId: 7 }],
  ['nobody asked for a description', transfers, { description: 'Oak boards' }, { description: undefined }],
])('what is reviewed is what the form asked for: %s', (_title, known, values, expected) => {
  // Optional chaining hides nothing here: if no way is found, undefined fails the match.
  const reviewed = reviewTransfer(createDefaultTransfer({ source: '1', destination: 'own', ...values }), known);
  expect(reviewed?.transfer).toMatchObject(expected);
});

// Days are counted back from the payment. From Monday the 18th, one working day skips Sunday and
// Saturday and ends on Friday the 15th. From Thursday the 21st, the 20th counts, the closed 19th
// doesn't, and the 18th is the second. From the 7th, two days lead to the 5th, which is over, so
// the bank's today is given instead.
it.each([
  ['a weekend is passed over', 1, '2024-03-18', [], '03/15/2024'],
  ['and a holiday', 2, '2024-03-21', ['03/19/2024'], '03/18/2024'],
  ['never a day that is over', 2, '2024-03-07', [], '03/06/2024'],
  ['without lead days there is none', 0, '2024-03-07', [], undefined],
])('send by: %s', (_title, leadDays, date, closedDates, expected) => {
  // No weekday is excluded through the options, so weekends are skipped by the function's own
  // check.
  expect(getSendByDate(leadDays, date, { weekdaysToExclude: [], firstDayOfWeek: 0, closedDates })).toBe(expected);
});

// Needs the clock as it was frozen at the top, so it has to stand before the tests that call
// `setSystemTime`.
it('today is the bank’s day, not the device’s', () => {
  // 02:30 on Thursday in London, still Wednesday at the bank.
  expect([isSessionToday('2024-03-06', -300), isSessionToday('2024-03-07', -300)]).toEqual([true, false]);
});

// The cutoff minute itself is already too late: at 15:29 the wire still leaves on Friday the 8th,
// at 15:30 it waits, and with weekends not allowed Monday the 11th is next. In the last row the
// wanted day has passed, and the morning of the 11th is still before that day's cutoff.
it.each([
  ['2024-03-08T15:29:00-05:00', '2024-03-08'],
  ['2024-03-08T15:30:00-05:00', '2024-03-11'],
  // The form has stayed open over the weekend.
  ['2024-03-11T09:00:00-05:00', '2024-03-11'],
])('at %s a wire for the 8th goes out on %s at the earliest', (now, day) => {
  vi.setSystemTime(now);
  const props = { FEDWIRE: { weekendAllowed: false } };
  const systemSettings = { 'moneyMovement.fedwire.transfer.cutoff': '15:30:00:000' };
  // The state at the top has no FEDWIRE props and no cutoff, so this test brings its own, with the
  // same offset.
  givenState(() => ({ moneyMovement: { props }, systemSettings, session: { timezoneOffset: -300 } }));
  expect(firstDayFrom('2024-03-08', 'FEDWIRE')).toBe(day);
});

it('the bank’s zone has the name that customers know', () => {
  // Sets a winter day on purpose: the test before leaves the clock on 11 March, when daylight time
  // has begun in the United States and -300 is no longer the offset of Eastern time. An offset
  // without a familiar name, such as 60 minutes, is written as GMT+1.
  vi.setSystemTime('2024-03-06');
  expect([-300, -480, 60].map(getZoneName)).toEqual(['ET', 'PT', 'GMT+1']);
});

it('steps that the bank asks for come in their order, and go when the customer goes back', () => {
  // Verification is asked for first here, yet the address step comes before it: the order is fixed
  // by the wizard and not by the request.
  const steps = addSteps(firstSteps, { requiresVerification: true, requiresAddress: true });
  expect(steps).toEqual(['DETAILS', 'VALIDATE_ADDRESS', 'VERIFICATION', 'REVIEW', 'CONFIRMATION']);
  // Going back keeps the added steps up to the one returned to and drops those after it, so
  // VERIFICATION goes and the closing steps remain. The bank can then ask anew.
  expect(stepsFrom(steps, 'VALIDATE_ADDRESS')).toEqual(['DETAILS', 'VALIDATE_ADDRESS', 'REVIEW', 'CONFIRMATION']);
  expect(stepsFrom(steps, 'DETAILS')).toEqual(firstSteps);
});
