import { breakpoints, mediaQueries } from './breakpoints';
import { pxToRem, spacing } from './units';

const colorsOf = (component: string) =>
  Object.fromEntries(
    ['Default', 'Primary', 'CallToAction'].map((variant) => [
      variant === 'CallToAction' ? 'callToAction' : variant.toLowerCase(),
      {
        color: `${component}${variant}.textColor`,
        backgroundColor: `${component}${variant}.backgroundColor`,
        borderColor: `${component}${variant}.borderColor`,
      },
    ]),
  );

/** Base styles and variants of the kit's container, avatar and tag; colours are paths in the theme's `colors`. */
export const themeComponentOverrides = {
  Container: {
    defaultProps: { variant: 'responsive' },
    variants: {
      responsive: {
        width: '100%',
        // In line with the logo and the menu, on tablets, too.
        [mediaQueries.md.min]: { maxWidth: pxToRem(breakpoints.xl) },
      },
      full: { width: '100%', maxWidth: '100%' },
    },
  },
  TarnAvatar: {
    defaultProps: { variant: 'default' },
    baseStyle: {
      width: pxToRem(40),
      height: pxToRem(40),
      fontSize: pxToRem(16),
      display: 'flex',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: '50%',
      overflow: 'hidden',
      userSelect: 'none',
    },
    variants: colorsOf('avatar'),
  },
  Tag: {
    defaultProps: { size: '', variant: 'default' },
    baseStyle: {
      container: {
        padding: spacing(1, 2),
        whiteSpace: 'nowrap',
        border: '1px solid',
        borderRadius: 8,
        fontSize: 'subtext',
        minHeight: pxToRem(30),
      },
      label: { lineHeight: 1.5 },
    },
    variants: colorsOf('tag'),
  },
};

/** Fixed colours that no bank's theme changes. */
export const labColors = { primary: '#03427A', error: '#DB2828', defaultText: '#595959' } as const;
