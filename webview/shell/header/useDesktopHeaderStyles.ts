/*
 * Supplies the styles that the wide header and the header without menus share, with colours taken
 * from the theme's header settings.
 */
import { getComponentStyles } from '@/core/theme';
import { makeStyles } from '@/ui-kit/style';

/**
 * The z-index rises above the notifications while anything inside the header has
 * aria-expanded="true". The logo's box takes the free width of the row, which pushes the other
 * entries to the right.
 */
export const useDesktopHeaderStyles = makeStyles((theme) => {
  const { backgroundColor, textColor, borderColor } = getComponentStyles('header', theme);
  return {
    header: {
      'position': 'relative',
      'zIndex': theme.zIndex.desktopHeader,
      // An open menu lies above the messages, one of which may ask to choose in it again.
      '&:has([aria-expanded="true"])': { zIndex: theme.zIndex.notifications + 1 },
      'background': backgroundColor,
      'color': textColor,
      'boxShadow': `0 1px ${borderColor}`,
    },
    row: {
      display: 'flex',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      alignItems: 'center',
      gap: theme.pxToRem(12),
      maxWidth: theme.pxToRem(1200),
      minHeight: theme.pxToRem(72),
      margin: '0 auto',
      padding: theme.spacing(2, 3),
    },
    logo: { flex: '1 1 0', minWidth: theme.pxToRem(120) },
  };
});
