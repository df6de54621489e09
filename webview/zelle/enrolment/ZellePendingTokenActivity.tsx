/*
 * Proposes the one contact for which money or requests wait, using the route state that
 * `routeAfterTerms` puts there. Accepting runs `choose`, which asks the network about the contact
 * and goes on to the next step; declining leads to the list of contacts.
 */
import { Bell } from 'lucide-react';
import { ZelleAlertScreen } from '../frame/ZelleAlertScreen';
import { formatZelleToken } from '../model/tokens';
import { ZellePaths } from '../paths';
import { pendingActivityTexts as texts } from '../texts/enrolmentTexts';
import { say } from '../texts/zelleText';
import { useEnrolStep } from './flow';

/** Money or requests wait for one of the customer's contacts. */
export default function ZellePendingTokenActivity() {
  const { state, choose } = useEnrolStep();
  const { pendingActivityToken, token } = state;
  // With 2 payments and 1 request the title speaks of payments, while the subtitle counts 3.
  // Opened without route state, both are 0 and `choose` does nothing for the missing token.
  const { paymentsPending = 0, requestsPending = 0 } = pendingActivityToken ?? {};
  return (
    <ZelleAlertScreen
      Icon={Bell}
      title={say(paymentsPending ? texts.payments : texts.requests)}
      subtitle={say(texts.subtitle, { count: paymentsPending + requestsPending, token: formatZelleToken(token?.value) })}
      submitTitle={say(token?.type === 'EMAIL' ? texts.email : texts.phone)}
      onSubmit={() => choose(token, 'replace')}
      cancelTitle={say(texts.other)}
      cancelUrl={ZellePaths.EnrollTokens}
    />
  );
}
