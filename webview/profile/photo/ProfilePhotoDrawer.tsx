/*
 * Puts the form for choosing a photo in a drawer, under a title and a line of text. It keeps no
 * state: the parent holds isOpen, and the same done function serves the closing of the drawer and
 * the form, so it must set isOpen to false.
 */
import { UserRound } from 'lucide-react';
import { Card } from '@/ui-kit/layout/Card';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { Text } from '@/ui-kit/text/Text';
import { profileL10n } from '../profileL10n';
import { UpdateProfilePhotoForm } from './UpdateProfilePhotoForm';

interface Props {
  isOpen: boolean;
  done: () => void;
}

export function ProfilePhotoDrawer({ isOpen, done }: Props) {
  const { drawerHeader, label } = profileL10n.profilePhotoUpdate;
  return (
    <Drawer isOpen={isOpen} onClose={done} className="profile-photo-drawer">
      <DrawerHeader title={drawerHeader} icon={UserRound} />
      <DrawerContent>
        <Card>
          <Text tag="p" size="lg" weight="light" textAlign="center" mb={3}>
            {label()}
          </Text>
          <UpdateProfilePhotoForm done={done} />
        </Card>
      </DrawerContent>
    </Drawer>
  );
}
