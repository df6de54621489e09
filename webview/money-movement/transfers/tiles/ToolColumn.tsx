import { Children, type ReactNode } from 'react';
import { SectionHeader } from '@/ui-kit/layout/SectionHeader';
import { makeStyles } from '@/ui-kit/style';

const useStyles = makeStyles((theme) => ({ tools: { display: 'grid', gap: theme.spacing(3) } }));

/** A page's tools beside its main column; nothing without any. */
export function ToolColumn({ title, children }: { title: string; children: ReactNode }) {
  const classes = useStyles();
  if (!Children.toArray(children).length) return null;
  return (
    <section>
      <SectionHeader tag="h2">{title}</SectionHeader>
      <div className={classes.tools}>{children}</div>
    </section>
  );
}
