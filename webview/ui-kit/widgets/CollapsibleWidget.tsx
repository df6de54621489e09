/*
 * Puts together an expandable card from a header, which always shows, and a body, which is there
 * only while the card is open. Both read the open state from `ExpandableCardContext` and therefore
 * have to stand inside `ExpandableCard`. A press leads to `onExpand`, and nothing moves until the
 * owner passes a changed `expanded`.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ExpandableCard } from '@/ui-kit/lists/ExpandableCard';
import { cx } from '@/ui-kit/style';
import { ExpandableCardBody } from './ExpandableCardBody';
import { ExpandableCardHeader } from './ExpandableCardHeader';
import { WidgetHeader } from './WidgetHeader';

type CardProps = Pick<
  ComponentProps<typeof ExpandableCard>,
  'expanded' | 'onExpand' | 'disabled' | 'color' | 'className'
>;

export interface CollapsibleWidgetProps extends CardProps {
  icon?: ReactNode;
  /** Text or text key, as the subtitle. */
  title: string;
  subtitle?: string;
  headerClassName?: string;
  bodyClassName?: string;
  /** Called when an opening or closing motion has ended. */
  onTransitionComplete?(): void;
  children?: ReactNode;
}

/** A dashboard card that opens in place. Its owner keeps `expanded`. */
export function CollapsibleWidget(props: CollapsibleWidgetProps) {
  // What is left in `card` goes to `ExpandableCard` unchanged. `disabled` is handed to the header
  // too, which otherwise would still take focus and presses.
  const { icon, title, subtitle, headerClassName, bodyClassName, onTransitionComplete, className, children, ...card } =
    props;
  return (
    <ExpandableCard {...card} clickToToggle className={cx('widget', card.color && 'on-color', className)}>
      <ExpandableCardHeader disabled={card.disabled}>
        <WidgetHeader icon={icon} title={title} subtitle={subtitle} className={headerClassName} />
      </ExpandableCardHeader>
      <ExpandableCardBody className={bodyClassName} onTransitionComplete={onTransitionComplete}>
        {children}
      </ExpandableCardBody>
    </ExpandableCard>
  );
}
