/*
 * Shows a bubble beside an anchor element and reports when it should close, without ever closing
 * itself. The caller owns `isOpen`; `useTransitionState` keeps the bubble in the page until its
 * state is 'exited'. Meanwhile Floating UI computes the position and the side finally used, from
 * which the arrow's edge follows. While `isOpen` holds, window listeners turn Escape and, where
 * wanted, presses outside into `onClose`.
 */
import {
  arrow as arrowMiddleware,
  autoUpdate,
  flip,
  offset as offsetMiddleware,
  shift,
  useFloating,
  type Placement,
} from '@floating-ui/react-dom';
import { useEffect, useEffectEvent, useState, type MouseEvent, type ReactNode } from 'react';
import { useTransitionState } from '@/ui-kit/layout/useTransitionState';
import { cx } from '@/ui-kit/style';
import { useTooltipStyles } from './useTooltipStyles';

/** Pixels along the trigger's edge and away from it. */
type Distances = [number, number];

export type TooltipOffset = Distances | ((bubble: Element, placement: Placement, defaults: Distances) => Distances);

export interface TooltipBubbleProps {
  id: string;
  anchor: Element | null;
  isOpen: boolean;
  placement: Placement;
  arrow: boolean;
  offset?: TooltipOffset;
  className?: string;
  role: 'status' | 'tooltip';
  onClose: () => void;
  onMouseLeave?: (event: MouseEvent) => void;
  closeOnOutsidePress: boolean;
  children?: ReactNode;
}

const defaults: Distances = [0, 8];

/** The side of the bubble that faces its trigger. */
const facing = { top: 'bottom', bottom: 'top', left: 'right', right: 'left' } as const;

/** Whoever presses the words doesn't mean the link or the row around their trigger. */
function keepPress(event: MouseEvent) {
  // A link or button inside the bubble keeps its press. With one around the bubble, or with none
  // at all (`contains(null)` is false), the press stops here.
  if (event.currentTarget.contains((event.target as Element).closest('a, button'))) return;
  event.preventDefault();
  event.stopPropagation();
}

export function TooltipBubble(props: TooltipBubbleProps) {
  const { id, anchor, isOpen, placement, arrow, offset = defaults, className, role, children } = props;
  const [arrowElement, setArrowElement] = useState<HTMLElement | null>(null);
  const styles = useTooltipStyles();
  const state = useTransitionState(isOpen, 300, { appear: true });

  const floating = useFloating({
    placement,
    strategy: 'fixed',
    elements: { reference: anchor },
    whileElementsMounted: autoUpdate,
    middleware: [
      offsetMiddleware(({ elements, placement: current }) => {
        // When `flip` changes the side, the middleware starts over, so a function is asked again
        // with the new placement.
        const chosen = typeof offset === 'function' ? offset(elements.floating, current, defaults) : offset;
        return { crossAxis: chosen[0], mainAxis: chosen[1] };
      }),
      flip({ fallbackPlacements: ['right', 'top', 'bottom'] }),
      shift({ padding: 8 }),
      arrowMiddleware({ element: arrowElement, padding: 8 }),
    ],
  });

  const close = useEffectEvent((event: Event) => {
    if (event instanceof KeyboardEvent) {
      if (event.key !== 'Escape') return;
      // The dialog or drawer around the trigger stays.
      event.preventDefault();
      props.onClose();
    } else {
      // The trigger counts as inside, so pressing it never closes the bubble from here.
      const inside = [anchor, floating.elements.floating].some((element) => element?.contains(event.target as Node));
      if (props.closeOnOutsidePress && !inside) props.onClose();
    }
  });
  // Listening on the window in the capture phase comes before `useEscapeKey`'s listener on the
  // document, which then finds the default prevented and leaves its dialog open. `close` reads the
  // latest props, so only `isOpen` renews the listeners.
  useEffect(() => {
    if (!isOpen) return undefined;
    const listener = (event: Event) => close(event);
    window.addEventListener('keydown', listener, true);
    window.addEventListener('pointerdown', listener, true);
    return () => {
      window.removeEventListener('keydown', listener, true);
      window.removeEventListener('pointerdown', listener, true);
    };
  }, [isOpen]);

  // This has to stay below all the hooks, which must run on each render.
  if (state === 'exited') return null;
  const { x, y } = floating.middlewareData.arrow ?? {};
  // A placement of 'top-start' gives 'top', so the arrow sits on the bubble's bottom edge and only
  // `x` is set to move it along.
  const side = facing[floating.placement.split('-')[0] as keyof typeof facing];
  return (
    <span
      id={id}
      role={role}
      ref={floating.refs.setFloating}
      className={styles.layer}
      style={floating.floatingStyles}
      onClickCapture={keepPress}
      onMouseLeave={props.onMouseLeave}
    >
      <span className={cx('velto-tooltip', styles.bubble, className, state)}>
        {children}
        {arrow && (
          <span
            ref={setArrowElement}
            className={cx('arrow', styles.arrow, styles[side])}
            style={{ left: x, top: y, [side]: '-0.53em' }}
          />
        )}
      </span>
    </span>
  );
}
