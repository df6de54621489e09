/*
 * Offers the customer's usable contacts as one list and hands the chosen one to choose, which
 * takes the enrolment on. The same page serves joining, additions from the settings and picking
 * the contact behind a tag; the flags in the route state decide which contacts, texts and way back
 * apply. When joining plainly, the list may end with an entry that leads to creating a tag
 * instead.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { RadioGroup } from '@/ui-kit/forms/RadioGroup';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { formatZelleToken } from '../model/tokens';
import { ZellePaths } from '../paths';
import { useZelleConfig } from '../state/zelleConfig';
import { getEnrollment, getZelleProfile } from '../state/zelleSlice';
import { contactTexts as texts } from '../texts/enrolmentTexts';
import { navigationTexts, say } from '../texts/zelleText';
import { findPending, isSettingsAddition, readUsableContacts, useEnrolStep, withoutProfileTokens } from './flow';

/**
 * Stands in the same list as the contacts' values, so it must never equal one of them.
 */
const CREATE_TAG = 'CreateZelleTag';

/** Which e-mail address or phone number people will use. */
export default function ZelleEnrollTokens() {
  const { state, history, choose } = useEnrolStep();
  const { pendingActivity } = useSelector(getEnrollment);
  const profile = useSelector(getZelleProfile);
  // The profile's contacts come anew once one was proved.
  useZelleConfig();
  // Matches no entry at first, so the button stays disabled until something is picked. It is
  // checked against the current entries, and a contact that has dropped out of the list cannot be
  // submitted.
  const [choice, setChoice] = useState('');

  const isAddition = isSettingsAddition(state);
  // Neither an addition nor already on the way to a tag; otherwise the tag entry would lead round
  // in a circle.
  const isPlain = !isAddition && !state.isCreateZelleTagSelected;
  const usable = readUsableContacts();
  // A contact the profile already has cannot be added again, so an addition leaves those out.
  const offered = isAddition ? withoutProfileTokens(usable) : usable;
  const items = offered.map((contact) => {
    // Depends on the activity fetched with the terms. Without it, contacts are listed with no
    // note.
    const note = findPending(pendingActivity, contact) ? ` – ${say(texts.pending)}` : '';
    // Relies on every usable contact having a value, which is also what the choice is matched by.
    return { value: contact.value!, label: formatZelleToken(contact.value) + note };
  });
  // Added to the entries but not to offered, so the text for having no contacts still appears when
  // this is the only entry.
  if (isPlain && profile?.zelleTagEnrollmentEnabled) items.push({ value: CREATE_TAG, label: say(texts.createTag) });

  const submit = () =>
    choice === CREATE_TAG
      ? history.push(ZellePaths.ZelleTagFeatureIntro, { isCreateZelleTagSelected: true })
      : choose(offered.find(({ value }) => value === choice));

  return (
    <ZelleStepContainer
      className="zelle-enroll-tokens"
      hasFields
      backUrl={isAddition ? ZellePaths.SettingsManageProfiles : ZellePaths.EnrollTerms}
      submitTitle={say(navigationTexts.continue)}
      submitAllowed={items.some(({ value }) => value === choice)}
      onSubmit={submit}
    >
      <Heading size="h2">{say(isPlain ? texts.heading : texts.linkHeading)}</Heading>
      <Text tag="p">{say(!offered.length ? texts.none : isPlain ? texts.prompt : texts.linkPrompt)}</Text>
      <RadioGroup name="tokens" aria-label={say(texts.prompt)} items={items} selected={choice} onChange={setChoice} />
      <TextButton
        onClick={() =>
          history.push(ZellePaths.AddToken, {
            isAddNewTokenFromSettings: state.isAddNewTokenFromSettings,
            isAddZelleTagFromSettings: state.isAddZelleTagFromSettings,
            isCreateZelleTagSelected: state.isCreateZelleTagSelected,
          })
        }
      >
        {say(texts.add)}
      </TextButton>
    </ZelleStepContainer>
  );
}
