/*
 * Greets the user by name and time of day, followed by the profile switcher. The names come from
 * the primary profile in the store and fill the placeholders of a translated text. Until a profile
 * is there, the switcher is drawn alone.
 */
import { useSelector } from 'react-redux';
import { escapeHtml, headerTexts } from '@/core/l10n';
import { getPrimaryProfile } from '@/core/session';
import { mediaQueries } from '@/core/theme';
import { ProfileSwitcher } from '@/ui-kit/header/ProfileSwitcher';
import { cx, makeStyles } from '@/ui-kit/style';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { getTimeOfDayGreeting } from './getTimeOfDayGreeting';

const useStyles = makeStyles((theme) => ({
  greeting: {
    display: 'block',
    fontWeight: theme.typography.fontWeightLight,
    fontSize: theme.pxToRem(48),
    lineHeight: 1.25,
    [mediaQueries.xl.max]: { fontSize: theme.pxToRem(40) },
    [mediaQueries.lg.max]: { fontSize: theme.pxToRem(32) },
    [mediaQueries.md.max]: { fontSize: theme.pxToRem(24) },
  },
}));

export function WelcomeBackUser() {
  const classes = useStyles();
  const profile = useSelector(getPrimaryProfile);
  const { firstName = '', middleName, lastName = '', loginId = '' } = profile ?? {};
  const names = {
    greeting: getTimeOfDayGreeting(),
    userName: firstName,
    firstName,
    middleName: middleName ?? '',
    lastName,
    loginId,
  };
  // The finished text is rendered as HTML, so without this step an angle bracket or ampersand in a
  // name would be read as markup.
  const escaped = Object.fromEntries(Object.entries(names).map(([name, value]) => [name, escapeHtml(value)]));
  return (
    <>
      {profile && (
        <HtmlL10n tag="div" className={cx('welcome-back-user', classes.greeting)} l10n={headerTexts.welcomeBack(escaped)} />
      )}
      <ProfileSwitcher />
    </>
  );
}
