import { Drawer } from '@/ui-kit/overlays/Drawer';
import { EditAccountsListForm } from './EditAccountsListForm';

interface EditAccountsListDrawerProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Its content is made anew, and the list read again, each time it opens. */
export default function EditAccountsListDrawer({ isOpen, onClose }: EditAccountsListDrawerProps) {
  return (
    <Drawer isOpen={isOpen} onClose={onClose} placement="right" size="md" className="edit-accounts-list-drawer">
      <EditAccountsListForm onClose={onClose} />
    </Drawer>
  );
}
