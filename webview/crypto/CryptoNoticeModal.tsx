/*
 * Fills `CryptoInfoModal` with a warning sign and texts looked up by name, putting the support
 * links into the body text. Its button and the dialog itself share one `onClose`.
 */
import { TriangleAlert } from 'lucide-react';
import { useComponentTheme } from '@/ui-kit/style';
import { CryptoInfoModal } from './CryptoInfoModal';
import type { CryptoTextName } from './cryptoInvestingL10n';
import { useSupportLinks } from './cryptoLinks';
import { cryptoText } from './cryptoText';

interface CryptoNoticeModalProps {
  isOpen: boolean;
  onClose: () => void;
  /**
   * Names of entries, not finished words: `cryptoText` looks them up at render, and the type
   * admits only known names.
   */
  title: CryptoTextName;
  text: CryptoTextName;
  button: CryptoTextName;
}

/** Says what the customer may not do, and who can help. */
export function CryptoNoticeModal({ isOpen, onClose, title, text, button }: CryptoNoticeModalProps) {
  const { bitcoin } = useComponentTheme('crypto');
  const support = useSupportLinks();
  return (
    <CryptoInfoModal
      isOpen={isOpen}
      onClose={onClose}
      icon={<TriangleAlert size="3em" color={bitcoin} aria-hidden />}
      title={cryptoText(title)}
      text={cryptoText(text, support)}
      closeBtnText={cryptoText(button)}
      onCloseBtnClick={onClose}
    />
  );
}
