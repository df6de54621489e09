import type { ComponentPropsWithRef } from 'react';
import { boxCorner } from '@/core/theme';
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';

/** Rows that stand as one block have its corners, whatever kind they are. */
export const blockCorners = {
  '& > :first-child': { borderTopLeftRadius: boxCorner, borderTopRightRadius: boxCorner },
  '& > :last-child': { borderBottomLeftRadius: boxCorner, borderBottomRightRadius: boxCorner },
};

export interface ListProps extends ComponentPropsWithRef<'ul'> {
  /** Step of the theme's spacing scale between the items; without it they stand as one block. */
  spacing?: number;
}

export function List({ spacing, className, ...props }: ListProps) {
  const theme = useAppTheme();
  const items =
    spacing === undefined
      ? blockCorners
      : { '& > *': { borderRadius: boxCorner }, '& > :not(:first-child)': { marginTop: theme.spacing(spacing) } };
  const look = styleClass({ listStyle: 'none', marginBottom: 0, paddingLeft: 0, ...items });
  return <ul {...props} className={cx(look, className)} />;
}
