/*
 * Draws one account as a row that opens to its preferences. The row holds no state: the parent
 * says whether it is open and is told the account's id on opening or undefined on closing. The
 * details are children of the accordion, which unmounts them on closing, so they load again at the
 * next opening.
 */
import type { Account } from '@/api/accounts';
import { formatCurrency } from '@/ui-kit/format';
import { Accordion } from '@/ui-kit/layout/Accordion';
import { Text } from '@/ui-kit/text/Text';
import { styleClass } from '@/ui-kit/style';
import { AccountPreferenceDetails } from './AccountPreferenceDetails';

interface Props {
  account: Account;
  showSnapshotControls: boolean;
  expanded: boolean;
  /**
   * Takes the id of the account to open, or nothing to close the open one.
   */
  setExpanded: (accountId?: number) => void;
}

const row = styleClass({ display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between', gap: '0.25rem 1rem' });

export function AccountPreferenceSummary({ account, showSnapshotControls, expanded, setExpanded }: Props) {
  // The title shows the nickname if there is one; an empty nickname falls back to the name as
  // well.
  const { id, name, nickname, accountNumber, balance } = account;
  return (
    <Accordion
      className="account-summary accordion-account-summary"
      connected
      unmountOnClose
      expanded={expanded}
      onChange={(_event, isOpen) => setExpanded(isOpen ? id : undefined)}
      title={
        <span className={row}>
          <span>
            <Text as="span" weight="bold" className="account-name" display="block">
              {nickname || name}
            </Text>
            <Text as="span" size="small" className="account-number">
              {accountNumber}
            </Text>
          </span>
          <Text as="span" size="large" className="account-balance">
            {formatCurrency(balance)}
          </Text>
        </span>
      }
    >
      <AccountPreferenceDetails account={account} showSnapshotControls={showSnapshotControls} />
    </Accordion>
  );
}
