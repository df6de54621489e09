/*
 * Shows the display name as a heading with an edit button, or puts a lazily loaded form in the
 * place of both. Whether the form is open is the parent's state: a click on the button sets it,
 * closing the form clears it. The only thing remembered here is that a form has been closed
 * before.
 */
import { useState } from 'react';
import type { ProfileDetails } from '@/api/profile';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { SectionHeading } from '@/ui-kit/lists/SectionHeading';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { profileL10n } from '../profileL10n';

const DisplayNameForm = lazyPage(() => import('./DisplayNameForm'), <ListPlaceholder />);

interface Props {
  profile: ProfileDetails;
  isEditing: boolean;
  setIsEditing: (isEditing: boolean) => void;
}

/** How the bank's screens call the customer. */
export function DisplayNameSection({ profile, isEditing, setIsEditing }: Props) {
  const mayEdit = Boolean(profile.links?.editDisplayName);
  const [hasEdited, setHasEdited] = useState(false);
  // Cancelling and saving both end here. The button that mounts next finds hasEdited true, while
  // on the first visit it is false and the focus stays alone.
  const close = () => {
    setHasEdited(true);
    setIsEditing(false);
  };
  if (mayEdit && isEditing) return <DisplayNameForm profile={profile} onClose={close} />;
  return (
    <SectionHeading title={profile.displayName}>
      {mayEdit && (
        <TextButton
          color="callToAction"
          className="edit-display-name-btn"
          // The focus comes back to where it was.
          autoFocus={hasEdited}
          onClick={() => setIsEditing(true)}
        >
          {profileL10n.digitalBankingDisplayName.button()}
        </TextButton>
      )}
    </SectionHeading>
  );
}
