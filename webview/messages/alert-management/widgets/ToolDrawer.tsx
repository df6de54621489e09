import type { ReactElement, ReactNode } from 'react';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';

interface ToolDrawerProps {
  isOpen: boolean;
  onClose(): void;
  className: string;
  /** Header and content are named after the tool. */
  tool: string;
  contentClassName?: string;
  icon: ReactElement;
  title: string;
  children: ReactNode;
}

/** A drawer with one of the alert tools; its content begins anew at every opening. */
export const ToolDrawer = ({ tool, contentClassName = `${tool}-content`, icon, title, children, ...drawer }: ToolDrawerProps) => (
  <Drawer {...drawer}>
    <DrawerHeader className={`${tool}-header`} icon={icon} title={title} />
    <DrawerContent className={contentClassName}>{children}</DrawerContent>
  </Drawer>
);
