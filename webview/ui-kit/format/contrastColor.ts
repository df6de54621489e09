import { fadeColor } from '@/core/theme/colors';
import { getPaletteColor } from '@/core/theme/componentStyles';
import type { AppTheme } from '@/core/theme/types';

/** The text colour on the named palette colour, thinned out. */
export const contrastColor = (theme: AppTheme, name = 'default', opacity = 0.5): string =>
  fadeColor(getPaletteColor(theme, name || 'default').contrastText, opacity);
