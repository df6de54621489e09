/*
 * Builds the classes of a page header that has two looks: one for phones, and one from the `md`
 * breakpoint up, where the title is hidden and the whole header may be too. The phone look is the
 * base, and the wider media query paints over it.
 */
import { buttonOutset, fadeColor, getColorVariantStyles, mediaQueries } from '@/core/theme';
import { makeStyles } from '@/ui-kit/style';

interface PageHeaderLook {
  color: string;
  /**
   * Keeps `color` on phones too; otherwise they get the default variant of `pageHeader`.
   */
  keepColor: boolean;
  /**
   * When false, the header is not displayed from `md` up.
   */
  desktop: boolean;
}

export const usePageHeaderStyles = makeStyles((theme, { color, keepColor, desktop }: PageHeaderLook) => {
  const colored = getColorVariantStyles('pageHeader', theme, { color });
  // Called without a colour, so a header with a colour of its own shows it only from `md` up.
  const phone = keepColor ? colored : getColorVariantStyles('pageHeader', theme);
  // The bottom line is the text colour at half strength, so it follows whichever variant is
  // painted.
  const paint = ({ backgroundColor, textColor }: typeof colored) => ({
    backgroundColor,
    color: textColor,
    borderBottom: `1px solid ${fadeColor(textColor, 0.5)}`,
  });
  return {
    root: {
      zIndex: theme.zIndex.pageHeader,
      display: 'flex',
      minHeight: 70,
      ...paint(phone),
      '& button': { fontWeight: theme.typography.fontWeightRegular },
      [mediaQueries.md.max]: {
        '& button': { minWidth: 20, '&, &:hover': { color: phone.textColor } },
        '& .page-header-back-text, & .page-header-children:not(.kept), & .page-header-back-container:empty': { display: 'none' },
      },
      [mediaQueries.md.min]: {
        display: desktop ? 'flex' : 'none',
        minHeight: 60,
        ...paint(colored),
        '& button': { '&, &:hover': { color: colored.textColor } },
        '& .page-header-title': { display: 'none' },
      },
    },
    container: { display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: `min(${theme.spacing(2)}, 2.2vw)` },
    // The arrow stands at the edge of the content, its place to press reaches beyond.
    back: { minWidth: 44, marginLeft: -10, padding: 10 },
    title: { flex: '1 1 0', minWidth: 0, padding: theme.spacing(2, 0), overflowWrap: 'break-word', lineHeight: 1.25 },
    children: {
      display: 'flex',
      alignItems: 'center',
      gap: theme.spacing(2),
      // The last sign or word stands at the edge of the content.
      '& > .icon-button:last-child': { marginRight: -8 },
      '& > button.text:last-child:not(.icon-button)': { marginRight: buttonOutset },
    },
  };
});
