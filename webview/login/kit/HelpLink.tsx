import { getCompanyAttribute, isEnabled } from '@/core/settings';
import { Link } from '@/ui-kit/buttons/Link';
import { cx, makeStyles } from '@/ui-kit/style';

/** The self-service pages that a sign-in step leads to. */
export const HelpLinkType = {
  ForgotUsername: 'forgot-username',
  ForgotPassword: 'forgot-password',
  SelfEnrollment: 'self-enrollment',
} as const;
export type HelpLinkType = (typeof HelpLinkType)[keyof typeof HelpLinkType];

const settingParts: Record<HelpLinkType, string> = {
  [HelpLinkType.ForgotUsername]: 'loginid.lookup',
  [HelpLinkType.ForgotPassword]: 'passwordReset',
  [HelpLinkType.SelfEnrollment]: 'selfenrollment',
};

const useStyles = makeStyles((theme) => ({
  paragraph: { margin: 0, fontSize: theme.pxToRem(14) },
  // As high as a thumb wants it.
  link: { display: 'inline-flex', alignItems: 'center', minHeight: '2.75rem', color: theme.palette.grey.dark },
}));

/** A page of this very application opens in place; the rest of the web in a window of its own. */
function placeOf(address: string): string {
  const { host, pathname, hash } = new URL(address, window.location.href);
  const isHere = host === window.location.host && pathname === window.location.pathname && hash.length > 1;
  return isHere ? `/${hash.slice(1).replace(/^\//, '')}` : address;
}

export interface HelpLinkProps {
  type: HelpLinkType;
  linkText: string;
  className?: string;
}

export function HelpLink({ type, linkText, className }: HelpLinkProps) {
  const classes = useStyles();
  const part = settingParts[type];
  const address = getCompanyAttribute(`consumerAuthentication.${part}.launchPage.url`) ?? '';
  if (!isEnabled(`consumerAuthentication.${part}.enabled`) || !address.startsWith('https')) return null;
  return (
    <p className={cx('help-link-container', classes.paragraph, className)}>
      <Link to={placeOf(address)} className={cx(`${part}-link`, classes.link)}>
        {linkText}
      </Link>
    </p>
  );
}
