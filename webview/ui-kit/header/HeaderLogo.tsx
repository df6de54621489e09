/*
 * Shows the theme's logo as a link whose address comes from the `site.url` setting. The theme
 * supplies both pictures, and `altLogo` chooses between them. The same title is the link's tooltip
 * and the picture's alternative text.
 */
import { isMobileApp } from '@/core/bridge';
import { isWebAddress, useSystemSetting } from '@/core/browser';
import { hasTranslations, headerTexts, L10nBundle } from '@/core/l10n';
import { makeStyles, useAppTheme } from '@/ui-kit/style';

const useStyles = makeStyles((theme) => ({
  logo: { 'position': 'relative', 'width': 200, 'maxWidth': '100%', 'height': theme.pxToRem(48), '& a': { display: 'block', height: '100%' } },
  image: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    maxWidth: 200,
    height: '100%',
    maxHeight: '6.25rem',
    objectFit: 'contain',
    objectPosition: 'left center',
  },
}));

/** The bank's logo, which leads to its public site. */
export function HeaderLogo({ altLogo = false }: { altLogo?: boolean }) {
  const classes = useStyles();
  const { images } = useAppTheme();
  // May be unset, which the check of the address below allows for.
  const siteUrl = useSystemSetting<string>('site.url');
  // The sign-in shows its frame before the texts have arrived.
  const title = hasTranslations(L10nBundle.Default) ? headerTexts.logoTitle() : '';
  // Without an address React leaves out `href`, and an anchor without one can't be followed or
  // reached by Tab: so in the native app, and for a setting that is empty or no web address.
  const address = !isMobileApp() && siteUrl && isWebAddress(siteUrl) ? siteUrl : undefined;
  return (
    <div className={`logo ${classes.logo}`}>
      <a className="logo-link" href={address} title={title}>
        <img
          className={`main-logo ${classes.image}`}
          src={altLogo ? images.altLogo : images.logo}
          alt={title}
          fetchPriority="high"
        />
      </a>
    </div>
  );
}
