import type { Placement } from '@floating-ui/react-dom';
import { cloneElement, useCallback, useState, type ReactElement, type ReactNode, type Ref, type SyntheticEvent } from 'react';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { TooltipBubble, type TooltipOffset } from './TooltipBubble';

export interface TooltipProps {
  /** One element; it opens the bubble. */
  children: ReactElement<any>;
  content?: ReactNode;
  id?: string;
  className?: string;
  placement?: Placement;
  arrow?: boolean;
  offset?: TooltipOffset;
  /** A click opens and closes. */
  enableClick?: boolean;
  /** Only focus and blur open and close. */
  enableOnFocusOnly?: boolean;
  /** Disables the trigger as well. */
  disabled?: boolean;
}

function assignRef(ref: Ref<Element> | undefined, element: Element | null) {
  if (typeof ref === 'function') ref(element);
  else if (ref) ref.current = element;
}

export function Tooltip({
  children: trigger,
  content,
  id,
  className,
  placement = 'top',
  arrow = true,
  offset,
  enableClick = false,
  enableOnFocusOnly = false,
  disabled: isDisabled = false,
}: TooltipProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [anchor, setAnchor] = useState<Element | null>(null);
  const [isFinger, setIsFinger] = useState(false);
  const bubbleId = useUniqueId('tooltip', id);
  const own = trigger.props;
  const triggerRef: Ref<Element> | undefined = own.ref;
  const setTrigger = useCallback(
    (element: Element | null) => {
      setAnchor(element);
      assignRef(triggerRef, element);
    },
    [triggerRef],
  );
  const disabled = isDisabled || Boolean(own.disabled);
  const followsHover = !disabled && !enableClick && !enableOnFocusOnly;
  const followsFocus = !disabled && (enableOnFocusOnly || !enableClick);

  /** The trigger's own handler comes first. */
  const handle = (name: string, active: boolean, effect: (event: SyntheticEvent) => void) =>
    active && {
      [name]: (event: SyntheticEvent) => {
        own[name]?.(event);
        effect(event);
      },
    };

  /** The mouse may go from the trigger to the words, which also pass below it while they find their place. */
  const closeOnLeave = ({ nativeEvent }: SyntheticEvent) => {
    // Browsers report again where the mouse rests once the words are drawn, and it wasn't the mouse that opened them.
    if (isFinger) return;
    const { relatedTarget } = nativeEvent as MouseEvent;
    const parts = [anchor, document.getElementById(bubbleId)];
    if (!parts.some((part) => relatedTarget instanceof Node && part?.contains(relatedTarget))) setIsOpen(false);
  };

  return (
    <>
      {cloneElement(trigger, {
        ...handle('onClick', !disabled, (event) => {
          event.stopPropagation();
          if (enableClick) setIsOpen(!isOpen);
        }),
        ...handle('onPointerEnter', followsHover, ({ nativeEvent }) =>
          setIsFinger((nativeEvent as PointerEvent).pointerType === 'touch'),
        ),
        ...handle('onMouseOver', followsHover, () => setIsOpen(true)),
        ...handle('onMouseLeave', followsHover, closeOnLeave),
        ...handle('onFocus', followsFocus, () => setIsOpen(true)),
        ...handle('onBlur', followsFocus, () => setIsOpen(false)),
        disabled: disabled || undefined,
        'aria-describedby': isOpen && !disabled ? bubbleId : own['aria-describedby'],
        ref: setTrigger,
      })}
      {!disabled && (
        <TooltipBubble
          id={bubbleId}
          anchor={anchor}
          isOpen={isOpen}
          placement={placement}
          arrow={arrow}
          offset={offset}
          className={className}
          // What a press has opened is read out at once; the rest describes its trigger.
          role={enableClick ? 'status' : 'tooltip'}
          onClose={() => setIsOpen(false)}
          onMouseLeave={followsHover ? closeOnLeave : undefined}
          // A finger neither leaves the trigger nor takes its focus away everywhere.
          closeOnOutsidePress={!enableOnFocusOnly}
        >
          {content}
        </TooltipBubble>
      )}
    </>
  );
}
