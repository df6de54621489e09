/*
 * Wraps a card and hands its open state and a press handler to the parts inside through a context.
 * The card itself takes no clicks: a part inside must call `onClick`, and the caller then changes
 * `expanded`.
 */
import { useMemo } from 'react';
import type { ReactNode } from 'react';
import { Card } from '@/ui-kit/layout/Card';
import { classNameBuilder } from '@/ui-kit/style';
import { tileBody } from '@/ui-kit/widgets/tile';
import { ExpandableCardContext } from './ExpandableCardContext';

export interface ExpandableCardProps {
  children?: ReactNode;
  className?: string;
  color?: string;
  disabled?: boolean;
  /** The caller's state, which it changes when `onExpand` asks for it. */
  expanded?: boolean;
  onExpand?(): void;
  /** A press on the open card closes it. */
  clickToToggle?: boolean;
}

/** A card that opens to show more. */
export function ExpandableCard(props: ExpandableCardProps) {
  const { children, className, color, disabled = false, expanded = false, onExpand, clickToToggle = false } = props;
  const canOpen = !disabled && Boolean(onExpand);
  // An open card answers a press only with `clickToToggle`; a disabled one, or one without
  // `onExpand`, never does.
  const clickable = canOpen && (clickToToggle || !expanded);
  // Keeps the same object between renders so that the parts inside are not redrawn for nothing; an
  // `onExpand` created anew each time undoes that.
  const context = useMemo(
    () => ({ expanded, onClick: () => (clickable ? onExpand?.() : undefined) }),
    [expanded, clickable, onExpand],
  );
  // An open card gets no hover look, even where a press would close it.
  const hoverable = canOpen && !expanded;
  const classes = classNameBuilder(
    'expandable-card',
    { color, className, disabled, hoverable, expanded },
    { defaultPaletteProp: '', customProps: ['hoverable', 'expanded'] },
  );
  return (
    <ExpandableCardContext value={context}>
      <Card className={classes} contentClass={tileBody} disabled={disabled} hoverable={hoverable} color={color}>
        {children}
      </Card>
    </ExpandableCardContext>
  );
}
