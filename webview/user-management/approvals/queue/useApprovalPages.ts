import { useState } from 'react';
import type { ApprovalStatus } from '@/api/approvals';
import { useMoneyChanges } from '@/core/orders';
import { readPageOrLast } from '@/core/rest';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { tellOldMoney } from '@/ui-kit/hooks/useMoneyAsync';
import { countDecisions, fetchApprovals, type ApprovalsTab } from '../approvalRequests';

/** One list of a queue, page by page. */
export function useApprovalPages(status: ApprovalStatus, tab: ApprovalsTab, sortDirection?: 'ASC') {
  // What was decided about waits for the next list. Other news, such as a new payment, come unseen: each decision is one of them.
  const changes = useMoneyChanges();
  const decisions = countDecisions();
  const news = changes - decisions;
  // Each choice is a record of its own: a page that could not be read is asked for again.
  const [choice, setChoice] = useState({ page: 0 });
  const load = () => readPageOrLast((page) => fetchApprovals(status, tab, page, sortDirection), choice.page);
  const [answer, { isLoading, error }, reload] = useAsync(load, { watchers: [status, tab, decisions, choice], news, onOld: tellOldMoney });
  /** These as they stand now, in the same order; those that no longer wait are left out. */
  const readAgain = async (ids: readonly number[]) => {
    const { page, content } = await load();
    const isMissing = ids.some((id) => !content.some((approval) => approval.id === id));
    // What came or went elsewhere has moved them by a few places.
    const beside = isMissing ? [page.number - 1, page.number + 1].filter((one) => one >= 0 && one < page.totalPages) : [];
    const others = await Promise.all(beside.map((one) => fetchApprovals(status, tab, one, sortDirection)));
    const waiting = [content, ...others.map((one) => one.content)].flat();
    return ids.flatMap((id) => waiting.find((approval) => approval.id === id) ?? []);
  };
  return { answer, isLoading, error, reload, readAgain, selectPage: (page: number) => setChoice({ page }) };
}

export type ApprovalPages = ReturnType<typeof useApprovalPages>;
