import { useState } from 'react';
import { ExportTransactionsDrawer, loadTransactionAccounts } from '@/accounts/public';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';

/** The export of several accounts, alone on the page; after one the form stands there for the next. */
export default function MobileExportTransactionsPage() {
  const [exported, setExported] = useState(0);
  const [answer, { isLoading }, reload] = useAsync(loadTransactionAccounts);
  // A failure comes as an answer, too, and without accounts.
  if (!answer?.accounts) return isLoading ? null : <LoadFailure isWholePage error={answer} onRetry={reload} />;
  return (
    <ExportTransactionsDrawer
      key={exported}
      accounts={answer.accounts}
      isOpen
      onClose={() => setExported(exported + 1)}
      allowClose={false}
    />
  );
}
