import type { CryptoFundingAccount } from '@/api/crypto';
import { isolate } from '@/core/l10n';
import { formatCurrency } from '@/ui-kit/format';

/** "Everyday (*4821) $4,218.37" */
export const formatFundingAccountLabel = ({ nickname, name, maskedAccountNumber, balance }: CryptoFundingAccount): string =>
  [
    isolate(nickname || name || ''),
    maskedAccountNumber && `(*${maskedAccountNumber.replaceAll('*', '')})`,
    balance && formatCurrency(balance.preferredBalance),
  ]
    .filter(Boolean)
    .join(' ');
