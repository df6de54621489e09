/*
 * Mounts the redirect routes that the portal buttons of an account lead to. Each route gets a
 * function that requests its target, and the helpers see to it that a failure reaches the route as
 * a rejected promise. They differ in the message: one only turns an empty answer into an error,
 * the other also shows a toast.
 */
import type { Account } from '@/api/accounts';
import type { RedirectTarget } from '@/core/rest';
import { notifyError } from '@/ui-kit/notifications';
import { FeatureRedirectRoute } from '@/self-service/public';
import { accountDetailsTexts } from '../../accountTexts';
import {
  fetchBrokerageRedirect,
  fetchCheckOrderRedirect,
  fetchCreditCardRedirect,
  fetchHsaRedirect,
} from '../../state/redirectRequests';

/** These two have told the customer already when they give nothing. */
async function required(target: Promise<RedirectTarget | undefined>): Promise<RedirectTarget> {
  const found = await target;
  if (!found) throw new Error('There is no such redirect.');
  return found;
}

async function withToast(target: Promise<RedirectTarget>): Promise<RedirectTarget> {
  try {
    // The await is needed here: a promise returned as it is would reject outside this try, and no
    // toast would appear.
    return await target;
  } catch (error) {
    notifyError({ message: error });
    // Thrown again so that the route learns of the failure too.
    throw error;
  }
}

/** The account's outside portals; one that fails leads back to the page, where it can be tried again. */
export function PortalRedirects({ account: { id } }: { account: Account }) {
  const { orderChecks, brokerageAccess, hsaAccess, creditCardAccess } = accountDetailsTexts.actions;
  // The requests are wrapped in functions, so rendering this list fetches nothing.
  const portals = [
    { feature: 'check-order', fetchRedirect: () => required(fetchCheckOrderRedirect(id)), texts: orderChecks },
    { feature: 'brokerage', fetchRedirect: () => required(fetchBrokerageRedirect(id)), texts: brokerageAccess },
    { feature: 'hsa', fetchRedirect: () => withToast(fetchHsaRedirect(id)), texts: hsaAccess },
    { feature: 'creditcard', fetchRedirect: () => withToast(fetchCreditCardRedirect(id)), texts: creditCardAccess },
  ];
  return portals.map(({ feature, fetchRedirect, texts }) => (
    <FeatureRedirectRoute
      key={feature}
      feature={feature}
      fetchRedirect={fetchRedirect}
      title={texts.redirectTitle()}
      text={texts.redirectText()}
    />
  ));
}
