/*
 * Combines two theme looks into one set of classes: the toggle button follows the input's look,
 * the pop-up the calendar's.
 */
import { boxCorner } from '@/core/theme';
import { makeStyles, useComponentStyles } from '@/ui-kit/style';

interface LookValues {
  calendar: ReturnType<typeof useComponentStyles>;
  input: ReturnType<typeof useComponentStyles>;
}

/**
 * The toggle's width and the input's right padding are both capped at 15vw, so they shrink
 * together on narrow screens; change them as a pair. The pop-up's minimum width yields to the
 * screen: where `pxToRem(16)` comes to 16px, a 320px viewport allows 304px.
 */
const useClasses = makeStyles(({ pxToRem, shadows }, { calendar, input }: LookValues) => ({
  root: { position: 'relative' },
  anchor: { position: 'relative', '& input': { paddingRight: `min(${pxToRem(48)}, 15vw)` } },
  toggle: {
    position: 'absolute',
    top: 0,
    right: 0,
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'center',
    width: `min(${pxToRem(44)}, 15vw)`,
    height: '100%',
    padding: 0,
    border: 0,
    background: 'none',
    color: input.textColor,
    cursor: 'pointer',
    '&:disabled': { color: input.disabled?.textColor, cursor: 'not-allowed' },
  },
  popup: {
    zIndex: 100,
    boxSizing: 'border-box',
    minWidth: `min(calc(100vw - ${pxToRem(16)}), ${pxToRem(328)})`,
    maxWidth: `calc(100vw - ${pxToRem(16)})`,
    padding: pxToRem(8),
    color: calendar.textColor,
    backgroundColor: calendar.backgroundColor,
    border: `1px solid ${calendar.borderColor}`,
    borderRadius: boxCorner,
    boxShadow: shadows.md,
  },
}));

/** Input, toggle button and pop-up of the date and month pickers. */
export function useDatePickerStyles(color?: string) {
  // The same colour goes into both looks, which keeps input and pop-up matched.
  const calendar = useComponentStyles('datepicker', { color });
  return useClasses({ calendar, input: useComponentStyles('input', { color }) });
}
