/*
 * Shows one goal in two parts: its name, saved sum and pie chart, then its progress in words and
 * the data it was set up with. All of it is worked out anew from the goal on each render, with no
 * state kept here. The chart, the percentage and the monthly need come from helpers that take the
 * whole goal, while sums and dates are formatted in place.
 */
import { GoalType, type Goal } from '@/api/goals';
import { translate } from '@/core/l10n';
import { getBankToday } from '@/core/session';
import { mediaQueries } from '@/core/theme';
import { LabeledPieChart } from '@/ui-kit/charts/LabeledPieChart';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { formatDisplayDate, formatCurrency } from '@/ui-kit/format';
import { makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { L10n } from '@/ui-kit/text/L10n';
import { Text } from '@/ui-kit/text/Text';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { monthlyNeed, percentText } from './goalProgress';
import { useGoalChart } from './useGoalChart';

/**
 * The facts take their labels from the texts for making a goal, so both places use the same words.
 */
const { goalProgress: texts, createGoal: labels } = financialWellnessL10n;

/**
 * One column on narrow screens, two equal ones from lg on. The minimum of 0 lets a column be
 * narrower than its content, and a long goal name breaks anywhere instead of widening it.
 */
const useStyles = makeStyles((theme) => ({
  halves: {
    display: 'grid',
    gap: theme.spacing(5),
    marginBottom: theme.spacing(4),
    [mediaQueries.lg.min]: { gridTemplateColumns: 'repeat(2, minmax(0, 1fr))' },
  },
  chart: { display: 'grid', gap: theme.spacing(3), alignContent: 'start', textAlign: 'center', overflowWrap: 'anywhere' },
  block: { marginBottom: theme.spacing(4) },
}));

/** How far a goal is, and what it is made of. */
export function GoalProgressDetails({ goal }: { goal: Goal }) {
  const classes = useStyles();
  // An absent sum or rate counts as 0. The other fields have no default and may be undefined.
  const { name, type, currentAmount = 0, targetAmount, startDate, targetDate, retirementAge, rateOfReturn = 0 } = goal;
  const saved = formatCurrency(currentAmount);
  // Each key is both the text key of the label and the React key of its row, so no two rows may
  // share one. The retirement row is spread in for that type alone; the cast keeps it a pair,
  // which TypeScript would otherwise widen to a plain array.
  const facts: [key: string, value: string | number | undefined][] = [
    [labels.startDateLabel, formatDisplayDate(startDate)],
    [labels.targetDateLabel, formatDisplayDate(targetDate)],
    [labels.amountLabel, formatCurrency(targetAmount)],
    ...(type === GoalType.Retirement ? [[labels.retirementAgeLabel, retirementAge] as [string, number | undefined]] : []),
  ];
  // The chart's hook is called inside this markup, so no early return or condition may come before
  // it.
  return (
    <div className={classes.halves}>
      <div className={classes.chart}>
        <Text as="h2" size="h3">
          {name}
        </Text>
        <Text size="h1" weight="bold">
          {saved}
        </Text>
        <LabeledPieChart {...useGoalChart(goal)} height={200} labelSize={40} />
      </div>
      <div>
        <div className={classes.block}>
          <Heading tag="h3" size="lg">
            {translate(texts.developmentHeader)}
          </Heading>
          <L10n as="p" name={texts.developmentPercentToGoal} params={{ percentComplete: percentText(goal) }} />
          <L10n
            as="p"
            name={texts.developmentAmountSaved}
            params={{ currentAmount: saved, today: formatDisplayDate(getBankToday()) }}
          />
          <L10n as="p" name={texts.developmentAmountNeeded} params={{ amount: formatCurrency(monthlyNeed(goal)) }} />
        </div>
        <Heading tag="h3" size="lg">
          {translate(texts.detailsHeader)}
        </Heading>
        {facts.map(([key, value]) => (
          <AttributeValue key={key} name={translate(key)} value={value} />
        ))}
        <L10n as="p" name={texts.detailsRatePercent} params={{ percent: rateOfReturn }} />
      </div>
    </div>
  );
}
