/*
 * Lays out a heading with its tooltip on one side and the chart-or-table switch on the other. It
 * keeps no state: `selectedView` comes in from the caller, goes on to `AnalysisViewToggle`, and a
 * choice travels back through `onViewChange`, so the switch moves when the caller passes the new
 * view.
 */
import type { ReactNode } from 'react';
import { translate } from '@/core/l10n';
import { InfoTooltip } from '@/ui-kit/overlays/InfoTooltip';
import { cx, makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { AnalysisViewToggle, type AnalysisView } from './AnalysisViewToggle';

interface AnalysisToolBarProps {
  title: ReactNode;
  /** Text keys of what is told beside the title. */
  tooltipTitle: string;
  tooltipText: string;
  /**
   * Goes into the tooltip's id, the class of its text and the name of the switch's radio buttons.
   * Two bars on one page need different ones, or their ids clash and their radio buttons become
   * one group.
   */
  viewName: string;
  selectedView: AnalysisView;
  onViewChange: (view: AnalysisView) => void;
}

const useStyles = makeStyles((theme) => ({
  // Large text moves the switch below the title.
  bar: {
    'display': 'flex',
    'flexWrap': 'wrap',
    'alignItems': 'center',
    'justifyContent': 'space-between',
    'gap': theme.spacing(2),
    'marginBottom': theme.spacing(3),
    '& > :first-child': { flex: `1 1 ${theme.pxToRem(150)}`, minWidth: 0 },
    '& > :last-child': { flexShrink: 0, marginLeft: 'auto' },
  },
  title: { display: 'flex', alignItems: 'center', gap: theme.spacing(2) },
}));

/** The title of an analysis, and the choice between chart and table. */
export function AnalysisToolBar(props: AnalysisToolBarProps) {
  const { title, tooltipTitle, tooltipText, viewName, selectedView, onViewChange } = props;
  const classes = useStyles();
  return (
    <div className={cx('analysis-tool-bar', classes.bar)}>
      <div className={classes.title}>
        <Heading tag="h2" size="h3">
          {title}
        </Heading>
        <InfoTooltip
          id={`${viewName}-tooltip-title`}
          title={translate(tooltipTitle)}
          text={<span className={`${viewName}-tooltip-text`}>{translate(tooltipText)}</span>}
        />
      </div>
      <AnalysisViewToggle viewName={viewName} selectedView={selectedView} onChange={onViewChange} />
    </div>
  );
}
