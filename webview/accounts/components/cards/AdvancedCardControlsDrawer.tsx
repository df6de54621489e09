/*
 * Fills a drawer with a header and the card management of the given account; the drawer around it
 * is the caller's to provide.
 */
import { CreditCard } from 'lucide-react';
import { CardControlsManagement } from '@/self-service/public';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';

interface AdvancedCardControlsDrawerProps {
  accountId: string;
  /**
   * Called when the customer goes on to the transactions, so the owner can clear the way to them.
   */
  done(): void;
}

/** All that can be done with the cards of one account. */
export const AdvancedCardControlsDrawer = ({ accountId, done }: AdvancedCardControlsDrawerProps) => (
  <>
    <DrawerHeader title="cardControls.widgetHeader" icon={CreditCard} />
    <DrawerContent noGutters>
      <CardControlsManagement accountId={accountId} onViewTransactions={done} />
    </DrawerContent>
  </>
);
