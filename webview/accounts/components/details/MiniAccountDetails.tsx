import { AccountSource, type Account } from '@/api/accounts';
import { formatCurrency } from '@/ui-kit/format';
import { cx, styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ManageAccountButton } from './ManageAccountButton';

const lineClass = styleClass({ display: 'flex', alignItems: 'center', flexWrap: 'wrap', columnGap: '1rem' });

/** One line that stays in sight while the transactions scroll. */
export function MiniAccountDetails({ account }: { account: Account }) {
  const { id, nickname, name, balance, accountNumber, source } = account;
  return (
    <div className="row align-items-center">
      <div className={cx('col-12 col-md-9', lineClass)}>
        <Text>{nickname || name}</Text>
        <Text weight="bold">{formatCurrency(balance)}</Text>
        {accountNumber && (
          <Text size="sm" className="d-md-none">
            {accountNumber}
          </Text>
        )}
      </div>
      {source !== AccountSource.Offline && (
        <div className="d-none d-md-block col-md-3">
          <ManageAccountButton accountId={id} allowTabFocus={false} />
        </div>
      )}
    </div>
  );
}
