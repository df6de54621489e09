/*
 * Answers requests about linking accounts at other banks: finding an institution, reading what its
 * sign-in asks, refreshing an account and changing its stored sign-in. What changes is kept in
 * `world`; the handlers themselves hold nothing between requests. A sign-in runs in steps: the
 * client reads the first challenge, then posts answers that go to `nextChallenge`. The widget is a
 * second way in: it gets an address to open, and the recipients of the connected member are
 * created by a request of their own.
 */
import { defineArea, refuse, type Handler } from '../area';
import {
  firstChallenge,
  findInstitution,
  institutionOfAccount,
  institutions,
  isRightSignIn,
  mendAccount,
  nextChallenge,
  startRefresh,
  toInstitution,
} from '../data/institutions';
import { findAccount } from '../data/accounts';
import { nextRecipientId, recipientStore, type BankRecipient } from '../data/recipients';
import { currentCustomer } from '../session';

/** The messages with which the widget tells that an institution is connected. */
const connectWidget: Handler = ({ outside, params }) => {
  const connected = { type: 'mx/connect/memberConnected', metadata: { member_guid: 'MBR-1', user_guid: 'USR-1' } };
  const failed = { type: 'mx/connect/memberError', metadata: { member: { guid: 'MBR-1', connection_status: 8 } } };
  // Each message is turned into JSON and then encoded, because a bare `&`, `#` or `+` in it would
  // break up or change the query. The address ends up with two `message` parameters, the success
  // before the failure.
  const messages = [connected, failed].map((message) => `&message=${encodeURIComponent(JSON.stringify(message))}`);
  return { url: `${outside}/messages?wait&mode=${encodeURIComponent(params.mode ?? '')}${messages.join('')}` };
};

/** The accounts found at the connected institution need no deposits to prove them. */
const createRecipients: Handler = ({ world }) => {
  const store = recipientStore(world);
  // One number feeds all the made-up values: with 5, the recipient is `EXTERNAL:5`, its provider
  // 1005 and the account number 7754410.
  const id = nextRecipientId(store);
  const recipient: BankRecipient = {
    id: `EXTERNAL:${id}`,
    type: 'ACCOUNT',
    name: 'Cove Credit Union Checking',
    providers: [
      {
        id: id + 1000,
        transferMethod: 'ACH',
        status: 'ACTIVE',
        accountNumber: `77${id}4410`,
        accountType: 'CHECKING',
        routingNumber: '123456780',
        fiName: 'Cove Credit Union',
      },
    ],
  };
  store.recipients.push(recipient);
  // The store keeps the full account number, while the answer is a copy with a masked one. The
  // mask ends in 4410, as the numbers made above do.
  return [{ ...recipient, providers: recipient.providers.map((provider) => ({ ...provider, accountNumber: '*****4410' })) }];
};

const readInstitution: Handler = ({ params }) => {
  const institution = findInstitution(params.id);
  return institution ? toInstitution(institution) : refuse(404, 'We don’t know this bank.');
};

const searchInstitutions: Handler = ({ query }) => {
  // Without `q` the text is empty, and since every name includes the empty string, the whole list
  // is returned.
  const text = (query.get('q') ?? '').toLowerCase();
  return institutions.filter(({ name }) => name.toLowerCase().includes(text)).map(toInstitution);
};

const readChallenge: Handler = ({ params }) => {
  const institution = findInstitution(params.id);
  // An unknown institution and one that is down get the same answer here, unlike in
  // `readInstitution`, which tells an unknown one with 404.
  if (!institution || institution.isDown) return refuse(500, 'This bank doesn’t answer right now.');
  return firstChallenge(institution);
};

/**
 * A marker in the body means that a refresh is already under way and this is its next answer;
 * without one a new refresh starts for the given account.
 */
const refreshAccount: Handler = ({ world, body }) =>
  body?.marker ? nextChallenge(world, body) : startRefresh(world, body?.userAccountId);

const readCredentials: Handler = ({ world, params }) => {
  const account = findAccount(world, params.id);
  return account
    ? { ...firstChallenge(institutionOfAccount(world, account.id)), userAccountId: account.id }
    : refuse(404, 'We couldn’t find this account.');
};

const changeCredentials: Handler = ({ world, params, body }) => {
  // A wrong sign-in is an ordinary answer with a marker, not a refusal, and it leaves before the
  // account is mended.
  if (!isRightSignIn(body)) return { marker: 'AUTHENTICATION_FAILED' };
  mendAccount(world, params.id);
  return { marker: 'COMPLETED' };
};

export default defineArea({
  routes: {
    'GET /v4/aggregation/meta': ({ world }) => ({
      aggregationType: currentCustomer(world).userName === 'business' ? 'MX' : 'CE',
    }),
    'GET /v3/aggregation/institutions': searchInstitutions,
    'POST /v3/aggregation/institutions/request': () => ({}),
    'GET /v3/aggregation/institutions/:id': readInstitution,
    'GET /v3/aggregation/institutions/:id/challenge': readChallenge,
    'POST /v3/aggregation/accounts': ({ world, body }) => nextChallenge(world, body),
    'POST /v3/aggregation/accounts/refresh': refreshAccount,
    'GET /v3/aggregation/accounts/:id/institution': ({ world, params }) =>
      toInstitution(institutionOfAccount(world, params.id)),
    'GET /v3/aggregation/accounts/:id/password': readCredentials,
    'PUT /v3/aggregation/accounts/:id/password': changeCredentials,
    'GET /v4/aggregation/mx/:mode': connectWidget,
    'POST /v4/aggregation/mx/ach/recipients/:memberId': createRecipients,
  },
});
