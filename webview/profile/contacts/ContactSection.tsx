/*
 * Shows the customer's contacts in two groups, e-mail addresses first, and offers a button for
 * editing where the profile permits it. The button opens the drawer at once, or first shows the
 * out-of-band verification when that is enabled for this feature. In that case the drawer is
 * opened from onDone, so cancelling only takes the verification away.
 */
import { Suspense, useState } from 'react';
import { type ContactLists, type ProfileDetails } from '@/api/profile';
import { openDrawerThrottled } from '@/core/drawer';
import { ProfileType } from '@/core/settings';
import { isOutOfBandEnabled, OutOfBandVerification } from '@/money-movement/public';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { SectionHeading } from '@/ui-kit/lists/SectionHeading';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { Text } from '@/ui-kit/text/Text';
import { profileL10n } from '../profileL10n';
import { useColumnStyles } from '../useColumnStyles';
import { ContactDisplay } from './ContactDisplay';
import { contactFormHelper } from './contactFormHelper';

const { contacts: texts } = profileL10n;

/**
 * Imported dynamically, which keeps the form and its fields out of the section's own imports.
 */
const ContactDrawer = lazyPage(() => import('./ContactDrawer'));

/**
 * One name for both the check whether verification is enabled and the verification itself, so that
 * the two speak of the same feature.
 */
const FEATURE = 'profile.contacts';

interface Props {
  profile: ProfileDetails;
  disableEditing: boolean;
  setContacts: (contacts: ContactLists) => void;
  reloadProfile: () => void;
}

export function ContactSection({ profile, disableEditing, setContacts, reloadProfile }: Props) {
  const columns = useColumnStyles();
  const [isVerifying, setIsVerifying] = useState(false);
  const { profileType, contacts = [], links } = profile;
  // The same split and order as in the form, so an entry does not change its place when the drawer
  // opens.
  const { emailAddresses, phoneNumbers } = contactFormHelper.toLists(contacts);
  // Both links are needed, one to load the kinds on offer and one to save. ContactForm follows
  // them without a check of its own, so this condition must not be loosened alone.
  const mayEdit = profileType === ProfileType.Consumer && links?.editContacts && links.validDestinationTypes;
  // The drawer supplies done, and the form calls it after a save or when there was nothing to
  // save.
  const openDrawer = () =>
    openDrawerThrottled(({ done }) => <ContactDrawer {...{ done, profile, setContacts, reloadProfile }} />);

  return (
    <section className="profile-contacts">
      <SectionHeading title={texts.header(profileType)}>
        {mayEdit && (
          <TextButton
            color="callToAction"
            className="edit-contacts-btn"
            disabled={disableEditing}
            onClick={() => (isOutOfBandEnabled(FEATURE) ? setIsVerifying(true) : openDrawer())}
          >
            {texts.button()}
          </TextButton>
        )}
      </SectionHeading>
      {texts.additionalText(profileType) && (
        <Text tag="p" mb={3}>
          {texts.additionalText(profileType)}
        </Text>
      )}
      <div className={columns.columns}>
        {[emailAddresses, phoneNumbers].map((list, position) => (
          <div key={position} className={columns.entries}>
            {list.map((contact, index) => (
              <ContactDisplay key={contact.id ?? index} contact={contact} />
            ))}
          </div>
        ))}
      </div>
      {isVerifying && (
        <Suspense>
          <OutOfBandVerification
            feature={FEATURE}
            verificationType="PROFILE_CONTACT"
            isModalView
            onCancel={() => setIsVerifying(false)}
            onDone={() => {
              openDrawer();
              setIsVerifying(false);
            }}
          />
        </Suspense>
      )}
    </section>
  );
}
