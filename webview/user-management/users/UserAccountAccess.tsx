/*
 * Shows which accounts a user may work with, and for each the granted rights and enabled limits.
 * The user comes from the detail context; full entitlement or a lack of accounts ends in a single
 * sentence. Otherwise the accounts are listed by group, and those with partial access pass through
 * AccountAccessSummary, which gives each limit to AccountLimitRow together with its neighbours for
 * comparison.
 */
import { accountLabel, formatCurrency } from '@/ui-kit/format';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { Divider } from '@/ui-kit/layout/Divider';
import { styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { userManagementL10n } from '../userTexts';
import type { AccountAccessLimit, SubUserAccountAccess } from './accountRights';
import { limitWarning } from './limitWarning';
import { useUserDetails } from './UserDetailContext';

const texts = userManagementL10n.details.accountAccessSection;

const facts = styleClass({ display: 'flex', flexWrap: 'wrap', gap: '0 1.5rem' });
const fact = styleClass({ flex: '1 1 10rem' });
// Four of them beside each other.
const rail = styleClass({ flex: '1 1 8rem' });

/**
 * A basis of the full width pushes the warning onto a line of its own within the wrapping row.
 */
const wholeRow = styleClass({ flexBasis: '100%' });

const limitLabel = (className: string, text: string) => <span className={`limit-header-label ${className}`}>{text}</span>;

function AccountLimitRow({ one, limits }: { one: AccountAccessLimit; limits: readonly AccountAccessLimit[] }) {
  const { type, limit } = one;
  // The total over all ways of paying has no amount per transaction here. An empty span takes that
  // column, so the other columns keep their widths.
  const isTotal = type === 'ALL_MM';
  // The list holds this limit as well as the others, because a warning can depend on how they
  // compare.
  const warning = limitWarning(one, limits);
  return (
    <div className={`limit ${isTotal ? 'accumulated-limit' : 'rail-limit'} limit-content ${type}-limit ${facts}`}>
      <Text weight="bold" className={`${rail} py-2`}>
        {texts.limitName(type)}
      </Text>
      <AttributeValue
        className={rail}
        name={limitLabel('period', texts.periodLimitLabel)}
        value={texts.periodLabel(limit.period)}
        multiline
      />
      <AttributeValue
        className={rail}
        name={limitLabel('period-amount', texts.periodAmountLabel)}
        value={formatCurrency(limit.periodAmount)}
        multiline
      />
      {isTotal ? (
        <span className={rail} />
      ) : (
        <AttributeValue
          className={rail}
          name={limitLabel('transaction-amount', texts.perTransactionAmountLabel)}
          value={formatCurrency(limit.amount)}
          multiline
        />
      )}
      {warning && (
        <Text as="p" size="sm" className={`limit-warning mb-2 ${wholeRow}`}>
          {warning}
        </Text>
      )}
    </div>
  );
}

function AccountAccessSummary({ account }: { account: SubUserAccountAccess }) {
  const { entitlements, selectedEntitlements, customEntitlements, selectedCustomEntitlements } = account;
  // Disabled limits drop out here, so they are neither shown nor compared in limitWarning. The
  // sorting keeps the order of the rest: A, ALL_MM, B becomes ALL_MM, A, B.
  const enabled = account.limits.filter((one) => one.enabled);
  // What holds for all ways of paying together comes first.
  const limits = [...enabled.filter(({ type }) => type === 'ALL_MM'), ...enabled.filter(({ type }) => type !== 'ALL_MM')];
  // The rows follow what the account offers, and the selected lists just decide the answer: with a
  // and b offered and b selected, a is shown as not granted and b as granted. The id is both React
  // key and class names, and its prefix keeps an entitlement apart from a custom one of the same
  // name.
  const rights = [
    { id: 'statements-transactions', name: texts.statementsAndTransactionsLabel, isGranted: account.statementsAndTransactions },
    ...entitlements.map((one) => ({
      id: `account-entitlement ${one}`,
      name: texts.entitlementLabel(one),
      isGranted: selectedEntitlements.includes(one),
    })),
    ...customEntitlements.map((one) => ({
      id: `custom-entitlement ${one}`,
      name: texts.entitlementLabel(one),
      isGranted: selectedCustomEntitlements.includes(one),
    })),
  ];
  return (
    <>
      <div className={facts}>
        {rights.map(({ id, name, isGranted }) => (
          <AttributeValue key={id} className={`${id} ${fact}`} name={name} value={texts.access(isGranted)} />
        ))}
      </div>
      {limits.length ? (
        <div className="account-access-limits">
          {limits.map((one) => (
            <AccountLimitRow key={one.type} one={one} limits={limits} />
          ))}
        </div>
      ) : (
        <Text as="p" className="no-mm-limits">
          {texts.noAccountLimits}
        </Text>
      )}
    </>
  );
}

/** What the user may do with each of the company's accounts. */
export function UserAccountAccess() {
  const { user } = useUserDetails();
  // Checked before the groups, since full entitlement makes the single accounts irrelevant.
  if (user.fullyEntitled) {
    return (
      <Text as="p" className="fully-entitled-user-access">
        {texts.fullyEntitledUser}
      </Text>
    );
  }
  // Accounts without an access state go first, then groups left empty, so no heading stands alone.
  // Each group is copied, which leaves the user in the context unchanged. Of two groups with two
  // accounts each, where one account has a state, one group with one account remains.
  const groups = user.accountGroups
    .map((group) => ({ ...group, accounts: group.accounts.filter(({ accessState }) => accessState) }))
    .filter(({ accounts }) => accounts.length > 0);
  if (!groups.length) {
    return (
      <Text as="p" className="no-account-access">
        {texts.noAccountAccess}
      </Text>
    );
  }
  // An account with FULL_ACCESS gets one sentence in place of its rights and limits. The divider
  // depends on the index, so three accounts have two lines between them.
  return groups.map((group) => (
    <section key={group.id}>
      <Heading tag="h3" size="h3" className="account-group-name">
        {group.name}
      </Heading>
      {group.accounts.map((account, index) => (
        <div key={account.id}>
          {index > 0 && <Divider my={2} />}
          <Text display="block" weight="bold" className="account-name mt-2">
            {accountLabel(account, false)}
          </Text>
          {account.accessState === 'FULL_ACCESS' ? (
            <Text as="p" className="fully-entitled-account">
              {texts.fullyEntitledAccount}
            </Text>
          ) : (
            <AccountAccessSummary account={account} />
          )}
        </div>
      ))}
    </section>
  ));
}
