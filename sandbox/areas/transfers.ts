/*
 * Answers the simulated bank's requests about transfers: which sources and methods are offered,
 * what is listed, and what may be sent, changed or canceled. The transfers themselves live in the
 * world of the request and are read and altered through the data modules; here they are searched,
 * judged and dressed for the application. A new or changed transfer first passes a chain of
 * objections, and is stored only when none is raised. The links shown with a transfer are also the
 * rule by which a later change is admitted, so both sides rest on one function. Answers that
 * contain transfers are built by one function that drops the bank's own fields.
 */
import type { Links, ModelAttribute, TransferRequest, ValidationItem } from '../../webview/api/money-movement';
import { defineArea, refuse, Reply, type Handler, type SandboxRequest, type World } from '../area';
import { approvalsOf } from '../data/approvals';
import { findEbill } from '../data/ebills';
import { pdfDownload } from '../data/pdf';
import { providerPropsOf } from '../data/providerProps';
import { destinationsOf, findRecipient, maskParty } from '../data/recipients';
import { checkPicture } from '../data/transactionFiles';
import { toCents } from '../data/transactions';
import { findProviderOption, sourceOptions, transferLimits, transferNowMeta, withdrawalDate, workday } from '../data/transferOptions';
import {
  cancelTransfer,
  changeTransfer,
  confirmationNumberOf,
  createTransfer,
  findParty,
  findTransfer,
  hasTwin,
  isToCome,
  methodOf,
  transfersOf,
  type BankTransfer,
} from '../data/transfers';
import { rightsObjection } from '../data/userLimits';
import { clerkLimit } from '../data/userRights';
import { wireTemplatesOf } from '../data/wireTemplates';
import { optionsForPerson, payPerson } from '../data/zelle';
import { bankDate } from '../dates';
import { contentPage, valuesOf } from '../listing';

/**
 * Cases are tried from top to bottom and the first that fits ends it, so their order matters: a
 * transfer with a check image offers just the image, even while it is pending. Spreading false or
 * undefined adds nothing, which is how a link is left out. A pending series with seriesOnly, for
 * example, gets editSeries and deleteSeries but neither edit nor delete. The update handler looks
 * up these same names, so renaming one here closes that way there.
 */
function linksOf(transfer: BankTransfer): Links {
  const { id, status, approvalId, batch, seriesOnly, editsNeedApproval, hasCheckImage, recurringModel, isFollowed } = transfer;
  // The scope in the address comes back with the PUT, where update reads from it whether one
  // transfer or the whole series is meant.
  const link = (scope: string) => ({ href: `/v3/mm/transfers/${id}?scope=${scope}`, type: 'PUT' });
  // Who decides about a batch has to see all of it.
  const approval = approvalId && batch === undefined && { approval: { href: `/v4/approvals/${approvalId}`, type: 'GET' } };
  if (status === 'UNAPPROVED') return { ...approval, delete: link('CURRENT') };
  if (hasCheckImage) return { checkImage: { href: `/v4/mm/transfers/${id}/checkimage`, type: 'GET' } };
  if (status !== 'PENDING') return { ...approval };
  return {
    ...approval,
    ...(!seriesOnly && { [editsNeedApproval ? 'editRequiresApproval' : 'edit']: link('CURRENT'), delete: link('CURRENT') }),
    ...(recurringModel && { ...(!isFollowed && { editSeries: link('ALL') }), deleteSeries: link('ALL') }),
  };
}

/** What the faster way costs, or has cost; a payment that isn't made costs nothing. */
const feeOf = ({ expedited, providerOption, status }: BankTransfer) =>
  expedited && !['CANCELLED', 'FAILED'].includes(status) ? providerOption?.feeAmount : undefined;

function attributesOf(world: World, transfer: BankTransfer) {
  const { id, expedited, wireTemplateId, status } = transfer;
  const fee = feeOf(transfer);
  // Ids are compared as text, so a number on one side and a string on the other still match.
  const template = wireTemplatesOf(world).list.find((one) => String(one.id) === String(wireTemplateId));
  const attributes: ModelAttribute[] = [{ name: 'confirmationNumber', value: confirmationNumberOf(transfer), type: 'STRING' }];
  const add = (name: string, value: unknown, type: string) => attributes.push({ name, value: String(value), type });
  // A fee of 0 and a missing one are both left out, so the attribute is there only when something
  // is charged.
  if (fee) add('paymentFee', fee, 'MONEY');
  if (expedited && status === 'PROCESSED') add('trackingNumber', `1Z0048${id}`, 'STRING');
  if (template?.maxAmount) add('wireTemplateMaxAmount', template.maxAmount, 'MONEY');
  return attributes;
}

function detailsOf(transfer: BankTransfer): ModelAttribute[] {
  // An empty list is what makes show() report detailAvailable as false.
  if (methodOf(transfer) !== 'BILL_PAY') return [];
  const { scheduledDate, expedited, hasCheckImage } = transfer;
  // The money leaves on the scheduled date itself. The delivery is reckoned from it through
  // workday, with 1 for the faster way and 2 for the usual one.
  return [
    { name: 'deliveryDate', value: workday(scheduledDate, expedited ? 1 : 2), type: 'DATE_ONLY' },
    { name: 'debitDate', value: scheduledDate, type: 'DATE_ONLY' },
    { name: 'deliveryMethod', value: hasCheckImage ? 'Paper check' : 'Electronic', type: 'STRING' },
  ];
}

/** Under today's name. Who was deleted, or is hidden, stays as it was then. */
const asNamedNow = (world: World, party: BankTransfer['source']) => findParty(world, party?.id) ?? party;

/** As the application may see it. */
function show(world: World, transfer: BankTransfer, withLinks = true) {
  // Whatever is picked out here stays inside the bank, and the rest goes out as it is. A new
  // internal field on BankTransfer therefore has to be added to this list, or the application will
  // receive it.
  const { booking: _booking, seriesOnly: _only, editsNeedApproval: _needs, approvalId: _id, batch: _batch, submitted: _by, hasCheckImage: _has, regularDay: _day, isFollowed: _followed, ...shown } = transfer;
  const details = detailsOf(transfer);
  return {
    ...shown,
    source: maskParty(asNamedNow(world, transfer.source)),
    destination: maskParty(asNamedNow(world, transfer.destination)),
    recurring: Boolean(transfer.recurringModel),
    paymentFee: feeOf(transfer),
    attributes: attributesOf(world, transfer),
    detailAvailable: details.length > 0,
    details,
    links: withLinks ? linksOf(transfer) : undefined,
  };
}

/** By the name under which the bank offers a method, or by the methods themselves. */
const optionsByQuery: Handler = ({ world, query }) => {
  const offered = Object.entries(providerPropsOf(world));
  // A providerName goes before transferMethod. When the parameter is missing, get() gives null,
  // which equals no provider's name, not even an undefined one.
  const method = offered.find(([, props]) => props?.providerName === query.get('providerName'))?.[0];
  // Only the part before the colon counts here: 'ACH:X' is read as 'ACH'. With neither parameter
  // the sources for INTERNAL are offered.
  const methods = valuesOf(query, 'transferMethod').map((name) => name.split(':')[0]!);
  return sourceOptions(world, method ? [method] : methods.length ? methods : ['INTERNAL']);
};

const GONE = 'This payee or account is no longer in your list.';

const optionsForDestination: Handler = ({ world, params, query }) => {
  // Has to come before the search below: payments to a person have options of their own and don't
  // depend on the id being among the destinations.
  if (query.get('method') === 'P2P') return optionsForPerson(world);
  const destination = destinationsOf(world).find(({ id }) => id === params.id);
  if (!destination) return refuse(404, GONE, 'endpoint.unknown');
  // The first provider of the destination decides the method; one without providers is reached as
  // INTERNAL.
  return sourceOptions(world, [destination.providers[0]?.transferMethod ?? 'INTERNAL'], destination);
};

/**
 * Wraps a handler so that it receives the transfer named in the path, already found. Without a
 * match the handler doesn't run and the answer is a 404.
 */
const withTransfer =
  (answer: (request: SandboxRequest, transfer: BankTransfer) => unknown): Handler =>
  (request) => {
    // What nobody has approved in time is over.
    approvalsOf(request.world);
    // The ending is taken off so that '12.pdf' and '12' find the same transfer. The path parameter
    // itself stays as it was, and the GET route tells from it whether a receipt is wanted.
    const transfer = findTransfer(request.world, request.params.id?.replace(/\.pdf$/, ''));
    return transfer ? answer(request, transfer) : refuse(404, 'We can’t find this payment. It may belong to another of your profiles.', 'transfer.unknown');
  };

/**
 * Filtering makes a new array, so sorting it leaves the world's own order alone. The dates are
 * written year first, which lets them be compared as text. Both lists below build on this
 * ascending order.
 */
const transfersTo = ({ world, query }: Parameters<Handler>[0]) =>
  transfersOf(world)
    .filter(({ destination }) => destination?.id === query.get('destinationId'))
    .sort((a, b) => a.scheduledDate.localeCompare(b.scheduledDate));

/** Up to a day it tells what is over, else also what is to come. */
const latestTransfers: Handler = (request) =>
  transfersTo(request)
    .filter((transfer) => !request.query.get('endDate') || (!isToCome(transfer) && transfer.scheduledDate <= request.query.get('endDate')!))
    .reverse()
    .slice(0, Number(request.query.get('limit')) || undefined)
    .map((transfer) => show(request.world, transfer));

/**
 * Earliest first, so a limit keeps the transfers that come soonest, while the list above is
 * reversed before it is cut. A missing limit becomes 0 and then undefined, which makes slice keep
 * everything.
 */
const upcomingTransfers: Handler = (request) =>
  transfersTo(request)
    .filter(isToCome)
    .slice(0, Number(request.query.get('limit')) || undefined)
    .map((transfer) => show(request.world, transfer));

/**
 * Both names go into one text, so a search finds a party by either. When they are missing a blank
 * remains, which the receipt trims away.
 */
const nameOf = (party: { name?: string; nickname?: string } | undefined) => `${party?.nickname ?? ''} ${party?.name ?? ''}`;
/**
 * Case and blanks around the term don't matter: ' roof ' finds 'Roof'. A missing text matches
 * nothing.
 */
const includes = (text: string | undefined, term: string) => Boolean(text?.toLowerCase().includes(term.toLowerCase().trim()));

/** Which transfers a search leaves; each test is passed when its parameter is missing. */
const tests: Record<string, (transfer: BankTransfer, value: string) => boolean> = {
  // Both ends of the range are included, and so are the two amounts further down. Those go through
  // toCents on both sides, since the query holds text and the transfer a number.
  startDate: ({ scheduledDate }, value) => scheduledDate >= value,
  endDate: ({ scheduledDate }, value) => scheduledDate <= value,
  status: ({ status }, value) => value.split(',').includes(status),
  destinationName: ({ destination }, value) => includes(nameOf(destination), value),
  sourceName: ({ source }, value) => includes(nameOf(source), value),
  description: ({ description, memo, note }, value) => [description, memo, note].some((text) => includes(text, value)),
  keyword: ({ destination, source, description, memo, note }, value) =>
    [nameOf(destination), nameOf(source), description, memo, note].some((text) => includes(text, value)),
  minAmount: ({ amount }, value) => toCents(amount) >= toCents(value),
  maxAmount: ({ amount }, value) => toCents(amount) <= toCents(value),
};

const listTransfers: Handler = ({ world, query }) => {
  // Called for its effect, not for its result: approvals that ran out must have left their mark
  // before the statuses are filtered.
  approvalsOf(world);
  const methods = valuesOf(query, 'method');
  const isDescending = valuesOf(query, 'sort').some((sort) => sort.endsWith(',desc'));
  // A method may be asked for alone or together with the destination's type, joined by a colon;
  // without any, all pass. The filters also make the copy that is sorted and reversed below.
  const found = transfersOf(world)
    .filter((one) => !methods.length || methods.includes(methodOf(one)) || methods.includes(`${methodOf(one)}:${one.destination?.type}`))
    .filter((one) => Object.entries(tests).every(([name, test]) => !query.get(name) || test(one, query.get(name)!)))
    .sort((a, b) => a.scheduledDate.localeCompare(b.scheduledDate) || a.id - b.id);
  // Turns the order of the ids within a day around as well, so descending is the exact mirror of
  // ascending.
  if (isDescending) found.reverse();
  // The page is cut last, after filter and order, so it is a page of what the search found.
  const { content, page } = contentPage(found, query);
  return { content: content.map((one) => show(world, one, query.get('includeLinks') === 'true')), page };
};

/**
 * An amount of exactly this much already brings the warning. Only validate() looks at it; saving
 * doesn't ask.
 */
const LARGE_AMOUNT = 5000;

/**
 * Shared by the check and by the saving, so that both name the same rule in the same words.
 */
const dateIsOver = { rule: 'date.past', text: 'This date is over. Choose today or a later day.' };
/**
 * Today itself isn't over: the comparison is strict, and made with the bank's day and not the
 * machine's.
 */
const isOver = (world: World, { scheduledDate }: TransferRequest) => String(scheduledDate) < bankDate(world.now());

/** The most that leaves the account at once: the first and the last of a series may have amounts of their own. */
function largestOf({ amount, scheduledDate, recurringModel }: TransferRequest) {
  // With an amount of 25, a first of 10 and a last of 50 this gives 50. What is missing or not a
  // number counts as 0, since a single NaN would turn the whole maximum into NaN.
  const amounts = [amount, recurringModel?.firstAmount, recurringModel?.lastAmount];
  return { scheduledDate, amount: Math.max(...amounts.map((one) => Number(one) || 0)) };
}

/**
 * Gathers all that applies instead of ending at the first finding, and answers normally even when
 * there are errors, so that the form can show them together. The save and update handlers judge
 * again for themselves through objection().
 */
function validate({ world, body }: SandboxRequest) {
  const request = body as TransferRequest;
  const option = findProviderOption(world, request.providerOption?.id);
  const limit = transferLimits(option?.transferMethod ?? 'INTERNAL').amount!;
  const amount = Number(request.amount);
  const payee = findRecipient(world, request.destination?.id);
  // A transfer that exists already is handed over as well, as update does with its former state.
  // For a new one the search finds nothing.
  const forbidden = rightsObjection(world, request.source?.id, option?.transferMethod ?? 'INTERNAL', [largestOf(request)], findTransfer(world, request.id));
  // Conditions that don't hold leave false or undefined in the list, which the filter at the end
  // removes. '!(amount > 0)' also catches NaN, which '<= 0' would let through.
  const items: (ValidationItem | false | undefined)[] = [
    !(amount > 0) && { type: 'ERROR', rule: 'amount.missing', text: 'Enter an amount above $0.' },
    amount > limit && { type: 'ERROR', rule: 'amount.limit', text: `You can send up to $${limit.toLocaleString('en-US')} a day this way.` },
    forbidden && { type: 'ERROR', rule: 'amount.user-limit', text: (forbidden.body as { message: string }).message },
    isOver(world, request) && { type: 'ERROR', ...dateIsOver },
    hasTwin(world, request) && {
      type: 'ERROR',
      rule: 'duplicate.payment',
      text: 'You’ve already scheduled the same payment for this date.',
    },
    request.expedited &&
      !payee?.providers[0]?.secondaryAddress?.line1 && {
        type: 'ERROR',
        rule: 'address.overnight',
        text: 'A faster payment needs a street address where someone can take it.',
      },
    amount >= LARGE_AMOUNT && { type: 'WARN', rule: 'amount.large', text: 'This is a large amount. Please check who receives it.' },
  ];
  return { items: items.filter(Boolean) };
}

/** What the check before would have stopped; a warning that was let pass is no reason. */
function objection(request: SandboxRequest, former?: BankTransfer): Reply | undefined {
  // The first objection ends the chain, and undefined means that nothing stands in the way.
  // Callers rely on that with '??'.
  const { source, destination, providerOption, allowDuplicatePayments, amount, eBillId } = request.body as TransferRequest;
  // Only an id that was given can be gone; a missing one gets its own answer two lines down.
  const isGone = (party: TransferRequest['source']) => Boolean(party?.id) && !findParty(request.world, party?.id);
  if (isGone(source) || isGone(destination)) return refuse(400, GONE, 'endpoint.unknown');
  if (!source?.id || !destination?.id) return refuse(400, 'Choose where the money comes from and where it goes.', 'transfer.party');
  if (!(Number(amount) > 0)) return refuse(400, 'Enter an amount above $0.', 'amount.missing');
  if (isOver(request.world, request.body)) return refuse(400, dateIsOver.text, dateIsOver.rule);
  const method = findProviderOption(request.world, providerOption?.id)?.transferMethod ?? 'INTERNAL';
  const forbidden = rightsObjection(request.world, source?.id, method, [largestOf(request.body)], former);
  if (forbidden) return forbidden;
  // Asked for new payments only, which have no id in the path: a bill that is being changed is no
  // longer UNPAID because of this very payment. A bill that can't be found has no status and is
  // refused as well.
  if (!request.params.id && eBillId && findEbill(request.world, eBillId)?.status !== 'UNPAID') {
    return refuse(409, 'This bill is no longer open. It may have been paid elsewhere.', 'ebill.closed');
  }
  // The sender can overrule this last objection with allowDuplicatePayments, but none of those
  // above.
  return !allowDuplicatePayments && hasTwin(request.world, request.body)
    ? refuse(409, 'You’ve already scheduled the same payment for this date.', 'duplicate.payment')
    : undefined;
}

const save: Handler = (request) => {
  const { world, body } = request;
  // The right side of '??' runs only without an objection, so a refused request leaves no transfer
  // behind. Payments to a person pass the same objections, then take their own way.
  return objection(request) ?? (body.method === 'P2P' ? payPerson(world, body) : show(world, createTransfer(world, body)));
};

/** Changes and cancels, through the transfer's own links. */
const update = withTransfer((request, transfer) => {
  const { world, body, query } = request;
  const isSeries = query.get('scope') === 'ALL';
  const isCancelled = body?.status === 'CANCELLED';
  const links = linksOf(transfer);
  // With scope=ALL and status CANCELLED the transfer must carry deleteSeries, with scope=ALL alone
  // editSeries. For a single change either form of the edit link will do.
  const names = isCancelled ? [isSeries ? 'deleteSeries' : 'delete'] : isSeries ? ['editSeries'] : ['edit', 'editRequiresApproval'];
  if (!names.some((name) => links[name])) return refuse(409, 'This payment can no longer be changed.', 'transfer.closed');
  // Comes before the objections, since a cancellation needs no valid amount, date or free bill.
  if (isCancelled) return show(world, cancelTransfer(world, transfer, isSeries));
  return objection(request, transfer) ?? show(world, changeTransfer(world, transfer, body));
});

const sendDate: Handler = ({ world, query }) => {
  const today = bankDate(world.now());
  // Without a date the reckoning starts from today. The result is never before today: if it gives
  // 2024-03-04 on 2024-03-06, the answer is 2024-03-06.
  const date = withdrawalDate(query.get('providerOption'), query.get('date') || today);
  return date > today ? date : today;
};

function receipt(transfer: BankTransfer) {
  const { scheduledDate, destination, amount, status } = transfer;
  const lines = ['Quorvan - Receipt', '', `${scheduledDate}  ${nameOf(destination).trim()}`, `$${amount.toFixed(2)}`, status, confirmationNumberOf(transfer)];
  return pdfDownload(lines, `receipt-${transfer.id}`);
}

export default defineArea({
  routes: {
    'GET /v3/mm/transfers/source-options': optionsByQuery,
    'GET /v3/mm/transfers/source-options/:id': optionsForDestination,
    'GET /v3/mm/transfers/source-options/:id/details': optionsForDestination,
    'GET /v3/mm/transfers/latest': latestTransfers,
    'GET /v3/mm/transfers/upcoming': upcomingTransfers,
    'GET /v3/mm/transfers/send-date': sendDate,
    'POST /v3/mm/transfers': save,
    'GET /v3/mm/transfers/:id': withTransfer(({ world, params }, transfer) =>
      params.id?.endsWith('.pdf') ? receipt(transfer) : show(world, transfer),
    ),
    'PUT /v3/mm/transfers/:id': update,
    'GET /v3/mm/transfers/:id/source-options': withTransfer(({ world }, { destination, providerOption }) =>
      sourceOptions(world, [providerOption?.transferMethod ?? 'INTERNAL'], destinationsOf(world).find(({ id }) => id === destination?.id)),
    ),
    'GET /v4/mm/transfers': listTransfers,
    'GET /v4/mm/transfers/limits': ({ world, query }) => {
      // A limit of the clerk's own arrives as an object and takes the place of the general one;
      // its periodAmount is then also given as amount, the field under which the general limits
      // carry theirs.
      const method = query.get('transferMethod') ?? 'INTERNAL';
      const own = clerkLimit(world, query.get('sourceId') ?? '', method);
      return typeof own === 'object' ? { ...own, amount: own.periodAmount } : transferLimits(method);
    },
    'GET /v4/mm/transfers/third-party-meta': ({ world }) => transferNowMeta(world),
    'POST /v4/mm/transfers/validate': validate,
    'GET /v4/mm/transfers/:id/checkimage': withTransfer(({ bank, path }) => ({ url: `${bank}/veltorest${path}/front` })),
    'GET /v4/mm/transfers/:id/checkimage/:side': withTransfer(({ params }, { id, amount, scheduledDate, memo }) =>
      checkPicture({ checkNum: String(id), date: scheduledDate, amount, memo } as never, params.side!),
    ),
  },
});
