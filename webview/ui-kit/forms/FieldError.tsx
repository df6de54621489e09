/*
 * Draws a row with an alert icon and a message in the input's error colour; a string goes through
 * L10n as its name, while other content is drawn as it comes.
 */
import type { ComponentProps, ReactNode } from 'react';
import { CircleAlert } from 'lucide-react';
import { classNameBuilder, cx, styleClass, useAppTheme, useComponentStyles } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';

export interface FieldErrorProps extends Omit<ComponentProps<'div'>, 'color'> {
  /** A text key or text, or an element of the caller's own. */
  children?: ReactNode;
  color?: string;
}

const rowClass = styleClass({ display: 'flex', alignItems: 'center', minHeight: '22px' });
const iconClass = styleClass({ flexShrink: 0, marginRight: '5px' });

export function FieldError({ children, color, className, ...props }: FieldErrorProps) {
  const { errorColor } = useComponentStyles('input', { color });
  const { palette } = useAppTheme();
  // Only a named colour other than 'default' gets a white ground behind the message.
  const background = color && color !== 'default' ? palette.common.white : undefined;
  // The rule reaches nested elements and is marked important, so text with a colour of its own
  // still takes the error colour.
  const colorClass = styleClass({
    '&, & *': { color: `${errorColor} !important` },
    ...(background && { backgroundColor: background }),
  });
  return (
    <div {...props} className={cx(rowClass, colorClass, classNameBuilder('field-error', { color, className }))}>
      <CircleAlert className={iconClass} size="1rem" aria-hidden />
      {typeof children === 'string' ? <L10n name={children} size="sm" /> : children}
    </div>
  );
}
