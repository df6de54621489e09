/*
 * Loads one worksheet by its id and shows it in one of two layouts, depending on whether the
 * worksheet's type is direct deposit. The page component owns the request and hands the loaded
 * worksheet and its reload function down to the chosen layout. Both layouts put the batch itself
 * in the left column and share the same right column, with editing, approval and a quick transfer.
 * The reload function travels through to the approval widget, so an approval can refresh the
 * page's data without the layouts holding a copy of it.
 */
import { Suspense } from 'react';
import { TransferMethod, WorksheetStatus } from '@/api/money-movement-values';
import { isMissing } from '@/core/rest';
import { goBackOr } from '@/core/router';
import { hasPermission } from '@/core/settings';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { formatCurrency } from '@/ui-kit/format';
import { sameId } from '@/ui-kit/forms/sameId';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SectionHeader } from '@/ui-kit/layout/SectionHeader';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { PageNotFound } from '@/ui-kit/pages/PageNotFound';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { ApprovalSummary } from '@/user-management/public';
import { TransferType } from '../../model/enumerations';
import { getTransferMethodLabel, isBusinessProfile } from '../../model/recipient';
import { fetchWorksheet } from '../../services/worksheetServices';
import { transfersL10n } from '../../texts/transferListTexts';
import { worksheetL10n } from '../../texts/worksheetTexts';
import { QuickTransferWidget } from '../../transfers/wizard/quick/QuickTransferWidget';
import { sumItemAmounts } from '../model/worksheetItems';
import { getCurrentWorksheetType, WorksheetType } from '../model/worksheetKinds';
import type { WorksheetView } from '../model/worksheetView';
import { worksheetPath } from '../page/worksheetAddress';
import { isCorrected } from '../pay/correctedBatches';
import DirectDepositWorksheetSummary, { useSummaryStyles } from './DirectDepositWorksheetSummary';
import { DownloadWorksheetButton } from './DownloadWorksheetButton';
import { ItemFacts, PaymentSummary } from './PaymentSummary';
import { RecurringWorksheetSummary } from './RecurringWorksheetSummary';
import { DisclosureService, WorksheetTerms } from './WorksheetTerms';

const details = worksheetL10n.worksheet.details;

/**
 * Props shared by both layouts and the tool column, which is what lets the page pick a layout and
 * render it in one way.
 */
interface DetailsProps {
  worksheet: WorksheetView;
  /**
   * Runs the page's request again; the result comes back through the page's own state, hence the
   * unknown promise value.
   */
  reload(): Promise<unknown>;
}

/** Payments that the bank has refused are mended; those that wait can be changed as long as they can be called back. */
const isEditable = ({ id, status, template, links }: WorksheetView): boolean =>
  hasPermission('money-movement.multiple.read') &&
  !template &&
  ((status === WorksheetStatus.Error && !isCorrected(id)) ||
    Boolean(links?.cancelWorksheet && (status === WorksheetStatus.Approval || status === WorksheetStatus.PpdWaiting)));

/**
 * Right column of both layouts. The edit button depends on the status rules above, and the
 * approval part on the server having sent an approval link, so a worksheet can show both, either
 * or neither.
 */
function Tools({ worksheet, reload }: DetailsProps) {
  // Links may be missing altogether; the empty object then leaves both undefined. The approval
  // link is handed on for use, while the cancel link matters here just by being present, as it
  // becomes a boolean for the approval widget.
  const { approval, cancelWorksheet } = worksheet.links ?? {};
  return (
    <>
      {isEditable(worksheet) && (
        <LinkButton block raised className="mb-3" to={worksheetPath(worksheet.id)}>
          {details.editBtn}
        </LinkButton>
      )}
      {approval && (
        <Suspense>
          <ApprovalSummary
            className="mb-3"
            link={approval}
            refetchContentResource={reload}
            isResourceReloadRequired={Boolean(cancelWorksheet)}
          />
        </Suspense>
      )}
      <SectionHeader tag="h2">{details.paymentTools}</SectionHeader>
      <QuickTransferWidget type={TransferType.Payment} />
    </>
  );
}

/** Payments to employees, as the company sees them. */
function DirectDepositDetailsView({ worksheet, reload }: DetailsProps) {
  const isMobile = useIsMobile();
  // Approved and PpdWaiting count as under way and change the titles: the header takes the
  // transfers title and the wide-screen heading speaks of payment details. With another status,
  // such as Error, both fall back to the general details title.
  const isUnderWay = worksheet.status === WorksheetStatus.Approved || worksheet.status === WorksheetStatus.PpdWaiting;
  const title = isUnderWay ? transfersL10n.navTitle : details.title;
  return (
    <div className="worksheet-details">
      <PageHeader title={title} titleTag="h1" backText={transfersL10n.backBtn} backAriaLabel={transfersL10n.backBtn} onBack={() => goBackOr('/money-movement/transfers')} />
      {!isMobile && <PageHeading text={isUnderWay ? details.dd.paymentDetails : details.title} />}
      <SplitLayout>
        <SplitLayout.LeftColumn>
          <DirectDepositWorksheetSummary worksheet={worksheet} reload={reload} />
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>
          <Tools worksheet={worksheet} reload={reload} />
        </SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}

/**
 * Sort key for the payee list. Lower case keeps capitals from affecting the order, and a payee
 * without a name gets an empty key, which sorts before the named ones.
 */
const sortName = ({ destination }: WorksheetView['items'][number]) => (destination.name ?? '').toLowerCase();

/**
 * Layout for batches that aren't direct deposits, covering both bill pay and the other transfer
 * methods. It sorts and totals the items itself, then renders a summary and the bank's facts for
 * each of them.
 */
function PaymentsDetailsView({ worksheet, reload }: DetailsProps) {
  // These styles come from the direct deposit summary, so a change to its head or items classes
  // also alters this layout.
  const classes = useSummaryStyles();
  const isMobile = useIsMobile();
  const { id, name, status, description, provider, destinationType, recurringModel } = worksheet;
  // A worksheet without a provider counts as not bill pay. This flag decides the fallback title,
  // whether the template line with the worksheet's name appears, and which disclosure is shown at
  // the end, so these three stay in step.
  const isBillPay = provider?.transferMethod === TransferMethod.BillPay;
  // Sorting must not touch the loaded worksheet, which belongs to the page's request state;
  // toSorted returns a new array and leaves the original order alone.
  const items = worksheet.items.toSorted((a, b) => sortName(a).localeCompare(sortName(b)));
  // Formatted once and used twice, in the total line and in the recurring sentence, so the two
  // can't differ.
  const total = formatCurrency(sumItemAmounts(items));
  // Joined below with the status label. Empty parts are filtered out first, so a worksheet without
  // a status shows just the method, with no trailing separator.
  const rail = getTransferMethodLabel(provider?.transferMethod, destinationType, isBusinessProfile());
  return (
    <div className="worksheet-details">
      {!isMobile && <PageHeading text={details.title} />}
      <SplitLayout mobileTitle={details.title}>
        <SplitLayout.LeftColumn>
          <Card>
            <div className={classes.head}>
              <Heading tag="h2" size="h2">
                {description || (isBillPay ? details.billPayTitle : details.ccdTitle)}
              </Heading>
              <DownloadWorksheetButton id={id} />
            </div>
            <Text as="p" weight="light">
              {[rail, status && transfersL10n.status(status)].filter(Boolean).join(' | ')}
            </Text>
            <Divider my={2} />
            <Heading tag="h3" size="h3">
              {details.dd.paymentInfo}
            </Heading>
            <Text as="p">{details.totalAmount(total)}</Text>
            <Text as="p">{details.numberOfPayments(items.length)}</Text>
            {!isBillPay && <Text as="p">{details.ccdTemplate(name)}</Text>}
            {recurringModel && <RecurringWorksheetSummary recurringModel={recurringModel} amount={total} />}
            <Divider my={2} />
            <Heading tag="h3" size="h3">
              {details.dd.payeeInfo}
            </Heading>
            <ul className={classes.items}>
              {items.map((item) => (
                <li key={item.destination.id}>
                  <PaymentSummary item={item} />
                  <ItemFacts item={item} withDebitDate />
                </li>
              ))}
            </ul>
            <WorksheetTerms service={isBillPay ? DisclosureService.BillPay : DisclosureService.Ach} />
          </Card>
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>
          <Tools worksheet={worksheet} reload={reload} />
        </SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}

/** One batch of payments, sent or waiting. */
export default function WorksheetDetailsPage({ id }: { id: string }) {
  // The id arrives as a string and is turned into a number for the service. It is also the
  // dependency of the request, so a different id starts a new load.
  const [answer, { error }, reload] = useMoneyAsync(() => fetchWorksheet(Number(id)), [id]);
  usePageTitle(details.title);
  // Must come before the general error check: a missing worksheet is an error too, and would
  // otherwise get the failure card with its retry button in place of the not-found page.
  if (isMissing(error)) return <PageNotFound />;
  if (error !== undefined) return <LoadFailure inCard error={error} onRetry={reload} />;
  // Renders nothing until an answer is there, and also while the answer belongs to another id.
  // Without the comparison, moving from batch 12 to batch 13 could show the details of 12 under
  // the address of 13. sameId is used because the two ids may differ in type.
  if (!answer || !sameId(answer.id, id)) return null;
  // Both layouts take the same props, so the choice is made once here. Each is a component of its
  // own, which lets them call different hooks.
  const View = getCurrentWorksheetType(answer) === WorksheetType.DirectDeposit ? DirectDepositDetailsView : PaymentsDetailsView;
  return <View worksheet={answer} reload={reload} />;
}
