/*
 * Draws assets and liabilities as two rings, with the net amount above them and a list of
 * checkboxes below. Each side has its own ticks, kept by useSide, and from them come its ring, its
 * total and its share in the net amount. The select changes just which side's list is open for
 * ticking; both rings stay in view and both totals keep counting.
 */
import { useState } from 'react';
import { translate } from '@/core/l10n';
import { mediaQueries } from '@/core/theme';
import { spacedColorScale } from '@/ui-kit/charts/colorScales';
import { formatCurrency, subtractAmounts, sumMoney } from '@/ui-kit/format';
import { Select } from '@/ui-kit/forms/Select';
import { makeStyles, useComponentTheme } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { CheckboxList } from '../controls/CheckboxList';
import { countTicked, useCheckboxListData, type ListedItem } from '../controls/useCheckboxListData';
import { financialWellnessL10n } from '../financialWellnessL10n';
import { wellnessText } from '../financialWellnessTexts';
import { PieChartWithDescription } from './PieChartWithDescription';

const { netWorthSummary: texts } = financialWellnessL10n;

/**
 * The values do more than name a side: they are also the start of its colour keys, as in
 * "assetsBoundary2", and part of class names.
 */
const NetWorthSide = { Assets: 'assets', Liabilities: 'liabilities' } as const;
type NetWorthSide = (typeof NetWorthSide)[keyof typeof NetWorthSide];

const sideTexts = {
  [NetWorthSide.Assets]: {
    option: texts.assetsOption,
    bottomLabel: texts.assetsChartLabel,
    description: texts.assetsDescription,
    centerText: 'netWorthSummaryAssetsChartCenter',
    viewAllText: texts.assetsButtonViewAll,
    collapseText: texts.assetsButtonCollapse,
  },
  [NetWorthSide.Liabilities]: {
    option: texts.liabilitiesOption,
    bottomLabel: texts.liabilitiesChartLabel,
    description: texts.liabilitiesDescription,
    centerText: 'netWorthSummaryLiabilitiesChartCenter',
    viewAllText: texts.liabilitiesButtonViewAll,
    collapseText: texts.liabilitiesButtonCollapse,
  },
} as const;

/**
 * Puts assets first, both among the rings and in the select.
 */
const sides = Object.values(NetWorthSide);

const useStyles = makeStyles((theme) => ({
  net: {
    marginBottom: theme.spacing(3),
    textAlign: 'center',
    // Large text keeps it in its box.
    [mediaQueries.md.max]: { '& > :first-child': { fontSize: 'min(1.5rem, 9vw)' } },
  },
  charts: {
    display: 'grid',
    gap: theme.spacing(3),
    [mediaQueries.md.min]: { gridTemplateColumns: 'repeat(2, minmax(0, 1fr))' },
  },
}));

/** One side's accounts with their ring, its colours and what the ticked ones add up to. */
function useSide(side: NetWorthSide, accounts: readonly ListedItem[]) {
  // The ring gets what countTicked makes of the items, and the total is summed from that same
  // data, so the two agree. The colour scale is sized by all items instead, so that unticking one
  // of five accounts still leaves a scale for five.
  const colors = useComponentTheme('netWorthSummary');
  const [items, toggle] = useCheckboxListData(accounts);
  const data = countTicked(items);
  const [first, last] = [colors[`${side}Boundary2`], colors[`${side}Boundary1`]] as [string, string];
  return {
    items,
    toggle,
    data,
    total: sumMoney(data, ({ value }) => value),
    colors: spacedColorScale(items.length, first, last),
  };
}

interface NetWorthChartsProps {
  assets: readonly ListedItem[];
  liabilities: readonly ListedItem[];
}

/** What is owned and what is owed. Accounts that aren't ticked leave the sum. */
export function NetWorthCharts({ assets, liabilities }: NetWorthChartsProps) {
  const classes = useStyles();
  // Belongs to the chart view: after a look at the table the select is back at assets.
  const [shown, setShown] = useState<NetWorthSide>(NetWorthSide.Assets);
  // Both sides are set up on each render, not just the shown one. That keeps the order of hooks
  // fixed, lets ticks outlast a switch of the select, and gives the net amount both totals. With
  // 1,000 and 250 ticked against 400 owed it is 850; without the 250 it is 600.
  const all = {
    [NetWorthSide.Assets]: useSide(NetWorthSide.Assets, assets),
    [NetWorthSide.Liabilities]: useSide(NetWorthSide.Liabilities, liabilities),
  };
  const { items, toggle, colors } = all[shown];
  return (
    <div className="net-worth-summary-pie-chart">
      <div className={`net-worth-summary ${classes.net}`}>
        <Text as="div" size="h1">
          {formatCurrency(subtractAmounts(all.assets.total, all.liabilities.total))}
        </Text>
        <Text>{translate(texts.net)}</Text>
      </div>
      <div className={classes.charts}>
        {sides.map((side) => (
          <PieChartWithDescription
            key={side}
            className={`${side}-chart`}
            data={all[side].data}
            colors={all[side].colors}
            bottomLabel={translate(sideTexts[side].bottomLabel)}
            description={translate(sideTexts[side].description)}
            centerText={wellnessText(sideTexts[side].centerText)}
          />
        ))}
      </div>
      <Select
        className="net-worth-summary-select mb-3"
        label={translate(texts.option)}
        hideLabel
        options={sides}
        optionLabel={(side) => translate(sideTexts[side].option)}
        value={shown}
        onChange={(side) => side && setShown(side)}
      />
      <CheckboxList
        key={shown}
        className={`net-worth-summary-${shown}`}
        data={items}
        toggle={toggle}
        colors={colors}
        viewAllText={sideTexts[shown].viewAllText}
        collapseText={sideTexts[shown].collapseText}
      />
    </div>
  );
}
