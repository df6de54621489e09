/*
 * Runs the transfer and e-bill services against a fake bank that answers by method and path and
 * records each request. Before every test the global state is given again from two module
 * variables, `mayPayTwice` and `permissions`, which a test may change to allow duplicates or to
 * take away the right to see e-bills. The cases follow form values into a request body, a saved
 * record back into a form, and then validation, saving, listing and the bills of a payee.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import type { Recipient, ScheduledTransfer } from '@/api/money-movement';
import { givenState } from '@/core/givenState.testSupport';
import { fakeBank } from '@/core/rest/fakeBank.testSupport';
import { createDefaultTransfer, type TransferFormValues } from '../model/transferValues';
import { fetchEbillActivation, fetchEbillForEndpoint, fetchLatestUnpaidEbill, submitEbillActivation } from './ebillServices';
import { toTransferRequest, transferToFormValues } from './transferRequest';
import { saveTransfer, updateTransferByLink, validateTransferAddress, validateTransferValues } from './transferSaves';
import { fetchTransfers, toSourceOptions } from './transferServices';

let mayPayTwice: boolean;
let permissions: Record<string, unknown>;

beforeEach(() => {
  mayPayTwice = false;
  permissions = { 'money-movement.ebills': { access: ['READ'] } };
  // Given as a function because tests assign both variables after this hook has run; a plain
  // object would keep the values of this moment.
  givenState(() => ({
    systemSettings: { 'moneyMovement.billPay.checkFreeAdapter.duplicatePaymentOverride.enabled': mayPayTwice },
    user: { activeProfile: { calculatedPermissions: permissions } },
    moneyMovement: { props: {} },
  }));
});

/**
 * `fields` is spread last, so a test names only what differs from 25 sent from an internal account
 * to an external payee.
 */
const values = (fields: Partial<TransferFormValues> = {}) =>
  createDefaultTransfer({ source: 'INTERNAL:1001', destination: 'EXTERNAL:7', amount: '25', scheduleDate: '2024-03-06', ...fields });
/**
 * The round trip through JSON drops keys that are undefined, so a missing property here is one
 * that would not be sent. Null survives it, which is why `recurringModel: null` can still be
 * expected.
 */
const sentBody = (record: object) => JSON.parse(JSON.stringify(record));
/**
 * Its id comes back as `providerOption: { id: 2 }` in the request, and its method picks the
 * BILL_PAY entry among the limits of a source.
 */
const option = { id: 2, transferMethod: 'BILL_PAY' };

describe('what is sent for a transfer', () => {
  test('once: its bill and its speed, and no empty fields', () => {
    // Amounts are text in the form: '25' must go out as the number 25, while a split of '0' counts
    // as empty and is left out like the blank note.
    const body = sentBody(toTransferRequest(values({ ebillId: 7, expedited: true, splitAmount: '0', note: '' }), option));
    expect(body).toMatchObject({ amount: 25, providerOption: { id: 2 }, eBillId: 7, expedited: true, recurringModel: null });
    for (const field of ['secondarySplitAmount', 'note', 'id']) expect(body).not.toHaveProperty(field);
  });

  // Each row gives the way the series ends, what the series must then carry, and which fields must
  // be absent.
  test.each([
    ['OCCURRENCES', { maxOccurrences: 12, lastAmount: 50 }, ['endDate']],
    ['END_DATE', { endDate: '2024-09-06', lastAmount: 50 }, ['maxOccurrences']],
    ['INDEFINITE', {}, ['maxOccurrences', 'endDate', 'lastAmount']],
  ])('a series ending by %s', (end, expected, absent) => {
    // A count, an end date and a last amount are all filled in, so that `end` alone decides which
    // are sent: with END_DATE the 12 occurrences must go, and with INDEFINITE all three.
    const form = values({ id: 4, recurring: true, recurringId: 9, end, numOfOccurrences: '12', endDate: '2024-09-06', lastAmount: '50', expedited: true });
    const { recurringModel, ...request } = sentBody(toTransferRequest(form, option));
    // The form asks for speed, yet a series goes out with `expedited` false.
    expect(request).toMatchObject({ id: 4, expedited: false });
    // The series repeats the amount and the source of the transfer, takes the schedule date as its
    // start, and has a null `recurringModel` of its own.
    expect(recurringModel).toMatchObject({ ...expected, id: 9, startDate: '2024-03-06', amount: 25, source: { id: 'INTERNAL:1001' }, recurringModel: null });
    for (const field of absent) expect(recurringModel).not.toHaveProperty(field);
  });

  // The expected flags stand in the order escrow, principal, interest. The minimum payment
  // outweighs a chosen part, and `principalOnly` on the form does not count without `applyToOnly`.
  test.each([
    [{ applyToOnly: 'principalOnly' } as const, [false, true, false]],
    [{ applyToOnly: 'principalOnly', minimumPaymentDue: true } as const, [false, false, false]],
    [{ principalOnly: true }, [false, false, false]],
  ])('the part of a loan for %o', (fields, expected) => {
    const { escrowOnly, principalOnly, interestOnly } = toTransferRequest(values(fields));
    expect([escrowOnly, principalOnly, interestOnly]).toEqual(expected);
  });
});

describe('a saved transfer opened and saved unchanged', () => {
  const saved: ScheduledTransfer = {
    id: 4,
    status: 'PENDING',
    amount: 25,
    scheduledDate: '2024-03-06',
    source: { id: 'INTERNAL:1001' },
    destination: { id: 'INTERNAL:1006' },
    principalOnly: true,
    eBillId: 11,
    attributes: [{ name: 'wireTemplateMaxAmount', value: '500' }],
  };

  // The flag `principalOnly` becomes the form's `applyToOnly` and must turn back into the flag;
  // otherwise saving an untouched transfer would change what part of the loan is paid. The
  // template maximum arrives as the text '500' and must become a number.
  test('sends back its loan target and its bill', () => {
    const form = createDefaultTransfer(transferToFormValues(saved));
    expect(form).toMatchObject({ applyToOnly: 'principalOnly', wireTemplateMaxAmount: 500 });
    expect(toTransferRequest(form)).toMatchObject({ id: 4, principalOnly: true, eBillId: 11, amount: 25 });
  });

  test('sends back the whole series', () => {
    // Amount and source differ from those of `saved` (30 against 25, account 1002 against 1001),
    // so values taken from the single transfer would show.
    const series = {
      id: 9,
      endOption: 'OCCURRENCES',
      frequency: 'EVERY_WEEK',
      maxOccurrences: 12,
      firstAmount: 10,
      lastAmount: 50,
      thresholdAmount: 100,
      amount: 30,
      sentAlert: true,
      memo: 'rent',
      source: { id: 'INTERNAL:1002' },
      destination: { id: 'INTERNAL:1006' },
    };
    const form = createDefaultTransfer(transferToFormValues({ ...saved, recurringModel: series }, true));
    expect(toTransferRequest(form).recurringModel).toMatchObject(series);
  });
});

const VALIDATE = 'POST /v4/mm/transfers/validate';

describe('what the bank objects to', () => {
  const duplicate = { type: 'ERROR', rule: 'duplicate.payment', text: 'Twice' };
  const address = { type: 'ERROR', rule: 'address.overnight', text: 'Where?' };
  const ruleless = { type: 'ERROR', text: 'No' };
  const warning = { type: 'WARN', text: 'Late' };

  // The columns are the name, the bank's items, whether duplicates are allowed, whether the
  // address is required now, and the items expected to block. No blocking items means that
  // validation passes.
  test.each([
    ['a warning passes', [warning], false, false, undefined],
    ['a duplicate blocks', [duplicate, warning], false, false, [duplicate]],
    ['a duplicate passes where it may', [duplicate], true, false, undefined],
    ['an address may come later', [address], false, false, undefined],
    ['an address is wanted now', [address], false, true, [address]],
    ['an error without a rule always blocks', [ruleless, duplicate], true, false, [ruleless]],
  ])('%s', async (_name, items, override, isEnforced, blocking) => {
    mayPayTwice = override;
    fakeBank({ [VALIDATE]: { items } });
    const answer = validateTransferValues(values(), option, isEnforced);
    // A refusal carries only the errors that block, so the warning beside a duplicate is left out.
    // A pass hands back everything the bank said, excused errors included.
    await (blocking ? expect(answer).rejects.toEqual(blocking) : expect(answer).resolves.toEqual(items));
  });

  test('the address of a payment in a hurry is saved first, beside what the bank holds by now, and refused by text', async () => {
    // The colon of EXTERNAL:7 is percent-encoded in the path.
    const payee = '/v3/mm/endpoints/EXTERNAL%3A7';
    const sent = fakeBank({
      [`GET ${payee}`]: { providers: [{ id: 3, accountNumber: '*0991' }] },
      [`PUT ${payee}/providers/3`]: {},
      [VALIDATE]: { items: [address] },
    });
    const secondaryAddress = { line1: '1 Quay' };
    // The PUT has gone out by the time validation refuses, and the refusal holds plain texts here,
    // not the bank's items.
    await expect(validateTransferAddress(values({ secondaryAddress }), { id: 'EXTERNAL:7' }, option)).rejects.toEqual(['Where?']);
    // Index 1 is the PUT, since the provider is read first. Its body joins the provider just read
    // with the new address, so the account number is not lost by sending the address alone.
    expect(sent[1]?.body).toEqual({ id: 3, accountNumber: '*0991', secondaryAddress });
  });
});

describe('saving', () => {
  const link = (name: string) => ({ href: `/${name}`, type: 'PUT' });
  const all = Object.fromEntries(['edit', 'editRequiresApproval', 'editSeries', 'delete', 'deleteSeries'].map((name) => [name, link(name)]));

  // The status and the series flag choose the link: a cancelled transfer follows a delete link,
  // any other here an edit link, and approval's own link serves where there is no plain edit.
  test.each([
    ['PENDING', false, all, '/edit'],
    ['PENDING', false, { editRequiresApproval: link('asks') }, '/asks'],
    ['PENDING', true, all, '/editSeries'],
    ['CANCELLED', false, all, '/delete'],
    ['CANCELLED', true, all, '/deleteSeries'],
    // The money would leave all the same: nothing sent is no success.
    ['PENDING', false, { editSeries: link('x') }, undefined],
    ['CANCELLED', false, { deleteSeries: link('x') }, undefined],
  ])('%s, series %s', async (status, isSeries, links, expected) => {
    // Every link has an answer, so a wrong choice shows in the list of requests below.
    const sent = fakeBank(Object.fromEntries(Object.values(all).concat(link('asks')).map(({ href }) => [`PUT ${href}`, {}])));
    const update = updateTransferByLink({ status, links }, isSeries);
    await (expected ? update : expect(update).rejects.toThrow());
    // For a missing link the list must be empty: the refusal comes before anything is sent, and no
    // link of the other scope is used instead.
    expect(sent.map(({ request }) => request)).toEqual(expected ? [`PUT ${expected}`] : []);
  });

  // A request can succeed and still bring a failed or incomplete transfer, which must reject.
  // BILL_PAY gets the payment wording and INTERNAL the transfer wording, with the bank's text
  // after a colon if there is one. `toThrow` looks for the message as a part of the error's text.
  test.each([
    [{ id: 1, status: 'PENDING' }, undefined],
    [{ id: 1, status: 'FAILED', statusText: 'No funds', providerOption: option }, 'transfers.detail.status.payment.failed: No funds'],
    [{ id: 1, status: 'INCOMPLETE', providerOption: { id: 1, transferMethod: 'INTERNAL' } }, 'transfers.detail.status.transfer.incomplete'],
    [{ id: 1, status: 'FAILED', statusText: 'No funds', providerOption: { id: 1, transferMethod: 'FEDWIRE' } }, 'No funds'],
  ])('the answer %o', async (answer, message) => {
    const sent = fakeBank({ 'POST /v3/mm/transfers': answer });
    const saved = saveTransfer(values({ recurring: true }), option);
    await (message ? expect(saved).rejects.toThrow(message) : expect(saved).resolves.toEqual(answer));
    // The form is recurring, and so it is saved with the scope ALL.
    expect(sent[0]?.params).toEqual({ scope: 'ALL' });
  });
});

test('lists ask for the ways of their kind, and for plain days', async () => {
  const sent = fakeBank({ 'GET /v4/mm/transfers': { content: [] } });
  await fetchTransfers({ startDate: '2024-03-06', transferContentType: 'payment', dateSortOrder: 'asc', page: 0, keyword: 'rent' });
  const { page } = await fetchTransfers({ endDate: '2024-03-06' });
  // An answer without any paging still counts as one page.
  expect(page.totalPages).toBe(1);
  // The payment type widens into four methods and a list of statuses, and the id settles the order
  // within one day. Without a type none of that is sent, as the second request shows.
  expect(sent.map(({ params }) => JSON.parse(JSON.stringify(params)))).toEqual([
    {
      startDate: '2024-03-06',
      page: 0,
      pageSize: 30,
      sort: ['scheduledDate,asc', 'id,asc'],
      method: ['BILL_PAY', 'P2P', 'ACH:COMPANY', 'ACH:PERSON'],
      status: 'CANCELLED,INCOMPLETE,IN_PROCESS,PENDING,PROCESSED,UNAPPROVED,FAILED',
      includeAchWorksheets: false,
      includeLinks: false,
      keyword: 'rent',
    },
    { endDate: '2024-03-06', includeLinks: false },
  ]);
});

// The first option is BILL_PAY, so 9 is taken and not the 5 of ACH, although ACH stands first
// among the limits.
test('the limits of a source are those of its first way', () => {
  const limits = { ACH: { amount: 5 }, BILL_PAY: { amount: 9 } };
  const source = { id: 'INTERNAL:1001' };
  expect(toSourceOptions([{ source, providerOptions: [option], sourceLimits: limits }])).toMatchObject([{ sourceLimit: { amount: 9 }, destinationLimit: undefined }]);
});

describe('the bill of a payee', () => {
  // Not in order of due date: bill 15 is due earliest but is paid, so the unpaid one due first is
  // bill 1, the last entry.
  const bills = [
    { id: 20, status: 'UNPAID', dueDate: '2024-03-20' },
    { id: 15, status: 'PAID', dueDate: '2024-02-01' },
    { id: 1, status: 'UNPAID', dueDate: '2024-03-01' },
  ];
  const LIST = 'GET /v3/mm/ebills';

  test.each([
    ['the one due first', () => fetchEbillForEndpoint('EXTERNAL:7'), bills, 1],
    ['the one asked for, by text', () => fetchEbillForEndpoint('EXTERNAL:7', '15'), bills, 15],
    ['the one due last', () => fetchLatestUnpaidEbill('EXTERNAL:7'), bills.filter(({ status }) => status === 'UNPAID'), 20],
    ['none', () => fetchLatestUnpaidEbill('EXTERNAL:7'), [], undefined],
  ])('%s', async (_name, read, list, id) => {
    // In the row without a bill `id` is undefined, and the second route is merely never asked for.
    const sent = fakeBank({ [LIST]: list, [`GET /v3/mm/ebills/${id}`]: { detailUrl: 'https://biller.example' } });
    expect(await read()).toEqual(id && expect.objectContaining({ id, ref: { detailUrl: 'https://biller.example' } }));
    // One request reads the list and a second the details of the chosen bill; with nothing to
    // choose, the list is the only one.
    expect(sent).toHaveLength(id ? 2 : 1);
  });

  // Without the permission the answer is undefined and no request leaves at all.
  test('is not asked for without the right to see it', async () => {
    permissions = {};
    const sent = fakeBank({});
    expect([await fetchEbillForEndpoint('EXTERNAL:7'), sent.length]).toEqual([undefined, 0]);
  });

  test('has an activation form that goes back without its payee', async () => {
    const path = '/v4/mm/ebills/endpoints/EXTERNAL%3A7/activation';
    const sent = fakeBank({ [`GET ${path}`]: { activationFields: [{ name: 'zip', value: null }] }, [`POST ${path}`]: {} });
    // The form has to remember its payee, since submitting takes nothing else and needs the id for
    // the path. The body leaves the payee out, and a null value goes back as empty text.
    await submitEbillActivation(await fetchEbillActivation({ id: 'EXTERNAL:7' } as Recipient));
    expect(sent[1]?.body).toEqual({ activationFields: [{ name: 'zip', value: '' }] });
  });
});
