import type { ComponentPropsWithRef } from 'react';
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';

export function CardBody({ className, ...props }: ComponentPropsWithRef<'div'>) {
  const padding = useAppTheme().spacing(3, 4);
  return <div {...props} className={cx(styleClass({ padding }), className)} />;
}
