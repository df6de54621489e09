/*
 * Lays out a label and its value in one of two ways. Without `multiline` and `noGutters` the
 * shared fact line does the layout; with either of them the row and its inline blocks do. The
 * fixed class names on the elements stay the same in both.
 */
import type { ReactNode } from 'react';
import { hiddenFromSight } from '@/core/theme';
import { factLine } from '@/ui-kit/lists/factLine';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import type { TextProps } from '@/ui-kit/text/Text';

export interface AttributeValueProps {
  name: ReactNode;
  value?: ReactNode;
  className?: string;
  /** Puts the label on a line of its own. */
  multiline?: boolean;
  noGutters?: boolean;
  nameTextWeight?: TextProps['weight'];
  valueTextWeight?: TextProps['weight'];
}

/**
 * `row` drops its padding through the plain class `no-gutters`, which the component has to set on
 * the same element.
 */
const useStyles = makeStyles((theme) => ({
  line: factLine(theme),
  // Two lines, or a part of the text around it.
  row: { padding: theme.spacing(2, 0), overflowWrap: 'anywhere', '&.no-gutters': { padding: 0 } },
  part: { display: 'inline-block', maxWidth: '100%', verticalAlign: 'text-top' },
  inline: { display: 'inline-block', maxWidth: '100%', paddingRight: theme.spacing(2), verticalAlign: 'text-top' },
  block: { display: 'block' },
  colon: hiddenFromSight,
}));

/** A label and its value on one line, as on review and confirmation steps. */
export function AttributeValue(props: AttributeValueProps) {
  const { name, value, className, multiline, noGutters, nameTextWeight = 'regular', valueTextWeight = 'light' } = props;
  const classes = useStyles();
  // In this layout the colon is hidden from sight but stays in the text between name and value. In
  // the other it is visible. `noGutters` alone is enough to leave the line layout, even without
  // `multiline`.
  const isLine = !multiline && !noGutters;
  return (
    <div className={cx('attribute-value', noGutters && 'no-gutters', className, isLine ? classes.line : classes.row)}>
      <Text weight={nameTextWeight} className={cx('attr-label', !isLine && (multiline ? classes.block : classes.inline))}>
        {name}
        <span className={isLine ? classes.colon : undefined}>:</span>
      </Text>
      <Text weight={valueTextWeight} className={cx('attr-value', !isLine && classes.part)}>
        {value}
      </Text>
    </div>
  );
}
