import type { ReactNode } from 'react';
import { translate } from '@/core/l10n';
import { goBackOr } from '@/core/router';
import { mediaQueries } from '@/core/theme';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { styleClass } from '@/ui-kit/style';

interface GoalsPageFrameProps {
  /** Text key. */
  title: string;
  /** Where to go when there is no page to return to; absent where the area begins. */
  parent?: string;
  /** A `SplitLayout.LeftColumn` and a `SplitLayout.RightColumn`. */
  children: ReactNode;
}

const room = styleClass({ [mediaQueries.md.min]: { paddingTop: '1.5rem', paddingBottom: '3rem' } });

/** What the pages of the goals have in common. */
export function GoalsPageFrame({ title, parent, children }: GoalsPageFrameProps) {
  const text = translate(title);
  usePageTitle(text);
  return (
    <div className="goals-page">
      <PageHeader title={title} titleTag="h1" desktop={Boolean(parent)} onBack={parent ? () => goBackOr(parent) : undefined} />
      <SplitLayout className={room}>{children}</SplitLayout>
    </div>
  );
}
