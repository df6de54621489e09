/*
 * Lists the security settings that can be changed, each as a section of one card. Settings decide
 * which sections appear, and for the last one a permission from the store counts as well. Those
 * switched off are dropped before drawing, so they leave no empty section or border behind.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { hasPermission, isEnabled } from '@/core/settings';
import { Card } from '@/ui-kit/layout/Card';
import { makeStyles } from '@/ui-kit/style';
import { MfaSection } from '../mfa/MfaSection';
import { PasswordSection } from '../security/PasswordSection';
import { SecurityQuestionsSection } from '../security/SecurityQuestionsSection';
import { UsernameSection } from '../security/UsernameSection';
import { ProfileTab } from './profileTab';
import { ProfileTabFooter } from './ProfileTabFooter';

/**
 * The last child of a section loses its margin, so that the padding alone sets the space above the
 * border. The last section has no border.
 */
const useStyles = makeStyles(({ palette, spacing }) => ({
  section: {
    'padding': spacing(3, 4),
    '& > :last-child': { marginBottom: 0 },
    '&:not(:last-child)': { borderBottom: `0.5px solid ${palette.grey.light}` },
  },
}));

export default function SecurityTab() {
  const classes = useStyles();
  const allowUpdate = isEnabled('settings.security.allow.mfa.change');
  // Read through a selector, so a change of permissions in the store draws the tab again. Either
  // of the two flags is enough for the MFA section, which receives both.
  const allowReset = useSelector((state: RootState) => hasPermission('user.security.reset-mfa.update', state));
  // A disabled entry is false and is filtered out. Each id serves both as React key and as the id
  // of the element on the page, so it must be unique.
  const sections = [
    isEnabled('settings.security.allow.loginId.change') && { id: 'username-change', content: <UsernameSection /> },
    isEnabled('settings.security.allow.password.change') && { id: 'password-change', content: <PasswordSection /> },
    isEnabled('settings.security.allow.securityQuestions.change') && {
      id: 'questions-change',
      content: <SecurityQuestionsSection />,
    },
    (allowUpdate || allowReset) && { id: 'mfa-change', content: <MfaSection {...{ allowUpdate, allowReset }} /> },
  ].filter((section) => section !== false);
  return (
    <div className="security-container">
      <Card noGutters>
        {sections.map(({ id, content }) => (
          <section key={id} id={id} className={classes.section}>
            {content}
          </section>
        ))}
      </Card>
      <ProfileTabFooter tab={ProfileTab.Security} />
    </div>
  );
}
