/*
 * Shows the current username with a button that opens a drawer for changing it. The section alone
 * holds whether the drawer is open; onClose goes down through UsernameDrawer both to the drawer
 * and to the form, so that closing by hand and a successful save end in the same place.
 */
import { useState } from 'react';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { SectionHeading } from '@/ui-kit/lists/SectionHeading';
import { CurrentUsername } from './CurrentUsername';
import { SecurityDrawer } from './SecurityDrawer';
import { securityTexts } from './securityTexts';
import { UsernameForm } from './UsernameForm';

const { username: texts } = securityTexts;

interface DrawerProps {
  isOpen: boolean;
  onClose: () => void;
}

/**
 * The title is passed on as a key, not called like the other texts.
 */
export const UsernameDrawer = ({ isOpen, onClose }: DrawerProps) => (
  <SecurityDrawer isOpen={isOpen} onClose={onClose} title={texts.updateModal.title}>
    <UsernameForm onClose={onClose} />
  </SecurityDrawer>
);

export function UsernameSection() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <SectionHeading title={texts.header()}>
        <TextButton color="callToAction" className="update-username-btn" onClick={() => setIsOpen(true)}>
          {texts.updateBtn()}
        </TextButton>
      </SectionHeading>
      <CurrentUsername />
      <UsernameDrawer isOpen={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}
