/*
 * Builds the classes of an accordion: its frame, header panel, title, actions, icon and details.
 * Many rules hang on plain class names such as `connected`, `expanded`, `accordion-panel` and
 * `velto-collapse`, so the markup must carry those beside the generated ones, or corners, lines
 * and the turned icon are lost.
 */
import { boxCorner, sideRoom } from '@/core/theme';
import { makeStyles } from '@/ui-kit/style';

/**
 * Connected accordions join into one box by giving up the corners where they meet: of three, the
 * first panel keeps its top corners, the middle one none, the last its bottom ones until it is
 * expanded. The `spacing` parameter only sets the gap between the children of the details;
 * `theme.spacing` is the function that turns it into a length.
 */
export const useAccordionStyles = makeStyles((theme, { spacing }: { spacing: number }) => {
  const { palette, shadows } = theme;
  // Shared by the line under a connected panel and the one above its details, so both look alike.
  const line = `1px solid ${palette.grey.light}`;
  return {
    root: {
      marginBottom: theme.spacing(3),
      '&.connected': {
        marginBottom: 0,
        '&:not(:first-child) > .accordion-panel': { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
        '&:not(:last-child) > .accordion-panel': {
          borderBottom: line,
          borderBottomLeftRadius: 0,
          borderBottomRightRadius: 0,
        },
        '& > .velto-collapse > .accordion-details': { background: palette.default.main, borderTop: line },
        '&:not(:last-child) > .velto-collapse > .accordion-details': { borderRadius: 0 },
      },
    },
    panel: {
      display: 'flex',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: theme.spacing(2),
      minHeight: 44,
      padding: `${theme.spacing(2)} ${sideRoom}`,
      borderRadius: boxCorner,
      backgroundColor: palette.common.white,
      boxShadow: shadows.sm,
      color: palette.common.black,
      '&.expanded': { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
      // A box inside a box needs no edge of its own.
      '.card .connected > &': { paddingLeft: 0, paddingRight: 0, boxShadow: 'none' },
      // The first row below an open header goes on where that ends.
      '.accordion-details .connected > &': { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
    },
    title: { flex: '1 1 0', minWidth: 0, overflowWrap: 'anywhere' },
    actions: { display: 'flex', alignItems: 'center', gap: theme.spacing(2) },
    icon: {
      display: 'inline-flex',
      transition: 'transform 200ms',
      '.expanded > .actions > &': { transform: 'rotate(180deg)' },
    },
    details: {
      borderBottomLeftRadius: boxCorner,
      borderBottomRightRadius: boxCorner,
      background: palette.grey.light,
      '& > :not(:last-child)': { marginBottom: theme.spacing(spacing) },
      '& .card, & .list-item': { boxShadow: 'none' },
    },
  };
});
