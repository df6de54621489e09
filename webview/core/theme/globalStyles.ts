import { mediaQueries } from './breakpoints';
import { getComponentStyles } from './componentStyles';
import { createTheme } from './createTheme';
import { fillDefaults } from './records';
import { toastStyles } from './toastStyles';
import type { AppTheme, PlatformTheme } from './types';
import { pxToRem } from './units';

const groupWords = {
  primary: 'primary',
  secondary: 'secondary',
  callToAction: 'cta',
  default: 'default',
  error: 'error',
  grey: 'grey',
} as const;

/** `velto-cta-color` and its kin, which screens put on icons and texts. */
function paletteClasses({ palette, typography }: AppTheme): Record<string, any> {
  const rules: Record<string, any> = { '.velto-base-font': { fontFamily: typography.fontFamily } };
  for (const [group, word] of Object.entries(groupWords)) {
    const { main, contrastText } = palette[group as keyof typeof groupWords];
    rules[`.velto-${word}-color`] = { color: main };
    rules[`.velto-${word}-color-background`] = { backgroundColor: main };
    rules[`.velto-${word}-color-border`] = { borderColor: main };
    if (contrastText) rules[`.velto-${word}-text-color`] = { color: contrastText };
  }
  return rules;
}

/** The bar at the top of the page while requests run. */
function progressBar(theme: AppTheme): Record<string, any> {
  const { barColor } = getComponentStyles('nprogress', theme);
  return {
    '#nprogress': { pointerEvents: 'none' },
    '#nprogress .bar': {
      position: 'fixed',
      zIndex: theme.zIndex.tooltip,
      top: 0,
      left: 0,
      width: '100%',
      height: 3,
      background: barColor,
      transformOrigin: 'left',
    },
  };
}

export function baseGlobalStyles(record: PlatformTheme): Record<string, any> {
  const theme = createTheme(record);
  const { typography } = theme;
  const smooth = { height: '100%', WebkitFontSmoothing: 'antialiased', MozOsxFontSmoothing: 'grayscale' };
  return {
    // The system's text size on iOS; elsewhere the name is unknown and the browser's own size holds.
    html: { fontSize: '1rem', font: '-apple-system-body', ...smooth },
    body: {
      ...smooth,
      fontFamily: typography.fontFamily,
      // Figures of one width, so that amounts below each other can be compared.
      fontVariantNumeric: 'tabular-nums',
      fontSize: typeof typography.body1.fontSize === 'number' ? pxToRem(typography.body1.fontSize) : typography.body1.fontSize,
    },
    ...progressBar(theme),
    ...toastStyles(theme),
    ...paletteClasses(theme),
  };
}

/** What is pressed rather than typed into. Named one by one: a rule for everything would cost a new look at the whole page. */
const pressed = 'a, button, summary, [tabindex], [type="checkbox"], [type="radio"], [type="button"], [type="submit"]';

/** The page-wide styles that follow from a theme. */
export function globalStyles(record: PlatformTheme): Record<string, any> {
  const theme = createTheme(record);
  const { palette, typography } = theme;
  const { focusOutlineColor } = getComponentStyles('body', theme);
  return fillDefaults(
    {
      body: { backgroundColor: palette.default.main, color: palette.default.contrastText },
      'pre, code, kbd, samp': { fontFamily: 'inherit', fontSize: 'inherit' },
      '.slide-open': { overflow: 'hidden' },
      '#root': { display: 'flex', flexDirection: 'column', minHeight: '100%' },
      'button:focus, button:focus:active, :focus, :focus:active': { outline: `${focusOutlineColor} auto 3px` },
      // Who goes back by keyboard finds the focus below the headers that stay at the top.
      ':is(a, button, input, select, textarea, [tabindex="0"]):not(.sticky *, [role="dialog"] *)': {
        scrollMarginTop: 'calc(var(--covered-top, 4.5rem) + 0.5rem)',
      },
      // A pointer needs no mark on what it has just pressed.
      [`.click-focus :is(${pressed}):focus`]: { outline: 'none' },
      '.click-focus .toggle input:focus': { outline: 'none', boxShadow: 'none' },
      'b, strong': { fontWeight: typography.fontWeightBold },
      'a, .velto-link-style': { color: palette.callToAction.main, textDecoration: 'underline' },
      'a:hover, .velto-link-style:hover': { color: palette.callToAction.main, fontWeight: typography.fontWeightBold },
      [mediaQueries.md.max]: {
        '[class*="route__"] #nprogress .bar, .route__pre-auth-login #nprogress .bar': { top: 0 },
      },
    },
    baseGlobalStyles(theme),
  );
}
