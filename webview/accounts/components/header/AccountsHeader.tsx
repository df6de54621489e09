import { getComponentStyles, mediaQueries, sideRoom, type AppTheme } from '@/core/theme';
import { SystemNotificationBanner } from '@/ui-kit/header/SystemNotificationBanner';
import { unsettled } from '@/ui-kit/layout/unsettled';
import { withMobileOnly } from '@/ui-kit/layout/withMobileOnly';
import { cx, makeStyles } from '@/ui-kit/style';
import { WelcomeBackUser } from './WelcomeBackUser';

const variants = ['1', '2', '3', '4', '5', ''];

/** A bank may give several banners; the first one counts. */
const findBanner = (images: AppTheme['images'], name: string) =>
  variants.map((variant) => images[name + variant]).find(Boolean);

/** The picture under a veil, so that the text on it can be read. */
const underVeil = (image: string | undefined) =>
  ['linear-gradient(rgba(0, 0, 0, 0.25), rgba(0, 0, 0, 0.25))', image && `url(${JSON.stringify(image)})`]
    .filter(Boolean)
    .join(', ');

const useStyles = makeStyles((theme) => {
  const { backgroundColor, textColor } = getComponentStyles('altHeader', theme);
  const desktop = findBanner(theme.images, 'accountBanner');
  return {
    header: {
      // As long as the greeting isn't drawn, nobody knows how many lines the name takes that an extension puts there.
      '&:has(.welcome-back-user > span:only-child) ~ *': unsettled,
      'display': 'flex',
      'alignItems': 'center',
      'justifyContent': 'center',
      'minHeight': 350,
      'padding': `${theme.spacing(2)} ${sideRoom}`,
      backgroundColor,
      'backgroundImage': underVeil(desktop),
      'backgroundSize': 'cover',
      'backgroundPosition': 'center',
      'color': textColor,
      'textAlign': 'center',
      [mediaQueries.xl.max]: { minHeight: 280 },
      [mediaQueries.lg.max]: {
        minHeight: 240,
        backgroundImage: underVeil(findBanner(theme.images, 'accountBannerTablet') ?? desktop),
        backgroundPosition: 'bottom center',
      },
      [mediaQueries.md.max]: {
        minHeight: 160,
        backgroundImage: underVeil(findBanner(theme.images, 'accountBannerMobile') ?? desktop),
        backgroundPosition: 'left center',
      },
      [mediaQueries.sm.max]: { minHeight: 140 },
      // A phone on its side would show little else.
      '@media (max-height: 30em)': { minHeight: 140 },
    },
    content: { display: 'flex', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 16 },
  };
});

/** The head of the accounts page inside the native app. */
export const AccountsHeader = withMobileOnly(() => {
  const classes = useStyles();
  return (
    <>
      <header className={cx('accounts-header', classes.header)}>
        <div className={classes.content}>
          <WelcomeBackUser />
        </div>
      </header>
      <SystemNotificationBanner />
    </>
  );
});
