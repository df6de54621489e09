/*
 * Shows the number of pending user changes in a card, and as a link to the users where that is
 * wanted and something waits. The count comes from fetchPendingUserChangesCount through useAsync,
 * whose loading, error and reload values pick between a loader, a failure note with retry, and the
 * text. Someone who isn't an approver causes no request and sees nothing.
 */
import { UserCog } from 'lucide-react';
import { CardLink } from '@/ui-kit/buttons/CardLink';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { tileBody, tileRow } from '@/ui-kit/widgets/tile';
import { approvalsL10n } from '../approvals/approvalTexts';
import { userManagementL10n } from '../userTexts';
import { fetchPendingUserChangesCount } from './approvalSettings';

interface ApprovalsCountWidgetProps {
  /** May decide about changes to users. */
  isUserAdminApprover: boolean;
  /** Leads to the users. */
  isClickable?: boolean;
}

const useStyles = makeStyles((theme) => ({
  row: tileRow,
  icon: { 'flexShrink': 0, '&.has-pending-approvals': { color: theme.palette.error.main } },
  card: { border: `1px solid ${theme.palette.error.main}` },
}));

/** How many changes to users wait for an approval. */
export function ApprovalsCountWidget({ isUserAdminApprover, isClickable = false }: ApprovalsCountWidgetProps) {
  const classes = useStyles();
  // The hook stands before the early return, because React needs the same hooks in the same order
  // on each render. The default of 0 covers an undefined result, both for a user who isn't an
  // approver and for an answer without PENDING.
  const [count = 0, { isLoading, error }, reload] = useAsync(
    async () => (isUserAdminApprover ? fetchPendingUserChangesCount() : undefined),
    [isUserAdminApprover],
  );
  if (!isUserAdminApprover) return null;

  const hasFailed = error !== undefined;
  // A failed load counts as nothing pending, so the retry is shown in a plain card and not inside
  // a link.
  const hasPending = count > 0 && !hasFailed;
  const texts = userManagementL10n.widgets.pendingApprovals;
  const text = isClickable ? approvalsL10n.approvalsWidget.text(count) : texts.count(count);
  const names = cx('um-approvals-count-widget', hasPending && 'has-pending-approvals');
  const content = (
    // As a link it is named by these words, which an alert would keep to itself.
    <div className={classes.row} role={hasPending && !isClickable ? 'alert' : undefined}>
      <UserCog size="1.75rem" aria-hidden className={cx('um-approvals-count-icon', classes.icon, hasPending && 'has-pending-approvals velto-error-color')} />
      {isLoading && <ContentLoader height={15} />}
      {!isLoading && hasFailed && <FieldLoadFailure text={texts.error} error={error} onRetry={reload} />}
      {!isLoading && !hasFailed && (
        <Text weight="bold" className="um-approvals-count-text">
          {text}
        </Text>
      )}
    </div>
  );
  // Being clickable isn't enough for a link: with a count of 0 the plain card is used, with a
  // count of 3 the link.
  return isClickable && hasPending ? (
    <CardLink to="/user-management" className={names} cardClassName={classes.card} contentClass={tileBody}>
      {content}
    </CardLink>
  ) : (
    <Card className={names} contentClass={tileBody}>{content}</Card>
  );
}
