/*
 * Lays out the manage page of an account: setting switches, service buttons, attributes and the
 * button that removes the account. Each section appears only when it has something to show and,
 * but for the last, brings its own divider, so an empty one leaves no stray line. What appears is
 * worked out from the account, and a changed setting goes up through updateAccount.
 */
import { useMemo } from 'react';
import { AccountSource, type Account, type AccountAttribute } from '@/api/accounts';
import { mediaQueries } from '@/core/theme';
import { Divider } from '@/ui-kit/layout/Divider';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { cx, styleClass } from '@/ui-kit/style';
import { AccountAttributesList } from '../details/AccountAttributesList';
import { DeleteAccountButton } from '../details/DeleteAccountButton';
import { AccountActionButton } from './AccountActionButton';
import { accountActions } from './accountActions';
import { accountSettings } from './accountSettings';
import { AccountSettingToggle } from './AccountSettingToggle';
import { PortalRedirects } from './PortalRedirects';

/** Few accounts come from other banks. */
const RemoveAggregatedAccountButton = lazyPage(
  async () => ({ default: (await import('./RemoveAggregatedAccountButton')).RemoveAggregatedAccountButton }),
  null,
);

export interface ManageAccountProps {
  account: Account;
  attributes: AccountAttribute[];
  updateAccount(account: Account): void;
}

/**
 * A minimum of 0 lets columns shrink below the width of their content, so a long title can't widen
 * its column: a count of 3 gives three equal tracks.
 */
const columns = (count: number) => ({ gridTemplateColumns: `repeat(${count}, minmax(0, 1fr))` });

/**
 * Below the md width no columns are set, and the grid stacks the buttons. The xl rule has to
 * follow the md rule, because a wide screen matches both and the later one wins.
 */
const actionsClass = styleClass({
  display: 'grid',
  gap: '1rem',
  padding: 0,
  [mediaQueries.md.min]: columns(3),
  [mediaQueries.xl.min]: columns(4),
});

export function ManageAccountSections({ account, attributes, updateAccount }: ManageAccountProps) {
  // Working out the actions calls the extensions' hooks, so it is repeated only when the account
  // object changes.
  const actions = useMemo(() => accountActions(account), [account]);
  const settings = accountSettings(account);
  // Decides on the removal before the capability does: such an account gets the aggregated button
  // even without allowDelete, and other accounts need allowDelete to get a button at all.
  const isAggregated = account.source === AccountSource.Mx;
  return (
    <>
      {settings.length > 0 && (
        <>
          {settings.map((setting) => (
            <AccountSettingToggle key={setting.action} {...setting} account={account} updateAccount={updateAccount} />
          ))}
          <Divider className="my-3" />
        </>
      )}
      {actions.length > 0 && (
        <>
          <PortalRedirects account={account} />
          <div className={cx('standard-actions col-12', actionsClass)}>
            {actions.map((action) => (
              <AccountActionButton key={`${action.position} ${action.href}`} {...action} />
            ))}
          </div>
          <Divider className="my-3" />
        </>
      )}
      {attributes.length > 0 && (
        <>
          <AccountAttributesList account={account} attributes={attributes} />
          <Divider className="my-3" />
        </>
      )}
      {(isAggregated || account.capabilities?.allowDelete) && (
        <div className="row">
          <div className="col-12 col-md-4">
            {isAggregated ? <RemoveAggregatedAccountButton account={account} /> : <DeleteAccountButton account={account} />}
          </div>
        </div>
      )}
    </>
  );
}
