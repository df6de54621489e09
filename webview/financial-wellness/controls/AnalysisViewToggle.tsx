/*
 * Offers two views as a pair of icon buttons that are radio inputs underneath, so that the browser
 * supplies the arrow keys and the rule that one is chosen. The list of views drives the rendering,
 * and the caller owns the choice: a click reports the view through `onChange`, and `selectedView`
 * decides what is ticked.
 */
import { ChartPie, Table2 } from 'lucide-react';
import { translate } from '@/core/l10n';
import { invisibleInput } from '@/ui-kit/forms/invisibleInput';
import { cx, makeStyles } from '@/ui-kit/style';
import { financialWellnessL10n } from '../financialWellnessL10n';

/**
 * Value and type share one name: `AnalysisView.Graph` works at run time, while the type is the
 * union 'graph' | 'table' derived from it. A further entry widens the type, but gets no button
 * until `views` lists it too.
 */
export const AnalysisView = { Graph: 'graph', Table: 'table' } as const;
export type AnalysisView = (typeof AnalysisView)[keyof typeof AnalysisView];

interface AnalysisViewToggleProps {
  viewName: string;
  selectedView?: AnalysisView;
  onChange: (view: AnalysisView) => void;
}

const texts = financialWellnessL10n.insightsAnalysisToolBar;

/**
 * Holds text keys rather than translations; they are translated at each render. The order here is
 * the order on screen.
 */
const views = [
  { view: AnalysisView.Graph, Icon: ChartPie, title: texts.viewGraphLabel, label: texts.viewGraphLabelDescriptive },
  { view: AnalysisView.Table, Icon: Table2, title: texts.viewTableLabel, label: texts.viewTableLabelDescriptive },
];

/**
 * The outline sits on the label because the input that takes the focus is invisible. The outer
 * corners inherit the group's radius, or the filled option would stick out over the rounded
 * border.
 */
const useStyles = makeStyles(({ palette, pxToRem, typography }) => ({
  group: {
    'display': 'inline-flex',
    'border': `1px solid ${palette.primary.main}`,
    'borderRadius': typography.input.borderRadius,
    '& > :first-child': { borderTopLeftRadius: 'inherit', borderBottomLeftRadius: 'inherit' },
    '& > :last-child': { borderTopRightRadius: 'inherit', borderBottomRightRadius: 'inherit' },
  },
  option: {
    'position': 'relative',
    'display': 'flex',
    'alignItems': 'center',
    'justifyContent': 'center',
    'width': pxToRem(44),
    'height': pxToRem(44),
    'margin': 0,
    'color': palette.primary.main,
    'backgroundColor': palette.primary.contrastText,
    '&.checked': { color: palette.primary.contrastText, backgroundColor: palette.primary.main },
    '&:has(:focus-visible)': { outline: `2px solid ${palette.primary.dark}`, outlineOffset: 2 },
  },
  input: invisibleInput,
}));

/** Chart or table. */
export function AnalysisViewToggle({ viewName, selectedView = AnalysisView.Graph, onChange }: AnalysisViewToggleProps) {
  const classes = useStyles();
  return (
    <div role="radiogroup" aria-label={translate(texts.viewGraphLabel)} className={classes.group}>
      {views.map(({ view, Icon, title, label }) => (
        <label key={view} title={translate(title)} className={cx(classes.option, view === selectedView && 'checked')}>
          <input
            type="radio"
            name={`${viewName}-view`}
            value={view}
            checked={view === selectedView}
            aria-label={translate(label)}
            className={classes.input}
            onChange={() => onChange(view)}
          />
          <Icon size="1.25rem" aria-hidden />
        </label>
      ))}
    </div>
  );
}
