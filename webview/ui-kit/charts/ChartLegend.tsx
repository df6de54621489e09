/*
 * Lists the series of a chart as toggle buttons with a coloured swatch. It keeps no state: a click
 * reports the id, and the look follows the isActive that the owner passes back.
 */
import { cx, makeStyles } from '@/ui-kit/style';

export interface LegendItem {
  id: string;
  name: string;
  color: string;
  /** Its series shows. */
  isActive: boolean;
}

interface ChartLegendProps {
  items: readonly LegendItem[];
  /**
   * Gets the id on hiding and on showing alike; the owner has to turn isActive over.
   */
  onClickHandler: (id: string) => void;
}

/**
 * The crossed-out name and the empty swatch hang on aria-pressed, so look and announced state
 * can't part. The swatch rule needs the plain class name "swatch" on the span, beside the
 * generated one. An inline background would beat that rule, so a hidden item sets none.
 */
const useStyles = makeStyles((theme) => ({
  list: {
    display: 'flex',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: theme.spacing(1, 3),
    margin: theme.spacing(0, 0, 3),
    padding: 0,
    listStyle: 'none',
  },
  item: {
    'display': 'inline-flex',
    'alignItems': 'center',
    'gap': theme.spacing(2),
    'minHeight': 44,
    'padding': theme.spacing(0, 2),
    'border': 0,
    'background': 'none',
    'color': 'inherit',
    'font': 'inherit',
    'cursor': 'pointer',
    '&[aria-pressed="false"]': { textDecoration: 'line-through' },
    '&[aria-pressed="false"] > .swatch': { backgroundColor: 'transparent' },
  },
  swatch: { width: '1rem', height: '1rem', border: '2px solid', borderRadius: '50%' },
}));

/** Names the series of a chart, hides them and shows them again. */
export function ChartLegend({ items, onClickHandler }: ChartLegendProps) {
  const classes = useStyles();
  return (
    <div className="chart-legend">
      <ul className={cx('legend-list', classes.list)}>
        {items.map(({ id, name, color, isActive }) => (
          <li key={id}>
            <button type="button" aria-pressed={isActive} className={classes.item} onClick={() => onClickHandler(id)}>
              <span
                className={cx('swatch', classes.swatch)}
                style={{ borderColor: color, backgroundColor: isActive ? color : undefined }}
              />
              {name}
            </button>
          </li>
        ))}
      </ul>
    </div>
  );
}
