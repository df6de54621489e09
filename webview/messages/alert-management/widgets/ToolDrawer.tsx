import type { ReactElement, ReactNode } from 'react';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';

interface ToolDrawerProps {
  isOpen: boolean;
  onClose(): void;
  className: string;
  icon: ReactElement;
  title: string;
  children: ReactNode;
}

/** A drawer with one of the alert tools; its content begins anew at every opening. */
export const ToolDrawer = ({ isOpen, onClose, className, icon, title, children }: ToolDrawerProps) => (
  <Drawer isOpen={isOpen} onClose={onClose} className={className}>
    <DrawerHeader icon={icon} title={title} />
    <DrawerContent>{children}</DrawerContent>
  </Drawer>
);
