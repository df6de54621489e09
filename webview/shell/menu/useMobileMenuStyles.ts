/*
 * Derives the classes of a phone menu list from the theme: full-width rows, indented sub-rows and
 * a chevron that turns inside an expanded row. The component using them must put the plain class
 * names `active` and `expanded` on a row itself, because the nested selectors match those.
 */
import { getComponentStyles } from '@/core/theme';
import { makeStyles } from '@/ui-kit/style';

/** The rows of the phone menu: areas, their pages and the user's own pages. */
export const useMobileMenuStyles = makeStyles((theme) => {
  const { activeBackgroundColor, activeTextColor } = getComponentStyles('sideNavigation', theme);
  const { fontWeightBold, fontWeightRegular } = theme.typography;
  // Spread into the row and used again on hover, so that pointing at a link brings no underline,
  // other colour or other weight.
  const plain = { color: 'inherit', textDecoration: 'none', fontWeight: fontWeightRegular };
  return {
    list: { margin: 0, padding: 0, listStyle: 'none' },
    entry: {
      ...plain,
      'display': 'flex',
      'alignItems': 'center',
      'justifyContent': 'space-between',
      'gap': theme.pxToRem(12),
      'width': '100%',
      'minHeight': theme.pxToRem(52),
      'padding': theme.spacing(2, 4),
      'border': 0,
      'borderBottom': `1px solid ${theme.palette.grey.light}`,
      'background': 'transparent',
      'textAlign': 'left',
      'cursor': 'pointer',
      '&:hover': plain,
      '&.active, &.active:hover': {
        background: activeBackgroundColor,
        color: activeTextColor,
        fontWeight: fontWeightBold,
      },
      '&.expanded': { fontWeight: fontWeightBold },
    },
    subEntry: { paddingLeft: theme.pxToRem(40) },
    chevron: { 'transition': 'transform 0.2s', '.expanded > &': { transform: 'rotate(180deg)' } },
  };
});
