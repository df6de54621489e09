import { mediaQueries, type AppTheme } from '@/core/theme';

/**
 * The coloured edge of whatever can be pressed: it grows to the right, so that the
 * content keeps its width. On a touch screen it would stay after the tap.
 */
export const accentOnHover = (accent: string, { shadows }: AppTheme) => ({
  cursor: 'pointer',
  transition: 'border 100ms, margin 100ms, box-shadow 100ms',
  '@media (hover: hover)': {
    '&:hover': {
      borderLeft: `6px solid ${accent}`,
      boxShadow: shadows.md,
      [mediaQueries.md.min]: { marginRight: -6 },
    },
  },
});
