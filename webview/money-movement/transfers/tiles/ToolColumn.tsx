import { Children, type ReactNode } from 'react';
import { SectionHeader } from '@/ui-kit/layout/SectionHeader';
import { tileGroup } from '@/ui-kit/tools/tileGroup';

/** A page's tools beside its main column; nothing without any. */
export function ToolColumn({ title, children }: { title: string; children: ReactNode }) {
  if (!Children.toArray(children).length) return null;
  return (
    <section>
      <SectionHeader tag="h2">{title}</SectionHeader>
      <div className={tileGroup}>{children}</div>
    </section>
  );
}
