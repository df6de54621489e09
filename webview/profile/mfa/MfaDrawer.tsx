import { lazyPage } from '@/core/shell/lazyPage';
import { Drawer } from '@/ui-kit/overlays/Drawer';

const MfaDrawerContent = lazyPage(() => import('./MfaDrawerContent'));

interface Props {
  isOpen: boolean;
  onClose: () => void;
}

/** Each opening reads the list anew. */
export const MfaDrawer = ({ isOpen, onClose }: Props) => (
  <Drawer isOpen={isOpen} onClose={onClose} className="mfa-drawer">
    <MfaDrawerContent onClose={onClose} />
  </Drawer>
);
