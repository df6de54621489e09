import type { ComponentPropsWithRef } from 'react';
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';

export function CardBody({ className, ...props }: ComponentPropsWithRef<'div'>) {
  const { spacing } = useAppTheme();
  // Large text keeps its room on a small screen.
  const padding = `${spacing(3)} min(${spacing(4)}, 6.7vw)`;
  return <div {...props} className={cx(styleClass({ padding }), className)} />;
}
