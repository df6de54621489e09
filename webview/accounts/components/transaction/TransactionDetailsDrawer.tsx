/*
 * Puts the transaction details into a drawer with a title and an icon. The content is a separate
 * chunk, with the loader shown in its place until it arrives.
 */
import { ReceiptText } from 'lucide-react';
import { Icon } from '@/ui-kit/icons/Icon';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import type { TransactionDetailContentProps } from './TransactionDetailContent';
import { TransactionDetailLoader } from './TransactionDetailLoader';

export interface TransactionDetailsDrawerProps extends TransactionDetailContentProps {
  isOpen: boolean;
}

/**
 * Created once at module level: a new component on each render would remount the content and lose
 * what was typed.
 */
const TransactionDetailContent = lazyPage(() => import('./TransactionDetailContent'), <TransactionDetailLoader />);

/**
 * Everything but isOpen goes on to the content, while onClose serves the drawer too.
 */
export function TransactionDetailsDrawer({ isOpen, ...content }: TransactionDetailsDrawerProps) {
  return (
    <Drawer isOpen={isOpen} onClose={content.onClose} className="transaction-details-drawer">
      <DrawerHeader title="transaction.detail.title" icon={<Icon icon={ReceiptText} />} />
      <DrawerContent>
        <TransactionDetailContent {...content} />
      </DrawerContent>
    </Drawer>
  );
}
