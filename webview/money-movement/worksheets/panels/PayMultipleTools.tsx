/*
 * Stacks the panels that go with a batch: its approval, the content passed in, payment activity,
 * other tools and a banner. The approval panel works on the current batch in the store; once
 * something was decided, it either catches up with the bank or leads to the details page. The
 * tools are gathered once and then shown as a sheet on a phone or as a column elsewhere.
 */
import { Suspense, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { WorksheetStatus } from '@/api/money-movement-values';
import { dispatch, type RootState } from '@/core/global';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Alert } from '@/ui-kit/layout/Alert';
import { makeStyles, styleClass } from '@/ui-kit/style';
import { QuickActions } from '@/ui-kit/tools/QuickActions';
import { QuickActionsPage } from '@/ui-kit/tools/quickActionsTexts';
import { filterToolWidgets, PaymentsToolGroup, ToolWidgetId } from '@/ui-kit/tools/toolWidgets';
import { InsightBanner, InsightBannerType } from '@/ui-kit/widgets/InsightBanner';
import { ApprovalSummary } from '@/user-management/public';
import { canEnrollInBillPay } from '../../enrolment/enrollmentRules';
import { BillPayEnrollmentWidget } from '../../enrolment/EnrollmentWidgets';
import { AddRecipientType } from '../../model/enumerations';
import { isBusinessProfile } from '../../model/recipient';
import { canLaunchP2P, P2PWidget } from '../../partners/PartnerWidgets';
import { AddRecipientWidget } from '../../recipients/add/AddRecipientWidget';
import { payMultiplePanelL10n } from '../../texts/payMultiplePanelTexts';
import { RecurringPaymentWidget } from '../../transfers/tiles/RecurringPaymentWidget';
import { ToolColumn } from '../../transfers/tiles/ToolColumn';
import { useCatchUp, useShowDetails } from '../page/useCatchUp';
import { PAY_MULTIPLE } from '../page/worksheetAddress';
import { WorksheetActions, WorksheetSelectors } from '../state/worksheetsSlice';
import { PaymentActivityPanel } from './PaymentActivityPanel';

/**
 * `minmax(0, 1fr)` lets the column get narrower than its content; with a plain `1fr` one wide
 * panel would stretch the whole grid.
 */
const useStyles = makeStyles((theme) => ({ panels: { display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: theme.spacing(4) } }));

const texts = payMultiplePanelL10n.approval;
/**
 * Dims the panel by the same `inert` attribute that blocks it, so look and behaviour can't drift
 * apart.
 */
const decision = styleClass({ '&[inert]': { opacity: 0.5 } });

/** Who has to approve the batch. */
function WorksheetApproval() {
  const catchUp = useCatchUp();
  const showDetails = useShowDetails();
  const hasEntries = useSelector(WorksheetSelectors.requirePrompt);
  // Without a current batch the empty object leaves `links` undefined, and the panel renders
  // nothing.
  const { id, status, template, links } = useSelector(WorksheetSelectors.getCurrentWorksheet) ?? {};
  // About what the bank has refused, everything was decided before.
  const isUnsent = hasEntries && status !== WorksheetStatus.Error;
  // Has to stay below the hooks, which must run in the same order on each render. Templates show
  // no approval, even if they carry the link.
  if (!links?.approval || template) return null;
  // `catchUp` keeps what was edited here, and goes to the details by itself if a waiting batch has
  // changed its status meanwhile. Its boolean is of no use here; only the review needs it.
  const refetch = async (hasChanged: boolean) => (hasChanged ? catchUp() : showDetails(id));
  // While there are unsent edits the summary stays visible but takes neither clicks nor focus;
  // undoing them by loading the batch again frees it. The key gives another batch a fresh summary,
  // so nothing is carried over from the one before.
  return (
    <div>
      {/* What is decided about is what the bank has, not what was just typed. */}
      {isUnsent && (
        <Alert className="mb-3">
          {texts.unsent}{' '}
          <TextButton color="callToAction" className="px-0" onClick={() => dispatch(WorksheetActions.fetchWorksheet(Number(id)))}>
            {texts.undoBtn}
          </TextButton>
        </Alert>
      )}
      <div inert={isUnsent} className={decision}>
        <Suspense>
          <ApprovalSummary key={id} link={links.approval} refetchContentResource={refetch} isResourceReloadRequired />
        </Suspense>
      </div>
    </div>
  );
}

interface PayMultipleToolsProps {
  /** The later pages of a phone have room for what belongs to the payments alone. */
  isActivityOnly: boolean;
  /** What will be paid. */
  children: ReactNode;
}

/** What else there is about payments: who has to approve them, what is due, and other ways to pay. */
export function PayMultipleTools({ isActivityOnly, children }: PayMultipleToolsProps) {
  const classes = useStyles();
  const isMobile = useIsMobile();
  const canJoin = useSelector(canEnrollInBillPay);
  // Used as a key below: when the count goes from 3 to 4, React mounts the quick actions anew, and
  // that closes the sheet. Selecting the number and not the batch spares a render on each edit of
  // an amount.
  const payeeCount = useSelector((state: RootState) => WorksheetSelectors.getCurrentWorksheet(state)?.items.length);

  // For a business profile the list holds just `false`, so the activity panel is never mounted and
  // loads no bills.
  const activity = filterToolWidgets(PaymentsToolGroup.PayBillsActivity, [
    !isBusinessProfile() && <PaymentActivityPanel key={ToolWidgetId.UpcomingPayments} />,
  ]);
  // Leaves out `children` too, along with approval, tools and banner.
  if (isActivityOnly) return activity;
  // Conditions that don't hold leave `false` in the list; `filterToolWidgets` has to cope with
  // that. The keys are the widget ids, not positions, so a tool that comes or goes doesn't disturb
  // the others.
  const tools = filterToolWidgets(PaymentsToolGroup.PayBills, [
    <AddRecipientWidget key={ToolWidgetId.AddPayee} type={AddRecipientType.Payments} />,
    canLaunchP2P() && <P2PWidget key={ToolWidgetId.P2P} goBack={PAY_MULTIPLE} />,
    <RecurringPaymentWidget key={ToolWidgetId.RecurringPayment} />,
    canJoin && <BillPayEnrollmentWidget key={ToolWidgetId.EnrollInBillPay} />,
  ]);
  // The approval panel comes first. Where it renders null it makes no grid item, so no gap is left
  // at the top.
  return (
    <div className={classes.panels}>
      <WorksheetApproval />
      {children}
      {activity}
      {isMobile ? (
        // Who has added a payee goes on to pay him: the sheet of tools closes.
        <QuickActions key={payeeCount} page={QuickActionsPage.UpcomingPayments} className="m-0">
          {tools}
        </QuickActions>
      ) : (
        <ToolColumn title={payMultiplePanelL10n.otherToolsTitle}>{tools}</ToolColumn>
      )}
      <InsightBanner type={InsightBannerType.mediumRectangle} showOnMobile={false} />
    </div>
  );
}
