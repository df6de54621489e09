import { useLayoutEffect, useRef, type ComponentPropsWithoutRef } from 'react';
import { cx, styleClass } from '@/ui-kit/style';
import { motionDuration, useTransitionState } from './useTransitionState';

export interface CollapseProps extends ComponentPropsWithoutRef<'div'> {
  isOpen: boolean;
  /** Milliseconds. */
  duration?: number;
  /** Called when an opening or closing motion has ended. */
  onComplete?: () => void;
  /** Closed children lose their state. */
  unmountOnClose?: boolean;
}

const look = styleClass({
  '&.entering, &.exiting': { overflow: 'hidden' },
  '&.exited': { display: 'none' },
});

export function Collapse({
  isOpen,
  duration = 400,
  onComplete,
  unmountOnClose = false,
  className,
  children,
  ...props
}: CollapseProps) {
  const element = useRef<HTMLDivElement>(null);
  const motion = useRef<Animation>(undefined);
  const state = useTransitionState(isOpen, duration, { onFinished: () => onComplete?.() });

  useLayoutEffect(() => {
    const node = element.current;
    const running = motion.current;
    const from = running && node ? node.offsetHeight : undefined;
    running?.cancel();
    motion.current = undefined;
    if (!node || state === 'entered' || state === 'exited') return;
    // A panel turned round half way goes on from where it stands.
    const full = node.scrollHeight;
    const heights = state === 'entering' ? [from ?? 0, full] : [from ?? full, 0];
    motion.current = node.animate?.(
      { height: heights.map((height) => `${height}px`) },
      { duration: motionDuration(duration), easing: 'cubic-bezier(0.65, 0, 0.35, 1)', fill: 'forwards' },
    );
    // A motion that is cut short ends as a failed promise.
    motion.current?.finished.catch(() => {});
  }, [state, duration]);

  return (
    <div {...props} ref={element} className={cx('velto-collapse', look, state, className)}>
      {!(unmountOnClose && state === 'exited') && children}
    </div>
  );
}
