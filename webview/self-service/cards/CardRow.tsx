import type { ReactNode } from 'react';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';

interface CardRowProps {
  id?: string;
  signerName?: string;
  /** Its kind and number, as far as they are known. */
  details?: string;
  children?: ReactNode;
}

const useStyles = makeStyles(({ pxToRem, spacing }) => ({
  row: {
    display: 'flex',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(1, 3),
    padding: spacing(2, 0),
  },
  // Large text moves the switch below the name.
  name: { display: 'flex', flex: `1 1 ${pxToRem(130)}`, flexDirection: 'column', minWidth: 0, overflowWrap: 'anywhere' },
  side: { display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', alignItems: 'center', gap: spacing(2), marginLeft: 'auto' },
}));

/** Whose card it is, and what can be switched. */
export function CardRow({ id, signerName, details, children }: CardRowProps) {
  const classes = useStyles();
  return (
    <div className={classes.row}>
      <div id={id} className={classes.name}>
        <Text weight="bold">{signerName}</Text>
        {details && <SecondaryText>{details}</SecondaryText>}
      </div>
      {children && <div className={classes.side}>{children}</div>}
    </div>
  );
}
