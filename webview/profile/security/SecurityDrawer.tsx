/*
 * Puts its children into a drawer under a heading with a padlock. It keeps no state of its own:
 * the caller opens it through isOpen and must react to onClose.
 */
import { LockKeyhole } from 'lucide-react';
import type { ReactNode } from 'react';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  /** Text key. */
  title: string;
  children: ReactNode;
}

export const SecurityDrawer = ({ isOpen, onClose, title, children }: Props) => (
  <Drawer isOpen={isOpen} onClose={onClose}>
    <DrawerHeader title={title} icon={LockKeyhole} />
    <DrawerContent>{children}</DrawerContent>
  </Drawer>
);
