/*
 * Shows one payment template beside the summary in which it is approved or rejected. The id from
 * the route is checked, the worksheet is fetched, and the checks before the markup settle what
 * appears when there is nothing to show. After a decision the summary calls reload; if the
 * template is then gone, the page leads back to the queue.
 */
import { Suspense } from 'react';
import { translate } from '@/core/l10n';
import { isMissing } from '@/core/rest';
import { goBackOr, Redirect } from '@/core/router';
import { DirectDepositWorksheetSummary, fetchWorksheet } from '@/money-movement/public';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { PageNotFound } from '@/ui-kit/pages/PageNotFound';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import ApprovalSummary from '../ApprovalSummary';

const QUEUE = '/approvals/ach-templates';

/** A template of payments that a colleague has made, changed or deleted, for the one who decides. */
export default function AchTemplateApprovalPage({ id }: { id: string }) {
  const isMobile = useIsMobile();
  // Digits alone pass. An id such as 12a or an empty one would otherwise become NaN or 0 in the
  // request.
  const isNumber = /^\d+$/.test(id);
  // The hook must run on every render, so a bad id is handled inside it: it resolves to undefined
  // without a request.
  const [worksheet, { error }, reload] = useAsync(async () => (isNumber ? fetchWorksheet(Number(id)) : undefined), [id]);
  const heading = translate('approvals.details.page.heading');
  usePageTitle(heading);

  // Its deletion has been approved, here or by a colleague.
  if (isMissing(error)) return <Redirect to={QUEUE} up />;
  // A worksheet that is an ordinary batch does not belong here. The strict comparison lets one
  // that has not loaded yet pass on to the checks below.
  if (!isNumber || worksheet?.template === false) return <PageNotFound />;
  if (error !== undefined) return <LoadFailure inCard error={error} onRetry={reload} />;
  // Neither a record nor an error is there yet.
  if (!worksheet) return null;
  // Without this link nobody is asked to decide, and the right column stays empty.
  const approval = worksheet.links?.approval;
  return (
    <div className="approval-details-page">
      <PageHeader
        title={isMobile ? heading : ''}
        titleTag="h1"
        backText={translate('approvals.details.page.backText')}
        onBack={() => goBackOr(QUEUE)}
      />
      <div className="approval-details-container">
        {!isMobile && <PageHeading className="approval-details-heading" text={heading} />}
        <SplitLayout>
          <SplitLayout.LeftColumn>
            <Suspense>
              <DirectDepositWorksheetSummary worksheet={worksheet} />
            </Suspense>
          </SplitLayout.LeftColumn>
          <SplitLayout.RightColumn>
            {approval && <ApprovalSummary link={approval} isResourceReloadRequired refetchContentResource={reload} />}
          </SplitLayout.RightColumn>
        </SplitLayout>
      </div>
    </div>
  );
}
