/*
 * Builds the page grid and utility classes once, as a record from selectors to CSS rules. Three
 * generators run with an infix for each breakpoint that needs them, and a list written by hand
 * adds the rest. Order matters: the fixed rules come first, then the classes for every width, then
 * the media queries from sm to xl, so that of equally strong rules the later one wins.
 */
import { breakpoints, mediaQueries } from './breakpoints';
import { pxToRem } from './units';

type Rules = Record<string, Record<string, string | number>>;

/**
 * Lets a utility class win over component styles, whatever their order or weight. Columns and
 * offsets do without it.
 */
const important = (value: string) => `${value} !important`;
const displays = ['none', 'block', 'inline', 'inline-block', 'flex'];
// The steps of the utility classes: mt-0 to mt-5.
const steps = [0, 4, 8, 16, 24, 48];
/**
 * The letter goes into the class name, the ends onto the CSS property. The empty letter has one
 * empty end, which leaves plain "margin" or "padding".
 */
const sides: Record<string, string[]> = {
  '': [''],
  t: ['Top'],
  r: ['Right'],
  b: ['Bottom'],
  l: ['Left'],
  x: ['Left', 'Right'],
  y: ['Top', 'Bottom'],
};

/** The infix is "" for every width, "md-" from that breakpoint on. */
function columnClasses(infix: string): Rules {
  // Undoes the full width that ".row > *" gives each child. Both selectors weigh the same, so this
  // works only because the fixed rules come earlier.
  const rules: Rules = { [`.col-${infix}auto`]: { flex: '0 0 auto', width: 'auto' } };
  for (let columns = 1; columns <= 12; columns += 1) {
    // Three columns make 25%, four about 33.33%. The gutter padding lies inside this width thanks
    // to the border-box sizing in resetStyles; otherwise twelve columns would overflow the row.
    const width = `${(columns / 12) * 100}%`;
    rules[`.col-${infix}${columns}`] = { flex: `0 0 ${width}`, maxWidth: width };
  }
  // Offset 0 lets a wider breakpoint take back an offset: offset-2 with offset-md-0.
  for (let columns = 0; columns <= 4; columns += 1) {
    rules[`.offset-${infix}${columns}`] = { marginLeft: `${(columns / 12) * 100}%` };
  }
  return rules;
}

/**
 * "d-none d-md-block" hides an element below md and shows it from there on: both rules are
 * important, and the media query stands later.
 */
const displayClasses = (infix: string): Rules =>
  Object.fromEntries(displays.map((display) => [`.d-${infix}${display}`, { display: important(display) }]));

function spacingClasses(infix: string): Rules {
  const rules: Rules = {};
  const add = (letter: string, property: string, name: string | number, value: string) => {
    for (const [side, ends] of Object.entries(sides)) {
      // For the side "x" and the property "margin" this sets marginLeft and marginRight; with the
      // infix "md-" and step 3 the class is mx-md-3.
      const ruled = Object.fromEntries(ends.map((end) => [property + end, important(value)]));
      rules[`.${letter}${side}-${infix}${name}`] = ruled;
    }
  };
  // The position in the list is the number in the class name, so mt-3 means 16 pixels, converted
  // by pxToRem. Inserting a step in the middle would change the meaning of all later classes.
  steps.forEach((pixels, step) => {
    add('m', 'margin', step, pxToRem(pixels));
    add('p', 'padding', step, pxToRem(pixels));
  });
  // Margins only, as CSS knows no automatic padding.
  add('m', 'margin', 'auto', 'auto');
  return rules;
}

/** For screen readers only. */
export const hiddenFromSight = {
  position: 'absolute',
  width: 1,
  height: 1,
  margin: -1,
  padding: 0,
  border: 0,
  overflow: 'hidden',
  clip: 'rect(0, 0, 0, 0)',
  whiteSpace: 'nowrap',
} as const;

// Large text keeps its room on a small screen.
const gutter = `min(${pxToRem(12)}, 3.4vw)`;

/**
 * A row's negative margins cancel the container's side padding, and its children add the same
 * gutter again, so nested rows stay aligned. The no-gutters rules weigh the same as the row rules
 * and must stay below them.
 */
const fixed: Rules = {
  '.container': { width: '100%', maxWidth: pxToRem(breakpoints.xl), margin: '0 auto', paddingLeft: gutter, paddingRight: gutter },
  '.row': { display: 'flex', flexWrap: 'wrap', marginLeft: `calc(-1 * ${gutter})`, marginRight: `calc(-1 * ${gutter})` },
  '.row > *': { width: '100%', minWidth: 0, paddingLeft: gutter, paddingRight: gutter },
  '.no-gutters': { marginLeft: 0, marginRight: 0 },
  '.no-gutters > *': { paddingLeft: 0, paddingRight: 0 },
  '.col': { flex: '1 0 0', maxWidth: '100%' },
  '.flex-column': { flexDirection: important('column') },
  '.flex-row': { flexDirection: important('row') },
  '.flex-wrap': { flexWrap: important('wrap') },
  '.flex-grow-1': { flexGrow: important('1') },
  '.flex-shrink-0': { flexShrink: important('0') },
  '.justify-content-start': { justifyContent: important('flex-start') },
  '.justify-content-center': { justifyContent: important('center') },
  '.justify-content-end': { justifyContent: important('flex-end') },
  '.justify-content-between': { justifyContent: important('space-between') },
  '.align-items-start': { alignItems: important('flex-start') },
  '.align-items-center': { alignItems: important('center') },
  '.align-items-end': { alignItems: important('flex-end') },
  '.align-items-baseline': { alignItems: important('baseline') },
  '.align-self-center': { alignSelf: important('center') },
  '.text-left': { textAlign: important('left') },
  '.text-center': { textAlign: important('center') },
  '.text-right': { textAlign: important('right') },
  '.text-nowrap': { whiteSpace: important('nowrap') },
  '.text-truncate': { overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap' },
  '.text-uppercase': { textTransform: important('uppercase') },
  '.font-weight-bold': { fontWeight: important('bold') },
  '.w-100': { width: important('100%') },
  '.h-100': { height: important('100%') },
  '.position-relative': { position: important('relative') },
  '.overflow-hidden': { overflow: important('hidden') },
  '.img-fluid': { maxWidth: '100%', height: 'auto' },
  '.hidden': { display: important('none') },
  '.visually-hidden, .sr-only': hiddenFromSight,
};

/** The 12-column page grid and the utility classes of screens and extensions. */
export const gridStyles: Record<string, any> = {
  ...fixed,
  ...columnClasses(''),
  ...displayClasses(''),
  ...spacingClasses(''),
  [mediaQueries.sm.min]: columnClasses('sm-'),
  [mediaQueries.md.min]: { ...columnClasses('md-'), ...displayClasses('md-'), ...spacingClasses('md-') },
  [mediaQueries.lg.min]: { ...columnClasses('lg-'), ...displayClasses('lg-') },
  [mediaQueries.xl.min]: columnClasses('xl-'),
};
