/*
 * Explains the marks on contacts before the select step loads them from the phone. On opening it
 * asks the app for the contacts permission, and the answer only changes the button texts. Both
 * buttons lead to the same step and differ in the flag they put into its location state.
 */
import { isMobileApp, NativeModal, NativePermissionStatus, requestNative } from '@/core/bridge';
import { useHistory, useLocation } from '@/core/router';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZellePaths } from '../paths';
import { readyContactsTexts as texts } from '../texts/recipientTexts';
import { say } from '../texts/zelleText';
import { RecipientItemDetails } from './RecipientItem';

async function introduce(): Promise<string | undefined> {
  if (!isMobileApp()) return undefined;
  // Not awaited, as the status below doesn't depend on it.
  void requestNative('setFeatureIntroSeen', { introType: NativeModal.ZelleReadyContacts });
  return requestNative('hasPromptedForContacts');
}

/** Tells, before the phone asks for it, what its contacts are good for. */
export default function ZelleReadyContactsIntro() {
  const history = useHistory();
  const { search } = useLocation();
  const [status] = useAsync(introduce);
  // While the answer is pending, and on the web, the status is undefined and counts as no access
  // needed.
  const isAccessNeeded = status === NativePermissionStatus.Denied || status === NativePermissionStatus.NotDetermined;

  // Returns the click handler. With true the select step starts loading contacts at once, with
  // false it waits to be asked; the query string is kept either way.
  const goOn = (isContactsPromptRequired: boolean) => () =>
    history.push({ pathname: ZellePaths.SelectRecipients, search, state: { isContactsPromptRequired } });
  return (
    <ZelleStepContainer
      className="zelle-ready-contacts-intro"
      title={texts.title}
      submitAllowed
      submitTitle={say(isAccessNeeded ? texts.allowAccess : texts.accessAllowed)}
      onSubmit={goOn(true)}
      cancelAllowed
      cancelTitle={isAccessNeeded ? say(texts.cancelTitle) : undefined}
      onCancel={goOn(false)}
    >
      <Text tag="p">{say(texts.subtitle)}</Text>
      <RecipientItemDetails name={say(texts.zelleLogoExplanation)} avatarName="A B" isEnrolled />
      <Divider />
      <RecipientItemDetails name={say(texts.unenrolledContactExplanation)} avatarName="C D" />
    </ZelleStepContainer>
  );
}
