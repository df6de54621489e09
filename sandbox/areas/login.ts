/*
 * Signs a customer in through a series of challenges, with one running exchange per world. The GET
 * starts an exchange and returns its first envelope, the POST passes answers to it, and cancel
 * drops it. The two later calls depend on the GET having come first; without an exchange they
 * refuse with challenge.expired.
 */
import { defineArea, refuse, type World } from '../area';
import { ChallengeExchange } from '../challengeExchange';
import type { Customer } from '../customers';
import { isSignedIn, signIn } from '../session';
import { signInRoad } from '../signInRoads';

const exchanges = new WeakMap<World, ChallengeExchange<Customer>>();

/** A partner who frames the sign-in learns who the customer is; the customer's own session stays as it was. */
function begin(world: World, forPartner: boolean): ChallengeExchange<Customer> {
  const exchange = new ChallengeExchange(signInRoad(world), (customer) => {
    if (!forPartner) signIn(world, customer.userName);
    return { isAuthenticated: true, authenticated: true, hostId: `QV-${customer.startupKey}` };
  });
  // Starting again replaces the exchange before it, so answers go to the latest one alone.
  exchanges.set(world, exchange);
  return exchange;
}

export default defineArea({
  open: ['/v3/auth/challenge', '/v3/auth/challenge/cancel'],
  routes: {
    'GET /v3/auth/challenge': ({ world, query }) => {
      const forPartner = query.get('mode') === 'vozidadi';
      // A partner gets a new exchange even when the customer is signed in already, because the
      // partner's reply must carry the hostId.
      if (isSignedIn(world) && !forPartner) return { isAuthenticated: true, authenticated: true };
      return begin(world, forPartner).envelope;
    },
    'POST /v3/auth/challenge': ({ world, body }) =>
      exchanges.get(world)?.answer(body) ??
      refuse(400, 'Your sign-in has expired. Please start again.', 'challenge.expired'),
    'POST /v3/auth/challenge/cancel': ({ world, body }) => {
      if (!exchanges.get(world)?.mayCancel(body?.token)) {
        return refuse(400, 'There is no sign-in to cancel.', 'challenge.expired');
      }
      exchanges.delete(world);
      return {};
    },
  },
});
