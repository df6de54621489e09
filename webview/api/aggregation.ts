import { answer, body, del, get, post, put, query, serviceClass, type ServerValue } from './frame';
import type { ServerRecipient } from './money-movement-records';

export class MxAggregationApi extends serviceClass({
  getMetaInfo: get('/v4/aggregation/meta', answer<AggregationMeta>()),
  requestConnectWidget$GET$v4_aggregation_mx: get(
    '/v4/aggregation/mx',
    query<ConnectWidgetQuery>(),
    answer<ConnectWidget>(),
  ),
  deleteMemberAccounts: del('/v4/aggregation/mx/accounts/{accountId}/member-accounts'),
  getMemberAccounts: get('/v4/aggregation/mx/accounts/{accountId}/member-accounts', answer<MemberAccount[]>()),
  createAchRecipients: post('/v4/aggregation/mx/ach/recipients/{memberGuid}', answer<ServerRecipient[]>()),
  requestConnectWidget$GET$v4_aggregation_mx_mode: get(
    '/v4/aggregation/mx/{mode}',
    query<ConnectWidgetQuery>(),
    answer<ConnectWidget>(),
  ),
}) {}

export class AggregationApi extends serviceClass({
  discoverAccounts: post('/v3/aggregation/accounts', body<AggregationChallenge>(), answer<AggregationChallenge>()),
  refreshAccounts: post(
    '/v3/aggregation/accounts/refresh',
    body<AggregationChallenge>(),
    answer<AggregationChallenge>(),
  ),
  refreshAllAccounts: get('/v3/aggregation/accounts/refresh'),
  deleteAccount: del('/v3/aggregation/accounts/{accountId}'),
  getAccountInstitutionInfo: get('/v3/aggregation/accounts/{accountId}/institution'),
  changeAccountPassword: put('/v3/aggregation/accounts/{accountId}/password', body<AggregationChallenge>()),
  getAccountPasswordCredentials: get('/v3/aggregation/accounts/{accountId}/password', answer<AggregationChallenge>()),
  searchForAggregatorInstitutions: get('/v3/aggregation/institutions', query<{ q: string }>()),
  requestBank: post('/v3/aggregation/institutions/request', body()),
  getAggregatorInstitution: get('/v3/aggregation/institutions/{institutionId}'),
  getInstitutionChallenge: get(
    '/v3/aggregation/institutions/{institutionId}/challenge',
    answer<AggregationChallenge>(),
  ),
  getMetaInfo: get('/v4/aggregation/meta', answer<AggregationMeta>()),
}) {}

/** The outside service through which the bank links accounts at other institutions. */
export const Aggregator = { Ce: 'CE', Mx: 'MX' } as const;
export type Aggregator = ServerValue<typeof Aggregator>;

export const MxConnectMode = {
  /** Links accounts. */
  Aggregation: 'AGGREGATION',
  /** Verifies an account for payments to it. */
  Verification: 'VERIFICATION',
} as const;
export type MxConnectMode = ServerValue<typeof MxConnectMode>;

/** How far the conversation with an institution is. */
export const AggregationMarker = {
  Authentication: 'AUTHENTICATION',
  AuthenticationFailed: 'AUTHENTICATION_FAILED',
  Completed: 'COMPLETED',
  Error: 'ERROR',
  InProgress: 'IN_PROGRESS',
  Mfa: 'MFA',
  MfaFailed: 'MFA_FAILED',
  RefreshAccounts: 'REFRESH_ACCOUNTS',
  SelectAccounts: 'SELECT_ACCOUNTS',
  Wait: 'WAIT',
} as const;
export type AggregationMarker = ServerValue<typeof AggregationMarker>;

export interface AggregationMeta {
  aggregationType: Aggregator;
}

/** One step of the conversation in which an institution asks for credentials. */
export interface AggregationChallenge {
  marker?: AggregationMarker;
  /** The institution. */
  aggregatorBankId?: number;
  sessionKey?: string;
  challengeKeys?: AggregationChallengeKey[];
  userAccounts?: any[];
  /** Seconds until the next request. */
  waitTime?: number;
}

export interface AggregationChallengeKey {
  keyId: string;
  name: string;
  description?: string;
  /** The answer is masked while it is typed. */
  password?: boolean;
  userInput?: string;
}

/** An account that came along with a linked one from the same institution. */
export interface MemberAccount {
  name?: string;
  accountNumber?: string;
}

export interface ConnectWidgetQuery {
  isMobile?: boolean;
}

export interface ConnectWidget {
  /** What the frame shows. */
  url?: string;
}
