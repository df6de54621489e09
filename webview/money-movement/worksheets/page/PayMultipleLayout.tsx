/*
 * Frames the page for paying many at once: the payments on the left, the caller's tools on the
 * right. The worksheets state decides what fills the left column: a failure, the caller's view of
 * the batch, an invitation to add a payee, or a placeholder while none of these applies. The
 * caller supplies retry, tools and the render function, and nothing is fetched from here. While
 * another answer is awaited, the batch in view stays, but dimmed and locked.
 */
import { Users } from 'lucide-react';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { isMissing } from '@/core/rest';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Alert } from '@/ui-kit/layout/Alert';
import { Card } from '@/ui-kit/layout/Card';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { cx, makeStyles } from '@/ui-kit/style';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { AddRecipientType } from '../../model/enumerations';
import { AddRecipientButton } from '../../recipients/add/AddRecipientButton';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { PaymentPaths } from '../../transfers/paths';
import type { WorksheetView } from '../model/worksheetView';
import { BillPayInactiveBanner } from '../panels/BillPayInactiveBanner';
import { WorksheetSelectors } from '../state/worksheetsSlice';
import { WorksheetTemplateActions } from '../templates/WorksheetTemplateActions';
import { WorksheetTemplateSelect } from '../templates/WorksheetTemplateSelect';

interface PayMultipleLayoutProps {
  /** Whom to pay can be chosen here. */
  hasChoice: boolean;
  tools: ReactNode;
  onRetry(): void;
  /**
   * Called with a worksheet that has at least one item, and not while a failure is set.
   */
  children(worksheet: WorksheetView): ReactNode;
}

/**
 * `visibility` keeps the column's space and its tools mounted, yet takes them out of reach of taps
 * and the keyboard.
 */
const useStyles = makeStyles({ replaced: { opacity: 0.5 }, waiting: { visibility: 'hidden' } });

/** Which batch is paid, and what can be done with it. */
function WorksheetPaymentTools({ worksheet, hasChoice }: { worksheet: WorksheetView; hasChoice: boolean }) {
  const isMobile = useIsMobile();
  const { templates, awaited } = useSelector(WorksheetSelectors.getWorksheetsState);
  // One template is no choice: with a single one the select is left out, with two it appears.
  const choice = hasChoice && templates && templates.length > 1 && (
    <WorksheetTemplateSelect templates={templates} worksheet={worksheet} awaited={awaited?.template} />
  );
  const actions = !isMobile && worksheet.items.length > 0 && <WorksheetTemplateActions worksheet={worksheet} />;
  // The select stands outside the inert part, so another batch can still be picked while one is
  // awaited; the actions on the old one are locked. With neither there is no empty card.
  return choice || actions ? (
    <Card className="mb-3">
      {choice}
      <div inert={Boolean(awaited)}>{actions}</div>
    </Card>
  ) : null;
}

/** The batch once it is there, and the tools beside it. */
export function PayMultipleLayout({ hasChoice, tools, onRetry, children }: PayMultipleLayoutProps) {
  const isMobile = useIsMobile();
  const classes = useStyles();
  const { currentWorksheet: worksheet, templates, failure, awaited } = useSelector(WorksheetSelectors.getWorksheetsState);
  const { noRecipients, notFound, loadError, loading, heading, pay } = payMultipleL10n;
  // True where an old batch is in view while the next is on its way. On a first load there is no
  // worksheet yet, and the placeholder shows instead.
  const isReplaced = Boolean(worksheet && awaited);

  // The order counts: a failure wins over a worksheet that is still in the state, and a missing
  // batch gets its own message because a retry is offered for the other failures.
  let content: ReactNode;
  if (isMissing(failure)) {
    content = (
      <MessagePanel {...notFound} role="alert">
        <LinkButton color="callToAction" to={PaymentPaths.UpcomingPaymentsHome}>{pay.goToPaymentsBtn}</LinkButton>
      </MessagePanel>
    );
  } else if (failure !== undefined) content = <LoadFailure text={loadError} onRetry={onRetry} />;
  else if (worksheet?.items.length) content = children(worksheet);
  else if (worksheet || (templates && !awaited)) {
    // Reached by a batch without items, or by loaded templates with no worksheet and none awaited.
    // While one is awaited and no worksheet is there, `content` stays undefined, so nobody is told
    // too early that there are no payees.
    content = (
      <MessagePanel icon={Users} {...noRecipients}>
        <AddRecipientButton type={AddRecipientType.Payments} />
      </MessagePanel>
    );
  }

  return (
    <div className="pay-multiple">
      {!isMobile && <PageHeading text={heading} />}
      <SplitLayout mobileTitle={heading}>
        <SplitLayout.LeftColumn>
          <BillPayInactiveBanner />
          {worksheet?.template && <WorksheetPaymentTools worksheet={worksheet} hasChoice={hasChoice} />}
          {isReplaced && <Alert className="mb-3">{loading}</Alert>}
          {content ? (
            // What is typed here now would be gone with the next answer.
            <div inert={isReplaced} className={cx(isReplaced && classes.replaced)}>
              {content}
            </div>
          ) : (
            <ListPlaceholder alone />
          )}
        </SplitLayout.LeftColumn>
        {/* On phones it stands below the payments, and would drop under the thumb when they come late. */}
        <SplitLayout.RightColumn className={cx(isMobile && !content && classes.waiting)}>{tools}</SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}
