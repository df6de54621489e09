import { host } from '../host-contract';

/** Nobody should type a tax number into a page without a name on it. The native app has a header of its own. */
export function BankHeader() {
  const { headerTexts, isMobileBuild, styleClass, useAppTheme, useComponentTheme, mediaQueries } = host;
  const { images } = useAppTheme();
  const { backgroundColor, borderColor } = useComponentTheme('header');
  if (isMobileBuild()) return null;
  const bar = styleClass({
    'display': 'flex',
    'justifyContent': 'center',
    'padding': '1.125rem 1.5rem',
    backgroundColor,
    'boxShadow': `0 1px 3px 0 ${borderColor}`,
    '& img': { height: '3rem', maxWidth: 200, objectFit: 'contain' },
    [mediaQueries.md.min]: { justifyContent: 'flex-start' },
  });
  return (
    <header className={`login-header ${bar}`}>
      <img src={images.logo} alt={headerTexts.logoTitle()} />
    </header>
  );
}
