import { MxAggregationApi } from '@/api/aggregation';
import { createApiClient } from '@/core/rest';
import type { AccountId } from './accountRequests';

const mxAggregationApi = createApiClient(MxAggregationApi);

/** An account that came along with a linked one from the same institution. */
export interface MemberAccount {
  name?: string;
  accountNumber?: string;
}

export const loadMemberAccounts = async (accountId: AccountId): Promise<MemberAccount[]> =>
  (await mxAggregationApi.getMemberAccounts(accountId)).data;

export const removeMemberAccounts = (accountId: AccountId) => mxAggregationApi.deleteMemberAccounts(accountId);
