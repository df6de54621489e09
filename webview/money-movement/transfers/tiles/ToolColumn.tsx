import { Children, type ReactNode } from 'react';
import { makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';

const useStyles = makeStyles((theme) => ({ tools: { display: 'grid', gap: theme.spacing(3) } }));

/** A page's tools beside its main column; nothing without any. */
export function ToolColumn({ title, children }: { title: string; children: ReactNode }) {
  const classes = useStyles();
  if (!Children.toArray(children).length) return null;
  return (
    <section className={classes.tools}>
      <Heading tag="h2" size="h3">
        {title}
      </Heading>
      {children}
    </section>
  );
}
