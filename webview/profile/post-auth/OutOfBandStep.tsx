/*
 * Shows the customer's contacts for editing and lets the step end only when at least one address
 * or number is marked out of band. The contact form calls back with the lists it holds and, when
 * it is finished, asks to go on; that is where the condition is checked.
 */
import { useRef } from 'react';
import type { ContactLists } from '@/api/profile';
import { translate } from '@/core/l10n';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { notifyError } from '@/ui-kit/notifications';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { contactFormHelper } from '../contacts/contactFormHelper';
import { ContactForm } from '../contacts/ContactForm';
import { fetchOwnProfile } from '../profileApi';

/** At least one address or number takes the codes that confirm changes. */
export function OutOfBandStep({ done }: { done: () => void }) {
  const [profile, { error }, reload] = useAsync(fetchOwnProfile);
  // A ref is enough, as the lists are read only when going on and need no render.
  const saved = useRef<ContactLists>(undefined);

  // Lists handed over by the form come first. Without them the profile is read afresh, and if that
  // fails the one loaded at the start is judged instead.
  const goOn = async () => {
    // What wasn't changed here may have been changed in another window.
    const current = saved.current ?? contactFormHelper.toLists((await fetchOwnProfile().catch(() => profile))?.contacts);
    const { emailAddresses, phoneNumbers } = current;
    if ([...emailAddresses, ...phoneNumbers].some(({ outOfBand }) => outOfBand)) return done();
    return notifyError({ message: translate('post-auth.out_of_band.missing') });
  };
  if (profile) {
    const keep = (lists: ContactLists) => {
      saved.current = lists;
    };
    return <ContactForm done={goOn} profile={profile} setContacts={keep} reloadProfile={() => void reload()} />;
  }
  return error ? <LoadFailure inCard error={error} onRetry={reload} /> : <ListPlaceholder />;
}
