import { makeStyles, useComponentStyles } from '@/ui-kit/style';

interface LookValues {
  look: ReturnType<typeof useComponentStyles>;
  valid: boolean;
  round: boolean;
}

const useClasses = makeStyles(({ pxToRem, spacing, typography }, { look, valid, round }: LookValues) => ({
  root: {
    color: look.textColor,
    '&.disabled': { color: look.disabled?.textColor },
    // In large text a long word would push the page aside.
    '& label': {
      overflowWrap: 'anywhere',
      display: 'flex',
      alignItems: 'center',
      gap: pxToRem(10),
      minHeight: pxToRem(44),
      margin: 0,
      // Keeps a label of several lines apart from the next one.
      padding: spacing(1, 0),
      cursor: 'pointer',
    },
    '&.disabled label': { cursor: 'not-allowed' },
  },
  icon: {
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'center',
    width: pxToRem(16),
    height: pxToRem(16),
    border: `1px solid ${valid ? look.borderColor : look.errorColor}`,
    // A theme with very round fields would make a radio button of a checkbox.
    borderRadius: round ? '50%' : Math.min(typography.input.borderRadius, 4),
    color: look.checked?.iconColor,
    backgroundColor: look.backgroundColor,
  },
  checked: { backgroundColor: look.checked?.backgroundColor, borderColor: look.checked?.borderColor },
  disabled: { backgroundColor: look.disabled?.backgroundColor, borderColor: look.disabled?.borderColor },
  disabledMark: { color: look.disabled?.textColor },
}));

/** What checkboxes and radio buttons have in common, from the theme's entry for each. */
export function useChoiceLook(component: 'checkbox' | 'radio', props: { color?: string; valid: boolean }) {
  const look = useComponentStyles(component, props);
  return useClasses({ look, valid: props.valid, round: component === 'radio' });
}
