/*
 * Draws the categories as a table with a checkbox and an amount in each row, and a total in the
 * footer. The items and their ticks come from useCheckboxListData; a toggle changes what
 * countTicked returns, and with it the total. Row backgrounds come from the theme by way of
 * useTableColors, whereas the colour of a checkbox comes from the scale that the chart uses as
 * well.
 */
import { translate } from '@/core/l10n';
import { mediaQueries } from '@/core/theme';
import type { ColorScale } from '@/ui-kit/charts/colorScales';
import { formatCurrency, sumAmounts } from '@/ui-kit/format';
import { makeStyles } from '@/ui-kit/style';
import { breakAfterSlashes } from '@/ui-kit/text/breakAfterSlashes';
import { ColoredCheckbox } from '../controls/ColoredCheckbox';
import { countTicked, useCheckboxListData, type ListedItem } from '../controls/useCheckboxListData';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { AnalysisKind } from './insightData';
import { useTableColors } from './useTableColors';
import { wrappingRows } from './wrappingRows';

const { spendingAnalysis: texts } = financialWellnessL10n;

interface SpendingTableViewProps {
  entries: readonly ListedItem[];
  kind: AnalysisKind;
  colors: ColorScale;
}

/**
 * Names may break anywhere, which lets their column shrink, while amounts stay on one line. The
 * width of 18em is that of the container and grows with its text size, so large text reaches the
 * wrapping layout sooner. There the doubled "&&" gives the label rule more weight than a single
 * class would.
 */
const useStyles = makeStyles((theme) => ({
  table: {
    'width': '100%',
    'border': `2px solid ${theme.palette.primary.contrastText}`,
    'borderCollapse': 'collapse',
    '& th, & td': { padding: theme.spacing(1, 3), textAlign: 'left', overflowWrap: 'anywhere' },
    '& th': { padding: theme.spacing(2, 3) },
    '& thead th + th': { borderLeft: '1px solid white' },
    '& th:last-child, & td:last-child': { textAlign: 'right', whiteSpace: 'nowrap' },
    [mediaQueries.md.max]: { '& th, & td': { paddingLeft: theme.spacing(2), paddingRight: theme.spacing(2) } },
    '@container (max-width: 18em)': { ...wrappingRows, '&& label': { overflowWrap: 'break-word' } },
  },
}));

/** The categories with their amounts, and the total of those that are ticked. */
export function SpendingTableView({ entries, kind, colors }: SpendingTableViewProps) {
  const classes = useStyles();
  const [items, toggle] = useCheckboxListData(entries);
  const { paint, paintRow } = useTableColors(kind === AnalysisKind.Income ? 'incomeAnalysis' : 'spendingAnalysis');
  // The body lists every item, the footer adds up the ticked ones only: of 30, 20 and 10 with the
  // 20 unticked, all three rows stay and the total is 40.
  return (
    <table className={`table-view ${classes.table}`}>
      <thead>
        <tr style={paint('Header')}>
          <th scope="col">{translate(texts.category)}</th>
          <th scope="col">{translate(texts.amountSpent)}</th>
        </tr>
      </thead>
      <tbody>
        {items.map((item, index) => (
          <tr key={item.id} style={paintRow(index)}>
            <td>
              <ColoredCheckbox item={item} color={colors(index)} label={breakAfterSlashes(item.name)} toggle={toggle} />
            </td>
            <td>{formatCurrency(item.value)}</td>
          </tr>
        ))}
      </tbody>
      <tfoot>
        <tr style={paint('Footer')}>
          <th scope="row">{translate(texts.total)}</th>
          <th>{formatCurrency(sumAmounts(countTicked(items).map(({ value }) => value)))}</th>
        </tr>
      </tfoot>
    </table>
  );
}
