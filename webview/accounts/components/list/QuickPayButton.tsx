import type { Account } from '@/api/accounts';
import { rememberPlace } from '@/core/drawer';
import { mediaQueries } from '@/core/theme';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { cx, makeStyles } from '@/ui-kit/style';
import { accountsListTexts } from '../../accountTexts';

const useStyles = makeStyles(({ pxToRem }) => ({
  button: {
    position: 'relative',
    minHeight: pxToRem(32),
    marginTop: pxToRem(6),
    padding: '0 1.25rem',
    boxShadow: 'none',
    fontSize: pxToRem(15),
    // The button is smaller than a thumb, the place to press is not.
    '&::after': { content: '""', position: 'absolute', inset: pxToRem(-6) },
    // With a mouse it takes the place of the line below the amount while the card is pointed at.
    [`${mediaQueries.md.min} and (hover: hover)`]: {
      position: 'absolute',
      top: pxToRem(24),
      right: 0,
      minHeight: pxToRem(28),
      margin: 0,
      '.account-item:not(:hover) &:not(:focus-visible):not([aria-busy])': { opacity: 0 },
    },
  },
}));

/** Stands inside the card's link, which its press must not follow. */
export function QuickPayButton({ account }: { account: Account }) {
  const classes = useStyles();
  const [isLoading, run] = useSingleRun();

  const pay = async () => {
    const isWanted = rememberPlace();
    const { startQuickPay } = await import('./startQuickPay');
    await startQuickPay(account, isWanted);
  };
  return (
    <AsyncButton
      color="callToAction"
      className={cx('quick-pay-btn', classes.button)}
      isLoading={isLoading}
      aria-label={accountsListTexts.payAriaLabel(account.nickname || account.name)}
      onClick={(event) => {
        event.preventDefault();
        event.stopPropagation();
        run(pay);
      }}
    >
      {accountsListTexts.pay()}
    </AsyncButton>
  );
}
