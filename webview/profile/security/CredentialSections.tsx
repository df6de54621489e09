/*
 * Offers the password and the username each as a heading with a button that opens a drawer with
 * the matching form. Both are the same component with different texts and forms. The section owns
 * the open state and the form gets only `onClose`, through which it can shut the drawer around it.
 */
import { LockKeyhole } from 'lucide-react';
import { useState, type ComponentType, type ReactNode } from 'react';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { SectionHeading } from '@/ui-kit/lists/SectionHeading';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { CurrentUsername } from './CurrentUsername';
import { PasswordForm } from './PasswordForm';
import { securityTexts } from './securityTexts';
import { UsernameForm } from './UsernameForm';

interface CredentialSectionProps {
  /**
   * Functions called while drawing, unlike `drawerTitle`, which is passed on as it is.
   */
  texts: Record<'header' | 'updateBtn', () => string>;
  buttonClass: string;
  /** Text key. */
  drawerTitle: string;
  /**
   * A component and not an element, so that the section can give it its own `close`.
   */
  Form: ComponentType<{ onClose: () => void }>;
  children?: ReactNode;
}

/** Says what it is, and changes it in a drawer. */
function CredentialSection({ texts, buttonClass, drawerTitle, Form, children }: CredentialSectionProps) {
  // Each section keeps its own state, so opening one drawer leaves the other as it is.
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <SectionHeading title={texts.header()}>
        <TextButton color="callToAction" className={buttonClass} onClick={() => setIsOpen(true)}>
          {texts.updateBtn()}
        </TextButton>
      </SectionHeading>
      {children}
      <Drawer isOpen={isOpen} onClose={close}>
        <DrawerHeader title={drawerTitle} icon={LockKeyhole} />
        <DrawerContent>
          <Form onClose={close} />
        </DrawerContent>
      </Drawer>
    </>
  );
}

const { password, username } = securityTexts;

export const PasswordSection = () => (
  <CredentialSection texts={password} buttonClass="update-password-btn" drawerTitle={password.drawerHeader} Form={PasswordForm} />
);

/**
 * `CurrentUsername` lands between the heading and the drawer, so the name can be read without
 * opening the form.
 */
export const UsernameSection = () => (
  <CredentialSection texts={username} buttonClass="update-username-btn" drawerTitle={username.updateModal.title} Form={UsernameForm}>
    <CurrentUsername />
  </CredentialSection>
);
