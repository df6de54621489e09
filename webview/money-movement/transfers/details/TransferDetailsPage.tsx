/*
 * Reads one transfer by its id and shows it in a card, with its PDF and, where the transfer links
 * to one, its approval beside it. The same reload serves the retry after a failure, the view after
 * an edit or a refused cancellation, and the approval panel. Title and way back come from the
 * path, so the page works below any of the lists.
 */
import { Suspense } from 'react';
import { paymentFiles } from '@/api/money-movement';
import { TransferStatus } from '@/api/money-movement-values';
import { isMobileApp } from '@/core/bridge';
import { goBackOr, useLocation } from '@/core/router';
import { DownloadButton } from '@/ui-kit/buttons/DownloadButton';
import { sameId } from '@/ui-kit/forms/sameId';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Card } from '@/ui-kit/layout/Card';
import { Container } from '@/ui-kit/layout/Container';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { ApprovalSummary } from '@/user-management/public';
import { getTransferTypeFromUrl } from '../../model/transferDisplay';
import { fetchTransfer } from '../../services/transferServices';
import { transferDetailL10n } from '../../texts/transferDetailTexts';
import { TransferDetailsLoader } from './TransferDetailsLoader';
import { TransferDetailsView } from './TransferDetailsView';

/** What may be done about a transfer changes with its approval. */
const changingLinks = ['edit', 'editRequiresApproval', 'editSeries', 'delete', 'deleteSeries'];

/** One scheduled or finished transfer, whichever list it was opened from. */
export default function TransferDetailsPage({ id }: { id: string }) {
  const { pathname } = useLocation();
  // Phones hide the page's actions in the header, and the native app the header itself.
  const isInHeader = !useIsMobile() && !isMobileApp();
  // Watches the id, so opening another transfer in the same page starts a new read.
  const [answer, { isLoading, error }, reload] = useMoneyAsync(() => fetchTransfer(id), [id]);
  // The one before stays only until another is asked for.
  const transfer = answer && sameId(answer.id, id) ? answer : undefined;
  // Taken from the address, so the title stands before the transfer has arrived.
  const title = transferDetailL10n.title(getTransferTypeFromUrl({ url: pathname }));
  usePageTitle(title);

  // The path without its last part is the list: "/transfers/history/7" gives "/transfers/history".
  const goBack = () => goBackOr(pathname.slice(0, pathname.lastIndexOf('/')));

  // After a failed read the approval is withheld, even if an earlier answer is still held. Without
  // it the card also gets the wider column. The panel is told that a reload is required when the
  // transfer has at least one of changingLinks, as an approval may alter what those allow.
  const approval = error === undefined ? transfer?.links?.approval : undefined;
  // An unapproved transfer has no receipt to download. The element is made once and placed either
  // in the header or above the card, depending on isInHeader.
  const receipt = transfer && transfer.status !== TransferStatus.Unapproved && (
    <DownloadButton
      url={paymentFiles.transferPdf(transfer.id)}
      extension="pdf"
      hideChildrenOnMobile={false}
      aria-label={transferDetailL10n.downloadBtn}
    >
      {transferDetailL10n.downloadBtn}
    </DownloadButton>
  );

  // Transfer, error and loading are checked one by one. An error takes the card away even while a
  // transfer is held, and the failure with its retry waits until loading is over.
  return (
    <div className="transfer-details-page">
      <PageHeader
        title={title}
        titleTag="h1"
        onBack={goBack}
        backText={transferDetailL10n.backBtn}
        backAriaLabel={transferDetailL10n.backBtn}
      >
        {isInHeader && receipt}
      </PageHeader>
      <Container className="py-4">
        <div className="row justify-content-center">
          <div className={approval ? 'col-12 col-md-8 col-xl-6' : 'col-12 col-lg-8 col-xl-6'}>
            {!isInHeader && receipt && <div className="text-right">{receipt}</div>}
            {transfer && !error && (
              <Card>
                <TransferDetailsView transfer={transfer} reload={reload} goBack={goBack} />
              </Card>
            )}
            {isLoading && <TransferDetailsLoader />}
            {!isLoading && error !== undefined && <LoadFailure inCard error={error} onRetry={reload} />}
          </div>
          {approval && (
            <div className="col-12 col-md-4 col-xl-3 mt-3 mt-md-0">
              <Suspense>
                <ApprovalSummary
                  link={approval}
                  refetchContentResource={reload}
                  isResourceReloadRequired={changingLinks.some((name) => transfer?.links?.[name])}
                />
              </Suspense>
            </div>
          )}
        </div>
      </Container>
    </div>
  );
}
