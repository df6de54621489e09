import type { LinkRecord } from '@/core/rest';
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
  getAccountInstitutionInfo: get('/v3/aggregation/accounts/{accountId}/institution', answer<Institution>()),
  changeAccountPassword: put(
    '/v3/aggregation/accounts/{accountId}/password',
    body<AggregationChallenge>(),
    answer<AggregationChallenge | undefined>(),
  ),
  getAccountPasswordCredentials: get('/v3/aggregation/accounts/{accountId}/password', answer<AggregationChallenge>()),
  searchForAggregatorInstitutions: get(
    '/v3/aggregation/institutions',
    query<{ q: string }>(),
    answer<Institution[]>(),
  ),
  requestBank: post('/v3/aggregation/institutions/request', body<InstitutionRequest>()),
  getAggregatorInstitution: get('/v3/aggregation/institutions/{institutionId}', answer<Institution>()),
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
  MFA: 'MFA',
  MFAFailed: 'MFA_FAILED',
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
  /** Those that were found there, or are to be refreshed. */
  userAccounts?: AggregationUserAccount[];
  /** Seconds until the next request. */
  waitTime?: number;
  /** The linked account that is refreshed, or gets new credentials. */
  userAccountId?: number;
}

export interface AggregationChallengeKey {
  keyId: string;
  name: string;
  description?: string;
  /** The answer is masked while it is typed. */
  password?: boolean;
  userInput?: string;
}

/** An account as the other institution knows it. */
export interface AggregationUserAccount {
  id?: number;
  name?: string;
  nickname?: string;
  number?: string;
  product?: { name?: string };
  sourceAccountId: string;
  links?: RefreshLinks;
}

export interface RefreshLinks {
  refresh?: LinkRecord;
}

/** A bank or another keeper of money whose accounts can be linked. */
export interface Institution {
  id: number;
  name: string;
  url?: string;
}

/** An institution that the customer misses. */
export interface InstitutionRequest {
  name: string;
  url: string;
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
