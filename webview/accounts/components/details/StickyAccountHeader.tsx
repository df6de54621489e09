/*
 * Renders the full account header in the page's flow and, next to it, a fixed bar that slides in
 * from above the window. The scroll hook says whether the bar is wanted and where its top edge
 * belongs; the transition state decides whether it is mounted, and the styles turn that state into
 * position and opacity. The bar stays mounted in each state but 'exited', which gives it time to
 * slide out after it is no longer wanted.
 */
import type { Account } from '@/api/accounts';
import { roomToStick, zIndices } from '@/core/theme';
import { triggerStickyUpdate } from '@/ui-kit/hooks/triggerStickyUpdate';
import { Container } from '@/ui-kit/layout/Container';
import { motionDuration, useTransitionState } from '@/ui-kit/layout/useTransitionState';
import { cx, makePropsStyles } from '@/ui-kit/style';
import { AccountDetailsHeader } from './AccountDetailsHeader';
import { MiniAccountDetails } from './MiniAccountDetails';
import { useScrolledBar } from './useScrolledBar';

interface StickyAccountHeaderProps {
  account: Account;
  updateAccount(account: Account): void;
}

const MOTION_MS = 200;
/**
 * The negative of the bar's minimum height, so that at 60 pixels it sits just above the window's
 * upper edge.
 */
const HIDDEN_TOP = -60;

const useStyles = makePropsStyles<{ top: number; isShown: boolean }>()(({ theme, top, isShown }) => ({
  bar: {
    position: 'fixed',
    zIndex: zIndices.navigation - 1,
    top: isShown ? top : HIDDEN_TOP,
    left: 0,
    right: 0,
    display: 'none',
    [roomToStick]: { display: 'flex' },
    alignItems: 'center',
    minHeight: 60,
    padding: theme.spacing(2, 0),
    backgroundColor: theme.palette.common.white,
    boxShadow: theme.shadows.sm,
    opacity: isShown ? 1 : 0,
    transition: `top ${motionDuration(MOTION_MS)}ms ease-in-out, opacity ${motionDuration(MOTION_MS)}ms ease-in-out`,
  },
}));

/** The account's header, and a slim bar in its place once it has scrolled away. */
export function StickyAccountHeader({ account, updateAccount }: StickyAccountHeaderProps) {
  const { shown, topOffset } = useScrolledBar();
  const state = useTransitionState(shown, MOTION_MS, {
    // The bar then begins to move: what sticks below it finds its place once it stands.
    onFinished: () => setTimeout(triggerStickyUpdate, motionDuration(MOTION_MS)),
  });
  // In the other mounted states the bar is at -60 with opacity 0, so the CSS transition has a
  // place to start from and to go back to.
  const classes = useStyles({ top: topOffset, isShown: state === 'entered' });
  return (
    <>
      <AccountDetailsHeader account={account} updateAccount={updateAccount} />
      {state !== 'exited' && (
        <div aria-hidden={!shown} className={cx('mini-account-details', classes.bar)}>
          <Container>
            <MiniAccountDetails account={account} />
          </Container>
        </div>
      )}
    </>
  );
}
