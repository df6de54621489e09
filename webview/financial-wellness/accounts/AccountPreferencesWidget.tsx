import { useState } from 'react';
import { AccountsApi, type Account } from '@/api/accounts';
import { createApiClient, mayHaveActed, writeFailureMessage } from '@/core/rest';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { formatCurrency } from '@/ui-kit/format';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { wellnessText } from '../financialWellnessTexts';
import { useGoals } from '../goals/GoalsProvider';
import { useFinancialWellnessAccounts } from './FinancialWellnessAccounts';

const accountsApi = createApiClient(AccountsApi);

const SHOWN_ACCOUNTS = 5;

const useStyles = makeStyles((theme) => ({
  row: {
    display: 'grid',
    gridTemplateColumns: 'minmax(0, 1fr) auto',
    alignItems: 'center',
    columnGap: theme.spacing(2),
    overflowWrap: 'anywhere',
  },
  right: { textAlign: 'right', whiteSpace: 'nowrap' },
  toggle: { display: 'flex', alignItems: 'center', justifyContent: 'flex-end', minHeight: 44 },
}));

const AccountPreferencesLoader = () => (
  <div className="accounts-widget-content-loader" aria-busy>
    {[1, 2, 3].map((row) => (
      <div key={row} className="account-content-loader">
        {[1, 2, 3, 4].map((line) => (
          <ContentLoader key={line} width={160} height={14} />
        ))}
        <Divider my={3} />
      </div>
    ))}
  </div>
);

interface AccountRowProps {
  account: Account;
  isBusy: boolean;
  onToggle: (isIncluded: boolean) => void;
}

function AccountRow({ account, isBusy, onToggle }: AccountRowProps) {
  const classes = useStyles();
  const { id, name, nickname, accountNumber, balance, userAccountPreferencesApiDto } = account;
  return (
    <div className="account-preference-details">
      <div className={classes.row}>
        <div>
          <Text as="div" id={`${id}`} className="account-name">
            {nickname || name}
          </Text>
          <Text as="div" size="sm" className="account-number">
            {accountNumber}
          </Text>
        </div>
        <Text className={classes.right}>{formatCurrency(balance)}</Text>
        <Text weight="bold">{wellnessText('accountPreferencesInclude')}</Text>
        <div className={cx('include-in-fw-toggle', classes.toggle)}>
          {isBusy ? (
            <ContentLoader className="account-toggle-loader" width={34} height={18} />
          ) : (
            <Toggle
              className="account-toggle-btn"
              aria-labelledby={`${id}`}
              checked={Boolean(userAccountPreferencesApiDto?.showPlanning)}
              onChange={(event) => onToggle(event.target.checked)}
            />
          )}
        </div>
      </div>
      <Divider my={3} />
    </div>
  );
}

/** Which accounts count. All that follows from them is read again after a change. */
export function AccountPreferencesWidget() {
  const { accounts, isLoading, hasFailed, error, triggerAccountsRefetch } = useFinancialWellnessAccounts();
  const { fetchGoals } = useGoals();
  const [isUpdating, setUpdating] = useState(false);

  const reloadAll = () => {
    triggerAccountsRefetch();
    void fetchGoals();
  };
  const include = async (id: number, showPlanning: boolean) => {
    setUpdating(true);
    try {
      await accountsApi.updateUserAccountPreferences(id, { showPlanning });
      notifySuccess({
        message: wellnessText(showPlanning ? 'accountPreferencesEnabled' : 'accountPreferencesDisabled'),
      });
      reloadAll();
    } catch (failure) {
      notifyError({ message: writeFailureMessage(failure, wellnessText('accountsPlace')) });
      if (mayHaveActed(failure)) reloadAll();
    }
    setUpdating(false);
  };

  return (
    <div className="account-preferences-widget-content">
      <Text as="p" color="grey.dark" mb={3}>
        {wellnessText('accountPreferencesDescription')}
      </Text>
      {isLoading && accounts.length === 0 ? (
        <AccountPreferencesLoader />
      ) : (
        <>
          {hasFailed && <LoadFailure text={wellnessText('accountsFailed')} error={error} onRetry={triggerAccountsRefetch} />}
          {accounts.slice(0, SHOWN_ACCOUNTS).map((account) => (
            <AccountRow
              key={account.id}
              account={account}
              isBusy={isLoading || isUpdating}
              onToggle={(isIncluded) => void include(account.id, isIncluded)}
            />
          ))}
          <LinkButton to="/preferences" text block color="callToAction" className="view-all-accounts-btn">
            {wellnessText('accountPreferencesViewAll')}
          </LinkButton>
        </>
      )}
    </div>
  );
}
