import { fadeColor, shadeColor, type AppTheme } from '@/core/theme';

/** Rules for a pointer that hovers: on a touch screen they would stay after the tap. */
const interaction = (hover: object, active: object) => ({
  '@media (hover: hover)': { '&:not(:disabled):hover': hover },
  '&:not(:disabled):active': active,
});

export const paintContained = (background: string, text: string) => ({
  background,
  borderColor: shadeColor(background),
  color: text,
  ...interaction({ background: shadeColor(background) }, { background: shadeColor(background, 0.2), boxShadow: 'none' }),
});

export const paintOutlined = (color: string) => ({
  boxShadow: 'none',
  borderColor: color,
  color,
  ...interaction({ borderColor: shadeColor(color), background: fadeColor(color) }, { background: fadeColor(color, 0.16) }),
});

/** A white box like the cards around it, without the weight of an outline. */
export const paintRaised = (color: string, { palette: { common }, shadows }: AppTheme) => ({
  background: common.white,
  boxShadow: shadows.sm,
  color,
  ...interaction({ background: shadeColor(common.white, 0.04) }, { background: shadeColor(common.white, 0.08), boxShadow: 'none' }),
});

export const paintText = (color: string) => ({
  boxShadow: 'none',
  color,
  '&:disabled': { borderColor: 'transparent' },
  ...interaction({ background: fadeColor(color) }, { background: fadeColor(color, 0.16) }),
});
