import type { ReactNode } from 'react';
import { Card } from '@/ui-kit/layout/Card';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';

interface EditRecipientDrawerProps {
  title: string;
  className?: string;
  children: ReactNode;
}

/** Around every form that changes a recipient. */
export const EditRecipientDrawer = ({ title, className, children }: EditRecipientDrawerProps) => (
  <div className={className}>
    <DrawerHeader title={title} />
    <DrawerContent>
      <Card>{children}</Card>
    </DrawerContent>
  </div>
);
