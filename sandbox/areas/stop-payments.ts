/*
 * Takes orders to stop one check or a range of checks, lists them and cancels them. Both kinds of
 * order are checked in their route and then stored by the same function, which starts them at once
 * unless a company has to approve. Expiry is not stored here but worked out from the date whenever
 * a stop payment is shown or cancelled.
 */
import { defineArea, refuse, type Handler, type SandboxRequest, type World } from '../area';
import { findAccount } from '../data/accounts';
import { datesOf, startStopPayment, stopPaymentsOf, type StopPayment } from '../data/stopPayments';
import { transactionsOf } from '../data/transactions';
import { bankDate } from '../dates';
import { currentCompany, nameOfUser } from '../session';

/**
 * Takes text only: "1042" passes, the number 1042 does not.
 */
const isNumber = (text: unknown) => typeof text === 'string' && /^\d{1,11}$/.test(text);

/**
 * Wraps a handler so that it runs only for an account that was found. That is why order can count
 * on accountId being there.
 */
const withAccount =
  (answer: (request: SandboxRequest) => unknown): Handler =>
  (request) =>
    findAccount(request.world, request.params.accountId) ? answer(request) : refuse(404, 'We couldn’t find this account.');

function order({ world, params }: SandboxRequest, what: Partial<StopPayment>) {
  const accountId = params.accountId!;
  // A single check is a range of one: checkNumber "1042" makes both first and last 1042.
  const first = Number(what.checkNumber ?? what.checkNumberFrom);
  const last = Number(what.checkNumber ?? what.checkNumberTo);
  // A transaction with an undefined checkNum becomes NaN, which fails both comparisons. One paid
  // check is enough to refuse a whole range.
  const paid = transactionsOf(world, accountId)?.find(({ checkNum }) => Number(checkNum) >= first && Number(checkNum) <= last);
  if (paid) return refuse(409, `Check ${paid.checkNum} has already been paid.`);
  const stops = stopPaymentsOf(world);
  // Somebody else at the company has to agree first.
  const approvalRequired = currentCompany(world) !== undefined;
  // Counted before the new one is added, so with three stored the next is SP-100503. The numbers
  // stay unique because cancelling keeps the entry in the list.
  const confirmationNumber = `SP-${100_500 + stops.length}`;
  const submitted = { by: nameOfUser(world), at: world.now().toISOString() };
  // The fields after the spread win over anything of the same name in it. Every order starts out
  // waiting, even one that is started two steps later.
  const stop: StopPayment = { ...datesOf(world.now()), ...what, confirmationNumber, accountId, status: 'WAITING FOR APPROVAL', submitted };
  stops.unshift(stop);
  if (!approvalRequired) startStopPayment(world, stop);
  const statusText = approvalRequired ? 'It takes effect once it has been approved.' : 'It is in effect for six months.';
  return { confirmationNumber, statusText, approvalRequired };
}

/**
 * Dates are compared as text, which works as long as both begin with the year. On the expiration
 * date itself the stop still holds.
 */
const isOver = ({ status, expirationDate }: StopPayment, world: World) =>
  status === 'ACTIVE' && expirationDate < bankDate(world.now());

function describe(world: World, stopPayment: StopPayment) {
  // The account and who submitted the order are kept out of the answer.
  const { accountId, submitted: _submitted, ...stop } = stopPayment;
  if (isOver(stopPayment, world)) return { ...stop, status: 'EXPIRED', links: {} };
  const href = `/v4/accounts/${accountId}/stop-payments/${stop.confirmationNumber}/cancel`;
  // A stop that waits for approval can be cancelled just like an active one.
  return { ...stop, links: stop.status === 'CANCELLED' ? {} : { deleteStopPayment: { href, type: 'POST' } } };
}

export default defineArea({
  routes: {
    'POST /v4/accounts/:accountId/stop-payments/single': withAccount((request) => {
      const { amount, checkNumber, payee, reason } = request.body ?? {};
      // Written as a negation so that a missing amount, which is not greater than zero, is refused
      // too.
      if (!isNumber(checkNumber) || !(amount > 0) || !payee) return refuse(400, 'Something about this check is missing.');
      return order(request, { amount, checkNumber, payee, reason });
    }),
    'POST /v4/accounts/:accountId/stop-payments/range': withAccount((request) => {
      const { checkNumberFrom, checkNumberTo, payee, reason } = request.body ?? {};
      // Compared as numbers, since as text "99" would come after "100". Equal ends are allowed.
      const isRange = isNumber(checkNumberFrom) && isNumber(checkNumberTo) && Number(checkNumberFrom) <= Number(checkNumberTo);
      if (!isRange) return refuse(400, 'These are no check numbers from one to another.');
      return order(request, { checkNumberFrom, checkNumberTo, payee, reason });
    }),
    'GET /v4/accounts/:accountId/stop-payments/history': withAccount(({ world, params }) =>
      stopPaymentsOf(world)
        .filter(({ accountId }) => accountId === params.accountId)
        .map((stop) => describe(world, stop)),
    ),
    'POST /v4/accounts/:accountId/stop-payments/:number/cancel': withAccount(({ world, params }) => {
      const stop = stopPaymentsOf(world).find(({ confirmationNumber }) => confirmationNumber === params.number);
      if (!stop) return refuse(404, 'We couldn’t find this stop payment.');
      if (stop.status === 'CANCELLED') return refuse(409, 'This stop payment was canceled before.');
      if (isOver(stop, world)) return refuse(409, 'This stop payment has ended.');
      stop.status = 'CANCELLED';
      return { statusText: 'The check can be paid again.' };
    }),
  },
});
