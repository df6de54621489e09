import { useContext } from 'react';
import type { ReactNode } from 'react';
import { Collapse } from '@/ui-kit/layout/Collapse';
import { ExpandableCardContext } from '@/ui-kit/lists/ExpandableCardContext';
import { cx, styleClass } from '@/ui-kit/style';

/** The card itself leaves hardly any. */
const lastRoom = styleClass({ paddingBottom: '0.75rem' });

export interface ExpandableCardBodyProps {
  children?: ReactNode;
  className?: string;
  /** Called when an opening or closing motion has ended. */
  onTransitionComplete?(): void;
}

/** The part of an `ExpandableCard` that shows while it is open; it starts afresh at every opening. */
export function ExpandableCardBody({ children, className, onTransitionComplete }: ExpandableCardBodyProps) {
  const { expanded } = useContext(ExpandableCardContext);
  return (
    <Collapse isOpen={Boolean(expanded)} duration={250} unmountOnClose onComplete={onTransitionComplete}>
      <div className={cx('expandable-card-body pt-3', lastRoom, className)}>{children}</div>
    </Collapse>
  );
}
