/*
 * Shows one page of approvals as a list of expandable cards with a pager below. All data and
 * actions come in through the pages object of useApprovalPages; the only state kept here is
 * whether each card is open. ApprovalsList first settles failure, first load and emptiness, and
 * then hands each approval to an ApprovalCard, which passes readAgain on to the details.
 */
import { useState } from 'react';
import type { Approval, ApprovalStatus } from '@/api/approvals';
import { Card } from '@/ui-kit/layout/Card';
import { Collapse } from '@/ui-kit/layout/Collapse';
import { List } from '@/ui-kit/layout/List';
import { cardRowStyles } from '@/ui-kit/lists/cardRowStyles';
import { Pagination } from '@/ui-kit/lists/Pagination';
import { cx, makeStyles, styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { approvalsL10n } from '../approvalTexts';
import { ApprovalDetails } from './ApprovalDetails';
import { ApprovalItemSummary } from './ApprovalItemSummary';
import type { ApprovalPages } from './useApprovalPages';

interface ApprovalCardProps {
  approval: Approval;
  selectable: boolean;
  readAgain: ApprovalPages['readAgain'];
}

function ApprovalCard({ approval, selectable, readAgain }: ApprovalCardProps) {
  const classes = useRowStyles();
  // Each card starts closed and keeps its own state. The list keys its items by approval id, so a
  // card stays open across a reload as long as its approval is still on the page.
  const [isOpen, setOpen] = useState(false);
  return (
    <Card hoverable={false} noGutters className={cx(`approval-card approval-card-${approval.id}`, classes.card)}>
      <ApprovalItemSummary
        approval={approval}
        selectable={selectable}
        isCardOpen={isOpen}
        onToggleChevron={() => setOpen(!isOpen)}
      />
      {/* Closed cards must not ask for their details. */}
      <Collapse isOpen={isOpen} unmountOnClose>
        <ApprovalDetails approval={approval} readAgain={readAgain} />
      </Collapse>
    </Card>
  );
}

interface ApprovalsListProps {
  status: ApprovalStatus;
  pages: ApprovalPages;
  selectable?: boolean;
}

/**
 * Takes away the browser's default frame and spacing of a fieldset, which is used below for its
 * disabling effect and not for its look. The zero minWidth lets it shrink with its container,
 * which a fieldset by default refuses to do.
 */
const plain = styleClass({ minWidth: 0, margin: 0, padding: 0, border: 0 });
const useRowStyles = makeStyles(cardRowStyles);

export function ApprovalsList({ status, pages, selectable = false }: ApprovalsListProps) {
  const classes = useRowStyles();
  const { answer, isLoading, error, reload, readAgain, selectPage } = pages;
  const name = status.toLowerCase();
  // The order of these checks matters. An error wins over an answer that is still held, so old
  // items are not shown as current after a failed load.
  if (error !== undefined) {
    return <LoadFailure className={`approvals-list-empty ${name}`} error={error} onRetry={reload} />;
  }
  // Only a missing answer brings the placeholder. While a later load runs with an earlier answer
  // at hand, the list stays on screen, disabled.
  if (!answer) return <ListPlaceholder alone />;
  if (!answer.content.length) {
    return (
      <Text as="p" className={`approvals-list-empty ${name} p-4 text-center`}>
        {approvalsL10n.emptyResult(status)}
      </Text>
    );
  }
  // A disabled fieldset disables the native form controls inside it, so the cards' buttons and
  // checkboxes need no loading flag of their own.
  return (
    // What was just decided about stays in view until the next list is there, and takes no second decision.
    <fieldset disabled={isLoading} aria-busy={isLoading} className={plain}>
      <List className={`approvals-list ${name}`}>
        {answer.content.map((approval) => (
          <li key={approval.id} className={classes.item}>
            <ApprovalCard approval={approval} selectable={selectable} readAgain={readAgain} />
          </li>
        ))}
      </List>
      <Pagination
        className="approvals-list-pagination p-2"
        align="center"
        currentPage={answer.page.number}
        numberOfPages={answer.page.totalPages}
        onPageSelected={selectPage}
      />
    </fieldset>
  );
}
