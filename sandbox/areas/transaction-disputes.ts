/*
 * Says whether a transaction can be disputed and takes disputes, with or without a transaction.
 * Both parts read the same list, so a dispute taken here makes the next check for that transaction
 * answer no.
 */
import { defineArea, refuse, type SandboxRequest } from '../area';
import { findAccount } from '../data/accounts';
import { transactionsOf } from '../data/transactions';
import { profilePart } from '../session';

/**
 * Without a transactionId the dispute was opened for no particular transaction.
 */
interface BankDispute {
  confirmationNumber: string;
  transactionId?: string;
}

/**
 * The list belongs to the selected profile and starts out empty.
 */
const disputesOf = ({ world }: SandboxRequest) => profilePart<BankDispute[]>(world, 'disputes', () => []);

const findDispute = (request: SandboxRequest, transactionId: unknown) =>
  disputesOf(request).find((dispute) => dispute.transactionId === String(transactionId));

function checkAllowed(request: SandboxRequest) {
  const { accountId, id } = request.params;
  const transaction = transactionsOf(request.world, accountId)?.find((one) => String(one.id) === id);
  if (!transaction) return refuse(404, 'There is no such transaction.');
  // What the bank itself has booked is a matter for its service desk.
  const isOwnBooking = transaction.code === 'Interest' || transaction.code === 'Fee';
  // An earlier dispute both forbids a new one and lends its confirmation number to the answer.
  const disputed = findDispute(request, id);
  return {
    allowed: !isOwnBooking && !disputed,
    disputeType: transaction.code === 'Purchase' ? 'CARD' : '',
    confirmationNumber: disputed?.confirmationNumber,
  };
}

function open(request: SandboxRequest) {
  const { world, params, body } = request;
  if (!findAccount(world, body?.userAccountId)) return refuse(404, 'We couldn’t find this account.');
  if (!(body.attributes?.amount > 0) || !body.reason) return refuse(400, 'Tell us the amount and what went wrong.');
  // The check needs an id. Without one, several disputes can be opened side by side.
  if (params.id && findDispute(request, params.id)) return refuse(409, 'You have disputed this transaction before.');
  const disputes = disputesOf(request);
  // With two disputes stored the next is TD-200419. This stays unique only while none is removed.
  const confirmationNumber = `TD-${200_417 + disputes.length}`;
  disputes.push({ confirmationNumber, transactionId: params.id });
  return { confirmationNumber };
}

export default defineArea({
  routes: {
    'GET /v4/transaction-disputes/accounts/:accountId/transactions/:id/allowed': checkAllowed,
    'POST /v4/transaction-disputes/:id': open,
    'POST /v4/transaction-disputes': open,
  },
});
