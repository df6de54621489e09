import type { LinkRecord } from '@/core/rest';
import type { ProfileType } from '@/core/settings';
import { answer, body, del, get, model, post, put, query, serviceClass, type ServerValue } from './frame';

export class AccountsApi extends serviceClass({
  getOfflineAccountProducts: get('/v4/accountProducts', answer<AccountProduct[]>()),
  /** Those of a source, such as a service that links accounts elsewhere. This address has no version. */
  getAccountProducts: get('/accountProducts', query<{ source: AccountSource }>(), answer<AccountProduct[]>()),
  createUserAccount: post('/v3/accounts', body<object>()),
  deleteUserAccount: del('/v3/accounts/{accountId}'),
  getUserAccounts: get('/v4/accounts', query<AccountsQuery>(), answer<AccountList>()),
  getUserAccountDisplayPreferences: get('/v4/accounts/display', answer<DisplayPreferences>()),
  updateUserAccountDisplayPreferences: put(
    '/v4/accounts/display',
    body<DisplayPreferences>(),
    answer<DisplayPreferences>(),
  ),
  getUserAccountsSyncedAfterTs: get('/v4/accounts/synced-since/{timestamp}', query()),
  getUserAccount: get('/v4/accounts/{accountId}', answer<Account>()),
  updateUserAccount: put('/v4/accounts/{accountId}', body<AccountUpdate>()),
  getUserAccountAttributes: get(
    '/v4/accounts/{accountId}/attributes/formatted',
    answer<{ attributes: AccountAttribute[] }>(),
  ),
  getUserAccountPreferences: get('/v4/accounts/{accountId}/preferences', answer<AccountPreferences>()),
  updateUserAccountPreferences: put(
    '/v4/accounts/{accountId}/preferences',
    body<AccountPreferences>(),
    answer<AccountPreferences>(),
  ),
  getUserAccountSyncedAfterTs: get('/v4/accounts/{accountId}/synced-since/{timestamp}'),
  getUnmaskedAccountNumber: get('/v4/accounts/{accountId}/unmasked-number'),
}) {}

export const AccountSource = {
  Base: 'BASE',
  Internal: 'INTERNAL',
  /** Entered by hand; created, changed and deleted through the offline accounts. */
  Offline: 'OFFLINE',
  Cashedge: 'CASHEDGE',
  Mx: 'MX',
  Crypto: 'CRYPTO',
} as const;
export type AccountSource = ServerValue<typeof AccountSource>;

/** The `accountProduct` of accounts whose source is CRYPTO. */
export const CryptoAccountProduct = { Bitcoin: 'Bitcoin' } as const;

export const AccountStatus = {
  Open: 'OPEN',
  Closed: 'CLOSED',
  Frozen: 'FROZEN',
  // These five tell how the connection to an account at another institution stands.
  Success: 'SUCCESS',
  CannotLogin: 'CANNOT_LOGIN',
  AuthenticationFailed: 'AUTHENTICATION_FAILED',
  InvalidPassword: 'INVALID_PASSWORD',
  Failure: 'FAILURE',
  Dormant: 'DORMANT',
} as const;
export type AccountStatus = ServerValue<typeof AccountStatus>;

export const AccountSyncStatus = { Success: 'SUCCESS', UpdateRequired: 'UPDATE_REQUIRED', Pending: 'PENDING' } as const;
export type AccountSyncStatus = ServerValue<typeof AccountSyncStatus>;

export const BalanceType = {
  Available: 'AVAILABLE',
  Ledger: 'LEDGER',
  Additional: 'ADDITIONAL',
  None: 'NONE',
} as const;
export type BalanceType = ServerValue<typeof BalanceType>;

export const AccountKind = { Asset: 'ASSET', Liability: 'LIABILITY', Undefined: 'UNDEFINED' } as const;
export type AccountKind = ServerValue<typeof AccountKind>;

export const DeliveryPreference = { Electronic: 'ELECTRONIC', Paper: 'PAPER', Both: 'BOTH' } as const;
export type DeliveryPreference = ServerValue<typeof DeliveryPreference>;

export const Account = model(class {
  /** Masked. */
  accountNumber?: string;
  /** "Bitcoin" together with the source CRYPTO marks a crypto-currency holding. */
  accountProduct?: string;
  accountSyncStatus?: AccountSyncStatus;
  balance?: number;
  balance2?: number;
  balance2Type?: BalanceType;
  balance3?: number;
  balance3Type?: BalanceType;
  /** When absent, `lastSyncTime` holds for the balances. */
  balanceAsOfDate?: string;
  balanceType?: BalanceType;
  cryptoAmount?: number;
  cryptoCurrencyCode?: string;
  currencyCode?: string;
  excluded?: boolean;
  /** Name of the group in which the account is shown. */
  group?: string;
  hidden?: boolean;
  id!: number;
  lastSyncTime?: string;
  name!: string;
  nickname?: string;
  profileType?: ProfileType;
  /** Offers a quick payment; counts for liabilities only. */
  quickPay?: boolean;
  removedFromAccounts?: boolean;
  source?: AccountSource;
  sourceProductId?: string;
  statementPreference?: DeliveryPreference;
  status?: AccountStatus;
  type?: AccountKind;
  userAccountPreferencesApiDto?: { showPlanning?: boolean };
  capabilities?: AccountCapabilities;
  links?: Record<string, LinkRecord | undefined>;
  noticePreference?: DeliveryPreference;
  /** Enrolled in overdraft protection. */
  overdraft?: boolean;
  /** Shown in place of the status label. */
  statusDisplayOverride?: string;
  statusText?: string;
});
export type Account = InstanceType<typeof Account>;

/** What may be done with an account; an absent member counts as false. */
export type AccountCapabilities = Partial<
  Record<
    | 'allowTransactions'
    | 'allowDelete'
    | 'allowHide'
    | 'goPaperless'
    | 'allowEstatements'
    | 'allowNotices'
    | 'enrollInEstatements'
    | 'enrollInNotices'
    | 'viewEstatements'
    | 'viewNotices'
    | 'allowTransactionDispute'
    | 'allowTransactionDisputeFreeForm'
    | 'eligibleForCards'
    | 'allowCheckOrders'
    | 'overdraftProtection'
    | 'stopPayment'
    | 'allowBrokerageAccess'
    | 'allowRefresh'
    | 'allowHsaAccess'
    | 'allowCreditCardAccess',
    boolean
  >
>;

/** Where an account shows. The bank offers no flag that is absent. */
export interface AccountPreferences {
  showBanking?: boolean | null;
  showPlanning?: boolean | null;
  showAccountSnapshot?: boolean | null;
  showTransactionsSnapshot?: boolean | null;
}

export interface AccountsQuery {
  includeHidden?: boolean;
  includePreferences?: boolean;
  numOfAccounts?: number;
  /** Filters such as "veltoPermission.has.no.transactions:false". */
  attribute?: string[];
}

export interface AccountList {
  accounts: Account[];
  /** `refreshPendingSync` is there while the balances of some accounts are still being read. */
  links?: Record<string, LinkRecord | undefined>;
}

export type AccountUpdate = Partial<Pick<Account, 'id' | 'nickname' | 'name' | 'hidden' | 'excluded'>>;

export interface AccountProduct {
  id: number | string;
  name: string;
}

export interface AccountAttribute {
  name: string;
  value: string;
}

export interface DisplayPreferences {
  displayPreferences: DisplayPreference[];
}

/** How one account appears on the overview. */
export interface DisplayPreference {
  id: number;
  name?: string;
  nickname?: string;
  maskedAccountNumber?: string;
  group?: string;
  /** Where the account returns to when it stops being a favourite. */
  defaultGroup?: string;
  removedFromAccounts?: boolean;
  allowFavoritesGroup?: boolean;
  allowRemoveFromAccounts?: boolean;
}
