import { useState, type ReactNode } from 'react';
import { useFirstPress } from '@/ui-kit/hooks/useFirstPress';
import { useTransitionState } from '@/ui-kit/layout/useTransitionState';
import { cx } from '@/ui-kit/style';
import { FocusLock } from './FocusLock';
import { OverlayPortal } from './OverlayPortal';
import { useScrollLock } from './useScrollLock';
import { useDialogStyles } from './useDialogStyles';
import { useEscapeKey } from './useEscapeKey';
import { useOpener } from './useOpener';
import { useOpenAfterQuestion } from './useOpenAfterQuestion';

export type DialogSize = 'xs' | 'sm' | 'md' | 'lg' | 'xl' | '2xl' | 'full';

export interface DialogOptions {
  isOpen: boolean;
  onClose: () => void;
  size?: DialogSize;
  isCentered?: boolean;
  closeOnEsc?: boolean;
  closeOnOverlayClick?: boolean;
  /** For a dialog above something that stands higher than dialogs do. */
  zIndex?: number;
  /** Holds the keyboard focus inside the dialog. */
  trapFocus?: boolean;
  /** What would open later waits until this one is answered. */
  comesFirst?: boolean;
  /** The id of what is read out with the title: the focus begins at the buttons, past the question. */
  describedBy?: string;
}

interface DialogProps extends DialogOptions {
  ariaLabel?: string;
  className?: string;
  children?: ReactNode;
}

/** The frame of every dialog: overlay, place, motion, focus, and the page held still behind it. */
export function Dialog({
  isOpen: isWanted,
  onClose,
  size = 'lg',
  isCentered = true,
  closeOnEsc = true,
  closeOnOverlayClick = false,
  zIndex,
  trapFocus = true,
  comesFirst,
  describedBy,
  ariaLabel,
  className,
  children,
}: DialogProps) {
  const [content, setContent] = useState<HTMLElement | null>(null);
  const isOpen = useOpenAfterQuestion(isWanted, comesFirst);
  const state = useTransitionState(isOpen, 200);
  const opener = useOpener(isOpen, content);
  const styles = useDialogStyles({ size, isCentered });
  const dropSecondHalf = useFirstPress(isOpen);
  useScrollLock(isOpen);
  useEscapeKey(isOpen, () => {
    if (closeOnEsc) onClose();
  });

  if (state === 'exited') return null;
  return (
    <OverlayPortal>
      {/* While it fades out, a dialog takes no further press. */}
      <div className={cx(styles.layer, state)} style={{ zIndex }} inert={!isOpen} onClickCapture={dropSecondHalf}>
        {/* Beside the close button and the Escape key this is a convenience for pointers. */}
        <div className={styles.overlay} onClick={closeOnOverlayClick ? onClose : undefined} aria-hidden="true" />
        <section
          ref={setContent}
          // oxlint-disable-next-line jsx-a11y/prefer-tag-over-role -- the element of that name would cover the toasts
          role="dialog"
          aria-modal={trapFocus}
          aria-label={ariaLabel}
          aria-describedby={describedBy}
          tabIndex={-1}
          className={cx('velto-modal', styles.content, className)}
        >
          {children}
        </section>
      </div>
      {content && <FocusLock container={content} active={isOpen && trapFocus} opener={opener} />}
    </OverlayPortal>
  );
}
