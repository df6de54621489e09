import { useState } from 'react';
import type { Account } from '@/api/accounts';
import { AccountTransactionActions } from '../details/AccountTransactionActions';
import { TransactionExportForm } from '../export/TransactionExportForm';
import { useLastExportDates } from '../export/useLastExportDates';
import type { TransactionSearchQuery } from './buildTransactionSearchQuery';

export interface TransactionActionsAreaProps {
  account: Account;
  /** The query of the search that the list shows. */
  searchQuery: TransactionSearchQuery;
  transactionLength?: number;
}

/** Waits for the day of the last export, from which the next one may go on. */
function ExportArea({ account, ...props }: TransactionActionsAreaProps & { onCancel(): void }) {
  const lastDates = useLastExportDates();
  return (
    lastDates && <TransactionExportForm {...props} accountId={account.id} lastTxExportDate={lastDates[account.id]} />
  );
}

/** The actions above the search, and the export that one of them opens. */
export function TransactionActionsArea(props: TransactionActionsAreaProps) {
  const [isExportOpen, setExportOpen] = useState(false);
  return (
    <div className="transaction-actions-area">
      <AccountTransactionActions
        account={props.account}
        isExportOpen={isExportOpen}
        onExport={() => setExportOpen(!isExportOpen)}
      />
      {isExportOpen && <ExportArea {...props} onCancel={() => setExportOpen(false)} />}
    </div>
  );
}
