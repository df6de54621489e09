/*
 * Builds the class names for the calendar from the theme helpers and the `datepicker` look, which
 * is resolved for the given colour. Text, hover, disabled and selected colours come from that
 * look, while sizes are mostly set here.
 */
import { makeStyles, useComponentStyles } from '@/ui-kit/style';

/**
 * `nav` lies across the top of `root` and lets presses through, and its buttons take them back
 * with `pointerEvents: 'auto'`. Months share a row as long as each can have 17rem, else they wrap;
 * `min(100%, …)` keeps one from outgrowing a narrower box. `selected` repeats the hover selector
 * so that its colours win over the hover colours of `day_button`.
 */
const useClasses = makeStyles(({ pxToRem, typography }, look: ReturnType<typeof useComponentStyles>) => ({
  root: { position: 'relative', color: look.textColor, '& table': { width: '100%', borderCollapse: 'collapse', tableLayout: 'fixed' } },
  months: { display: 'flex', flexWrap: 'wrap', gap: pxToRem(16), '& > :not(nav)': { flex: '1 1 0', minWidth: 'min(100%, 17rem)' } },
  nav: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    display: 'flex',
    justifyContent: 'space-between',
    pointerEvents: 'none',
    '& button': {
      display: 'flex',
      alignItems: 'center',
      justifyContent: 'center',
      width: 44,
      height: pxToRem(44),
      padding: 0,
      border: 0,
      background: 'none',
      color: 'inherit',
      cursor: 'pointer',
      pointerEvents: 'auto',
    },
    // At the end of the range the arrow is gone from sight but keeps the focus it may have.
    '& button[aria-disabled="true"]': { opacity: 0, cursor: 'default' },
    '& svg': { fill: 'currentColor' },
  },
  weekday: { padding: pxToRem(4), fontSize: pxToRem(13), fontWeight: typography.fontWeightRegular },
  day: { padding: 0, textAlign: 'center' },
  day_button: {
    width: '100%',
    maxWidth: pxToRem(44),
    height: pxToRem(42),
    padding: 0,
    border: 0,
    borderRadius: '50%',
    background: 'none',
    font: 'inherit',
    color: 'inherit',
    cursor: 'pointer',
    '&:hover:not([disabled], [aria-disabled])': {
      color: look.hover?.textColor,
      backgroundColor: look.hover?.backgroundColor,
    },
    '&:disabled, &[aria-disabled]': { color: look.disabled?.textColor, cursor: 'default' },
  },
  selected: {
    '& button, & button:hover:not([disabled])': {
      color: look.selected?.textColor,
      backgroundColor: look.selected?.backgroundColor,
    },
  },
  today: { fontWeight: typography.fontWeightBold },
}));

/** Class names by the calendar's own part names. */
export const useCalendarStyles = (color?: string) => useClasses(useComponentStyles('datepicker', { color }));
