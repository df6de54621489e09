/*
 * Shows the name of the profile as a heading and, where it may be edited, a button that swaps the
 * heading for the name form. The parent holds the open state, and this component only notes that
 * the form was closed once, to place the focus.
 */
import { useState } from 'react';
import type { ProfileDetails } from '@/api/profile';
import { ProfileType } from '@/core/settings';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { formatFullName } from '@/ui-kit/format';
import { SectionHeading } from '@/ui-kit/lists/SectionHeading';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { profileL10n } from '../profileL10n';

const NameForm = lazyPage(() => import('./NameForm'), <ListPlaceholder />);

interface Props {
  profile: ProfileDetails;
  isEditing: boolean;
  setIsEditing: (isEditing: boolean) => void;
}

/** Whose profile it is; people may change their own name. */
export function NameSection({ profile, isEditing, setIsEditing }: Props) {
  // A business is titled with its business name; if that is empty, the full name of the person
  // takes over, as for other profiles.
  const isBusiness = profile.profileType === ProfileType.Business;
  // Guards the form as well as the button, so an isEditing left at true opens nothing when the
  // edit link is gone.
  const mayEdit = !isBusiness && Boolean(profile.links?.editName);
  const [hasEdited, setHasEdited] = useState(false);
  const close = () => {
    setHasEdited(true);
    setIsEditing(false);
  };
  if (mayEdit && isEditing) return <NameForm profile={profile} onClose={close} />;
  return (
    <SectionHeading title={(isBusiness && profile.businessName) || formatFullName(profile)}>
      {mayEdit && (
        <TextButton
          color="callToAction"
          className="edit-name-btn"
          // The focus comes back to where it was.
          autoFocus={hasEdited}
          onClick={() => setIsEditing(true)}
        >
          {profileL10n.nameUpdate.button()}
        </TextButton>
      )}
    </SectionHeading>
  );
}
