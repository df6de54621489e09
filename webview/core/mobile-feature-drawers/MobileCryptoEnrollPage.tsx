/*
 * Shows the crypto enrolment drawer as a page of its own, once its texts have settled and the
 * eligibility is known; until then it renders nothing.
 */
import { Suspense } from 'react';
import { useL10nBundle } from '@/core/l10n';
import { CryptoEnrollDrawer, CryptoLinksProvider, getEligibility } from '@/crypto/public';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { notifyError } from '@/ui-kit/notifications';

const stayOpen = () => {};

/** Joining the Bitcoin investors, alone on the page. */
export default function MobileCryptoEnrollPage() {
  // Turns true even if the bundle fails to load, so only a missing eligibility can keep the page
  // blank.
  const hasTexts = useL10nBundle('ui-crypto-investing');
  const [eligibility] = useAsync(getEligibility, { onError: (failure) => notifyError({ message: failure }) });
  if (!hasTexts || !eligibility) return null;
  return (
    <CryptoLinksProvider>
      <Suspense>
        <CryptoEnrollDrawer isOpen onClose={stayOpen} allowClose={false} eligibilityCheck={eligibility} />
      </Suspense>
    </CryptoLinksProvider>
  );
}
