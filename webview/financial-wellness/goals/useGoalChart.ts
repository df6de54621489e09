/*
 * Turns a goal into what a ring chart needs: its slices, one percent text used as label and within
 * the description, and two colours, the first chosen by the goal's type.
 */
import { useMemo } from 'react';
import { GoalType, type Goal } from '@/api/goals';
import { translate } from '@/core/l10n';
import { twoColorScale } from '@/ui-kit/charts/colorScales';
import { useComponentTheme } from '@/ui-kit/style';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { goalSlices, percentText } from './goalProgress';

const { myGoalsWidget: texts } = financialWellnessL10n;

/** What the ring of a goal shows, whatever its size. */
export function useGoalChart(goal: Goal) {
  const { retirement, savings, remaining } = useComponentTheme('goals');
  // The array stays the same until another goal object comes in, so a changed goal has to be a new
  // object.
  const data = useMemo(
    () => goalSlices(goal, translate(texts.chartAmountPaid), translate(texts.chartAmountRemaining)),
    [goal],
  );
  // Cut, not rounded: 0.999 still reads 99%.
  const percent = percentText(goal);
  return {
    data,
    labelText: percent,
    description: translate(texts.chartDescription, { percent }),
    colors: twoColorScale(goal.type === GoalType.Retirement ? retirement : savings, remaining),
    className: 'goal-pie-chart',
  };
}
