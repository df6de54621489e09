/*
 * Puts the list of cards into a drawer with a header. Closing the drawer and the list's own close
 * button both end in `done`, and the owner, who holds isOpen, must then set it to false.
 */
import { CreditCard } from 'lucide-react';
import { Card } from '@/ui-kit/layout/Card';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { CardControlsList } from './CardControlsList';

interface CardControlsDrawerProps {
  isOpen: boolean;
  done(): void;
  /**
   * Goes to the header and the list alike, so that one doesn't offer a way to close that the other
   * leaves out.
   */
  allowClose?: boolean;
}

/** All cards, to be locked or switched, in a drawer of their own. */
export default function CardControlsDrawer({ isOpen, done, allowClose = true }: CardControlsDrawerProps) {
  return (
    <Drawer isOpen={isOpen} onClose={done} className="card-controls-drawer">
      <DrawerHeader
        className="card-controls-drawer-header"
        title="cards.widget.title"
        icon={CreditCard}
        allowClose={allowClose}
      />
      <DrawerContent className="card-controls-drawer-content">
        <Card>
          <CardControlsList toggleOpen={done} allowClose={allowClose} />
        </Card>
      </DrawerContent>
    </Drawer>
  );
}
