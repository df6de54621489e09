/*
 * Runs the approvals code against a sandbox bank for a business profile, with the approvals module
 * loaded so that its badge worker listens. The tests replace single answers with answerNext and
 * count calls with requests. They cover the badge under late, failed and empty answers, refusals
 * of one item or several, markup in names, the settings kept between calls, and the route to the
 * record behind an approval.
 */
import { expect, test, vi } from 'vitest';
import { ApprovalStatus, type Approval } from '@/api/approvals';
import { ActionType } from '@/core/actions';
import { dispatch, getState } from '@/core/global';
import { getApprovalsBadgeCount } from '@/core/navigation';
import { useBank } from '../../../sandbox/useBank';
import { getActiveApprovalSettings, requireApproval } from '../settings/approvalSettings';
import { ApprovalsTab, approveApprovals, fetchApprovals, updateApprovalsCount } from './approvalRequests';
import { buildApproveConfirmation } from './confirmations';
import approvalsModule from './module';
import { getApprovalViewMoreRoute } from './queue/viewMoreRoute';

const COUNTS = 'GET /v4/approvals/stats-by-type';

const bank = useBank('business', { profile: 1, modules: [approvalsModule] });
/**
 * Reads the badge from the store, so it shows what the worker has written and not what the bank
 * has just answered.
 */
const waiting = () => getApprovalsBadgeCount(getState());
/**
 * Longer than the 60 ms by which an answer is held back below, so a late answer has arrived when
 * the pause ends.
 */
const pause = () => new Promise((resolve) => setTimeout(resolve, 120));

test('a count that was asked for before an approval never hides the one after it', async () => {
  dispatch(updateApprovalsCount());
  await vi.waitFor(() => expect(waiting()).toBe(3));
  // This count of 9 was asked for before the approval but arrives after it. If the worker did not
  // drop the older refresh, the badge would jump to 9.
  bank.answerNext(COUNTS, { body: { approvalCounts: { ACH: { PENDING: 9 } } }, delay: 60 });
  dispatch(updateApprovalsCount());
  // The delayed request must be on its way before the approval is sent; otherwise the held answer
  // could go to the refresh that follows.
  await vi.waitFor(() => expect(bank.requests(COUNTS)).toHaveLength(2));
  await approveApprovals([1]);
  dispatch(updateApprovalsCount());
  // One of the three has been approved, which leaves two. The same check after the pause shows
  // that the late 9 changed nothing.
  await vi.waitFor(() => expect(waiting()).toBe(2));
  await pause();
  expect(waiting()).toBe(2);
  // A failed refresh leaves the last known number standing. Activity starts this one, as the
  // worker listens to it too.
  bank.answerNext(COUNTS, { status: 500 });
  dispatch({ type: ActionType.USER_ACTIVE });
  await pause();
  expect(waiting()).toBe(2);
  // An answer without counts is still an answer and means zero, unlike the failure above.
  bank.answerNext(COUNTS, { body: {} });
  dispatch(updateApprovalsCount());
  await vi.waitFor(() => expect(waiting()).toBe(0));
});

test('of several, those that the bank refused come back by name; one alone is refused as a whole', async () => {
  const { content } = await fetchApprovals(ApprovalStatus.Pending, ApprovalsTab.PaymentsTransfers);
  // The promise resolves although one payment was refused, and the list holds a line for that
  // payment alone.
  await expect(buildApproveConfirmation(content).onConfirm()).resolves.toEqual([
    'Harborlight Internet: The account that this payment comes from has been closed.',
  ]);
  // A list of one takes the texts for lists, yet its refusal rejects the promise: what counts is
  // the number of ids sent.
  await expect(buildApproveConfirmation([content.find(({ id }) => id === 3)!]).onConfirm()).rejects.toThrow('409');
  await expect(approveApprovals([1])).rejects.toThrow('409');
});

test('a payee’s name in the question stays a name', () => {
  // The amount is not zero, so the question with name and amount is built, not the one for
  // approvals without an amount.
  const approval = { id: 1, name: 'A*B*C <b>Diner</b> & Co', linkType: 'TRANSFER', approvalType: 'ACH', amount: 0.8 } as Approval;
  const { text } = buildApproveConfirmation(approval);
  expect(text).not.toContain('<b>Diner');
});

test('what needs approval is asked again after it was changed', async () => {
  const types = async () => (await getActiveApprovalSettings()).map(({ approvalTypeName }) => approvalTypeName);
  expect(await types()).toEqual(['BILL_PAY', 'ACH', 'USER_MANAGEMENT']);
  await types();
  // Two calls have been made by now and one request: the second was served from what the first had
  // fetched.
  expect(bank.requests('GET /v3/approval/authorizations/consumer/config')).toHaveLength(1);
  await requireApproval('FEDWIRE', true);
  // Some of these wait.
  await requireApproval('ACH', false);
  // FEDWIRE appears without a reload, so the change made the kept settings be fetched again. ACH
  // stays although it was switched off, because items of that type are waiting.
  expect(await types()).toEqual(['BILL_PAY', 'ACH', 'FEDWIRE', 'USER_MANAGEMENT']);
  // Who may approve one of the others would do so once it needs that: this shows.
  const shown = await getActiveApprovalSettings({ approvalPermissions: ['INTERNAL'] });
  expect(shown.map(({ approvalTypeName }) => approvalTypeName)).toContain('INTERNAL');
});

// The columns are the approval, whether it is an A2A transfer, whether the profile is a business,
// the expected route and, last so that rows can omit it, whether the screen is mobile. An
// undefined route means that no link is offered.
test.each<[Partial<Approval>, isA2A: boolean, isBusiness: boolean, route: string | undefined, isMobile?: boolean]>([
  [{ linkType: 'WORKSHEET', approvalType: 'ACH_TEMPLATE' }, false, true, '/approvals/ach-templates/7'],
  [{ linkType: 'WORKSHEET', approvalType: 'ACH_TEMPLATE', changeType: 'DELETE', status: 'APPROVED' }, false, true, undefined],
  [{ linkType: 'WORKSHEET', approvalType: 'ACH', status: 'PENDING' }, false, true, '/money-movement/multiple/7'],
  [{ linkType: 'WORKSHEET', approvalType: 'ACH', status: 'PENDING' }, false, true, '/money-movement/multiple/7/details', true],
  [{ linkType: 'WORKSHEET', approvalType: 'ACH', status: 'APPROVED' }, false, true, '/money-movement/multiple/7/details'],
  [{ linkType: 'TRANSFER', approvalType: 'FEDWIRE' }, false, true, '/transfers/history/7'],
  [{ linkType: 'TRANSFER', approvalType: 'ACH' }, true, true, '/transfers/history/7'],
  [{ linkType: 'TRANSFER', approvalType: 'ACH' }, false, true, '/money-movement/history/my-payments/7'],
  [{ linkType: 'TRANSFER', approvalType: 'BILL_PAY' }, false, false, '/money-movement/history/7'],
  [{ linkType: 'STOP_PAYMENT', approvalType: 'STOP_PAYMENT' }, false, true, undefined],
])('%o leads to its record', (approval, isA2A, isBusiness, route, isMobile) => {
  // Every row gets record 7, which is why each expected route contains that number.
  expect(getApprovalViewMoreRoute({ linkId: 7, ...approval } as Approval, isA2A, isBusiness, isMobile)).toBe(route);
});
