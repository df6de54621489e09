/*
 * Fills an opened approval in the queue. ApprovalDetails follows the approval's details link and
 * shows a loader, a message or a failure until there is a record to draw. The record then goes two
 * ways: to ApprovalRecordDetails for its facts, and to ApprovalActions, which needs it to find the
 * route to the full page and to offer the decision buttons. Before a decision the buttons can
 * fetch the approval again through readAgain, which comes from the list.
 */
import { ApprovalStatus, type Approval } from '@/api/approvals';
import { getState } from '@/core/global';
import { followLink } from '@/core/rest';
import { isActiveProfileBusiness } from '@/core/session';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { tellOldMoney } from '@/ui-kit/hooks/useMoneyAsync';
import { Divider } from '@/ui-kit/layout/Divider';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { ApprovalActionButtons } from '../ApprovalActionButtons';
import { isStopPayment, tellDecision } from '../approvalRequests';
import { approvalsL10n } from '../approvalTexts';
import { withRecord } from '../approvalRecord';
import { ApprovalRecordDetails } from './ApprovalRecordDetails';
import type { ApprovalPages } from './useApprovalPages';
import { getApprovalViewMoreRoute, isAchA2ATransfer } from './viewMoreRoute';

const useStyles = makeStyles((theme) => ({
  details: { padding: theme.spacing(3), borderTop: `1px solid ${theme.palette.grey.light}`, overflowWrap: 'anywhere' },
  actions: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  right: { marginLeft: 'auto' },
}));

interface ApprovalDetailsProps {
  approval: Approval;
  /**
   * Takes ids and resolves to a list of approvals. A single id is asked for here, so the first
   * entry is the one wanted.
   */
  readAgain: ApprovalPages['readAgain'];
}

function ApprovalActions({ approval, readAgain, record }: ApprovalDetailsProps & { record: unknown }) {
  const classes = useStyles();
  // An approval without links leaves all three undefined, and the buttons are then not drawn.
  const { cancel, approve, reject } = approval.links ?? {};
  // Judged by the record as well as the link type, as such a transfer has its page under
  // /transfers/history and not with the other payments.
  const isAchA2A = isAchA2ATransfer(approval.linkType, record);
  // The route may be undefined, in which case there is no link to follow. The hook sits among the
  // arguments but still runs on every render, as hooks must.
  const route = getApprovalViewMoreRoute(approval, isAchA2A, isActiveProfileBusiness(getState()), useIsMobile());
  return (
    <div className={`approval-actions ${classes.actions}`}>
      {route && (
        <LinkButton text color="callToAction" to={route}>
          {approvalsL10n.actions.viewMore}
        </LinkButton>
      )}
      {(cancel ?? approve ?? reject) && (
        <ApprovalActionButtons
          approval={approval}
          record={record}
          readAgain={async () => withRecord((await readAgain([approval.id]))[0])}
          className={classes.right}
          onSuccess={tellDecision}
        />
      )}
    </div>
  );
}

/** Reads the record behind an approval once it is opened, and offers what can be done about it. */
export function ApprovalDetails({ approval, readAgain }: ApprovalDetailsProps) {
  const classes = useStyles();
  const { links, status } = approval;
  const isStop = isStopPayment(approval);
  // Read anew with its list, unseen: a question about it may be open.
  const read = async () => links?.details && followLink(links.details);
  // Without a details link, read resolves to undefined and sends nothing, which the check for the
  // link below relies on.
  const [record, { isLoading, error }, reload] = useAsync(read, { news: approval, onOld: tellOldMoney });

  // The loader is for the first read. While a later one runs, the old record stays on screen, and
  // a question opened from its buttons is not torn down.
  if (isLoading && record === undefined) {
    return (
      <div className={classes.details} aria-busy>
        <ContentLoader width="60%" />
      </div>
    );
  }
  // Has to precede the drawing of the record: without a link there is neither a record nor an
  // error, and the details would be built from undefined.
  if (!links?.details) {
    return (
      <Text as="p" className={`approval-details-error ${classes.details}`}>
        {isStop ? approvalsL10n.details.noDetails : approvalsL10n.details.noAccess}
      </Text>
    );
  }
  if (error !== undefined) {
    return <LoadFailure className={`approval-details-error ${classes.details}`} error={error} onRetry={reload} />;
  }
  // One link is enough. This matters for stop payments alone: they get the divider and actions
  // while pending and if something can be done. Other approvals keep that part in any case, since
  // it may hold the link to their page.
  const canAct = Boolean(links.cancel ?? links.approve ?? links.reject);
  return (
    <div className={`approval-details ${classes.details}`}>
      <ApprovalRecordDetails approval={approval} record={record} />
      {(!isStop || (status === ApprovalStatus.Pending && canAct)) && (
        <>
          <Divider my={2} />
          <ApprovalActions approval={approval} readAgain={readAgain} record={record} />
        </>
      )}
    </div>
  );
}
