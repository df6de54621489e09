/*
 * Holds the joining drawer and the refusal notice under one links provider, and `open` decides
 * which of them shows. It is the default export because `lazy` in the tile requires one.
 */
import type { CryptoEligibility } from '@/api/crypto';
import { CryptoLinksProvider } from './CryptoLinksProvider';
import { CryptoNoticeModal } from './CryptoNoticeModal';
import { CryptoEnrollDrawer } from './enroll/CryptoEnrollDrawer';

interface CryptoTileDialogsProps {
  /**
   * Undefined closes both but leaves them mounted, which gives the drawer time to slide out.
   */
  open?: 'join' | 'refusal';
  eligibility: CryptoEligibility;
  onClose: () => void;
}

/** What the tile of the overview opens. */
export default function CryptoTileDialogs({ open, eligibility, onClose }: CryptoTileDialogsProps) {
  return (
    <CryptoLinksProvider>
      <CryptoEnrollDrawer isOpen={open === 'join'} onClose={onClose} eligibilityCheck={eligibility} />
      <CryptoNoticeModal
        isOpen={open === 'refusal'}
        onClose={onClose}
        title="ineligibleModalTitle"
        text="ineligibleModalText"
        button="ineligibleModalButtonText"
      />
    </CryptoLinksProvider>
  );
}
