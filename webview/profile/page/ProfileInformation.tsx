/*
 * Draws one profile: names, addresses, contacts and, for a business, its contact persons. Changes
 * just saved are held here and laid over the profile from the props until the page hands in a
 * newly read one. The name forms reach the operations through the context, the address and contact
 * sections through props; each setter records its change and then asks the page to read again.
 * While a name form is open, the address and contact sections have their editing disabled.
 */
import { useMemo, useState, type Dispatch, type SetStateAction } from 'react';
import type { ContactLists, ProfileAddress, ProfileDetails } from '@/api/profile';
import { useAction } from '@/core/actions';
import { fetchProfiles, updateDisplayName, updateNames, type ProfileNames } from '@/core/session';
import { ProfileType } from '@/core/settings';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { AddressSection } from '../addresses/AddressSection';
import { BusinessContactPersons } from '../contacts/BusinessContactPersons';
import { ContactSection } from '../contacts/ContactSection';
import { DisplayNameSection } from '../name/DisplayNameSection';
import { NameSection } from '../name/NameSection';
import { ProfileNameContext } from './ProfileNameContext';
import { ProfileTab } from './profileTab';
import { ProfileTabFooter } from './ProfileTabFooter';

interface Props {
  profile: ProfileDetails;
  /** Another value makes the page read the profiles again. */
  setProfileChange: Dispatch<SetStateAction<boolean>>;
}

export function ProfileInformation({ profile, setProfileChange }: Props) {
  // What was saved here shows at once, until the page has read it again.
  const [saved, setSaved] = useState<{ before: ProfileDetails; changes: Partial<ProfileDetails> }>();
  // The two flags are independent: opening one name form doesn't close the other.
  const [isNameEditing, setNameEditing] = useState(false);
  const [isDisplayNameEditing, setDisplayNameEditing] = useState(false);
  const changeNames = useAction(updateNames);
  const changeDisplayName = useAction(updateDisplayName);
  const fetchAllProfiles = useAction(fetchProfiles);
  // Compared by identity, so the saved changes need no clearing. They belong to the profile object
  // they were made on, and stop showing once the page passes in another object, even one with
  // equal contents.
  const shown = saved?.before === profile ? { ...profile, ...saved.changes } : profile;
  const isBusiness = shown.profileType === ProfileType.Business;
  const isEditing = isNameEditing || isDisplayNameEditing;

  // Memoized because this object is the context's value: a new one at each render would render all
  // its consumers again. A new profile does make a new set, so that keep records changes against
  // the profile now shown.
  const operations = useMemo(() => {
    const reloadProfile = () => {
      // An open form holds on to this function, and may ask more than once.
      setProfileChange((before) => !before);
      // The switcher of profiles and other areas know the customer from there.
      fetchAllProfiles();
    };
    // Adds to earlier changes on the same profile: a saved name followed by a saved address,
    // before the page has read again, leaves both in place. If the last changes belong to another
    // profile object, the condition is false, spreading it adds nothing, and only the new changes
    // remain.
    const keep = (changes: Partial<ProfileDetails>) => {
      setSaved((last) => ({ before: profile, changes: { ...(last?.before === profile && last.changes), ...changes } }));
      reloadProfile();
    };
    // The setters for addresses and contacts take whole lists, which replace the old ones. E-mail
    // addresses and phone numbers become one contacts list, in that order.
    return {
      reloadProfile,
      setName: (names: ProfileNames) => {
        changeNames(names);
        keep(names);
      },
      setDigitalBankingDisplayName: (displayName: string) => {
        // The display name of a business doesn't go to the session's names; it is only kept here
        // and read again.
        if (!isBusiness) changeDisplayName(displayName);
        keep({ displayName });
      },
      setAddresses: (addresses: ProfileAddress[]) => keep({ addresses }),
      setContacts: ({ emailAddresses, phoneNumbers }: ContactLists) => keep({ contacts: [...emailAddresses, ...phoneNumbers] }),
    };
  }, [profile, isBusiness, setProfileChange, fetchAllProfiles, changeNames, changeDisplayName]);
  const { setAddresses, setContacts, reloadProfile } = operations;

  return (
    <ProfileNameContext value={operations}>
      <Card className="profile-information-container profile-edit">
        <NameSection profile={shown} isEditing={isNameEditing} setIsEditing={setNameEditing} />
        {shown.links?.editDisplayName && (
          <>
            <Divider my={4} />
            <DisplayNameSection profile={shown} isEditing={isDisplayNameEditing} setIsEditing={setDisplayNameEditing} />
          </>
        )}
        <Divider my={4} />
        <AddressSection profile={shown} disableEditing={isEditing} {...{ setAddresses, reloadProfile }} />
        <Divider my={4} />
        <ContactSection profile={shown} disableEditing={isEditing} {...{ setContacts, reloadProfile }} />
        {isBusiness && (
          <>
            <Divider my={4} />
            <BusinessContactPersons contactPersons={shown.contactPersons} />
          </>
        )}
      </Card>
      <ProfileTabFooter tab={isBusiness ? ProfileTab.Business : ProfileTab.Personal} />
    </ProfileNameContext>
  );
}
