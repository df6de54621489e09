/*
 * Tells the client who is signed in and with which profile, switches the profile and signs out.
 * The state itself lives behind the session functions, and the answers here are read from it anew
 * on each request.
 */
import { defineArea, refuse, Reply, type Handler, type World } from '../area';
import { bankDateTime } from '../dates';
import { ownAccounts } from '../data/documents';
import { csrfToken, currentCustomer, isSignedIn, selectedProfileIndex, selectProfile, signOut } from '../session';

const TIMED_OUT = 'You were signed out because there was no activity. Please sign in again.';

function sessionAnswer(world: World) {
  // A customer without owes gets empty lists instead of missing fields.
  const { profiles, startupKey, owes } = currentCustomer(world);
  const index = selectedProfileIndex(world);
  return {
    profiles,
    selectedProfileIndex: index,
    activeProfileType: profiles[index]?.profileType,
    validProfileTypes: [...new Set(profiles.map(({ profileType }) => profileType))],
    startupKey,
    syncOps: [],
    serverTime: bankDateTime(world.now()),
    setupSteps: owes?.setupSteps ?? [],
    tos: owes?.tos ?? [],
    paperlessPromptAccounts: owes?.paperless ? ownAccounts(world).map(({ id }) => id) : [],
    estatementPromptAccounts: [],
    accountNoticePromptAccounts: [],
    promptForElectronicTaxDocuments: false,
    csrfToken: csrfToken(world),
  };
}

/** Signs out and shows the sign-in page, with a word to those who were signed out unasked. */
const logout: Handler = ({ world, query, sentIn }) => {
  // Without the session's own token the visitor is still redirected, but the session stays open.
  const isOpen = isSignedIn(world) && sentIn === csrfToken(world);
  const timedOut = isOpen && query.get('reason') === 'session-expired';
  if (isOpen) signOut(world);
  // A message in the query wins over the one about the timeout.
  const errorMessage = query.get('errorMessage') || (timedOut ? TIMED_OUT : '');
  // URLSearchParams writes a space as "+" and a real plus as "%2B", so the replacement touches
  // spaces only: "sign in" becomes "sign%20in".
  const search = errorMessage ? `?${new URLSearchParams({ errorMessage }).toString().replaceAll('+', '%20')}` : '';
  return new Reply(302, undefined, { location: `/${search}#pre-auth/login` });
};

/**
 * Logout is an open route, which is why its handler checks for itself whether anybody is signed
 * in.
 */
export default defineArea({
  open: ['/v3/auth/logout'],
  routes: {
    'GET /v3/auth/session': ({ world }) => sessionAnswer(world),
    'PUT /v3/auth/session/profile': ({ world, body }) =>
      selectProfile(world, Number(body?.selectedProfileIndex))
        ? { selectedProfileIndex: selectedProfileIndex(world) }
        : refuse(400, 'There is no such profile.'),
    'GET /v3/auth/logout': logout,
    'POST /v3/auth/logout': logout,
    'POST /v3/login/ping': () => ({}),
  },
});
