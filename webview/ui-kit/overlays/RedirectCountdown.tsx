import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { cx, styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ConfirmModal } from './ConfirmModal';
import { offerBlockedPage } from './offerBlockedPage';
import { openRedirect } from './openRedirect';
import type { RedirectRecord } from './redirectForm';

export interface RedirectModalProps {
  /** An address, or a form to post; its `timer` is the countdown in seconds. */
  redirectUrl: string | (RedirectRecord & { timer?: number });
  /** The countdown when the target has none of its own. */
  timerInSeconds?: number;
  title?: string;
  text?: string;
  confirmText?: string;
  cancelText?: string;
  /** Shown when the browser blocks the new window. */
  errorTitle?: string;
  errorText?: string;
  /** Not called when the window was blocked. */
  onClose?: () => void;
  /** Called in its place when the browser blocked the window. */
  onBlocked?: () => void;
  /** False lets the keyboard focus leave the dialog. */
  trapFocus?: boolean;
}

const timerLook = styleClass({ marginTop: '1rem', fontVariantNumeric: 'tabular-nums', textAlign: 'center' });

const twoDigits = (value: number) => String(value).padStart(2, '0');

const formatRemaining = (seconds: number) => `${twoDigits(Math.floor(seconds / 60) % 60)}:${twoDigits(seconds % 60)}`;

export function RedirectCountdown(props: RedirectModalProps) {
  const { redirectUrl, timerInSeconds = 0, title = '', text, confirmText, cancelText, onClose, trapFocus } = props;
  /** The countdown on show; the dialog waits for its first tick. */
  const [modalContent, setModalContent] = useState<string>();
  const [isOver, setIsOver] = useState(false);
  const remaining = useRef<number>(undefined);

  const close = () => {
    setIsOver(true);
    onClose?.();
  };

  const openRedirectUrl = () => {
    const { errorTitle, errorText, onBlocked } = props;
    const isOpened = openRedirect(redirectUrl, title);
    if (isOpened || (!onBlocked && (!errorTitle || !errorText))) {
      close();
      return;
    }
    setIsOver(true);
    if (errorTitle && errorText) offerBlockedPage(redirectUrl, title, { title: errorTitle, message: errorText, confirmText });
    onBlocked?.();
  };

  const updateTimer = useEffectEvent(() => {
    const own = typeof redirectUrl === 'string' ? undefined : redirectUrl.timer;
    const seconds = remaining.current ?? Math.max(0, Math.floor(own ?? timerInSeconds));
    remaining.current = seconds - 1;
    setModalContent(formatRemaining(seconds));
    if (seconds < 1) openRedirectUrl();
  });
  useEffect(() => {
    if (isOver) return undefined;
    const interval = setInterval(() => updateTimer(), 1000);
    return () => clearInterval(interval);
  }, [isOver]);

  if (isOver || modalContent === undefined) return null;
  return (
    <ConfirmModal
      isOpen
      comesFirst
      className="external-redirect-modal"
      title={title}
      trapFocus={trapFocus}
      onClose={close}
      cancelText={cancelText}
      confirmText={confirmText}
      onConfirm={openRedirectUrl}
    >
      <div className="redirect-text">
        <div className="redirect-message">{text}</div>
        <Text as="div" size="h1" className={cx('redirect-timer', timerLook)}>
          {modalContent}
        </Text>
      </div>
    </ConfirmModal>
  );
}
