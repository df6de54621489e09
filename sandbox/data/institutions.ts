/*
 * Plays the outside institutions whose accounts a customer can link or refresh. The conversation
 * starts with firstChallenge or startRefresh, and nextChallenge answers each step from the marker
 * that was sent back, without remembering the step itself. A userAccountId in the challenge marks
 * a refresh, which ends in mendAccount; without one the steps lead to a choice of accounts, which
 * linkAccounts adds. What is linked, and from where, is kept for each profile.
 */
import type { AggregationChallenge, AggregationUserAccount, Institution } from '../../webview/api/aggregation';
import type { World } from '../area';
import { bankDateTime } from '../dates';
import { profilePart } from '../session';
import { addLinkedAccount, findAccount } from './accounts';

interface BankInstitution extends Institution {
  /** Its questions can't be read. */
  isDown?: boolean;
  /** It is asked already, and has no time for a second conversation. */
  isBusy?: boolean;
}

/**
 * The order matters: the position gives the id, and the last entry stands in wherever the origin
 * of an account is unknown. New names therefore belong before the last one, though that moves its
 * id.
 */
const names = [
  'Alder Street Bank',
  'Bank of the Lakes',
  'Birchwood Savings Bank',
  'Copperfield Bank',
  'Driftwood Community Bank',
  'Fernhill Bank & Trust',
  'Granite Pass Bank',
  'Meadowlark Bank',
  'Old Orchard Bank',
  'Pinecrest National Bank',
  'Saltmarsh Bank',
  'Willow Bend Bank',
  'Cove Credit Union',
  'Foggy Bay Credit Union',
  'Nightowl Brokerage',
  'Ridgeway Student Loans',
];

/**
 * A run of other characters becomes one hyphen, so "Fernhill Bank & Trust" turns into
 * fernhill-bank-trust.
 */
export const institutions: BankInstitution[] = names.map((name, index) => ({
  id: index + 1,
  name,
  url: `https://${name.toLowerCase().replace(/[^a-z]+/g, '-')}.example`,
  isDown: name.startsWith('Foggy'),
  isBusy: name.startsWith('Nightowl'),
}));

/**
 * Compared as text, so that 3 and "3" find the same institution.
 */
export const findInstitution = (id: unknown) => institutions.find((institution) => String(institution.id) === String(id));

/**
 * Leaves out isDown and isBusy, which only steer the sandbox.
 */
export const toInstitution = ({ id, name, url }: BankInstitution): Institution => ({ id, name, url });

/** Linked accounts that came from elsewhere than the one of the first day. */
const originsOf = (world: World): Record<string, number> => profilePart(world, 'linked-accounts', () => ({}));

export const institutionOfAccount = (world: World, accountId: unknown): BankInstitution =>
  findInstitution(originsOf(world)[String(accountId)]) ?? institutions.at(-1)!;

const signInKeys = [
  { keyId: '1', name: 'login.user', description: '<b>User name</b>', password: false },
  { keyId: '2', name: 'login.password', description: '<b>Password</b>', password: true },
];

const furtherKeys = [{ keyId: '3', name: 'mfa.pet', description: 'What was your first pet called?', password: false }];

/**
 * A busy institution differs only in its marker; the sign-in questions are sent all the same.
 */
export const firstChallenge = ({ id, isBusy }: BankInstitution): AggregationChallenge => ({
  marker: isBusy ? 'IN_PROGRESS' : 'AUTHENTICATION',
  aggregatorBankId: id,
  sessionKey: `s${id}`,
  userAccounts: [],
  challengeKeys: signInKeys,
});

/**
 * The password entry alone decides, and a challenge without keys counts as wrong.
 */
export const isRightSignIn = ({ challengeKeys = [] }: AggregationChallenge): boolean =>
  challengeKeys.some(({ name, userInput }) => name === 'login.password' && userInput === 'demo');

/**
 * The same two accounts turn up at every institution. What the customer sees has a masked number,
 * which must end like the full one in the seed: *5512 and 300515512.
 */
const found: { account: AggregationUserAccount; seed: Parameters<typeof addLinkedAccount>[1] }[] = [
  {
    account: { sourceAccountId: 'A-1', name: 'Simple Checking', number: '*5512', product: { name: 'Checking' } },
    seed: { name: 'Simple Checking', fullNumber: '300515512', balance: 912.4, defaultGroup: 'Checking' },
  },
  {
    account: { sourceAccountId: 'A-2', name: 'Nest Egg', number: '*8830', product: { name: 'Savings' } },
    seed: { name: 'Nest Egg', fullNumber: '300518830', balance: 5600, defaultGroup: 'Savings' },
  },
];

/** The same choice sent again adds nothing. */
function linkAccounts(world: World, { aggregatorBankId = 0, userAccounts = [] }: AggregationChallenge): void {
  const linked = profilePart(world, 'linked-sources', () => new Set<string>());
  for (const { account, seed } of found) {
    // The institution is part of the key, as in "3/A-1", so the same account can be linked once
    // from each institution.
    const source = `${aggregatorBankId}/${account.sourceAccountId}`;
    if (linked.has(source) || !userAccounts.some((one) => one.sourceAccountId === account.sourceAccountId)) continue;
    linked.add(source);
    // Noted under the id of the new account, where institutionOfAccount looks for it later.
    originsOf(world)[addLinkedAccount(world, seed).id] = aggregatorBankId;
  }
}

/** The institution accepts the bank's sign-in again, and has sent its news. */
export function mendAccount(world: World, accountId: unknown): void {
  const news = { source: 'CASHEDGE', status: 'SUCCESS', accountSyncStatus: 'SUCCESS', lastSyncTime: bankDateTime(world.now()) };
  // For an unknown id the news goes into a throwaway object and nothing changes.
  Object.assign(findAccount(world, accountId) ?? {}, news);
}

/** Sign-in, a further question, a wait, and then the accounts: what was sent tells how far the conversation is. */
export function nextChallenge(world: World, sent: AggregationChallenge): AggregationChallenge {
  const { aggregatorBankId, sessionKey, userAccountId } = sent;
  // Starts with empty lists instead of copying what was sent, so the customer's answers aren't
  // sent back.
  const next = { aggregatorBankId, sessionKey, userAccountId, userAccounts: [], challengeKeys: [] };
  // Any answer to the further question leads on to the wait. The default case takes the first
  // sign-in as well as a repeated one after a failure.
  switch (sent.marker) {
    case 'MFA':
    case 'MFA_FAILED':
      return { ...next, marker: 'WAIT', waitTime: 0.5 };
    case 'WAIT':
      if (!userAccountId) return { ...next, marker: 'SELECT_ACCOUNTS', userAccounts: found.map(({ account }) => account) };
      mendAccount(world, userAccountId);
      return { ...next, marker: 'COMPLETED' };
    case 'SELECT_ACCOUNTS':
      linkAccounts(world, sent);
      return { ...next, marker: 'COMPLETED' };
    default:
      return isRightSignIn(sent)
        ? { ...next, marker: 'MFA', challengeKeys: furtherKeys }
        : { ...next, marker: 'AUTHENTICATION_FAILED', challengeKeys: signInKeys };
  }
}

/** Without a valid sign-in the institution asks for one. */
export function startRefresh(world: World, userAccountId: number): AggregationChallenge {
  // The account id travels with every later step; without it the wait would end in a choice of
  // accounts.
  const challenge = { ...firstChallenge(institutionOfAccount(world, userAccountId)), userAccountId };
  // Only this status asks for a sign-in; an id without an account counts as known too.
  const isKnown = findAccount(world, userAccountId)?.status !== 'INVALID_PASSWORD';
  return isKnown ? { ...challenge, marker: 'WAIT', waitTime: 0.5, challengeKeys: [] } : challenge;
}
