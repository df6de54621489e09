/*
 * Shows up to three buttons for an account, each in a grid cell of its own. The three conditions
 * don't depend on each other, so a row may hold every button or none.
 */
import { AccountSource, type Account } from '@/api/accounts';
import { DeleteAccountButton } from './DeleteAccountButton';
import { EdocsButton } from './EdocsButton';
import { GoPaperlessButton } from './GoPaperlessButton';

/** For an account that has no transactions to show. */
export function AccountActionButtons({ account }: { account: Account }) {
  // An account may come without capabilities; then neither deleting nor going paperless is
  // offered.
  const { source, capabilities } = account;
  const cell = 'col-12 col-md-4 mb-3';
  return (
    <div className="account-actions row">
      {source !== AccountSource.Offline && (
        <div className={cell}>
          <EdocsButton account={account} />
        </div>
      )}
      {capabilities?.allowDelete && (
        <div className={cell}>
          <DeleteAccountButton account={account} />
        </div>
      )}
      {capabilities?.goPaperless && (
        <div className={cell}>
          <GoPaperlessButton account={account} />
        </div>
      )}
    </div>
  );
}
