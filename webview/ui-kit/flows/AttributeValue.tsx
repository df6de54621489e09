import type { ReactNode } from 'react';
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

const useStyles = makeStyles((theme) => ({
  row: { padding: theme.spacing(2, 0), overflowWrap: 'anywhere', '&.no-gutters': { padding: 0 } },
  part: { display: 'inline-block', maxWidth: '100%', verticalAlign: 'text-top' },
  name: { paddingRight: theme.spacing(2) },
  block: { display: 'block' },
}));

/** A label and its value, as on review and confirmation steps. */
export function AttributeValue(props: AttributeValueProps) {
  const { name, value, className, multiline, noGutters, nameTextWeight = 'regular', valueTextWeight = 'light' } = props;
  const classes = useStyles();
  return (
    <div className={cx('attribute-value', noGutters && 'no-gutters', className, classes.row)}>
      <Text
        weight={nameTextWeight}
        className={cx('attr-label', multiline ? classes.block : classes.part, classes.name)}
      >
        {name}:
      </Text>
      <Text weight={valueTextWeight} className={cx('attr-value', classes.part)}>
        {value}
      </Text>
    </div>
  );
}
