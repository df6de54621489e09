/*
 * Draws a header that opens and closes the body below it. The open state is the owner's `expanded`
 * if given, otherwise the component's own; a press reports the opposite state through `onChange`
 * and changes only the own one. The header as a whole is the button, unless it holds further
 * actions: then the title takes that role. `Collapse` receives the resulting state and shows or
 * hides the children.
 */
import { ChevronDown } from 'lucide-react';
import { useState, type ReactNode } from 'react';
import { pointerCursorClass } from '@/core/browser';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { cx } from '@/ui-kit/style';
import { Text, type TextProps } from '@/ui-kit/text/Text';
import { Collapse } from './Collapse';
import { pressable, type PressEvent } from './pressable';
import { useAccordionStyles } from './useAccordionStyles';

export interface AccordionProps {
  title: ReactNode;
  children?: ReactNode;
  /** Id of the header. */
  id?: string;
  /** The open state, when the owner keeps it. */
  expanded?: boolean;
  /**
   * Counts at mounting only, and has no effect while `expanded` is given.
   */
  defaultClosed?: boolean;
  /**
   * Gets the state that the press asks for, not the present one.
   */
  onChange?: (event: PressEvent, expanded: boolean) => void;
  /**
   * Takes away the press handling and the arrow but leaves the body as it is: an open one stays
   * open.
   */
  disabled?: boolean;
  /** Step of the theme's spacing scale between the children. */
  spacing?: number;
  /**
   * Stands beside the arrow, and its presence makes the title alone the button.
   */
  additionalActions?: ReactNode;
  /**
   * Replaces the arrow, and `solidIcon` then has no effect.
   */
  expandedIcon?: ReactNode;
  solidIcon?: boolean;
  unmountOnClose?: boolean;
  /** Stands flush with the accordions above and below. */
  connected?: boolean;
  /** Further props of the header. */
  panelProps?: TextProps;
  className?: string;
}

export function Accordion({
  title,
  children,
  id,
  expanded,
  defaultClosed = false,
  onChange,
  disabled = false,
  spacing = 0,
  additionalActions,
  expandedIcon,
  solidIcon = false,
  unmountOnClose = false,
  connected = false,
  panelProps,
  className,
}: AccordionProps) {
  const [ownState, setOwnState] = useState(!defaultClosed);
  // `??` lets an `expanded` of `false` win over the own state; only a missing one falls back to
  // it.
  const isOpen = expanded ?? ownState;
  // Links the button to the body: `aria-controls` names the id that `Collapse` gets.
  const bodyId = useUniqueId('accordion');
  const styles = useAccordionStyles({ spacing });

  const toggle = (event: PressEvent) => {
    onChange?.(event, !isOpen);
    if (expanded === undefined) setOwnState(!isOpen);
  };
  // Spread onto the whole header or onto the title; in the second case the header takes over only
  // `onClick`, without role or tab stop.
  const button = {
    role: 'button',
    tabIndex: 0,
    'aria-expanded': isOpen,
    'aria-controls': bodyId,
    ...pressable(toggle),
  };
  // A button may not hold others: beside further actions only the title is one.
  const isWholeHeaderButton = !additionalActions;

  return (
    <div className={cx('accordion', styles.root, className, connected && 'connected')}>
      <Text
        as="div"
        weight="bold"
        id={id}
        {...(!disabled && (isWholeHeaderButton ? button : { onClick: button.onClick }))}
        {...panelProps}
        className={cx(
          'accordion-panel',
          styles.panel,
          !disabled && pointerCursorClass,
          isOpen && 'expanded',
          panelProps?.className,
        )}
      >
        <div {...(!disabled && !isWholeHeaderButton && button)} className={cx('title', styles.title)}>
          {title}
        </div>
        <div className={cx('actions', styles.actions)}>
          {additionalActions}
          {!disabled && (
            <span className={cx('expanded-icon', styles.icon)}>
              {expandedIcon ?? <ChevronDown size="1.25rem" strokeWidth={solidIcon ? 3 : 2} aria-hidden />}
            </span>
          )}
        </div>
      </Text>
      <Collapse id={disabled ? undefined : bodyId} isOpen={isOpen} duration={250} unmountOnClose={unmountOnClose}>
        <div className={cx('accordion-details', styles.details)}>{children}</div>
      </Collapse>
    </div>
  );
}
