import { useEffect, useLayoutEffect, useMemo, useState, type ReactNode } from 'react';
import { eventService } from '@/core/events';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { useTransitionState } from '@/ui-kit/layout/useTransitionState';
import { leaveRefusals } from '@/ui-kit/notifications';
import { cx } from '@/ui-kit/style';
import { DrawerContext } from './DrawerContext';
import { DrawerErrorView } from './DrawerErrorView';
import { ErrorBoundary } from './ErrorBoundary';
import { FocusLock } from './FocusLock';
import { OverlayPortal } from './OverlayPortal';
import { useAskingClose } from './useAskingClose';
import { useEscapeKey } from './useEscapeKey';
import { useScrollLock } from './useScrollLock';
import { useDrawerStyles, type DrawerPlacement, type DrawerSize } from './useDrawerStyles';
import { useOpener } from './useOpener';
import { useOpenAfterQuestion } from './useOpenAfterQuestion';

export interface DrawerProps {
  isOpen: boolean;
  onClose?: () => void;
  children?: ReactNode;
  className?: string;
  /** Announces the open state as the event "drawer:" and this name. */
  eventName?: string;
  /** The edge it slides from. */
  placement?: DrawerPlacement;
  size?: DrawerSize;
  closeOnOverlayClick?: boolean;
  /** Lets the keyboard focus leave the drawer at any time. */
  disableEnforceFocus?: boolean;
}

/** `contain` ends where the content ended when the drawer began to open. */
function fitToContent(panel: HTMLElement, placement: DrawerPlacement) {
  const { style } = panel;
  if (placement === 'top' || placement === 'bottom') {
    style.height = '0px';
    style.maxHeight = `${panel.scrollHeight}px`;
    style.height = '';
  } else {
    style.width = '0px';
    style.maxWidth = `${panel.scrollWidth}px`;
    style.width = '';
  }
}

export function Drawer({
  isOpen: isWanted,
  onClose,
  children,
  className,
  eventName,
  placement = 'bottom',
  size = 'full',
  closeOnOverlayClick = true,
  disableEnforceFocus = false,
}: DrawerProps) {
  const number = useUniqueId();
  const [isTrapDisabled, setFocusTrapDisable] = useState(false);
  const [panel, setPanel] = useState<HTMLElement | null>(null);
  const isOpen = useOpenAfterQuestion(isWanted);
  const opener = useOpener(isOpen, panel);
  const styles = useDrawerStyles({ placement, size });
  const state = useTransitionState(isOpen, 400, {
    onFinished: (end) => {
      if (eventName) eventService.dispatchEvent(`drawer:${eventName}`, { isOpen: end === 'entered' });
    },
  });
  useScrollLock(isOpen);
  const { close, isHeld, hold, question } = useAskingClose(onClose);

  const isOpening = state === 'entering';
  useLayoutEffect(() => {
    if (panel && isOpening && size === 'contain') fitToContent(panel, placement);
  }, [panel, isOpening, size, placement]);

  // Escape closes a sheet of choices like any menu, unless another drawer lies above it. The others may hold what was typed.
  const isSheet = size === 'contain' || size === 'sheet';
  useEscapeKey(isOpen && isSheet, () => {
    if (panel?.contains(document.activeElement)) close();
  });
  // Choosing from a sheet goes on with the form below it.
  useEffect(() => (isOpen && !isSheet ? leaveRefusals : undefined), [isOpen, isSheet]);
  // The lock holds only once the sheet has opened, and a quick Tab would go on behind it.
  useEffect(() => {
    if (isSheet && isOpening && panel && !panel.contains(document.activeElement)) panel.focus({ preventScroll: true });
  }, [isSheet, isOpening, panel]);

  const context = useMemo(
    () => ({
      isOpen,
      close,
      hold,
      labelId: `drawerLabel_${number}`,
      descriptionId: `drawerDescription_${number}`,
      setFocusTrapDisable,
    }),
    [isOpen, close, hold, number],
  );

  if (state === 'exited') return null;
  const isTrapActive = state === 'entered' && !isTrapDisabled && !disableEnforceFocus;
  return (
    <DrawerContext value={context}>
      <OverlayPortal>
        <div className={styles.layer}>
          {size !== 'full' && (
            // The header's close button does the same for the keyboard.
            <div
              className={cx('drawer-overlay', styles.overlay, state)}
              onClick={closeOnOverlayClick ? close : undefined}
              aria-hidden="true"
            />
          )}
          <div
            ref={setPanel}
            // oxlint-disable-next-line jsx-a11y/prefer-tag-over-role -- the element of that name would cover the toasts
            role="dialog"
            aria-modal={isTrapActive}
            aria-hidden={!isOpen}
            aria-labelledby={context.labelId}
            aria-describedby={context.descriptionId}
            tabIndex={-1}
            className={cx('velto-drawer', isHeld && 'asks-itself', styles.panel, className, state)}
          >
            <ErrorBoundary fallback={<DrawerErrorView />}>{children}</ErrorBoundary>
            {question}
          </div>
        </div>
        {panel && <FocusLock container={panel} active={isTrapActive} opener={opener} releasable />}
      </OverlayPortal>
    </DrawerContext>
  );
}
