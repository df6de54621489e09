/*
 * Draws the accounts with their tools and notices, in one column on phones and in two on wider
 * screens. The store holds the list and the state of its last read; the page starts that read when
 * it appears, unless one was made ahead, and reads again after money has moved or the options have
 * changed something. The tools and the disclaimer load on their own, each behind its own Suspense,
 * so the list never waits for their code.
 */
import { lazy, Suspense, useEffect, type ComponentType, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { Account } from '@/api/accounts';
import { useAction } from '@/core/actions';
import { useMoneyMoved } from '@/core/orders';
import { mediaQueries } from '@/core/theme';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { belowUnknown } from '@/ui-kit/layout/unsettled';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { cx, styleClass } from '@/ui-kit/style';
import { InsightBanner, InsightBannerType } from '@/ui-kit/widgets/InsightBanner';
import { OutdatedNotice } from '@/ui-kit/widgets/OutdatedNotice';
import { accountCommonTexts, accountsListTexts } from './accountTexts';
import { AccountsHeader } from './components/header/AccountsHeader';
import { AccountAddedBanner } from './components/list/AccountAddedBanner';
import { AccountsList } from './components/list/AccountsList';
import { AccountsListSkeleton } from './components/list/AccountsListSkeleton';
import { AccountsUnavailable } from './components/list/AccountsUnavailable';
import { AccountOptions } from './components/options/AccountOptions';
import type { AccountToolsProps } from './components/widgets/AccountTools';
import { accountsActions } from './state/accountsActions';
import { takeReadAhead } from './state/readAhead';
import { accountsSelectors } from './state/selectors';
import { useAccountSync } from './useAccountSync';

/** The accounts come first; without the tools, which a lost connection may keep away, the page works all the same. */
const accountTools = import('./components/widgets/AccountTools').catch(() => ({ default: (): ReactNode => null }));
/**
 * Hands over the import that began with this module, so the download is under way before the first
 * render, and the places that show the tools share it.
 */
const AccountTools = lazy<ComponentType<AccountToolsProps>>(() => accountTools);

/**
 * Unlike the tools, this import starts at the first render of the component, which happens only
 * once there are accounts. If it fails, a component that draws nothing takes its place, so no
 * error reaches the page.
 */
const CryptoDisclaimer = lazy<ComponentType<{ accounts: Account[] }>>(() =>
  import('./components/list/CryptoDisclaimer').catch(() => ({ default: (): ReactNode => null })),
);

/** Where the gathered tools will be: the accounts below must not move under the thumb. */
const reserved = styleClass({ height: '4rem', ...belowUnknown('*') });

/**
 * Keeps a full screen's height free in the right column while the tools load there; the lower
 * placeholder is for phones.
 */
const reservedBeside = styleClass({ height: '100vh' });

/** Its first title stands beside the page’s own. */
const tools = styleClass({ [mediaQueries.md.min]: { '&&': { paddingTop: '1.75rem' } } });

/** The first page after signing in: every account with its balance. */
export default function AccountsDashboard() {
  const isMobile = useIsMobile();
  // A failed read doesn't exclude accounts: both can be set when an earlier list is still there,
  // and the page tells the two cases apart below.
  const { accounts, isUnavailable, failure } = useSelector(accountsSelectors.getAccountsState);
  const fetchAccounts = useAction(accountsActions.getAccounts);
  const rereadAccounts = useAction(accountsActions.rereadAccounts);
  useEffect(() => {
    // When a read made ahead can be taken over, the page sends none of its own. The call stands in
    // an effect because it takes something and so must not run during a render.
    if (!takeReadAhead()) fetchAccounts();
  }, [fetchAccounts]);
  useAccountSync();
  // Later reads go through rereadAccounts, here and in the account options, while the first read
  // and the retry buttons use fetchAccounts.
  useMoneyMoved(rereadAccounts);

  // Accounts and isUnavailable together choose what the list's place shows: accounts alone give
  // the list, accounts with a failed read the list under a notice, a failed read alone the error
  // with a retry, and neither the skeleton. On phones the tools appear twice, "above" at once and
  // "below" only with accounts; wider screens have them once, "beside". The right column is drawn
  // in both cases and merely hidden on phones.
  return (
    <div className="accounts-dashboard">
      <AccountsHeader />
      <SplitLayout>
        <SplitLayout.LeftColumn className="accounts-list">
          {isMobile && (
            <Suspense fallback={<div className={reserved} />}>
              <AccountTools place="above" />
            </Suspense>
          )}
          <PageHeading
            text={accountCommonTexts.heading()}
            showOnMobile
            showDivider={false}
            hasTopPadding={!isMobile}
            leftPadding={0}
            rightPadding={0}
          >
            <AccountOptions onAccountsChange={rereadAccounts} />
          </PageHeading>
          <div className="account-added-container">
            <AccountAddedBanner />
          </div>
          {accounts && isUnavailable && (
            <OutdatedNotice text={accountsListTexts.outdated()} error={failure} className="accounts-outdated" onRetry={fetchAccounts} />
          )}
          {accounts && (
            <AccountsList
              accounts={accounts}
              banner={<InsightBanner type={InsightBannerType.billboard} priority={2} />}
            />
          )}
          {!accounts && (isUnavailable ? <AccountsUnavailable error={failure} onRetry={fetchAccounts} /> : <AccountsListSkeleton />)}
          {isMobile && accounts && (
            <Suspense>
              <AccountTools place="below" />
            </Suspense>
          )}
          {accounts && (
            <Suspense>
              <CryptoDisclaimer accounts={accounts} />
            </Suspense>
          )}
        </SplitLayout.LeftColumn>
        {/* Phones have it, too, out of sight: the bank's extensions put what they bring behind it. */}
        <SplitLayout.RightColumn className={cx('account-widgets', isMobile ? 'd-none' : tools)}>
          {/* There from the start, so that what an extension appends stands below the tools, however late they come. */}
          <div>
            {!isMobile && (
              <Suspense fallback={<div className={reservedBeside} />}>
                <AccountTools place="beside" />
              </Suspense>
            )}
          </div>
        </SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}
