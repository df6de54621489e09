import type { ComponentPropsWithRef } from 'react';
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';

export interface ListProps extends ComponentPropsWithRef<'ul'> {
  /** Step of the theme's spacing scale between the items; without it they stand as one block. */
  spacing?: number;
}

export function List({ spacing, className, ...props }: ListProps) {
  const theme = useAppTheme();
  const items =
    spacing === undefined
      ? {
          '& > :not(:first-child)': { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
          '& > :not(:last-child)': { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
        }
      : { '& > :not(:first-child)': { marginTop: theme.spacing(spacing) } };
  const look = styleClass({ listStyle: 'none', marginBottom: 0, paddingLeft: 0, ...items });
  return <ul {...props} className={cx(look, className)} />;
}
