/*
 * Tells the customer that an account was added when the address carries the accountAdded
 * parameter. The parameter and the screen width together choose the form: a toast raised from an
 * effect on phones, a banner in the page elsewhere. Both forms take their words from the same two
 * texts.
 */
import { Check } from 'lucide-react';
import { useEffect } from 'react';
import { useQueryParam } from '@/core/browser';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { notifySuccess } from '@/ui-kit/notifications';
import { cx, keyframes, makeStyles } from '@/ui-kit/style';
import { accountFormTexts } from '../../accountTexts';

const useStyles = makeStyles(({ palette, spacing, typography }) => ({
  banner: {
    marginBottom: spacing(3),
    padding: spacing(2, 3),
    borderRight: `4px solid ${palette.callToAction.main}`,
    backgroundColor: palette.callToAction.light,
    textAlign: 'right',
    '@media (prefers-reduced-motion: no-preference)': {
      animation: `${keyframes({ from: { opacity: 0, transform: 'translateX(3rem)' } })} 400ms ease-out`,
    },
  },
  more: { display: 'flex', alignItems: 'center', justifyContent: 'flex-end', gap: spacing(1), fontWeight: typography.fontWeightBold },
}));

/** Confirms a new account to whoever arrives with the flag in the address. */
export function AccountAddedBanner() {
  const classes = useStyles();
  const isAdded = Boolean(useQueryParam('accountAdded'));
  const isMobile = useIsMobile();
  // Without the parameter this stays false on phones too, so the effect below leaves at once.
  const showsToast = isAdded && isMobile;

  // It depends on the boolean alone, so further renders with the same value do not raise the toast
  // again.
  useEffect(() => {
    if (!showsToast) return;
    const message = [accountFormTexts.completedText(), accountFormTexts.completedSubtext()];
    notifySuccess({ id: 'account-added', message });
  }, [showsToast]);

  // The hooks have to run on each render, so this return must stay below them.
  if (!isAdded || isMobile) return null;
  return (
    <div className={cx('account-added', classes.banner)} role="status">
      {accountFormTexts.completedText()}
      <div className={classes.more}>
        <Check size="1.25rem" aria-hidden />
        {accountFormTexts.completedSubtext()}
      </div>
    </div>
  );
}
