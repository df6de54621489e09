import { useState, type ReactNode } from 'react';
import { styleClass } from '@/ui-kit/style';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { Text } from '@/ui-kit/text/Text';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { AnalysisToolBar } from '../controls/AnalysisToolBar';
import { AnalysisView } from '../controls/AnalysisViewToggle';
import { wellnessText } from '../financialWellnessTexts';

/** A table asks for the room that it has. */
const tableFrame = styleClass({ containerType: 'inline-size' });

interface AnalysisSectionProps {
  className: string;
  viewName: string;
  title: string;
  /** Text keys of what is told beside the title. */
  tooltipTitle: string;
  tooltipText: string;
  isLoading: boolean;
  hasFailed: boolean;
  error?: unknown;
  onRetry: () => unknown;
  /** Stands above the figures, whatever became of them. */
  controls?: ReactNode;
  /** In place of the figures when there are none. */
  emptyText?: string;
  emptyClassName: string;
  graph: ReactNode;
  table: ReactNode;
}

const AnalysisContentLoader = ({ className }: { className: string }) => (
  <div className={className} aria-busy>
    <ContentLoader circle width={180} align="center" margin="1.5rem" />
    {[1, 2, 3].map((line) => (
      <ContentLoader key={line} height={24} margin="1rem 0" />
    ))}
  </div>
);

/** One of the insights: its title, and its figures as a chart or as a table. */
export function AnalysisSection(props: AnalysisSectionProps) {
  const { className, isLoading, hasFailed, error, onRetry, controls, emptyText, emptyClassName, graph, table, ...toolBar } = props;
  const [view, setView] = useState<AnalysisView>(AnalysisView.Graph);
  const figures = () => {
    if (isLoading) return <AnalysisContentLoader className={`${toolBar.viewName}-content-loader`} />;
    if (hasFailed) return <LoadFailure text={wellnessText('insightsFailed')} error={error} onRetry={onRetry} />;
    if (emptyText) {
      return (
        <Text as="p" textAlign="center" py={4} className={emptyClassName}>
          {emptyText}
        </Text>
      );
    }
    return view === AnalysisView.Graph ? graph : <div className={tableFrame}>{table}</div>;
  };
  return (
    <section aria-label={toolBar.title} className={className}>
      <AnalysisToolBar {...toolBar} selectedView={view} onViewChange={setView} />
      {controls}
      {figures()}
    </section>
  );
}
