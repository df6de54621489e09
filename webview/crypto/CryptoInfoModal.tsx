/*
 * Lays out a small dialog in one centred column: icon, heading, text and button, of which the icon
 * and button are optional. The title also serves as the dialog's accessible name, and the text
 * goes through `CryptoHtml` so that its links work.
 */
import type { ReactNode } from 'react';
import { Button } from '@/ui-kit/buttons/Button';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { CryptoHtml } from './cryptoText';

interface CryptoInfoModalProps {
  isOpen: boolean;
  onClose: () => void;
  icon?: ReactNode;
  title: string;
  /** May hold links. */
  text: string;
  /**
   * Without these words no button is drawn, even if a click handler is given.
   */
  closeBtnText?: string;
  /**
   * The button calls this and not `onClose`, so a caller whose button should close the dialog
   * passes its closing function here too.
   */
  onCloseBtnClick?: () => void;
}

const column = styleClass({ display: 'grid', justifyItems: 'center', gap: '1rem', textAlign: 'center' });

/** Tells one thing, and goes with its only button. */
export function CryptoInfoModal({ isOpen, onClose, icon, title, text, closeBtnText, onCloseBtnClick }: CryptoInfoModalProps) {
  return (
    <ConfirmModal isOpen={isOpen} onClose={onClose} size="sm" allowClose={false} titleAriaLabel={title}>
      <div className={column}>
        {icon}
        <Text as="h2" size="h3" weight="bold">
          {title}
        </Text>
        <CryptoHtml html={text} />
        {closeBtnText && (
          <Button block color="callToAction" onClick={onCloseBtnClick}>
            {closeBtnText}
          </Button>
        )}
      </div>
    </ConfirmModal>
  );
}
