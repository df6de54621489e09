/*
 * Builds the classes of the wide menu from three parts of the theme: the header gives the lines
 * around the second row, and each row has its own part for colours. The links of both rows start
 * from the same base and the same underline, then override what differs. Spread order matters,
 * since a later key wins.
 */
import { getComponentStyles, mediaQueries } from '@/core/theme';
import { makeStyles } from '@/ui-kit/style';

export const useMainNavigationStyles = makeStyles((theme) => {
  const header = getComponentStyles('header', theme);
  const main = getComponentStyles('navigation', theme);
  const sub = getComponentStyles('subNavigation', theme);
  const { fontWeightBold, fontWeightRegular } = theme.typography;
  /** A bar below the text, inside the link, where it cannot move the row. */
  const underline = (color: string, bottom: number) => ({
    '&::after': {
      content: '""',
      position: 'absolute',
      bottom,
      left: 'var(--side, 1rem)',
      width: 0,
      height: 2,
      background: color,
      transition: 'width 0.3s',
    },
    '&.active::after, &:hover::after': { width: 'calc(100% - 2 * var(--side, 1rem))' },
  });
  // The relative position is what the underline is placed against. A second '&:hover' key replaces
  // the first one whole instead of merging with it, which is why subTitle spreads this hover block
  // again before it sets its colour.
  const link = {
    'position': 'relative',
    'display': 'flex',
    'alignItems': 'center',
    'color': 'inherit',
    'textDecoration': 'none',
    'fontWeight': fontWeightRegular,
    '&:hover': { color: 'inherit', textDecoration: 'none', fontWeight: fontWeightRegular },
  };
  // Two heights come in pairs and have to change together, or the page jumps when the items
  // arrive: loader with title, subLoader with subTitle. On narrower screens title sets --side for
  // both padding and underline: a link 120px wide with sides of 10px gets a bar of 100px.
  return {
    navigation: {
      position: 'relative',
      zIndex: theme.zIndex.navigation,
      background: main.backgroundColor,
      color: main.textColor,
    },
    row: {
      display: 'flex',
      flexWrap: 'wrap',
      maxWidth: theme.pxToRem(1200),
      margin: '0 auto',
      padding: 0,
      listStyle: 'none',
    },
    // Its rows begin above what stands below them.
    titles: { [mediaQueries.lg.max]: { paddingLeft: '0.375rem' } },
    // One row, as high as the items that take its place.
    loader: {
      'flexWrap': 'nowrap',
      'alignItems': 'center',
      'justifyContent': 'center',
      'minHeight': theme.pxToRem(56),
      '& span, & svg': { minWidth: 0 },
    },
    title: {
      ...link,
      ...underline(main.activeUnderline || 'transparent', 8),
      'minHeight': theme.pxToRem(56),
      // Closer together, a usual menu keeps to one row on tablets.
      [mediaQueries.lg.max]: { '--side': '0.625rem', '&&': { padding: '1rem var(--side) !important' } },
      '&.active, &.active:hover': { color: main.activeColor, fontWeight: fontWeightBold },
    },
    subNavigation: {
      borderTop: `1px solid ${header.borderColor}`,
      borderBottom: `1px solid ${header.borderColor}`,
      background: sub.backgroundColor,
      color: sub.textColor,
    },
    subLoader: { height: theme.pxToRem(44) },
    subTitle: {
      ...link,
      ...underline(sub.activeColor, 0),
      'height': theme.pxToRem(44),
      '&:hover': { ...link['&:hover'], color: sub.activeTextColor },
      '&.active, &.active:hover': { color: sub.activeTextColor, fontWeight: fontWeightBold },
    },
  };
});
