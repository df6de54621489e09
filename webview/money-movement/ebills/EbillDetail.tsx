/*
 * Shows a single bill as a page of its own, with a way back. The bill is loaded by payee and id
 * and accepted only if its id matches the one asked for, so a change of bill never shows the
 * former one's facts under the new address. EbillFacts then lays out the figures, while
 * placeholder, not-found text and failure with retry cover the times without a bill.
 */
import type { EBill } from '@/api/money-movement';
import { isLinkAddress } from '@/core/browser';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { sameId } from '@/ui-kit/forms/sameId';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { Card } from '@/ui-kit/layout/Card';
import { Container } from '@/ui-kit/layout/Container';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { Fact, Facts } from '@/ui-kit/lists/Facts';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { fetchEbillForEndpoint } from '../services/ebillServices';
import { ebillDetailL10n as texts, ebillPanelL10n } from '../texts/ebillTexts';

function EbillFacts({ ebill }: { ebill: EBill }) {
  const { billerName, status, dueDate, dueDateText, amountDue, paidAmount, minimumAmountDue, balance, ref } = ebill;
  // The filing details and the link hang on ref, which may be missing; the empty object turns all
  // three into undefined instead of failing.
  const { filedReason, filedNote, detailUrl } = ref ?? {};
  // A paid amount or balance that is empty or 0 is passed as undefined, not as a formatted zero,
  // whereas the amount due and the minimum are formatted in any case. The biller's link is drawn
  // only if isLinkAddress accepts it, since the address comes with the bill's data.
  return (
    <Card>
      <Facts lines>
        <Fact label={texts.biller}>{billerName}</Fact>
        <Fact label={texts.status}>{texts.statusName(status)}</Fact>
        <Fact label={texts.dueDate}>
          {formatDisplayDate(dueDate)}
          {dueDateText && <p>{dueDateText}</p>}
        </Fact>
        <Fact label={texts.amountDue}>{formatCurrency(amountDue)}</Fact>
        <Fact label={texts.paidAmount}>{paidAmount ? formatCurrency(paidAmount) : undefined}</Fact>
        <Fact label={texts.minimumDue}>{formatCurrency(minimumAmountDue)}</Fact>
        <Fact label={texts.balance}>{balance ? formatCurrency(balance) : undefined}</Fact>
        <Fact label={texts.filedReason}>{filedReason && ebillPanelL10n.file.reason(filedReason)}</Fact>
        <Fact label={texts.filedNote}>{filedNote}</Fact>
      </Facts>
      {detailUrl && isLinkAddress(detailUrl) && (
        <LinkButton outlined block className="mt-4" to={detailUrl} target="_blank">
          {texts.billerPage}
        </LinkButton>
      )}
    </Card>
  );
}

interface EbillDetailProps {
  ebillId: number;
  /** The payee: "EXTERNAL:11". */
  destinationId?: string;
  onBack(): void;
}

export function EbillDetail({ ebillId, destinationId, onBack }: EbillDetailProps) {
  // Both values are watched because both go into the request: another payee or another bill loads
  // anew. The same loader runs again when the customer retries.
  const [answer, { isLoading, error }, reload] = useMoneyAsync(
    () => fetchEbillForEndpoint(destinationId, ebillId),
    [destinationId, ebillId],
  );
  // The one before stays only until another is asked for.
  const ebill = answer && sameId(answer.id, ebillId) ? answer : undefined;
  usePageTitle(texts.title);
  // The order of the tests matters. A matching bill comes first, so it stays visible while it is
  // loaded again or if that fails. Going from bill 7 to bill 8, the answer for 7 no longer matches
  // and the placeholder shows until 8 arrives. A finished load without a match and without an
  // error means not found, with nothing to retry; only an error offers that.
  return (
    <div className="ebill-detail">
      <PageHeader title={texts.title} titleTag="h1" onBack={onBack} backText={texts.back} backAriaLabel={texts.back} />
      <Container className="py-4">
        <div className="row justify-content-center">
          <div className="col-12 col-lg-8 col-xl-6">
            {ebill ? (
              <EbillFacts ebill={ebill} />
            ) : isLoading ? (
              <ListPlaceholder />
            ) : error === undefined ? (
              <MessagePanel text={texts.notFound} />
            ) : (
              <LoadFailure text={texts.notFound} error={error} onRetry={reload} />
            )}
          </div>
        </div>
      </Container>
    </div>
  );
}
