/*
 * Describes the look of two banks as plain data and serves the one that the sandbox controls have
 * chosen. Most colors in the overrides are paths into the palette, such as palette.primary.main,
 * so the same chart settings take on the colors of whichever theme they stand in. Only the two
 * chart shades are handed in as fixed values, because the palettes have no place for them.
 */
import type { ComponentStyles, PlatformTheme } from '../../webview/core/theme/types';
import { defineArea } from '../area';
import { controlOf } from '../controlState';

/**
 * Each name yields four entries, its header and first row with a background and a text color:
 * "table" gives tableHeaderBackground, tableHeaderText, tableRow1Background and tableRow1Text.
 * Several names in one call simply give four entries each, so cashAnalysis gets sixteen from its
 * four tables.
 */
const tableColors = (...names: string[]): ComponentStyles =>
  Object.fromEntries(
    names.flatMap((name) => [
      [`${name}HeaderBackground`, 'palette.primary.main'],
      [`${name}HeaderText`, 'palette.primary.contrastText'],
      [`${name}Row1Background`, 'palette.primary.light'],
      [`${name}Row1Text`, 'palette.common.black'],
    ]),
  );

/** All charts of a bank in one family of colors: shades of its own, and quiet ones for what is owed or left. */
function charts(shade: string, quiet: string): PlatformTheme['overrides'] {
  // Spending and income share this one object, so a change made to it later would show in both.
  // Each call of charts builds a new one, which keeps the two themes apart.
  const analysis = { chartBoundary1: 'palette.primary.dark', chartBoundary2: shade, ...tableColors('table') };
  // The shade marks the second boundary of a chart, what was spent in the cash analysis and the
  // crypto history. The quiet color stands for what remains in goals, budget and cash analysis,
  // while liabilities take their greys from the palette. A theme can spread this result and add
  // overrides of its own beside it, as orchard does for headers, tabs and notifications.
  return {
    goals: { savings: 'palette.callToAction.main', retirement: 'palette.secondary.main', remaining: quiet },
    budget: { expense: 'palette.callToAction.main', income: 'palette.primary.main', remaining: quiet },
    spendingAnalysis: analysis,
    incomeAnalysis: analysis,
    cashAnalysis: {
      income: 'palette.primary.main',
      spent: shade,
      remaining: quiet,
      ...tableColors('monthTable', 'incomeTable', 'spentTable', 'remainingTable'),
    },
    netWorthSummary: {
      assetsBoundary1: 'palette.primary.dark',
      assetsBoundary2: shade,
      liabilitiesBoundary1: 'palette.grey.dark',
      liabilitiesBoundary2: 'palette.grey.main',
      ...tableColors('assetsTable', 'liabilitiesTable', 'netWorthTable'),
    },
    crypto: { historyChart: shade },
  };
}

/** Quorvan's own look: the calm of a harbour. */
const harbour: PlatformTheme = {
  palette: {
    primary: { main: '#0d4257', contrastText: '#ffffff', light: '#e3eef2', dark: '#082c3b' },
    secondary: { main: '#8f4a14', contrastText: '#ffffff', light: '#f8ede2', dark: '#66340d' },
    callToAction: { main: '#0a6879', contrastText: '#ffffff', light: '#e0f1f4', dark: '#074b58' },
    default: { main: '#f3f6f7', contrastText: '#17303c', light: '#ffffff', dark: '#dde6e9' },
    error: { main: '#b3261e', contrastText: '#ffffff', light: '#fcecea', dark: '#8f1d17' },
    grey: { main: '#5c6c75', contrastText: '#ffffff', light: '#dde5e8', dark: '#42525b' },
    common: { black: '#17303c', white: '#ffffff' },
  },
  typography: {
    fontFamily: 'Roboto, "Segoe UI", "Helvetica Neue", Arial, sans-serif',
    fontWeightLight: 400,
    fontWeightRegular: 400,
    fontWeightBold: 700,
  },
  overrides: charts('#4f95a3', '#b4c6cc'),
  config: { common: { showAvatars: true } },
  images: {
    logo: '/assets/quorvan-logo.svg',
    altLogo: '/assets/quorvan-logo-white.svg',
    smallLogo: '/assets/quorvan-mark.svg',
    newAccountBadge: '/assets/new-account.svg',
    p2p: '/assets/pay-people.svg',
    cryptoSignUpIncentive: '/assets/bitcoin-welcome.svg',
    login: '/assets/quorvan-harbour.svg',
    accountBanner: '/assets/quorvan-harbour.svg',
  },
};

/** Another bank's: warm, with serifs, round fields and coloured headers. Nothing of Quorvan may show through. */
const orchard: PlatformTheme = {
  palette: {
    primary: { main: '#551d47', contrastText: '#fbf6ec', light: '#f4e7f0', dark: '#3b1231' },
    secondary: { main: '#3f5f1e', contrastText: '#ffffff', light: '#edf3e4', dark: '#2b4313' },
    callToAction: { main: '#9c3d10', contrastText: '#ffffff', light: '#fbe9de', dark: '#74290a' },
    default: { main: '#fbf6ec', contrastText: '#33211a', light: '#ffffff', dark: '#efe5d3' },
    error: { main: '#a81238', contrastText: '#ffffff', light: '#fce8ed', dark: '#7f0c29' },
    grey: { main: '#75645a', contrastText: '#ffffff', light: '#eae0d2', dark: '#57483f' },
    common: { black: '#33211a', white: '#ffffff' },
  },
  typography: {
    fontFamily: 'Georgia, "Times New Roman", serif',
    h1: { fontSize: 34, mobileFontSize: 28 },
    h2: { fontSize: 26, mobileFontSize: 22 },
    body1: { fontSize: 17, mobileFontSize: 17 },
    button: { fontSize: 17 },
    input: { fontSize: 17, borderRadius: 22 },
  },
  overrides: {
    ...charts('#b9855f', '#d6c7b3'),
    pageHeaderDefault: { backgroundColor: 'palette.primary.main', textColor: 'palette.primary.contrastText' },
    sectionHeaderDefault: { backgroundColor: 'palette.default.dark' },
    tabsDefault: { uppercase: true },
    successNotification: { backgroundColor: 'palette.secondary.main', textColor: 'palette.secondary.contrastText', borderColor: '' },
  },
  images: {
    logo: '/assets/alder-logo.svg',
    altLogo: '/assets/alder-logo-white.svg',
    smallLogo: '/assets/alder-mark.svg',
    login: '/assets/alder-orchard.svg',
    accountBanner: '/assets/alder-orchard.svg',
  },
};

/**
 * The keys are the names by which a theme is chosen, so renaming one means changing the controls
 * as well. The two need not fill the same fields: orchard has no config, no font weights and fewer
 * images than harbour, while harbour sets no sizes for headings. Whoever reads a theme has to cope
 * with such gaps.
 */
export const themes: Record<string, PlatformTheme> = { harbour, orchard };

/**
 * The theme is looked up on each request, so a switch in the controls shows with the next one. The
 * route is open because the sign-in page has to wear the bank's look as well.
 */
export default defineArea({
  open: ['/v4/themes/WEB'],
  routes: { 'GET /v4/themes/WEB': ({ world }) => themes[controlOf(world).theme] },
});
