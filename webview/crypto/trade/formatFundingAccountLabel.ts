import type { CryptoFundingAccount } from '@/api/crypto';
import { formatCurrencyIntl } from '@/ui-kit/format';

/** "Everyday (*4821) $4,218.37" */
export const formatFundingAccountLabel = ({ nickname, name, maskedAccountNumber, balance }: CryptoFundingAccount): string =>
  [
    nickname || name || '',
    maskedAccountNumber && `(*${maskedAccountNumber.replaceAll('*', '')})`,
    balance && formatCurrencyIntl(balance.preferredBalance),
  ]
    .filter(Boolean)
    .join(' ');
