import { BankIcon } from '@/ui-kit/icons/BankIcon';
import { Card } from '@/ui-kit/layout/Card';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { OfflineAccountForm } from './OfflineAccountForm';

interface AddAccountDrawerProps {
  isOpen: boolean;
  onClose(): void;
  allowClose?: boolean;
}

/** Adds an account to the customer's list. */
export default function AddAccountDrawer({ isOpen, onClose, allowClose = true }: AddAccountDrawerProps) {
  return (
    <Drawer isOpen={isOpen} onClose={onClose} className="add-account-drawer">
      <DrawerHeader title="accounts.add.title" icon={BankIcon} allowClose={allowClose} />
      <DrawerContent>
        <Card>
          <OfflineAccountForm onSuccess={onClose} />
        </Card>
      </DrawerContent>
    </Drawer>
  );
}
