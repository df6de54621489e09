import type { ComponentPropsWithRef } from 'react';
import { cx, styleClass } from '@/ui-kit/style';

const hidden = styleClass({
  position: 'absolute',
  width: 1,
  height: 1,
  margin: -1,
  padding: 0,
  border: 0,
  overflow: 'hidden',
  clip: 'rect(0, 0, 0, 0)',
  whiteSpace: 'nowrap',
});

/** Text for screen readers only. */
export function VisuallyHiddenText({ className, ...props }: ComponentPropsWithRef<'span'>) {
  return <span {...props} className={cx(hidden, className)} />;
}
