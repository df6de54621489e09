/*
 * Merges one or more partial records with the built-in values into the theme object that
 * components read. Texts that name a theme path become values first, because the flat colours
 * added afterwards are taken from the merged result.
 */
import { baseTheme } from './baseTheme';
import { breakpoints, zIndices } from './breakpoints';
import { labColors, themeComponentOverrides } from './componentVariants';
import { defaultComponentTheme } from './defaultComponentTheme';
import { fillDefaults, resolveThemeValues } from './records';
import type { AppTheme, PlatformTheme } from './types';
import { pxToRem, spacing } from './units';

const finished = new WeakSet<object>();

const colorGroups = ['tagDefault', 'tagPrimary', 'tagCallToAction', 'avatarDefault', 'avatarPrimary', 'avatarCallToAction'];

/** The theme that components read, from a bank's record; the first record given wins everywhere. */
export function createTheme(...records: (PlatformTheme | undefined)[]): AppTheme {
  const [only] = records;
  // A finished theme given alone comes back as the same object, so repeated calls cost nothing and
  // caches keyed by the theme still match.
  if (records.length === 1 && only && finished.has(only)) return only as AppTheme;

  const merged = fillDefaults(...records, baseTheme, { pxToRem, spacing, zIndex: zIndices }) as AppTheme;
  merged.overrides = resolveThemeValues(merged.overrides, merged);
  // The record's own component defaults win; the built-in ones fill the gaps at every depth.
  merged.defaultComponentTheme = resolveThemeValues(
    fillDefaults(merged.defaultComponentTheme, defaultComponentTheme),
    merged,
  );

  const { palette } = merged;
  // What is already merged stands first, so a record's own breakpoints, components or colours beat
  // these. Within a colour group, overrides beat the defaults: tagPrimary takes an overridden
  // textColor and keeps its default borderColor.
  const theme = fillDefaults(merged, {
    breakpoints: {
      base: `${breakpoints.xs}px`,
      sm: `${breakpoints.sm}px`,
      md: `${breakpoints.md}px`,
      lg: `${breakpoints.lg}px`,
      xl: `${breakpoints.xl}px`,
      '2xl': '1536px',
    },
    components: themeComponentOverrides,
    fontSizes: { subtext: '12px' },
    colors: {
      primary: palette.primary.main,
      primaryContrast: palette.primary.contrastText,
      secondary: palette.callToAction.main,
      secondaryContrast: palette.callToAction.contrastText,
      palette,
      lab: labColors,
      ...Object.fromEntries(
        colorGroups.map((name) => [name, { ...merged.defaultComponentTheme[name], ...merged.overrides[name] }]),
      ),
    },
  }) as AppTheme;
  finished.add(theme);
  return theme;
}
