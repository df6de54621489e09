/*
 * Prints net worth as three tables: assets, liabilities and the net amount. NetWorthTables hands
 * out the lists and totals, and NetWorthTable draws each of them, leaving out head and rows where
 * there are no accounts to list. Nothing is added up here, so ticks made in the charts have no
 * effect on these amounts.
 */
import type { Networth } from '@/api/transactions';
import { translate } from '@/core/l10n';
import { mediaQueries } from '@/core/theme';
import { formatCurrency } from '@/ui-kit/format';
import { makeStyles } from '@/ui-kit/style';
import type { ListedItem } from '../controls/useCheckboxListData';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { useTableColors } from './useTableColors';
import { wrappingRows } from './wrappingRows';

const { netWorthSummary: texts } = financialWellnessL10n;

interface NetWorthTableProps {
  /** Text key. */
  title: string;
  /**
   * Shown as given, not summed from the accounts.
   */
  total: number;
  /** "assets", "liabilities" or "netWorth", which has no accounts of its own. */
  kind: string;
  /**
   * Leaving it out gives a table with just caption and total, and "net" in its class name. An
   * empty list is different: it keeps the column heads, with no rows below.
   */
  accounts?: readonly ListedItem[];
}

/**
 * The fixed layout gives the columns equal widths. Cells after the first in a row don't wrap, so a
 * long name has to break instead. Below the md breakpoint the layout is automatic, and the widths
 * follow the content.
 */
const useStyles = makeStyles((theme) => {
  const line = `2px solid ${theme.palette.grey.main}`;
  return {
    table: {
      'width': '100%',
      'marginBottom': theme.spacing(4),
      'border': line,
      'borderCollapse': 'collapse',
      'tableLayout': 'fixed',
      '& caption': { captionSide: 'top', padding: theme.spacing(2), fontWeight: 'bold', textAlign: 'center' },
      '& th, & td': { padding: theme.spacing(2), border: line, textAlign: 'center', overflowWrap: 'anywhere' },
      // Names give way to numbers and amounts.
      '& tr > * + *': { whiteSpace: 'nowrap' },
      [mediaQueries.md.max]: { 'fontSize': '0.7rem', 'tableLayout': 'auto', '& th, & td': { padding: theme.spacing(2, 1) } },
      '@container (max-width: 13em)': wrappingRows,
    },
  };
});

function NetWorthTable({ title, total, kind, accounts }: NetWorthTableProps) {
  const classes = useStyles();
  const { paint, paintRow } = useTableColors('netWorthSummary');
  // One colour key for caption, rows and footer: "assets" becomes "assetsTable". A new kind needs
  // theme colours under such a name.
  const table = `${kind}Table`;
  return (
    <table className={`net-worth-summary-${accounts ? kind : 'net'}-table ${classes.table}`}>
      <caption style={paint('Header', table)}>{translate(title)}</caption>
      {accounts && (
        <>
          <thead>
            <tr>
              <th scope="col">{translate(texts.accountName)}</th>
              <th scope="col">{translate(texts.accountNumber)}</th>
              <th scope="col">{translate(texts.amount)}</th>
            </tr>
          </thead>
          <tbody>
            {accounts.map(({ id, name, subName, value }, index) => (
              <tr key={id} style={paintRow(index, table)}>
                <td>{name}</td>
                <td>{subName}</td>
                <td>{formatCurrency(value)}</td>
              </tr>
            ))}
          </tbody>
        </>
      )}
      <tfoot>
        <tr style={paint('Footer', table)}>
          <th scope="row" colSpan={2}>
            {translate(texts.total)}
          </th>
          <th>{formatCurrency(total)}</th>
        </tr>
      </tfoot>
    </table>
  );
}

/**
 * The totals and the net amount come from the same figures, but apart, as the net amount has a
 * table of its own.
 */
interface NetWorthTablesProps extends Pick<Networth, 'net'> {
  assets: readonly ListedItem[];
  liabilities: readonly ListedItem[];
  totals: Pick<Networth, 'assets' | 'liabilities'>;
}

/** Everything that counts, with the bank's own totals. */
export const NetWorthTables = ({ assets, liabilities, totals, net }: NetWorthTablesProps) => (
  <div className="net-worth-summary-table">
    <NetWorthTable kind="assets" title={texts.assets} accounts={assets} total={totals.assets} />
    <NetWorthTable kind="liabilities" title={texts.liabilities} accounts={liabilities} total={totals.liabilities} />
    <NetWorthTable kind="netWorth" title={texts.net} total={net} />
  </div>
);
