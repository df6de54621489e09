import type { ReactNode } from 'react';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

const useStyles = makeStyles(({ spacing }) => ({
  heading: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', marginBottom: spacing(3) },
  // Text buttons have room around them: the last one ends where the lines below it do.
  actions: { display: 'flex', flexWrap: 'wrap', marginRight: `-${spacing(3)}` },
}));

/** The title of a part of the recipient's page, with what can be done there. */
export function SectionHeading({ title, children }: { title: string; children?: ReactNode }) {
  const classes = useStyles();
  return (
    <div className={classes.heading}>
      <Text tag="h2" size="h3" weight="bold">
        {title}
      </Text>
      {children && <div className={classes.actions}>{children}</div>}
    </div>
  );
}
