/*
 * Shows a list of legal texts in a drawer that its parent opens and closes.
 */
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { DisclosureList, type DisclosureListProps } from './DisclosureList';

interface DisclosureDrawerProps extends Pick<DisclosureListProps, 'services' | 'fetchedDisclosures' | 'onSuccess'> {
  isOpen: boolean;
  onClose: () => void;
}

/**
 * The list gets neither a scroll area nor a height limit of its own here, and no acceptance box,
 * since none is asked for.
 */
export function DisclosureDrawer({ isOpen, onClose, ...list }: DisclosureDrawerProps) {
  return (
    <Drawer isOpen={isOpen} onClose={onClose} className="disclosure-drawer">
      <DrawerHeader />
      <DrawerContent className="mt-3">
        <DisclosureList {...list} scrollable={false} />
      </DrawerContent>
    </Drawer>
  );
}
