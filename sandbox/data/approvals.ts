/*
 * Collects what waits for a second person at a company and carries out what that person decides.
 * Transfers, worksheets and stop payments stay with their own modules; each call of approvalsOf
 * turns the waiting ones into approvals and matches them by id with the list kept for the profile.
 * decide passes its answer through settle to the record behind an approval and then marks the
 * approval itself. Take approvals from approvalsOf before deciding, since that call notices what
 * has expired or been withdrawn.
 */
import type { Approval } from '../../webview/api/approvals';
import type { World } from '../area';
import { bankDate } from '../dates';
import { currentCompany, nameOfUser, profilePart } from '../session';
import { accountAsRecipient, findPayee, maskParty, payingAccounts } from './recipients';
import { startStopPayment, stopPaymentsOf, type StopPayment } from './stopPayments';
import { addDays, workday } from './transferOptions';
import { decideTransfer, findParty, findTransfer, transfersOf, type BankTransfer } from './transfers';
import { decideWorksheet, findWorksheet, totalOf, worksheetsOf, type BankWorksheet } from './worksheets';

/** An approval as the bank keeps it. */
export interface BankApproval extends Omit<Approval, 'links'> {
  /** Why it can't be approved, whoever tries. */
  obstacle?: string;
  /** What the approver may see of it. */
  details?: unknown;
}

const DAY = 86_400_000;

/**
 * Counts from the first day and not from now, so these times stay put while the clock moves on.
 */
const daysFromStart = (world: World, days: number) => new Date(world.firstDay().getTime() + days * DAY).toISOString();

/** What is found waiting was submitted the day before, unless the bank knows better. */
function submission(world: World, by?: string, at = daysFromStart(world, -1)) {
  const clerk = currentCompany(world)?.firstAccount === 2001 ? 'Priya Raman' : 'Noor Haddad';
  // Five days to decide: what was submitted on day -1 expires on day 4.
  const expirationTime = new Date(Date.parse(at) + 5 * DAY).toISOString();
  return { status: 'PENDING', submittedBy: by ?? clerk, submissionTime: at, expirationTime };
}

/**
 * Needs a transfer with an `approvalId`, by which approvalsOf recognises it at the next call.
 */
const ofTransfer = (world: World, transfer: BankTransfer): BankApproval => ({
  ...submission(world, transfer.submitted?.by, transfer.submitted?.at),
  id: transfer.approvalId!,
  name: transfer.destination?.nickname || transfer.destination?.name || '',
  approvalType: transfer.providerOption?.transferMethod ?? 'INTERNAL',
  linkType: 'TRANSFER',
  linkId: transfer.id,
  amount: transfer.amount,
  effectiveDate: transfer.scheduledDate,
});

/**
 * Keeps the digits only: 'AB-0120' would give 120. Ids and links are both made this way, so settle
 * and detailsOf find the stop payment again.
 */
const numberOf = ({ confirmationNumber }: StopPayment) => Number(confirmationNumber.replace(/\D/g, ''));

/**
 * Without a payee the checks give the name: 101 and 105 become '101 to 105', a single one just
 * '101'.
 */
const ofStopPayment = (world: World, stop: StopPayment): BankApproval => ({
  ...submission(world, stop.submitted?.by, stop.submitted?.at),
  id: numberOf(stop),
  name: stop.payee || [stop.checkNumberFrom, stop.checkNumberTo].filter(Boolean).join(' to '),
  approvalType: 'STOP_PAYMENT',
  linkType: 'STOP_PAYMENT',
  linkId: numberOf(stop),
  amount: stop.amount,
});

function batchDetails(world: World, { items, transferMethod, recurring = false, recurringModel }: BankWorksheet) {
  return {
    items: items.map(({ id, amount, scheduledDate, source, destination }) => ({
      id,
      scheduledDate,
      source: maskParty(findParty(world, source)),
      destination: maskParty(findPayee(world, destination)),
      amount,
    })),
    provider: { transferMethod },
    recurring,
    recurringModel,
  };
}

function ofTemplate(world: World, template: BankWorksheet): BankApproval {
  const { id, name = '', approvalAction, transferMethod, destinationType, items, submitted } = template;
  const [account] = payingAccounts(world);
  // The first item that has a source decides; failing that, the first paying account. With
  // neither, there are no options.
  const source = findParty(world, items.find((item) => item.source)?.source) ?? (account && accountAsRecipient(world, account));
  const details = {
    sourceOptions: source ? [{ source: maskParty(source) }] : [],
    provider: { transferMethod },
    destinationType,
    approvalAction,
  };
  return { ...submission(world, submitted?.by, submitted?.at), id, name, approvalType: 'ACH_TEMPLATE', linkType: 'WORKSHEET', linkId: id, changeType: approvalAction, details };
}

/** Only wages need a description. */
function nameOfBatch(world: World, { description, items }: BankWorksheet): string {
  // Three items without a description become '3 payments', a single one takes the name of its
  // payee.
  if (description) return description;
  const payee = findPayee(world, items[0]?.destination);
  return items.length > 1 ? `${items.length} payments` : (payee?.nickname || payee?.name || '');
}

const ofBatch = (world: World, worksheet: BankWorksheet): BankApproval => ({
  ...submission(world, worksheet.submitted?.by, worksheet.submitted?.at),
  id: worksheet.id,
  name: nameOfBatch(world, worksheet),
  approvalType: worksheet.transferMethod,
  linkType: 'WORKSHEET',
  linkId: worksheet.id,
  amount: totalOf(worksheet),
  effectiveDate: worksheet.items[0]?.scheduledDate,
  details: batchDetails(world, worksheet),
});

const ofBatches = (world: World): BankApproval[] =>
  worksheetsOf(world)
    .filter(({ status }) => status === 'APPROVAL')
    .map((worksheet) => (worksheet.template ? ofTemplate : ofBatch)(world, worksheet));

/** Records that no other part of the bank keeps. */
function seed(world: World): BankApproval[] {
  const company = currentCompany(world);
  if (!company) return [];
  // The first processed transfer, if there is one, serves as the example of an approved request.
  // The second spread below replaces its submission times, and 5 its approval id.
  const past = transfersOf(world).find(({ status }) => status === 'PROCESSED');
  const approved: BankApproval[] = past
    ? [
        {
          ...ofTransfer(world, past),
          ...submission(world, undefined, daysFromStart(world, -22)),
          id: 5,
          status: 'APPROVED',
          approverName: 'Rosalind Achterberg',
          statusTime: daysFromStart(world, -21),
        },
      ]
    : [];
  if (company.firstAccount === 2001) {
    // With this set, decide refuses an approval but still lets the request be rejected.
    const obstacle = 'The account that this payment comes from has been closed.';
    const effectiveDate = workday(addDays(bankDate(world.firstDay()), 3), 0);
    const link = { approvalType: 'BILL_PAY', linkType: 'TRANSFER', linkId: 0, effectiveDate };
    return [...approved, { ...submission(world), ...link, id: 3, name: 'Harborlight Internet', obstacle }];
  }
  return approved;
}

/** Above the numbers of all that can wait. */
const FORMER = 10_000_000;

/**
 * Number 3 comes from the seed and not from a waiting record, so approvalsOf must not take it for
 * withdrawn. It can still expire.
 */
const isKept = ({ id }: BankApproval) => id === 3;

type Decision = 'APPROVED' | 'REJECTED' | 'CANCELLED';

/** Does to the record behind it what was decided. */
function settle(world: World, { linkType, linkId }: BankApproval, status: Decision): void {
  // At most one of the three link types fits, so one record is changed or none. A worksheet learns
  // the exact decision, a transfer just whether it was approved.
  const isApproved = status === 'APPROVED';
  const transfer = linkType === 'TRANSFER' && findTransfer(world, linkId);
  if (transfer) decideTransfer(world, transfer, isApproved);
  const batch = linkType === 'WORKSHEET' && findWorksheet(world, linkId);
  if (batch) decideWorksheet(world, batch, status);
  const stop = linkType === 'STOP_PAYMENT' && stopPaymentsOf(world).find((one) => numberOf(one) === linkId);
  if (stop && isApproved) startStopPayment(world, stop);
  else if (stop) stop.status = 'CANCELLED';
}

/** All of the company, as they stand now: what needs approval is found where it was submitted. */
export function approvalsOf(world: World): BankApproval[] {
  const approvals = profilePart(world, 'approvals', seed);
  if (!currentCompany(world)) return approvals;
  const waiting = [
    ...transfersOf(world)
      .filter(({ status, batch }) => status === 'UNAPPROVED' && batch === undefined)
      .map((transfer) => ofTransfer(world, transfer)),
    ...ofBatches(world),
    ...stopPaymentsOf(world)
      .filter(({ status }) => status === 'WAITING FOR APPROVAL')
      .map((stop) => ofStopPayment(world, stop)),
  ];
  for (const request of waiting) {
    // The id alone tells requests apart, so transfers, worksheets and stop payments must not share
    // numbers.
    const known = approvals.find(({ id }) => id === request.id);
    // What is changed while it waits is approved as it stands now.
    if (known?.status === 'PENDING') {
      // Changes the object in place, so one that a caller already holds is up to date as well.
      Object.assign(known, request);
      continue;
    }
    // Decided once and changed since, it wants a decision of its own; the former one stays on record.
    if (known) known.id = FORMER + approvals.length;
    // The longer list gives the next former approval another number: 10000007 when seven were on
    // it, at least 10000008 after this.
    approvals.push(request);
  }
  // Withdrawal is tested before expiry, for then there is nothing left to settle.
  for (const approval of approvals) {
    if (approval.status !== 'PENDING') continue;
    // Whoever submitted it may have taken it back.
    if (!isKept(approval) && !waiting.some(({ id }) => id === approval.id)) approval.status = 'CANCELLED';
    else if (approval.expirationTime! < world.now().toISOString()) {
      approval.status = 'EXPIRED';
      // The record behind has to be told as well; otherwise it would go on waiting and come back
      // as a new request at the next call.
      settle(world, approval, 'CANCELLED');
    }
  }
  return approvals;
}

/**
 * A stop payment is read afresh; the others show the details that their approval holds.
 */
export const detailsOf = (world: World, { linkType, linkId, details }: BankApproval): unknown =>
  linkType === 'STOP_PAYMENT' ? stopPaymentsOf(world).find((stop) => numberOf(stop) === linkId) : details;

/** Carries a decision out, or says why it can't be. */
export function decide(world: World, approval: BankApproval, status: Decision, reason?: string): string | undefined {
  if (approval.status !== 'PENDING') return 'Someone has already decided on this.';
  if (status === 'APPROVED' && approval.obstacle) return approval.obstacle;
  // Settled before the approval is marked, so it stays PENDING if this throws.
  settle(world, approval, status);
  Object.assign(approval, { status, approverName: nameOfUser(world), statusTime: world.now().toISOString(), statusText: reason });
  return undefined;
}
