/*
 * Turns theme values into the class names of a month picker: a button with controls laid over it,
 * and columns of options to choose from. The hook reads the datepicker's colours and the body's
 * focus colour at each render and hands both to the style factory, which cannot look them up by
 * itself.
 */
import { makeStyles, useComponentStyles, useComponentTheme } from '@/ui-kit/style';

interface LookValues {
  calendar: ReturnType<typeof useComponentStyles>;
  focusColor: string;
}

/** Two months side by side on a phone. */
const narrow = '@container (max-width: 15rem)';

/**
 * `narrow` measures the nearest container, so it takes effect only inside `frame`. The controls
 * let presses through to the button beneath, while their own buttons take presses back. They must
 * directly follow the `clearable` button, or the sibling rule fails. `chosen` names its hover
 * state as well, so that hovering does not bring back the plain option's colours.
 */
const useClasses = makeStyles(({ pxToRem, typography }, { calendar, focusColor }: LookValues) => ({
  frame: { containerType: 'inline-size' },
  button: {
    paddingRight: '2.75rem',
    overflow: 'hidden',
    whiteSpace: 'nowrap',
    textOverflow: 'ellipsis',
    textAlign: 'left',
    cursor: 'pointer',
    '&.clearable': { paddingRight: '5.5rem', [narrow]: { paddingRight: '2.75rem', fontSize: '0.875rem', lineHeight: 1.2, whiteSpace: 'normal' } },
  },
  controls: {
    position: 'absolute',
    top: 0,
    right: pxToRem(12),
    height: '100%',
    display: 'flex',
    alignItems: 'center',
    gap: pxToRem(4),
    pointerEvents: 'none',
    '& button': { pointerEvents: 'auto' },
    '.clearable + &': { [narrow]: { 'right': 0, '& > svg': { display: 'none' } } },
  },
  header: { padding: pxToRem(8), textAlign: 'center' },
  columns: { display: 'flex' },
  column: { flex: '1 1 0', display: 'flex', flexDirection: 'column', alignItems: 'center', '& [role]': { width: '100%' } },
  option: {
    position: 'relative',
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'center',
    height: pxToRem(44),
    margin: 0,
    borderRadius: typography.input.borderRadius,
    cursor: 'pointer',
    '&:hover': { color: calendar.hover?.textColor, backgroundColor: calendar.hover?.backgroundColor },
    '&:has(:focus-visible)': { outline: `2px solid ${focusColor}`, outlineOffset: -2 },
  },
  chosen: {
    '&, &:hover': {
      color: calendar.selected?.textColor,
      backgroundColor: calendar.selected?.backgroundColor,
      fontWeight: typography.fontWeightBold,
    },
  },
  // Out of sight but still in reach of the arrow keys.
  hidden: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', clipPath: 'inset(50%)', pointerEvents: 'none' },
  radio: { position: 'absolute', inset: 0, width: '100%', height: '100%', margin: 0, opacity: 0, cursor: 'pointer' },
}));

export function useMonthPickerStyles() {
  const { focusOutlineColor } = useComponentTheme('body');
  return useClasses({ calendar: useComponentStyles('datepicker'), focusColor: focusOutlineColor });
}
