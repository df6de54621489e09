/*
 * Wraps the address form in a drawer with a title and an icon, passing its props through
 * untouched. It is a default export because the address section loads it lazily.
 */
import { House } from 'lucide-react';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { profileL10n } from '../profileL10n';
import { AddressForm, type AddressFormProps } from './AddressForm';

export default function AddressDrawer(props: AddressFormProps) {
  return (
    <>
      <DrawerHeader title={profileL10n.address.drawerHeader} icon={House} />
      <DrawerContent>
        <AddressForm {...props} />
      </DrawerContent>
    </>
  );
}
