import type { ReactNode } from 'react';
import { cx } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';
import { Text } from '@/ui-kit/text/Text';

export interface WidgetTitleProps {
  /** Text or text key. */
  name?: string;
  color?: string;
  className?: string;
  children?: ReactNode;
}

/** As large as the title of the tiles beside it. */
export function WidgetTitle({ name, color, className, children }: WidgetTitleProps) {
  const look = { as: 'h3', weight: 'bold', color, className: cx('widget-title', className) } as const;
  return name ? <L10n {...look} name={name} /> : <Text {...look}>{children}</Text>;
}
