/*
 * Answers the requests about worksheets, which are batches of payments or templates for them;
 * storing, paying and canceling is left to the data modules. A submitted batch passes the checks
 * in takeWorksheet, goes to submitWorksheet and is answered with the address of a job, which
 * readJob reports as pending once and then as complete. Single batches are found by withWorksheet
 * and turned into an answer by show. Lists use the shorter summarize, and the pages for new
 * batches come from templates and defaultWorksheet.
 */
import type { AchWorksheetSummary } from '../../webview/api/money-movement';
import { defineArea, refuse, Reply, type Handler, type SandboxRequest, type World } from '../area';
import { bankDate } from '../dates';
import { approvalsOf } from '../data/approvals';
import { needsApproval } from '../data/approvalSettings';
import { pdfDownload } from '../data/pdf';
import { ebillsOf } from '../data/ebills';
import { daysUntilReminder, findPayee, findRecipient, maskParty, recipientStore, type BankRecipient } from '../data/recipients';
import { toCents } from '../data/transactions';
import { findProviderOption, sourceOptions } from '../data/transferOptions';
import { confirmationNumberOf, findParty } from '../data/transfers';
import {
  cancelWorksheet,
  deleteTemplate,
  findWorksheet,
  isKnownPayment,
  saveTemplate,
  submitWorksheet,
  totalOf,
  worksheetJobs,
  worksheetsOf,
  type BankWorksheet,
  type BankWorksheetItem,
  type WorksheetRequest,
} from '../data/worksheets';
import { providerPropsOf } from '../data/providerProps';
import { rightsObjection } from '../data/userLimits';
import { submitPeopleWorksheet } from '../data/zelle';
import { contentPage, valuesOf } from '../listing';
import { currentProfile } from '../session';

/**
 * A batch made flat for the search. The names and account numbers of all its lines stand side by
 * side, so one matching line is enough to find the whole batch.
 */
interface Searched {
  description?: string;
  sources: string[];
  payees: string[];
  total: number;
}

/**
 * Capitals and outer blanks of the term don't count, and a part of a text is enough. Missing texts
 * are passed over.
 */
const holds = (texts: (string | undefined)[], term: string) => texts.some((text) => text?.toLowerCase().includes(term.trim().toLowerCase()));

/** Which batches a search leaves; each test is passed when its parameter is missing. */
const tests: Record<string, (batch: Searched, value: string) => boolean> = {
  keyword: ({ description, sources, payees }, value) => holds([description, ...sources, ...payees], value),
  description: ({ description }, value) => holds([description], value),
  sourceName: ({ sources }, value) => holds(sources, value),
  destinationName: ({ payees }, value) => holds(payees, value),
  // The total is a number and the value a text from the query, so both are turned into cents
  // first. With 20.70 as lower and upper bound, a batch of 12.35 and 8.35 is found.
  minAmount: ({ total }, value) => toCents(total) >= toCents(value),
  maxAmount: ({ total }, value) => toCents(total) <= toCents(value),
};

/**
 * A party that can't be found leaves three empty texts, so it adds nothing a term could match.
 */
const namesOf = (parties: ({ name?: string; nickname?: string; accountNumber?: string } | undefined)[]) =>
  parties.flatMap((one) => [one?.nickname ?? '', one?.name ?? '', one?.accountNumber ?? '']);

const toSearched = (world: World, worksheet: BankWorksheet): Searched => ({
  description: worksheet.description,
  sources: namesOf(worksheet.items.map(({ source }) => findParty(world, source))),
  payees: namesOf(worksheet.items.map(({ destination }) => findPayee(world, destination))),
  total: totalOf(worksheet),
});

/** What all payments have in common, if they do. */
const shared = <Value>(values: Value[]): Value | undefined => (new Set(values).size === 1 ? values[0] : undefined);

/**
 * A field that differs between the lines is left out. A batch with payments on the 20th and the
 * 30th has no scheduledDate here, although the list sorts it under the 20th.
 */
const summarize = (world: World, worksheet: BankWorksheet): AchWorksheetSummary => ({
  id: worksheet.id,
  status: worksheet.status,
  description: worksheet.description,
  totalAmount: totalOf(worksheet),
  scheduledDate: shared(worksheet.items.map(({ scheduledDate }) => scheduledDate)),
  source: maskParty(findParty(world, shared(worksheet.items.map(({ source }) => source)))),
  editable: ['ERROR', 'PPD_WAITING'].includes(worksheet.status),
});

/** By this a batch is found and sorted, also when its payments have several days. */
const firstDayOf = ({ items }: BankWorksheet) => items.map(({ scheduledDate = '' }) => scheduledDate).sort()[0] ?? '';

const listWorksheets: Handler = ({ world, query }) => {
  // The parameter can name the kind of payee as well: ACH:PERSON leaves only wages, ACH alone
  // leaves each ACH batch, and without a value neither is tested.
  const [method, payees] = (query.get('transferMethod') ?? '').split(':');
  const found = worksheetsOf(world)
    .filter((one) => !one.template && (!method || one.transferMethod === method) && (!payees || one.destinationType === payees))
    .filter((one) => {
      // Days are compared as text, which works because the year comes first, and both ends are
      // included. A batch without any day has an empty text here, which lies before each start
      // date.
      const day = firstDayOf(one);
      const isInTime = (!query.get('startDate') || day >= query.get('startDate')!) && (!query.get('endDate') || day <= query.get('endDate')!);
      return isInTime && (!query.get('status') || query.get('status')!.split(',').includes(one.status));
    })
    .filter((one) => Object.entries(tests).every(([name, test]) => !query.get(name) || test(toSearched(world, one), query.get(name)!)))
    .sort((a, b) => firstDayOf(a).localeCompare(firstDayOf(b)))
    .map((worksheet) => summarize(world, worksheet));
  // The list is sorted by day only; of the sort parameter just the direction counts, whatever
  // field it names. The turn has to come before contentPage, which cuts the page out of the
  // finished order.
  if (valuesOf(query, 'sort').some((sort) => sort.endsWith(',desc'))) found.reverse();
  return contentPage(found, query);
};

/**
 * A number ending in 6789 becomes *6789, and a missing one stays missing.
 */
const lastDigits = (number: string | undefined) => number && `*${number.slice(-4)}`;

/** The payee with what a payment to him needs; numbers never leave the bank in clear. */
function payeeOf(world: World, id: string) {
  const payee = findPayee(world, id);
  const { routingNumber, secondaryAccountNumber, secondaryRoutingNumber, employeeId, splitType, splitAmount, splitPercent } = payee?.providers[0] ?? {};
  const ways = { routingNumber, secondaryRoutingNumber, employeeId, splitType, splitAmount, splitPercent };
  // The id is taken from the argument, so the line keeps its payee's id even when the payee is no
  // longer found and the other fields are empty.
  return { ...maskParty(payee), id, ...ways, secondaryAccountNumber: lastDigits(secondaryAccountNumber) };
}

/** From where the payee can be paid next, how soon, and what he is owed. */
function offerTo(world: World, transferMethod: string, payee: BankRecipient | undefined) {
  const options = sourceOptions(world, [transferMethod], payee);
  // The first unpaid e-bill of this payee decides about two links below: fileEbill needs only the
  // bill, while cancelEbill also needs a payee whose e-bills are ACTIVE.
  const ebill = payee && ebillsOf(world).find(({ status, endpointProvider }) => status === 'UNPAID' && endpointProvider?.endpointId === payee.id);
  const today = bankDate(world.now());
  const of = `destinationId=${encodeURIComponent(payee?.id ?? '')}&limit=3`;
  return {
    earliestScheduleDate: options[0]?.providerOptions[0]?.earliestScheduleDate,
    leadDays: 2,
    paperPaymentRequired: payee?.providers[0]?.attributes?.some(({ name, value }) => name === 'paperPaymentEnabled' && value === 'true'),
    reminderActiveInDays: daysUntilReminder(world, payee?.providers[0]),
    sourceOptions: options,
    ebill,
    links: {
      validate: { href: '/v3/mm/worksheets/items/validate', type: 'POST' },
      pastTransfers: { href: `/v3/mm/transfers/latest?${of}&endDate=${today}`, type: 'GET' },
      upcomingTransfers: { href: `/v3/mm/transfers/upcoming?${of}`, type: 'GET' },
      ...(ebill && {
        fileEbill: { href: `/v3/mm/ebills/${ebill.id}/file`, type: 'POST' },
      }),
      ...(ebill &&
        payee.eBillActivationStatus === 'ACTIVE' && {
          cancelEbill: { href: `/v3/mm/ebills/providers/${payee.providers[0]?.id}`, type: 'DELETE' },
        }),
    },
  };
}

/** A payment in a hurry goes to a door where somebody takes it. */
const validateItem: Handler = ({ world, body }) => {
  // The objection is part of an ordinary answer, and an empty list means that nothing is wrong.
  // Both must come together for an ERROR: an option that requires the second address, and a payee
  // without its first line.
  const hasDoor = findRecipient(world, body?.destination?.id)?.providers[0]?.secondaryAddress?.line1;
  const isFaster = Boolean(findProviderOption(world, body?.providerOption?.id)?.secondaryAddressRequired);
  const text = 'A faster payment needs a street address where someone can take it.';
  return { items: isFaster && !hasDoor ? [{ type: 'ERROR', rule: 'address.overnight', text }] : [] };
};

/** Wages are no payments of their own, and are numbered by their batch. */
const numberOf = ({ id }: BankWorksheet, { status, payment, ...item }: BankWorksheetItem) =>
  payment ? confirmationNumberOf(payment) : status === 'COMPLETE' ? `QW${id * 100 + item.id}` : undefined;

const showItem = (world: World, worksheet: BankWorksheet, { booking: _booking, payment, ...item }: BankWorksheetItem) => ({
  ...offerTo(world, worksheet.transferMethod, findRecipient(world, item.destination)),
  ...item,
  amount: item.amount || undefined,
  source: maskParty(findParty(world, item.source)),
  destination: payeeOf(world, item.destination),
  providerOption: item.providerOption && { id: item.providerOption },
  confirmationNumber: numberOf(worksheet, { ...item, payment }),
});

/**
 * The stored batch is spread into the answer, and what the page must not get is then set to
 * undefined, which JSON leaves out. A field added to BankWorksheet therefore goes out too unless
 * it is blanked here.
 */
function show(world: World, worksheet: BankWorksheet) {
  const { id, status, template, transferMethod } = worksheet;
  const href = `/v4/mm/worksheets/${id}/cancel`;
  // This is the one place that says when a batch can be canceled. The cancel route looks for the
  // link made from it and refuses without it, so the button and the rule can't drift apart.
  const canCancel = !template && ['APPROVAL', 'APPROVED', 'PPD_WAITING', 'SCHEDULED'].includes(status);
  return {
    ...worksheet,
    transferMethod: undefined,
    former: undefined,
    regularDay: undefined,
    provider: { name: providerPropsOf(world)[transferMethod]?.providerName ?? transferMethod, transferMethod },
    sourceOptions: sourceOptions(world, [transferMethod]),
    items: worksheet.items.map((item) => showItem(world, worksheet, item)),
    links: {
      ...(approvalsOf(world).some((approval) => approval.id === id) && { approval: { href: `/v4/approvals/${id}`, type: 'GET' } }),
      ...(canCancel && { cancelWorksheet: { href, type: 'PUT' } }),
    },
  };
}

const withWorksheet =
  (answer: (request: SandboxRequest, worksheet: BankWorksheet) => unknown): Handler =>
  (request) => {
    // The address of the receipt is the id with an ending: 702.pdf leads to batch 702.
    const worksheet = findWorksheet(request.world, request.params.id?.replace(/\.pdf$/, ''));
    // A deleted template can still be found in the store, so its status has to be asked as well;
    // for the customer both cases are the same 404.
    const isGone = !worksheet || worksheet.status === 'DELETED';
    return isGone ? refuse(404, 'We can’t find these payments anymore.', 'worksheet.unknown') : answer(request, worksheet);
  };

const receipt = (world: World, worksheet: BankWorksheet) => {
  // The amounts are filled up to twelve characters, so the names begin in one column. A payee who
  // is no longer found leaves the name empty.
  const lines = worksheet.items.map(
    ({ scheduledDate = '', destination, amount, status }) =>
      `${scheduledDate}  $${amount.toFixed(2).padEnd(12)} ${findPayee(world, destination)?.name ?? ''}  ${status}`,
  );
  const total = `Total $${totalOf(worksheet).toFixed(2)}`;
  return pdfDownload(['Quorvan - Payments', worksheet.description ?? '', '', ...lines, '', total], `payments-${worksheet.id}`);
};

const detailsLink = (href: string) => ({ links: { details: { href, type: 'GET' } } });

/** One for all payees of each kind, and what the customer has saved. */
const templates: Handler = ({ world }) => {
  const isCompany = currentProfile(world).profileType === 'BUSINESS';
  // Each pair is a transfer method and a kind of payee. Customers who are no business get bills
  // alone, and below, a method without provider properties in this world is dropped.
  const kinds = [['BILL_PAY', 'COMPANY'], ...(isCompany ? [['ACH', 'PERSON'], ['ACH', 'COMPANY']] : [])];
  return [
    ...kinds
      .filter(([method]) => method! in providerPropsOf(world))
      .map(([transferMethod, destinationType]) => ({
        status: 'NEW',
        transferMethod,
        destinationType,
        ...detailsLink(`/v3/mm/worksheets/default?transferMethod=${transferMethod}&destinationType=${destinationType}`),
      })),
    ...worksheetsOf(world)
      .filter(({ template, status }) => template && ['SAVED', 'APPROVAL'].includes(status))
      .map(({ id, name, status, transferMethod, destinationType }) => ({
        id,
        name,
        status,
        transferMethod,
        destinationType,
        ...detailsLink(`/v3/mm/worksheets/${id}`),
      })),
  ];
};

/** All payees of a kind as they are now, with nothing to pay yet. */
const defaultWorksheet: Handler = ({ world, query }) => {
  const transferMethod = query.get('transferMethod') ?? 'BILL_PAY';
  const destinationType = query.get('destinationType') ?? 'COMPANY';
  // Only ACH is split into people and companies. For the other methods the type of the payee is
  // not looked at, so all payees of that method are listed.
  const payees = recipientStore(world).recipients.filter(
    ({ providers, type }) => providers[0]?.transferMethod === transferMethod && (transferMethod !== 'ACH' || type === destinationType),
  );
  return {
    status: 'NEW',
    template: true,
    destinationType,
    provider: { name: providerPropsOf(world)[transferMethod]?.providerName, transferMethod },
    sourceOptions: sourceOptions(world, [transferMethod]),
    items: payees.map((payee) => ({
      ...offerTo(world, transferMethod, payee),
      destination: { ...payeeOf(world, payee.id), groupId: payee.groupId },
    })),
  };
};

/** What a second person looks at first waits as a whole, so a payment that is known already holds up all of it. */
const findRepeated = (world: World, { allowDuplicatePayments, provider, items = [] }: WorksheetRequest): string | undefined =>
  !allowDuplicatePayments && needsApproval(world, provider?.transferMethod ?? 'BILL_PAY')
    ? items.find((line) => Number(line.amount) > 0 && isKnownPayment(world, line))?.destination?.id
    : undefined;

/** Takes the batch; how it went is found in the batch itself once the job is done. */
function takeWorksheet(world: World, request: WorksheetRequest, existing?: BankWorksheet): Reply {
  // Lines without an amount are not checked, since the page offers all payees and the customer
  // fills in some. A payee who is gone holds up nothing as long as he isn't paid.
  const lines = (request.items ?? []).filter(({ amount }) => Number(amount) > 0);
  // Today by the bank's clock is still accepted, and so is a line without a day.
  if (lines.some(({ scheduledDate }) => scheduledDate && scheduledDate < bankDate(world.now()))) {
    return refuse(400, 'This date is over. Choose today or a later day.', 'date.past');
  }
  const gone = lines.find(({ destination }) => !findRecipient(world, destination?.id))?.destination;
  if (gone) {
    // The payee is missing among the recipients, but findPayee may still know the name for the
    // message.
    const name = findPayee(world, gone.id)?.name ?? 'A payee';
    return refuse(400, `${name} is no longer in your list. Clear that payment, then submit the others.`, 'endpoint.unknown');
  }
  // The rights are asked for once per source account, with all its payments together. Lines of 10
  // and 20 from one account and 5 from another make two calls, the first with both amounts. The
  // first objection refuses the whole batch.
  for (const account of new Set(lines.map(({ source }) => source?.id))) {
    const payments = lines.flatMap(({ source, amount, scheduledDate }) => (source?.id === account ? [{ amount, scheduledDate }] : []));
    const forbidden = rightsObjection(world, account, request.provider?.transferMethod ?? 'BILL_PAY', payments, existing);
    if (forbidden) return forbidden;
  }
  // Nothing is found if the customer has allowed duplicates or if the method needs no approval;
  // the batch then goes on.
  const repeated = findRepeated(world, request);
  if (repeated) {
    const text = `You’ve already scheduled the same payment to ${findPayee(world, repeated)?.name} for this date.`;
    return refuse(409, `${text} Go back, and review your payments again.`, 'duplicate.payment');
  }
  // From here on the batch exists. The checks above have to come first, because they refuse
  // without having stored anything.
  const { id } = submitWorksheet(world, request, existing);
  // The new length of the list serves as the job's number, so the first job is 1 and readJob
  // subtracts 1 to find it. Taking a job out of the list would make later numbers point to the
  // wrong one.
  const number = worksheetJobs(world).push({ worksheet: id, pending: 1 });
  return new Reply(202, { id, status: 'IN_PROGRESS' }, { location: `/async/${number}` });
}

const readJob: Handler = ({ world, params }) => {
  const job = worksheetJobs(world)[Number(params.id) - 1];
  if (!job) return refuse(404, 'Nothing is known of this.', 'async.unknown');
  // The count is compared before it goes down. With pending at 1 the first question gets PENDING
  // and the second, at 0, COMPLETE with the address of the batch.
  const isPending = job.pending-- > 0;
  return { status: isPending ? 'PENDING' : 'COMPLETE', resourceUri: isPending ? undefined : `/mm/worksheets/${job.worksheet}` };
};

export default defineArea({
  routes: {
    'GET /v4/mm/worksheets': listWorksheets,
    'GET /v4/mm/worksheets/templates': templates,
    'GET /v3/mm/worksheets/default': defaultWorksheet,
    'GET /v3/async/:id': readJob,
    'POST /v3/mm/worksheets/items/validate': validateItem,
    'POST /v4/mm/worksheets/validate': ({ world, body }) => ({
      items: (body.items as NonNullable<WorksheetRequest['items']>)
        .filter((line) => isKnownPayment(world, line))
        .map(({ destination }) => ({ destinationId: destination?.id, rule: 'duplicate.payment' })),
    }),
    'GET /v3/mm/worksheets/:id': withWorksheet(({ world, params }, worksheet) =>
      params.id?.endsWith('.pdf') ? receipt(world, worksheet) : show(world, worksheet),
    ),
    // Money that is asked of people is no batch: it is done at once.
    'POST /v3/mm/worksheets': ({ world, body, query }) => {
      if (['REQUEST', 'SPLIT'].includes(body?.type)) return submitPeopleWorksheet(world, body);
      // Only submit=true sends the payments off. Without it the same body is saved as a template,
      // and the answer is the template itself instead of a job.
      return query.get('submit') === 'true' ? takeWorksheet(world, body) : show(world, saveTemplate(world, body));
    },
    'PUT /v3/mm/worksheets/:id': withWorksheet(({ world, body, query }, worksheet) => {
      if (query.get('submit') !== 'true') return show(world, saveTemplate(world, body, worksheet));
      // A batch can be replaced only while it still waits for a person or for its day. The stored
      // batch is handed on, so the changed one keeps its id.
      if (!['APPROVAL', 'PPD_WAITING'].includes(worksheet.status)) return refuse(409, 'These payments can no longer be changed.', 'worksheet.closed');
      return takeWorksheet(world, body, worksheet);
    }),
    'DELETE /v3/mm/worksheets/:id': withWorksheet(({ world }, worksheet) => {
      deleteTemplate(world, worksheet);
      return show(world, worksheet);
    }),
    'PUT /v4/mm/worksheets/:id/cancel': withWorksheet(({ world }, worksheet) => {
      if (!show(world, worksheet).links.cancelWorksheet) return refuse(409, 'These payments can no longer be canceled.', 'worksheet.not-cancelable');
      cancelWorksheet(world, worksheet);
      return show(world, worksheet);
    }),
  },
});
