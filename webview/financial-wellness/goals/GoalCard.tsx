/*
 * Draws one goal as a card with a ring chart and its amounts, in one of three layouts: a narrow
 * card for a sideways strip, a full-size one with a row to itself, and a compact one otherwise.
 * The figures come straight from `data`, the ring from `useGoalChart`, and a click is passed to
 * the caller.
 */
import type { Goal } from '@/api/goals';
import { translate } from '@/core/l10n';
import { getBankToday } from '@/core/session';
import { mediaQueries } from '@/core/theme';
import { LabeledPieChart } from '@/ui-kit/charts/LabeledPieChart';
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { Card } from '@/ui-kit/layout/Card';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { useGoalChart } from './useGoalChart';

const { myGoalsWidget: texts } = financialWellnessL10n;

interface GoalCardProps {
  data: Goal;
  /**
   * Not called while the card is `selected`: its page is open already, so the card then neither
   * reacts to hovering nor takes a click, and is marked as the current page.
   */
  onClickHandler: () => void;
  /** Has a row of its own. */
  isFullSize?: boolean;
  /** Its page is open. */
  selected?: boolean;
  /** Stands in a row that scrolls sideways. */
  mobileWidgetView?: boolean;
}

/**
 * In the strip the words are 8.5rem wide, or 55vw where that is less: with a root size of 16px
 * that is 136px, and 55vw takes over below a window of about 247px.
 */
const useStyles = makeStyles((theme) => ({
  card: {
    '& > div': { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: theme.spacing(3), padding: theme.spacing(3) },
  },
  chart: { flexShrink: 0 },
  // In large text they come below the ring.
  texts: { flex: '1 1 6rem', minWidth: 0 },
  // The next card shows at its side, so that one sees that there are more.
  strip: { flex: 'none', maxWidth: '75vw' },
  narrow: { width: 'min(8.5rem, 55vw)', minWidth: 0 },
  // Beside other things the card leaves its room to the words.
  compact: { '& > div': { gap: theme.spacing(2), padding: theme.spacing(3, 2) } },
  name: { display: 'block', overflowWrap: 'anywhere' },
  line: {
    display: 'grid',
    columnGap: theme.spacing(3),
    [mediaQueries.lg.min]: { '&.full-size': { gridTemplateColumns: 'minmax(0, 1fr) auto' } },
  },
}));

/**
 * `mobileWidgetView` goes before `isFullSize` in choosing the layout, and leaves out the current
 * amount and the date. `useGoalChart` is called inside the JSX, which is allowed because it runs
 * at every render; it must not move into one of the conditional branches.
 */
export function GoalCard({ data, onClickHandler, isFullSize = false, selected = false, mobileWidgetView }: GoalCardProps) {
  const classes = useStyles();
  // The default covers a missing amount, which then reads as zero; a null would pass through.
  const { name, currentAmount = 0, targetAmount } = data;
  const target = formatCurrency(targetAmount);
  // Name and amount stand side by side only on a full-size card from the `lg` width up; elsewhere
  // they are stacked.
  const line = cx(classes.line, isFullSize && 'full-size');
  const title = (
    <Text weight="bold" size={mobileWidgetView ? 'lg' : undefined} className={classes.name}>
      {name}
    </Text>
  );
  return (
    <Card
      className={cx('goal-card', classes.card, mobileWidgetView ? classes.strip : !isFullSize && classes.compact)}
      active={selected}
      hoverable={!selected}
      aria-current={selected ? 'page' : undefined}
      onClick={selected ? undefined : onClickHandler}
    >
      <div className={classes.chart}>
        <LabeledPieChart {...useGoalChart(data)} width={55} height={55} labelSize={14} />
      </div>
      {mobileWidgetView ? (
        <div className={classes.narrow}>
          {title}
          <Text size="lg">{target}</Text>
        </div>
      ) : (
        <div className={classes.texts}>
          <div className={line}>
            {title}
            <Text>{formatCurrency(currentAmount)}</Text>
          </div>
          <div className={line}>
            <Text size="sm">{`${translate(texts.chartTargetAmountLabel)}: ${target}`}</Text>
            <Text size="sm">{`${translate(texts.chartDateLabel)}: ${formatDisplayDate(getBankToday())}`}</Text>
          </div>
        </div>
      )}
    </Card>
  );
}
