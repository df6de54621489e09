/*
 * Draws a titled card whose body is either the caller's children or three placeholder bars, as
 * `loading` says. Title and divider stay in both cases, so the card keeps its heading while its
 * facts are read.
 */
import type { ReactNode } from 'react';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { cx } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';

export interface SummaryPanelProps {
  /** Text or text key. */
  title: string;
  loading?: boolean;
  className?: string;
  children?: ReactNode;
}

/** A card with a title over a few facts, such as `AttributeValue` rows. */
export function SummaryPanel({ title, loading = false, className, children }: SummaryPanelProps) {
  // Loading unmounts the children rather than hiding them, so state they hold themselves is gone
  // when they return.
  return (
    <Card className={cx('summary-panel', className)}>
      <L10n name={title} as="h2" size="h3" weight="bold" className="summary-panel-title" />
      <Divider my={3} />
      {loading ? (
        <div aria-busy>
          <ContentLoader width="80%" />
          <ContentLoader width="60%" />
          <ContentLoader width="70%" />
        </div>
      ) : (
        children
      )}
    </Card>
  );
}
