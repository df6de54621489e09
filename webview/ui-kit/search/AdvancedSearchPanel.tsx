/*
 * Shows its children in a dialog that unrolls from the top and stays mounted until it has rolled
 * up again. `isOpen` drives a transition state whose name is also the class that starts the
 * animation; at `exited` the panel calls `onClosed` and draws nothing. Escape and a press outside
 * merely ask through `onClose`, and the owner has to turn `isOpen` off.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { ReactNode } from 'react';
import { useTransitionState } from '@/ui-kit/layout/useTransitionState';
import { FocusLock } from '@/ui-kit/overlays/FocusLock';
import { OverlayPortal } from '@/ui-kit/overlays/OverlayPortal';
import { useEscapeKey } from '@/ui-kit/overlays/useEscapeKey';
import { useOpener } from '@/ui-kit/overlays/useOpener';
import { cx, keyframes, makeStyles } from '@/ui-kit/style';
import { advancedSearchTexts } from './advancedSearchTexts';

/**
 * Milliseconds, shared by the animation and the transition state: were they to differ, the panel
 * would vanish midway or linger after its motion.
 */
const DURATION = 300;

export interface AdvancedSearchPanelProps {
  isOpen: boolean;
  /**
   * A request only; the panel stays until `isOpen` turns false.
   */
  onClose(): void;
  /** Called once the panel is out of sight. */
  onClosed(): void;
  children: ReactNode;
}

const useStyles = makeStyles((theme) => {
  // Running a grid row from `0fr` to `1fr` lets the panel grow to its content's height without
  // that height being known. The inner div needs `minHeight: 0` for this, or the row could not
  // shrink below its content.
  const unrolling = keyframes({ from: { gridTemplateRows: '0fr' }, to: { gridTemplateRows: '1fr' } });
  // Closing plays this in reverse, and `forwards` holds the last frame, so the panel does not
  // spring back to full height before it is removed.
  const motion = `${unrolling} ${DURATION}ms cubic-bezier(0.65, 0, 0.35, 1)`;
  return {
    panel: {
      position: 'fixed',
      top: 0,
      left: 0,
      right: 0,
      zIndex: theme.zIndex.drawer,
      display: 'grid',
      gridTemplateRows: '1fr',
      maxHeight: '100dvh',
      backgroundColor: theme.palette.common.white,
      boxShadow: theme.shadows.md,
      outline: 0,
      '&.entering': { animation: motion },
      '&.exiting': { animation: `${motion} reverse forwards` },
      '&.entering, &.exiting': { overflow: 'hidden', '@media (prefers-reduced-motion: reduce)': { animation: 'none' } },
      '& > div': { minHeight: 0 },
      '&.entering > div, &.exiting > div': { overflow: 'hidden' },
    },
  };
});

/** Unrolls from the top of the window, above the page. */
export function AdvancedSearchPanel({ isOpen, onClose, onClosed, children }: AdvancedSearchPanelProps) {
  const classes = useStyles();
  // Kept as state and not as a ref, because the focus lock needs another render once the element
  // exists.
  const [panel, setPanel] = useState<HTMLElement | null>(null);
  const opener = useOpener(isOpen, panel);
  const state = useTransitionState(isOpen, DURATION, {
    onFinished: (end) => {
      // The end of opening is reported here too, and must not count as closed.
      if (end === 'exited') onClosed();
    },
  });
  useEscapeKey(isOpen, onClose);

  const isSettled = state === 'entered';
  // Sees the latest `onClose` and `panel` without being a dependency of the effect, so a render
  // does not replace the listener.
  const press = useEffectEvent((event: PointerEvent) => {
    const target = event.target as Element;
    // An element that its own press took away can no longer tell where it was.
    if (event.button === 0 && target.isConnected && !panel?.contains(target)) onClose();
  });
  useEffect(() => {
    // A press made while the panel is still unrolling, or already leaving, closes nothing.
    if (!isSettled) return undefined;
    const listener = (event: PointerEvent) => press(event);
    document.addEventListener('pointerdown', listener);
    return () => document.removeEventListener('pointerdown', listener);
  }, [isSettled]);

  // Stays below the hooks, which have to run in the same order on each render.
  if (state === 'exited') return null;
  return (
    <OverlayPortal>
      <div
        ref={setPanel}
        id="advancedSearch"
        role="dialog"
        aria-modal
        aria-hidden={!isOpen}
        aria-label={advancedSearchTexts.drawerLabel()}
        tabIndex={-1}
        className={cx('advanced-search', classes.panel, state)}
      >
        <div>{children}</div>
      </div>
      {panel && <FocusLock container={panel} active={isSettled} opener={opener} releasable escapable />}
    </OverlayPortal>
  );
}
