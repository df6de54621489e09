/*
 * Supplies the classes for drop-down menus and for the rows inside them. The look of the menu box
 * comes from the theme alone, while rows and section titles also take the colours that
 * `useOptionStyles` looks up for a select. State is not passed in: the markup has to set the
 * classes `open`, `grouped`, `selected` and `highlighted`, and `aria-disabled` on the row.
 */
import { hiddenFromSight, zIndices } from '@/core/theme';
import type { ComponentStyles } from '@/core/theme/types';
import { makeStyles, useComponentStyles } from '@/ui-kit/style';

/** Looks shared by every menu that drops down from a control. */
export const useMenuStyles = makeStyles((theme) => ({
  menu: {
    width: '100%',
    maxHeight: '40vh',
    margin: 0,
    padding: theme.spacing(1, 0),
    overflowY: 'auto',
    listStyle: 'none',
    backgroundColor: theme.palette.background.paper,
    border: `1px solid ${theme.palette.grey.light}`,
    borderRadius: theme.typography.input.borderRadius,
    boxShadow: theme.shadows.md,
    zIndex: zIndices.dropdown,
    outline: 'none',
    // Hidden, never removed: assistive technology follows the ids.
    '&:not(.open)': { visibility: 'hidden', opacity: 0, pointerEvents: 'none' },
    transition: 'opacity 100ms',
  },
  status: hiddenFromSight,
}));

/**
 * The state rules weigh the same in CSS, so their order decides: a row both selected and
 * highlighted takes the highlight's text colour, and the disabled colour comes last.
 */
const useClasses = makeStyles((theme, { look }: { look: ComponentStyles }) => ({
  option: {
    display: 'flex',
    alignItems: 'center',
    minHeight: theme.pxToRem(44),
    padding: theme.spacing(2, 3),
    color: look.textColor,
    cursor: 'pointer',
    overflowWrap: 'anywhere',
    '&.grouped': { paddingLeft: theme.pxToRem(32) },
    '&.selected': { fontWeight: theme.typography.fontWeightBold, color: look.selected?.backgroundColor },
    '&.highlighted': { backgroundColor: look.hover?.backgroundColor, color: look.hover?.textColor },
    '&[aria-disabled="true"]': { color: look.disabled?.textColor, cursor: 'not-allowed' },
  },
  section: {
    padding: theme.spacing(2, 3, 1),
    color: look.textColor,
    fontWeight: theme.typography.fontWeightBold,
    fontSize: theme.pxToRem(14),
  },
}));

export function useOptionStyles(color?: string) {
  return useClasses({ look: useComponentStyles('select', { color }) });
}
