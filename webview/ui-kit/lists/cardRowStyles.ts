import { sideRoom } from '@/core/theme';
import type { AppTheme } from '@/core/theme';

/** Rows that stand as one card: a round badge, a name with details below it, and figures that the caller adds. */
export function cardRowStyles({ palette, pxToRem, shadows, spacing, typography }: AppTheme) {
  return {
    item: { boxShadow: shadows.sm, '&:not(:last-child)': { borderBottom: `1px solid ${palette.grey.light}` } },
    card: { borderRadius: 'inherit', boxShadow: 'none' },
    link: {
      transition: 'box-shadow 100ms',
      '@media (hover: hover)': {
        '&:hover': { backgroundColor: palette.default.main, boxShadow: `inset 4px 0 ${palette.callToAction.main}` },
      },
    },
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
