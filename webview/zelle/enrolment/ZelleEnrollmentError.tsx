/*
 * Shows the failure handed over in the route state and offers one way on, chosen by its error
 * code. Without a message it falls back to a general subtitle.
 */
import { TriangleAlert } from 'lucide-react';
import { goBackOr, useHistory } from '@/core/router';
import { goTo } from '../frame/leave';
import { ZelleAlertScreen } from '../frame/ZelleAlertScreen';
import { ZellePaths } from '../paths';
import { useZelleConfig } from '../state/zelleConfig';
import { enrolErrorTexts as texts } from '../texts/enrolmentTexts';
import { say } from '../texts/zelleText';
import { RESTRICTED_PROFILE, RESTRICTED_TOKEN } from './enrol';
import { readUsableContacts, routeAfterTerms, useEnrolState } from './flow';

/** Why the network did not take the customer, and what can still be tried. */
export default function ZelleEnrollmentError({ zelleEntryPointUrl }: { zelleEntryPointUrl: string }) {
  const history = useHistory();
  const { message, errorCode } = useEnrolState();
  const { profilePath } = useZelleConfig();
  // The cases go from final to repeatable. A restricted profile can only leave, and any code other
  // than a restricted token, including none, may try again. For a restricted token the remaining
  // contacts decide: with one left the customer picks another, with none the way leads to the
  // profile.
  const [label, goOn] =
    errorCode === RESTRICTED_PROFILE
      ? [texts.leave, () => goTo(history, zelleEntryPointUrl)]
      : errorCode !== RESTRICTED_TOKEN
        ? [texts.again, () => goBackOr(ZellePaths.Enroll, history)]
        : readUsableContacts().length
          ? [texts.other, () => routeAfterTerms(history)]
          : [texts.profile, () => history.push(profilePath)];
  return (
    <ZelleAlertScreen
      Icon={TriangleAlert}
      title={say(texts.title)}
      subtitle={message || say(texts.subtitle)}
      submitTitle={say(label)}
      onSubmit={goOn}
    />
  );
}
