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
    gap: spacing(0, 3),
    padding: spacing(2, 0),
    overflowWrap: 'anywhere',
  },
  // One text for whoever hears what a button beside it is about.
  text: { display: 'contents' },
  // Large text moves the switch below the name.
  name: { flex: `1 1 ${pxToRem(110)}`, minWidth: 0 },
  // The places to press are higher than the line that they stand in.
  side: {
    display: 'flex',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: spacing(0, 2),
    minHeight: pxToRem(44),
    margin: `${pxToRem(-10)} 0 ${pxToRem(-10)} auto`,
  },
  details: { order: 1, flex: '1 0 100%' },
}));

/** Whose card it is, and what can be switched. */
export function CardRow({ id, signerName, details, children }: CardRowProps) {
  const classes = useStyles();
  return (
    <div className={classes.row}>
      <div id={id} className={classes.text}>
        <Text weight="bold" className={classes.name}>
          {signerName || details}
        </Text>{' '}
        {signerName && details && <SecondaryText className={classes.details}>{details}</SecondaryText>}
      </div>
      {children && <div className={classes.side}>{children}</div>}
    </div>
  );
}
