import { CirclePlus, Download, SlidersHorizontal } from 'lucide-react';
import { lazy, Suspense, useState, type ReactNode } from 'react';
import type { Account } from '@/api/accounts';
import { useSystemSetting } from '@/core/browser';
import { translate } from '@/core/l10n';
import { hasPermission } from '@/core/settings';
import { isAggregationEnabled } from '@/financial-wellness/public';
import type { MenuItem } from '@/ui-kit/forms/DropdownMenuButton';
import { accountsListTexts } from '../../accountTexts';

const AddAccountDrawer = lazy(() => import('../add-account/AddAccountDrawer'));
const EditAccountsListDrawer = lazy(() => import('../edit-list/EditAccountsListDrawer'));
const ExportTransactionsDrawer = lazy(async () => ({
  default: (await import('../export/ExportTransactionsDrawer')).ExportTransactionsDrawer,
}));

export interface AccountOptionsProps {
  /** Those that have transactions; without any there is nothing to export. */
  accounts: Account[];
  /** Called when the accounts may have changed. */
  onAccountsChange: () => void;
}

type Option = 'add' | 'export' | 'edit';

type AccountOption = MenuItem<Option> & { text: string; icon: ReactNode };

/** Extensions know by the class `with-add-account` of the options' button whether its first entry adds an account. */
export const isAddAccountEnabled = (): boolean => hasPermission('accounts.offline.create') || isAggregationEnabled();

/** What can be done with all accounts at once, and the drawers in which it is done. */
export function useAccountOptions({ accounts, onAccountsChange }: AccountOptionsProps, onClose?: () => void) {
  const exportsBalances = Boolean(useSystemSetting('transactions.export.daily.balance'));
  const [chosen, setChosen] = useState<Option>();
  // A drawer stays in the page while it slides out.
  const [opened, setOpened] = useState<readonly Option[]>([]);

  const options: AccountOption[] = [
    {
      id: 'edit',
      text: accountsListTexts.editAccountsList(),
      icon: <SlidersHorizontal size="1.25rem" aria-hidden />,
    },
  ];
  if (accounts.length > 0) {
    options.unshift({
      id: 'export',
      text: translate(exportsBalances ? 'transaction.export-accounts-data.title' : 'transaction.main.export'),
      icon: <Download size="1.25rem" aria-hidden />,
    });
  }

  if (isAddAccountEnabled()) {
    // Extensions press the first entry to add an account.
    options.unshift({ id: 'add', text: accountsListTexts.addAccount(), icon: <CirclePlus size="1.25rem" aria-hidden /> });
  }

  const choose = (option: Option) => {
    setOpened([...opened, option]);
    setChosen(option);
  };
  const close = () => {
    setChosen(undefined);
    onClose?.();
  };
  const closeChanged = () => {
    onAccountsChange();
    close();
  };
  const drawers = (
    <Suspense>
      {opened.includes('add') && <AddAccountDrawer isOpen={chosen === 'add'} onClose={closeChanged} />}
      {opened.includes('export') && (
        <ExportTransactionsDrawer accounts={accounts} isOpen={chosen === 'export'} onClose={close} />
      )}
      {opened.includes('edit') && (
        <EditAccountsListDrawer isOpen={chosen === 'edit'} onClose={closeChanged} />
      )}
    </Suspense>
  );
  return { options, choose, drawers };
}
