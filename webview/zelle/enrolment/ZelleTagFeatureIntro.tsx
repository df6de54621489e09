/*
 * Presents the tag before the list of contacts and changes nothing in the enrolment itself. Its
 * one task in the flow is to carry the flags from its own route state to the next step.
 */
import { AtSign } from 'lucide-react';
import { useHistory } from '@/core/router';
import { Icon } from '@/ui-kit/icons/Icon';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZellePaths } from '../paths';
import { tagIntroTexts as texts } from '../texts/enrolmentTexts';
import { navigationTexts, say } from '../texts/zelleText';
import { flagsOf, useEnrolState } from './flow';

/** What a tag is good for, before the contact behind it is chosen. */
export default function ZelleTagFeatureIntro() {
  const history = useHistory();
  // Just the three flags travel on; a contact or message left in the state is dropped. Without
  // them `goOnWith` would lead a verified contact to the accounts instead of to the creation of
  // the tag.
  const state = useEnrolState();
  return (
    <ZelleStepContainer
      className="zelle-tag-intro"
      submitTitle={say(navigationTexts.continue)}
      submitAllowed
      onSubmit={() => history.push(ZellePaths.EnrollTokens, flagsOf(state))}
    >
      <Icon icon={AtSign} size={48} />
      <Heading size="h2">{say(texts.title)}</Heading>
      <Text tag="p">{say(texts.subtitle)}</Text>
    </ZelleStepContainer>
  );
}
