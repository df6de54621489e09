import { useState } from 'react';
import { ExportTransactionsDrawer, loadTransactionAccounts } from '@/accounts/public';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';

/** The export of several accounts, alone on the page. */
export default function MobileExportTransactionsPage() {
  const [isOpen, setOpen] = useState(true);
  const [answer, { isLoading }, reload] = useAsync(loadTransactionAccounts);
  // A failure comes as an answer, too, and without accounts.
  if (!answer?.accounts) return isLoading ? null : <LoadFailure isWholePage error={answer} onRetry={reload} />;
  return (
    <ExportTransactionsDrawer
      accounts={answer.accounts}
      isOpen={isOpen}
      onClose={() => setOpen(false)}
      allowClose={false}
    />
  );
}
