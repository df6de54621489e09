/*
 * Puts the content into a drawer and loads its code through lazyPage; whether it is open is the
 * caller's state.
 */
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { lazyPage } from '@/ui-kit/pages/lazyPage';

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
