/*
 * Shows the export form for several accounts in a drawer. The caller owns the open state: the
 * drawer and the form get the same onClose, and the form calls it after a successful download.
 */
import { Download } from 'lucide-react';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import type { ExportableAccount } from './ExportAccountsSection';
import { isDailyBalanceExport } from './exportFileTypes';
import { ExportTransactionsForm } from './ExportTransactionsForm';

export interface ExportTransactionsDrawerProps {
  accounts: readonly ExportableAccount[];
  isOpen: boolean;
  onClose(): void;
  /** False leaves out the close button. */
  allowClose?: boolean;
}

/**
 * isDailyBalanceExport is asked on each render, so the title follows the same setting that adds
 * the choice of data types to the form.
 */
export function ExportTransactionsDrawer({ accounts, isOpen, onClose, allowClose }: ExportTransactionsDrawerProps) {
  return (
    <Drawer isOpen={isOpen} onClose={onClose} className="export-transactions-drawer">
      <DrawerHeader
        className="export-transactions-drawer-header"
        icon={<Download aria-hidden />}
        title={isDailyBalanceExport() ? 'transaction.export-accounts-data.title' : 'transaction.export-all.title'}
        allowClose={allowClose}
      />
      <DrawerContent className="export-transactions-drawer-content">
        <ExportTransactionsForm accounts={accounts} onClose={onClose} />
      </DrawerContent>
    </Drawer>
  );
}
