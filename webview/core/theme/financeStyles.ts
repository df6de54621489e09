/*
 * Supplies colours for charts, amounts and status texts, mostly as fixed values. The few palette
 * paths among them are resolved like those of other components, because defaultComponentTheme
 * spreads this record into its own, as the last part, where it would win over an earlier entry of
 * the same name.
 */
import type { ComponentStyles } from './types';

/**
 * Makes flat names, so that several tables fit into one record: "month" with Header gives
 * monthTableHeaderBackground and monthTableHeaderText. The background comes first in each pair.
 */
const table = (name: string, tokens: Record<string, [background: string, text: string]>): ComponentStyles =>
  Object.fromEntries(
    Object.entries(tokens).flatMap(([row, [background, text]]) => [
      [`${name}Table${row}Background`, background],
      [`${name}Table${row}Text`, text],
    ]),
  );

/**
 * Text is black on both rows, so the tint passed for the first one must be pale.
 */
const rows = (odd: string): Record<string, [string, string]> => ({ Row1: [odd, '#000000'], Row2: ['#FFFFFF', '#000000'] });

/**
 * Spending and income share this one object, so a change shows in both. The names are written out
 * because they have no prefix: table('') would begin them with a capital T.
 */
const analysis: ComponentStyles = {
  chartBoundary1: '#4288b5',
  chartBoundary2: '#d13c4b',
  tableHeaderBackground: '#1A365D',
  tableHeaderText: '#FFFFFF',
  tableRow1Background: '#EDF2F7',
  tableRow1Text: '#000000',
  tableRow2Background: '#FFFFFF',
  tableRow2Text: '#000000',
  tableFooterBackground: '#2D3748',
  tableFooterText: '#FFFFFF',
};

/** Amounts, charts and their tables. Their colours tell series apart and do not follow the palette. */
export const financeStyles: Record<string, ComponentStyles> = {
  spendingAnalysis: analysis,
  incomeAnalysis: analysis,
  cashAnalysis: {
    income: '#1A365D',
    spent: '#E53E3E',
    remaining: '#A0AEC0',
    ...table('month', { Header: ['#4A5568', '#FFFFFF'], ...rows('#dbdde1') }),
    ...table('income', { Header: ['#1A365D', '#FFFFFF'], ...rows('#d1d7df') }),
    ...table('spent', { Header: ['#C53030', '#FFFFFF'], ...rows('#fad8d8') }),
    ...table('remaining', { Header: ['#A0AEC0', '#000000'], ...rows('#eceff2') }),
  },
  netWorthSummary: {
    assetsBoundary1: '#00441b',
    assetsBoundary2: '#4daf62',
    liabilitiesBoundary1: '#67000d',
    liabilitiesBoundary2: '#ef4533',
    ...table('assets', { Header: ['#2F855A', '#FFFFFF'], ...rows('#EDF2F7'), Footer: ['#2D3748', '#FFFFFF'] }),
    ...table('liabilities', { Header: ['#9B2C2C', '#FFFFFF'], ...rows('#EDF2F7'), Footer: ['#2D3748', '#FFFFFF'] }),
    ...table('netWorth', { Header: ['#000000', '#FFFFFF'], Footer: ['#EDF2F7', '#000000'] }),
  },
  goals: { retirement: 'goldenrod', savings: 'lightblue', remaining: '#bdbdbd' },
  budget: { expense: '#03427a', income: '#0a8566', remaining: '#bdbdbd' },
  postedTransactionAmount: { credit: '#347D00', debit: 'palette.common.black' },
  approvalStatusText: {
    pending: 'palette.callToAction.main',
    approved: '#2f6f12',
    rejected: 'palette.error.main',
    cancelled: 'palette.grey.dark',
    expired: 'palette.grey.dark',
    other: 'palette.default.contrastText',
  },
  crypto: { bitcoin: '#f7931a', historyChart: 'palette.callToAction.main' },
};
