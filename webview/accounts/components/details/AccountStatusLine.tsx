/*
 * Shows up to two lines on an account's state: a labelled status and a free text, each left out
 * when empty.
 */
import type { Account } from '@/api/accounts';
import { Text } from '@/ui-kit/text/Text';
import { accountCommonTexts, accountDetailsTexts } from '../../accountTexts';

export function AccountStatusLine({
  status,
  statusText,
  statusDisplayOverride,
}: Pick<Account, 'status' | 'statusText' | 'statusDisplayOverride'>) {
  // The override wins and is shown as it comes; a plain status is a code that is first turned into
  // a text.
  const shown = statusDisplayOverride || (status && accountCommonTexts.status(status));
  return (
    <div>
      {shown && (
        <Text tag="p" size="sm" className="account-status">
          {accountDetailsTexts.statusLabel()}:&nbsp;<b>{shown}</b>
        </Text>
      )}
      {statusText && (
        <Text tag="p" size="sm" className="account-status-text">
          {statusText}
        </Text>
      )}
    </div>
  );
}
