/*
 * Shows the full name and the display name, each as a heading that can give way to its form. One
 * shared component does the switching and the focus, and two thin wrappers choose title,
 * permission, button and form for it. The open state comes from the parent through the wrappers
 * unchanged, so the two names open and close independently.
 */
import { useState, type ComponentType } from 'react';
import type { ProfileDetails } from '@/api/profile';
import { ProfileType } from '@/core/settings';
import { lazyPage } from '@/core/shell/lazyPage';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { formatFullName } from '@/ui-kit/format';
import { SectionHeading } from '@/ui-kit/lists/SectionHeading';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { profileL10n } from '../profileL10n';

/**
 * Both lazy components are made once, outside of rendering. Made inside a component they would be
 * a new type at each render, and React would mount the form again and lose what was typed.
 */
const NameForm = lazyPage(() => import('./NameForm'), <ListPlaceholder />);
const DisplayNameForm = lazyPage(() => import('./DisplayNameForm'), <ListPlaceholder />);

interface NameSectionProps {
  profile: ProfileDetails;
  isEditing: boolean;
  setIsEditing: (isEditing: boolean) => void;
}

interface EditableHeadingProps extends NameSectionProps {
  title?: string;
  mayEdit: boolean;
  buttonText: string;
  buttonClass: string;
  /**
   * Passed as a component and not as an element, so that the heading can supply its own close
   * function when it draws the form.
   */
  Form: ComponentType<{ profile: ProfileDetails; onClose: () => void }>;
}

/** A name, which gives its place to the form that changes it. */
function EditableHeading({ profile, isEditing, setIsEditing, title, mayEdit, buttonText, buttonClass, Form }: EditableHeadingProps) {
  const [hasEdited, setHasEdited] = useState(false);
  const close = () => {
    setHasEdited(true);
    setIsEditing(false);
  };
  // An open form gives way to the heading as soon as mayEdit turns false, even while isEditing is
  // still true.
  if (mayEdit && isEditing) return <Form profile={profile} onClose={close} />;
  return (
    <SectionHeading title={title}>
      {mayEdit && (
        <TextButton
          color="callToAction"
          className={buttonClass}
          // The focus comes back to where it was.
          autoFocus={hasEdited}
          onClick={() => setIsEditing(true)}
        >
          {buttonText}
        </TextButton>
      )}
    </SectionHeading>
  );
}

/** Whose profile it is; people may change their own name. */
export function NameSection(props: NameSectionProps) {
  const { profileType, businessName, links } = props.profile;
  // Used twice below: it picks the business name as title, and it rules out editing even if the
  // profile has an edit link.
  const isBusiness = profileType === ProfileType.Business;
  return (
    <EditableHeading
      {...props}
      title={(isBusiness && businessName) || formatFullName(props.profile)}
      mayEdit={!isBusiness && Boolean(links?.editName)}
      buttonText={profileL10n.nameUpdate.button()}
      buttonClass="edit-name-btn"
      Form={NameForm}
    />
  );
}

/** How the bank's screens call the customer. */
export const DisplayNameSection = (props: NameSectionProps) => (
  <EditableHeading
    {...props}
    title={props.profile.displayName}
    mayEdit={Boolean(props.profile.links?.editDisplayName)}
    buttonText={profileL10n.digitalBankingDisplayName.button()}
    buttonClass="edit-display-name-btn"
    Form={DisplayNameForm}
  />
);
