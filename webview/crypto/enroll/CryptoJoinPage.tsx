/*
 * Asks for the customer's eligibility and sends them one of three ways: to the account they
 * already have, into the enrolment drawer, or to a refusal with contact links. Until the texts and
 * the answer are both there the page is blank, and a failed request offers a retry.
 */
import { useL10nBundle } from '@/core/l10n';
import { Redirect } from '@/core/router';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Container } from '@/ui-kit/layout/Container';
import { Heading } from '@/ui-kit/text/Heading';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { useSupportLinks } from '../cryptoLinks';
import { CryptoLinksProvider } from '../CryptoLinksProvider';
import { getEligibility } from '../cryptoRequests';
import { CryptoHtml, cryptoText } from '../cryptoText';
import { accountPath, findEntry } from '../findEntry';
import { CryptoEnrollDrawer } from './CryptoEnrollDrawer';

/**
 * The drawer requires an onClose, but on this page there is nothing behind it to return to.
 */
const stayOpen = () => {};

/**
 * Must be drawn inside CryptoLinksProvider, as the support links in its text come from that
 * context.
 */
function Refusal() {
  const support = useSupportLinks();
  return (
    <Container className="py-5 text-center">
      <Heading size="h3" mb={3}>
        {cryptoText('ineligibleModalTitle')}
      </Heading>
      <CryptoHtml tag="p" html={cryptoText('ineligibleModalText', support)} />
    </Container>
  );
}

/** Joining the Bitcoin investors, alone on the page of the native app. */
export default function CryptoJoinPage() {
  const hasTexts = useL10nBundle('ui-crypto-investing');
  const [eligibility, { error }, reload] = useAsync(getEligibility);
  // Stands before the check for missing data; after it, a failure without data would leave a blank
  // page and no retry.
  if (error !== undefined) return <LoadFailure isWholePage error={error} onRetry={reload} />;
  if (!hasTexts || !eligibility) return null;
  const entry = findEntry(eligibility);
  if (entry === 'account') return <Redirect to={accountPath(eligibility)} />;
  return (
    <CryptoLinksProvider>
      {entry === 'join' ? <CryptoEnrollDrawer isOpen onClose={stayOpen} allowClose={false} eligibilityCheck={eligibility} /> : <Refusal />}
    </CryptoLinksProvider>
  );
}
