/*
 * Shows the password heading with a button that opens the change form in a drawer.
 * `PasswordSection` owns the open state; `PasswordDrawer` keeps none and follows its props, so
 * another owner can use it as well.
 */
import { useState } from 'react';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { SectionHeading } from '@/ui-kit/lists/SectionHeading';
import { PasswordForm } from './PasswordForm';
import { SecurityDrawer } from './SecurityDrawer';
import { securityTexts } from './securityTexts';

const { password: texts } = securityTexts;

interface DrawerProps {
  isOpen: boolean;
  onClose: () => void;
}

/**
 * Drawer and form share one `onClose`, so both ways of closing end in the same state.
 */
export const PasswordDrawer = ({ isOpen, onClose }: DrawerProps) => (
  <SecurityDrawer isOpen={isOpen} onClose={onClose} title={texts.drawerHeader}>
    <PasswordForm onClose={onClose} />
  </SecurityDrawer>
);

export function PasswordSection() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <SectionHeading title={texts.header()}>
        <TextButton color="callToAction" className="update-password-btn" onClick={() => setIsOpen(true)}>
          {texts.updateBtn()}
        </TextButton>
      </SectionHeading>
      <PasswordDrawer isOpen={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}
