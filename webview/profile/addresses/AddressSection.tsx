/*
 * Shows the profile's addresses and, where allowed, a button that opens the editing form in a
 * drawer. The addresses are picked out of the profile on each render, so after a save the callback
 * has to update the profile for the new ones to appear. Settings, the profile type, foreign
 * addresses and the server's edit link together decide whether the button is there.
 */
import { AddressType, type ProfileAddress, type ProfileDetails } from '@/api/profile';
import { openDrawerThrottled } from '@/core/drawer';
import { isEnabled, ProfileType } from '@/core/settings';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { SectionHeading } from '@/ui-kit/lists/SectionHeading';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { Text } from '@/ui-kit/text/Text';
import { profileL10n } from '../profileL10n';
import { useColumnStyles } from '../useColumnStyles';
import { AddressDisplay } from './AddressDisplay';
import { findAddress, isForeign, isSamePlace } from './addressRules';
import { addressSettings } from './addressSettings';

const { address: texts } = profileL10n;

/**
 * Loaded on demand, which keeps the form and its validation out of the section's own bundle.
 */
const AddressDrawer = lazyPage(() => import('./AddressDrawer'));

interface Props {
  profile: ProfileDetails;
  /**
   * Greys the button out but leaves it in place, unlike a missing permission, which removes it.
   */
  disableEditing: boolean;
  setAddresses: (addresses: ProfileAddress[]) => void;
  reloadProfile: () => void;
}

export function AddressSection({ profile, disableEditing, setAddresses, reloadProfile }: Props) {
  const columns = useColumnStyles();
  const physical = findAddress(profile, AddressType.Physical);
  const mailing = findAddress(profile, AddressType.Mailing);
  // Used twice: for the remark beside the mailing address, and as the starting tick in the form.
  const sameAsPhysical = isSamePlace(physical, mailing);
  const { canChangePhysical, hasMailing, canChangeMailing } = addressSettings();
  const editAddresses = profile.links?.editAddresses;
  const isConsumer = profile.profileType === ProfileType.Consumer;
  // Needs a consumer profile and at least one address that can be changed; a foreign mailing
  // address doesn't count as one. A foreign physical address blocks editing altogether unless a
  // setting allows it, even if the mailing address could be changed.
  const mayEdit =
    isConsumer &&
    (canChangePhysical || (canChangeMailing && !isForeign(mailing))) &&
    (!isForeign(physical) || isEnabled('settings.profile.allow.foreign.address.change'));
  // Both notes are optional, and the filter removes an empty text or a false condition, so no
  // blank paragraph is rendered. The foreign address note is for consumers alone.
  const notes = [texts.additionalText(profile), isConsumer && isForeign(physical) && texts.foreignAddressText()].filter(Boolean);

  return (
    <section className="profile-addresses">
      <SectionHeading title={texts.header(profile)}>
        {mayEdit && editAddresses && (
          <TextButton
            color="callToAction"
            className="edit-addresses-btn"
            disabled={disableEditing}
            onClick={() =>
              openDrawerThrottled(({ done }) => (
                <AddressDrawer
                  {...{ done, editAddresses, sameAsPhysical, setAddresses, reloadProfile }}
                  profileStatusType={profile.type}
                  physicalAddress={physical}
                  mailingAddress={mailing}
                />
              ))
            }
          >
            {texts.button()}
          </TextButton>
        )}
      </SectionHeading>
      {notes.map((note) => (
        <Text key={String(note)} tag="p" mb={3}>
          {note}
        </Text>
      ))}
      <div className={columns.columns}>
        {physical?.line1 && <AddressDisplay address={physical} />}
        {hasMailing && mailing?.line1 && <AddressDisplay address={mailing} sameAsPhysical={sameAsPhysical} />}
      </div>
    </section>
  );
}
