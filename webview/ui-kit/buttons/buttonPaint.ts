import { fadeColor, shadeColor } from '@/core/theme';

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

export const paintText = (color: string) => ({
  boxShadow: 'none',
  color,
  '&:disabled': { borderColor: 'transparent' },
  ...interaction({ background: fadeColor(color) }, { background: fadeColor(color, 0.16) }),
});
