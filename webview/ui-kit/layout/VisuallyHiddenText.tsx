/*
 * Wraps text in a span that is hidden from sight; a caller's class is added to the hiding one, not
 * put in its place.
 */
import type { ComponentPropsWithRef } from 'react';
import { hiddenFromSight } from '@/core/theme';
import { cx, styleClass } from '@/ui-kit/style';

const hidden = styleClass(hiddenFromSight);

/** Text for screen readers only. */
export function VisuallyHiddenText({ className, ...props }: ComponentPropsWithRef<'span'>) {
  return <span {...props} className={cx(hidden, className)} />;
}
