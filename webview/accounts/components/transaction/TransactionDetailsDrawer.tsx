import type { Account } from '@/api/accounts';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import type { TransactionRecord } from '../../state/transactionRecords';
import type { TransactionId } from '../../state/transactionRequests';

export interface TransactionDetailsDrawerProps {
  transactionId: TransactionId;
  account: Account;
  isOpen: boolean;
  onClose(): void;
  updateInMemoryTransactionList(saved: TransactionRecord): void;
}

export function TransactionDetailsDrawer({ isOpen, onClose }: TransactionDetailsDrawerProps) {
  return (
    <Drawer isOpen={isOpen} onClose={onClose} className="transaction-details-drawer">
      <DrawerHeader title="transaction.detail.title" />
    </Drawer>
  );
}
