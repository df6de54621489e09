/*
 * Lists the accounts as checkboxes of the form field 'accounts', with the account's id as the
 * value. The date of the last export is looked up by that same id and shown in the label.
 */
import type { Account } from '@/api/accounts';
import { MultiselectCheckboxFieldset } from '@/ui-kit/forms/MultiselectCheckboxFieldset';
import { displayApiDate, formatCurrency } from '@/ui-kit/format';
import { Text } from '@/ui-kit/text/Text';
import { transactionListTexts } from '../../transactionTexts';
import type { LastExportDates } from './useLastExportDates';

/**
 * Limited to what the label and the checkbox value need, so a caller doesn't have to hold whole
 * accounts.
 */
export type ExportableAccount = Pick<Account, 'id' | 'name' | 'nickname' | 'accountNumber' | 'balance'>;

interface AccountLabelProps {
  account: ExportableAccount;
  /**
   * Absent when there is no date under the account's id; the label then leaves out that line.
   */
  lastDate?: string;
}

/**
 * The name is isolated in its text direction, since one written right to left could otherwise
 * reorder the number in brackets after it.
 */
const AccountLabel = ({ account: { name, nickname, accountNumber, balance }, lastDate }: AccountLabelProps) => (
  <>
    <Text display="block" weight="bold">
      <bdi>{nickname || name}</bdi>
      {accountNumber && ` (${accountNumber})`}
    </Text>
    <Text display="block" weight="bold">
      {formatCurrency(balance)}
    </Text>
    {lastDate && (
      <Text display="block" size="sm">
        {transactionListTexts.exportAllLastDownloadDate({ date: displayApiDate(lastDate, 'MM-DD-YYYY') })}
      </Text>
    )}
  </>
);

interface ExportAccountsSectionProps {
  accounts: readonly ExportableAccount[];
  lastDates: LastExportDates;
}

export const ExportAccountsSection = ({ accounts, lastDates }: ExportAccountsSectionProps) => (
  <section>
    <Text as="h2" size="lg" weight="bold">
      {transactionListTexts.exportAllSubtitle}
    </Text>
    <MultiselectCheckboxFieldset
      name="accounts"
      groupLabel={transactionListTexts.exportAllDescription}
      selectAllLabel={transactionListTexts.exportAllCheckbox}
      items={accounts.map((account) => ({
        value: account.id,
        className: 'account-item',
        label: <AccountLabel account={account} lastDate={lastDates[account.id]} />,
      }))}
    />
  </section>
);
