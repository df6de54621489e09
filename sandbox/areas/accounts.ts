/*
 * Plays the bank's account service for the sandbox: lists, details, preferences, offline accounts
 * and links to other sites. The before hook checks what a company's clerk may see, then a route
 * looks the account up through withAccount and answers with a view of it. Changes are written
 * straight to the account object, so later requests of the same world see them. The views leave
 * out internal members, and the capabilities and links tell the app what it may offer for an
 * account.
 */
import { defineArea, refuse, type Handler, type SandboxRequest, type World } from '../area';
import { accountsOf, addOfflineAccount, FAVORITES, findAccount, keptBalance, PRIVATE_LOAN, type BankAccount } from '../data/accounts';
import { hasRight, maySeeAccount, seenAccounts } from '../data/userRights';
import { bankDateTime } from '../dates';
import { profilePart } from '../session';

/**
 * Used both as a route and as the link in the account list, so the address the app is given and
 * the one that answers stay the same.
 */
const PENDING_SYNC = '/v4/accounts/pending-sync';
const EMPTY_ANSWERS = 2;

/**
 * The counter has to outlive a single request, so it is kept in the profile's part of the world
 * and changed in place.
 */
const syncOf = (world: World) => profilePart(world, 'accounts-sync', () => ({ asked: 0 }));
const isPending = ({ accountSyncStatus }: BankAccount) => accountSyncStatus === 'PENDING';
const hasTransactions = ({ source }: BankAccount) => source !== 'CRYPTO';

/**
 * Takes out what a list mustn't show, such as the full number, the balance still to come and the
 * snapshot settings. The rest goes out unchanged, so a new member of BankAccount appears in the
 * answers unless it is named here.
 */
function toListEntry(account: BankAccount) {
  const {
    fullNumber: _secret,
    nextBalance: _news,
    defaultGroup: _group,
    openedOn: _date,
    showAccountSnapshot: _balance,
    showTransactionsSnapshot: _transactions,
    interestRate: _rate,
    minimumDue: _due,
        ...entry
  } = account;
  return entry;
}

const listAccounts: Handler = ({ world, query }) => {
  // Hidden accounts are left out unless the query asks for them. The attribute filter then drops
  // accounts without transactions, which are those from the source CRYPTO.
  const accounts = seenAccounts(world)
    .filter(({ hidden }) => !hidden || query.get('includeHidden') === 'true')
    .filter((account) => !query.getAll('attribute').includes('veltoPermission.has.no.transactions:false') || hasTransactions(account));
  // A missing numOfAccounts becomes 0 and then undefined, so slice returns the whole list; text
  // that isn't a number does the same, and 2 gives the first two. The link below looks at the
  // uncut list, so a pending account beyond the limit still causes it.
  return {
    accounts: accounts.slice(0, Number(query.get('numOfAccounts')) || undefined).map((account) => ({
      ...toListEntry(account),
      ...(query.get('includePreferences') === 'true' && { userAccountPreferencesApiDto: preferencesOf(account) }),
    })),
    links: accounts.some(isPending) ? { refreshPendingSync: { href: PENDING_SYNC, type: 'GET' } } : {},
  };
};

/** The other bank takes its time: it has news on the third question. */
const readPendingAccounts: Handler = ({ world }) => {
  const sync = syncOf(world);
  sync.asked += 1;
  // Questions 1 and 2 end here without news. The counter isn't reset, so from question 3 on any
  // account still pending is settled at once.
  if (sync.asked <= EMPTY_ANSWERS) return { accounts: [] };
  // The list is fixed before the loop changes the status. Filtering afterwards would find none of
  // these accounts and the answer would be empty.
  const ready = seenAccounts(world).filter(isPending);
  for (const account of ready) {
    const now = bankDateTime(world.now());
    // Only null or undefined keeps the old balance; a next balance of 0 is taken over.
    account.balance = account.nextBalance ?? account.balance;
    Object.assign(account, { accountSyncStatus: 'SUCCESS', balanceAsOfDate: now, lastSyncTime: now });
  }
  return { accounts: ready.map(toListEntry), links: {} };
};

/** The other side of what the account's own page calls hidden and excluded. */
const preferencesOf = ({ hidden, excluded, source, ...account }: BankAccount) => ({
  showBanking: !hidden,
  showPlanning: !excluded,
  ...(source === 'INTERNAL' && {
    showAccountSnapshot: account.showAccountSnapshot ?? true,
    showTransactionsSnapshot: account.showTransactionsSnapshot ?? false,
  }),
});

/**
 * PAPER offers enrolling but no viewing, ELECTRONIC only viewing, and BOTH viewing plus, for
 * statements, going paperless. Without a preference, all but the two fixed values are false.
 */
function documentCapabilities({ statementPreference, noticePreference }: BankAccount) {
  const isElectronic = (preference?: string) => preference === 'ELECTRONIC' || preference === 'BOTH';
  return {
    allowEstatements: true,
    allowNotices: true,
    goPaperless: statementPreference === 'BOTH',
    enrollInEstatements: statementPreference === 'PAPER',
    viewEstatements: isElectronic(statementPreference),
    enrollInNotices: noticePreference === 'PAPER',
    viewNotices: isElectronic(noticePreference),
  };
}

/**
 * Builds the detailed view on top of the list entry. The capabilities combine the kind of account
 * with the rights of the one who asks, so the same account can look different to a clerk.
 */
function describeAccount(account: BankAccount, { world }: Pick<SandboxRequest, 'world'>) {
  const { id, source, type, defaultGroup, fullNumber, status } = account;
  const may = (right: string) => hasRight(world, id, right);
  const isOwn = source === 'INTERNAL' || source === 'BASE';
  // Uses the default group, because group changes when an account becomes a favorite and its
  // capabilities mustn't change with it.
  const isChecking = defaultGroup === 'Checking';
  const isBroker = account.name.includes('Brokerage');
  // The conditional spreads add nothing when their condition is false, so those members are
  // missing and not false. The full number isn't part of this answer; an own account that has one
  // gets a link to fetch it.
  return {
    ...toListEntry(account),
    statusText: status === 'INVALID_PASSWORD' ? 'The other bank no longer accepts the password we have.' : undefined,
    overdraft: Boolean(account.overdraft),
    capabilities: {
      allowTransactions: hasTransactions(account) && may('TRANSACTIONS'),
      allowDelete: !isOwn && source !== 'CRYPTO',
      allowHide: true,
      ...(isOwn && may('STATEMENTS') && documentCapabilities(account)),
      allowTransactionDispute: isOwn,
      allowTransactionDisputeFreeForm: isOwn,
      eligibleForCards: isChecking,
      allowCheckOrders: isChecking && may('CHECK_ORDERS'),
      overdraftProtection: isChecking,
      stopPayment: isChecking && may('STOP_PAYMENTS'),
      allowBrokerageAccess: isBroker,
      allowRefresh: source === 'CASHEDGE',
      allowCreditCardAccess: source === 'BASE' && type === 'LIABILITY',
    },
    links: {
      ...(fullNumber && isOwn && { viewUnmaskedNumber: { href: `/v4/accounts/${id}/unmasked-number`, type: 'GET' } }),
      ...((source === 'MX' || source === 'CASHEDGE') && { delete: { href: `/v3/accounts/${id}`, type: 'DELETE' } }),
    },
  };
}

function formatAttributes(account: BankAccount) {
  const { source, accountNumber, defaultGroup, balance3 = 0, openedOn, interestRate, accountProduct, currencyCode } = account;
  // The order of the members is the order of the rows. The date is rearranged, so 2021-03-09
  // becomes 03/09/2021. A checking account without a limit shows $0.00, since the text is not
  // empty and passes the filter below.
  const rows = {
    'Account number': accountNumber,
    'Interest rate': interestRate,
    'Opened on': openedOn?.replace(/(\d+)-(\d+)-(\d+)/, '$2/$3/$1'),
    'Overdraft limit': defaultGroup === 'Checking' ? `$${balance3.toFixed(2)}` : undefined,
    TS2CustID: source === 'BASE' ? '9000148210' : undefined,
  };
  // Currency is added last. Rows with an undefined or otherwise empty value vanish, because
  // flatMap flattens the empty array to nothing.
  return Object.entries({ ...rows, Currency: accountProduct === 'Bitcoin' ? undefined : currencyCode }).flatMap(
    ([name, value]) => (value ? { name, value } : []),
  );
}

/**
 * Wraps a handler so that it runs only with an account that was found; otherwise the answer is
 * 404. It checks no rights itself, that is the task of the before hook.
 */
const withAccount =
  (answer: (account: BankAccount, request: SandboxRequest) => unknown): Handler =>
  (request) => {
    const account = findAccount(request.world, request.params.id);
    return account ? answer(account, request) : refuse(404, 'We couldn’t find this account.');
  };

/**
 * Lets through only the listed names, so a request body can't overwrite other members of an
 * account. Only undefined counts as absent: false, null and an empty text are copied, which is how
 * hidden can be set back to false. Without a body the result is empty and nothing changes.
 */
const pick = (values: Record<string, unknown> = {}, names: string[]) =>
  Object.fromEntries(names.flatMap((name) => (values[name] === undefined ? [] : [[name, values[name]]])));

const removeAccount = withAccount((account, { world }) => {
  const accounts = accountsOf(world);
  // Changes the stored list in place, so the removal lasts. It relies on findAccount returning the
  // very object from that list: for a copy, indexOf would give -1 and splice would remove the last
  // account instead.
  accounts.splice(accounts.indexOf(account), 1);
  return {};
});

const toDisplayPreference = (account: BankAccount) => ({
  id: account.id,
  name: account.name,
  nickname: account.nickname,
  maskedAccountNumber: account.accountNumber,
  group: account.group,
  defaultGroup: account.defaultGroup,
  removedFromAccounts: Boolean(account.removedFromAccounts),
  allowFavoritesGroup: true,
  allowRemoveFromAccounts: account.source !== 'CRYPTO',
});

/**
 * Accounts removed from the overview stay in this list with their flag set, so they can be brought
 * back; hidden ones are left out.
 */
const listDisplayPreferences = (world: World) => ({
  displayPreferences: seenAccounts(world)
    .filter(({ hidden }) => !hidden)
    .map(toDisplayPreference),
});

const saveDisplayPreferences: Handler = ({ world, body }) => {
  // Without a body or a list, the loop doesn't run and the current settings are returned.
  for (const { id, group, removedFromAccounts } of body?.displayPreferences ?? []) {
    const account = findAccount(world, id);
    // An unknown id is skipped and the other entries are still saved.
    if (!account) continue;
    // An account is either a favorite or in its default group. Any other group sent, or none at
    // all, puts it back, and a missing removedFromAccounts likewise counts as false.
    account.group = group === FAVORITES ? FAVORITES : account.defaultGroup;
    account.removedFromAccounts = Boolean(removedFromAccounts);
  }
  return listDisplayPreferences(world);
};

/**
 * The ids come from the position, 1 for Checking up to 7 for the private loan, so reordering or
 * inserting a name renumbers the products after it.
 */
const products = ['Checking', 'Savings', 'Cash', 'House', 'Car', 'Other asset', PRIVATE_LOAN].map((name, index) => ({
  id: index + 1,
  name,
  source: 'OFFLINE',
}));

/** Sites of others, which open in a window of their own. */
const redirectTo =
  (site: string): Handler =>
  ({ outside, params }) => ({
    status: 'ready',
    redirect: { method: 'GET', url: `${outside}/${site}`, fields: params.id ? { account: params.id } : {} },
  });

/** What a company's clerk has to be granted, by a part of the address. */
const rights = { transactions: 'TRANSACTIONS', 'stop-payments': 'STOP_PAYMENTS', checkOrder: 'CHECK_ORDERS' };

/**
 * The first matching route answers, so the fixed addresses for display and pending-sync have to
 * stand before the one with :id, which would otherwise take their last part for an account id.
 */
export default defineArea({
  // Whatever is asked of an account, a company's clerk learns only of those that were granted.
  before: ({ world, path }) => {
    // Needs digits after the slash: /v4/accounts/12/transactions gives 12, while
    // /v4/accounts/display gives undefined and passes through.
    const id = /\/(?:accounts|checkOrder)\/(\d+)/.exec(path)?.[1];
    // An id that isn't found is left to the route itself. As this hook also runs before requests
    // of other areas, returning undefined here lets them go on.
    if (!id || !findAccount(world, id)) return undefined;
    // Uses the same status and words as for an account that doesn't exist, so the answer doesn't
    // reveal that there is one.
    if (!maySeeAccount(world, id)) return refuse(404, 'We couldn’t find this account.');
    // Compares the whole path with the keys of rights. A request for /v4/accounts/12/stop-payments
    // therefore needs STOP_PAYMENTS for account 12, and a path with none of these parts needs no
    // further right.
    const isForbidden = Object.entries(rights).some(([part, right]) => path.includes(`/${part}`) && !hasRight(world, id, right));
    return isForbidden ? refuse(403, 'Your company hasn’t given you this right.', 'account.forbidden') : undefined;
  },
  routes: {
    'GET /v4/accounts': listAccounts,
    'GET /v4/accounts/display': ({ world }) => listDisplayPreferences(world),
    'PUT /v4/accounts/display': saveDisplayPreferences,
    [`GET ${PENDING_SYNC}`]: readPendingAccounts,
    'GET /v4/accounts/:id': withAccount(describeAccount),
    'PUT /v4/accounts/:id': withAccount((account, request) =>
      describeAccount(Object.assign(account, pick(request.body, ['nickname', 'name', 'hidden', 'excluded'])), request),
    ),
    'GET /v4/accounts/:id/preferences': withAccount(preferencesOf),
    'PUT /v4/accounts/:id/preferences': withAccount((account, { body }) => {
      // The two show values are stored the other way round, as hidden and excluded, so they are
      // split off here and the rest goes through pick.
      const { showBanking, showPlanning, ...snapshot } = body ?? {};
      // Only a real boolean changes the setting. Without the check, a request that leaves
      // showBanking out would hide the account, because !undefined is true.
      if (typeof showBanking === 'boolean') account.hidden = !showBanking;
      if (typeof showPlanning === 'boolean') account.excluded = !showPlanning;
      Object.assign(account, pick(snapshot, ['showAccountSnapshot', 'showTransactionsSnapshot']));
      // Answers from the saved account and not from the body, so settings that weren't sent are
      // included with their current values.
      return preferencesOf(account);
    }),
    'GET /v4/accounts/:id/attributes/formatted': withAccount((account) => ({ attributes: formatAttributes(account) })),
    'GET /v4/accounts/:id/unmasked-number': withAccount(({ fullNumber }) => ({
      accountNumber: fullNumber,
      autoHideSeconds: 15,
    })),
    'DELETE /v3/accounts/:id': removeAccount,
    'GET /accountProducts': () => products,
    'GET /v4/accountProducts': () => products,
    'GET /v4/offline-accounts/products': () => products,
    'POST /v4/offline-accounts': (request) => describeAccount(addOfflineAccount(request.world, request.body), request),
    'GET /v4/offline-accounts/:id': withAccount(describeAccount),
    'PUT /v4/offline-accounts/:id': withAccount((account, request) => {
      // The new values have to be on the account before the next line, since keptBalance works out
      // the balance from the account as it then stands.
      Object.assign(account, pick(request.body, ['nickname', 'name', 'balance']));
      return describeAccount(Object.assign(account, { balance: keptBalance(account) }), request);
    }),
    'DELETE /v4/offline-accounts/:id': removeAccount,
    'GET /v4/aggregation/mx/accounts/:id/member-accounts': withAccount(({ name, accountNumber }) => [
      { name, accountNumber },
      { name: `${name} *Plus*`, accountNumber: '****7781' },
    ]),
    'DELETE /v4/aggregation/mx/accounts/:id/member-accounts': removeAccount,
    'GET /v3/external/checkOrder/:id': redirectTo('checks'),
    'GET /v3/external/brokerageAccess/:id': redirectTo('brokerage'),
    'GET /v4/external/creditCardAccess/:id': redirectTo('credit-card'),
    'GET /v4/external/hsaAccess/:id': redirectTo('health-savings'),
    'POST /v3/external/open-account': redirectTo('open-account'),
    'GET /v4/external/schedule-appointment-options': () => [
      { companyId: 1, name: 'Quorvan Bank' },
      { companyId: 2, name: 'Quorvan Home Loans' },
    ],
    // The application leaves the version to the server, and asks with the asterisk itself.
    'GET /v*/external/credit-score': redirectTo('credit-score'),
    'GET /v4/external/schedule-appointment/:id': redirectTo('appointments'),
  },
});
