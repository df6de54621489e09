import type { AppTheme } from '@/core/theme';

/** The edge in the accent's colour, which follows the corners and moves nothing. */
export const accentEdge = (accent: string) => `inset 4px 0 ${accent}`;

/** The coloured edge of whatever can be pressed. On a touch screen it would stay after the tap. */
export const accentOnHover = (accent: string, { shadows }: AppTheme) => ({
  cursor: 'pointer',
  transition: 'box-shadow 100ms',
  '@media (hover: hover)': { '&:hover': { boxShadow: `${accentEdge(accent)}, ${shadows.md}` } },
});
