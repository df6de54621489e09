/*
 * Puts the contact form into a drawer under a header and hands its props on unchanged.
 */
import { Contact } from 'lucide-react';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { profileL10n } from '../profileL10n';
import { ContactForm, type ContactFormProps } from './ContactForm';

/**
 * A default export, as ContactSection loads this module by a dynamic import.
 */
export default function ContactDrawer(props: ContactFormProps) {
  return (
    <>
      <DrawerHeader title={profileL10n.contacts.drawerHeader} icon={Contact} />
      <DrawerContent>
        <ContactForm {...props} />
      </DrawerContent>
    </>
  );
}
