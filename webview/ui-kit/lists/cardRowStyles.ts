/*
 * Builds style rules from the theme for rows that look like a single card. The outer item carries
 * the shadow and the dividing line, while the card inside gives up its own shadow and takes over
 * the item's corners. The side room is both the gap between a row's parts and its padding, so the
 * two change together. The badge must not shrink, or a long name would squeeze its circle into an
 * oval.
 */
import { sideRoom } from '@/core/theme';
import type { AppTheme } from '@/core/theme';
import { accentOnHover } from '@/ui-kit/layout/accentOnHover';

/** Rows that stand as one card: a round badge, a name with details below it, and figures that the caller adds. */
export function cardRowStyles(theme: AppTheme) {
  const { palette, pxToRem, shadows, spacing, typography } = theme;
  return {
    item: {
      'boxShadow': shadows.sm,
      '&:not(:last-child)': { borderBottom: `1px solid ${palette.grey.light}` },
      '&& > .card-link': { borderRadius: 'inherit' },
    },
    card: { borderRadius: 'inherit', boxShadow: 'none' },
    link: accentOnHover(palette.callToAction.main, theme),
    badge: {
      display: 'inline-flex',
      alignItems: 'center',
      justifyContent: 'center',
      flexShrink: 0,
      width: pxToRem(40),
      height: pxToRem(40),
      borderRadius: '50%',
      backgroundColor: palette.primary.light,
      color: palette.primary.main,
      fontSize: pxToRem(14),
      fontWeight: typography.fontWeightBold,
      letterSpacing: '0.02em',
    },
    row: {
      display: 'flex',
      alignItems: 'center',
      gap: sideRoom,
      minHeight: pxToRem(72),
      padding: `${spacing(2)} ${sideRoom}`,
    },
    name: { display: 'block', fontWeight: typography.fontWeightBold, lineHeight: 1.35 },
    detail: { display: 'block', color: palette.grey.dark, fontSize: pxToRem(14), lineHeight: 1.4 },
  };
}
