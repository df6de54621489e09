import { emotion } from './emotion';

export const breakpoints = { xl: 1200, lg: 992, md: 768, sm: 320, xs: 0 } as const;

export type Breakpoint = keyof typeof breakpoints;

interface MediaRange {
  min: string;
  max: string;
}

function byBreakpoint(make: (name: Breakpoint) => MediaRange): Record<Breakpoint, MediaRange> {
  return { xl: make('xl'), lg: make('lg'), md: make('md'), sm: make('sm'), xs: make('xs') };
}

/** For media matching in code; `mediaQueries` are the same conditions for style records. */
export const mediaQueryConditions = byBreakpoint((name) => ({
  min: `(min-width: ${breakpoints[name]}px)`,
  // Nothing lies below 0, so the smallest range ends where the next one begins.
  max: `(max-width: ${(name === 'xs' ? breakpoints.sm : breakpoints[name]) - 0.02}px)`,
}));

export const mediaQueries = byBreakpoint((name) => ({
  min: `@media ${mediaQueryConditions[name].min}`,
  max: `@media ${mediaQueryConditions[name].max}`,
}));

export const { sm, md, lg } = mediaQueries;

/** In a lower window, as at a zoom of 400 %, what sticks would leave no room to read. */
export const roomToStickCondition = '(min-height: 25rem)';
export const roomToStick = `@media ${roomToStickCondition}`;

export const hideBelowMd = { [md.max]: { display: 'none !important' } };

export const hideBelowMdClass = emotion.css(hideBelowMd);

export const zIndices = {
  navigation: 1000,
  buttonMenu: 1001,
  pageHeader: 1010,
  desktopHeader: 1020,
  mobileHeader: 1030,
  drawer: 1040,
  notifications: 1050,
  sideNav: 1060,
  tooltip: 1070,
  dropdown: 1070,
} as const;
