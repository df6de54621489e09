import type { ReactNode } from 'react';
import { buttonOutset } from '@/core/theme';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

const useStyles = makeStyles(({ spacing }) => ({
  heading: {
    'display': 'flex',
    'flexWrap': 'wrap',
    'alignItems': 'center',
    'justifyContent': 'space-between',
    'marginBottom': spacing(3),
    'overflowWrap': 'anywhere',
    '& > :only-child': { minWidth: 0 },
  },
  // Text buttons have room around them: the last one ends where the lines below it do.
  actions: { display: 'flex', flexWrap: 'wrap', marginLeft: 'auto', marginRight: buttonOutset },
}));

interface SectionHeadingProps {
  title?: string;
  tag?: 'h1' | 'h2';
  children?: ReactNode;
}

/** The title of a part of a page, with what can be done there. */
export function SectionHeading({ title, tag = 'h2', children }: SectionHeadingProps) {
  const classes = useStyles();
  return (
    <div className={classes.heading}>
      {title && (
        <Text tag={tag} size="h3" weight="bold">
          {title}
        </Text>
      )}
      {children && <div className={classes.actions}>{children}</div>}
    </div>
  );
}
