/*
 * Draws helper text as a small `Text` row that stays at least 22px high. The caller's props are
 * spread first, so the element, size and joined classes set here win over them.
 */
import type { ComponentProps } from 'react';
import { classNameBuilder, cx, styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

export interface FieldHelperTextProps extends Omit<ComponentProps<'div'>, 'color'> {
  color?: string;
}

const rowClass = styleClass({ display: 'flex', alignItems: 'center', minHeight: '22px' });

export function FieldHelperText({ children, color, className, ...props }: FieldHelperTextProps) {
  return (
    <Text
      {...props}
      as="div"
      size="sm"
      className={cx(rowClass, classNameBuilder('field-helper-text', { color, className }))}
    >
      {children}
    </Text>
  );
}
