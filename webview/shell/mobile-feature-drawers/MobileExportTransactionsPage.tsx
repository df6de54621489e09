import { useState } from 'react';
import { ExportTransactionsDrawer, loadTransactionAccounts } from '@/accounts/public';
import { useAsync } from '@/ui-kit/hooks/useAsync';

/** The export of several accounts, alone on the page. */
export default function MobileExportTransactionsPage() {
  const [isOpen, setOpen] = useState(true);
  const [answer] = useAsync(loadTransactionAccounts);
  if (!answer?.accounts) return null;
  return (
    <ExportTransactionsDrawer
      accounts={answer.accounts}
      isOpen={isOpen}
      onClose={() => setOpen(false)}
      allowClose={false}
    />
  );
}
