/*
 * Reads the member accounts that belong to an account, and deletes them. Reading unwraps the
 * answer's data; deleting hands on the client's promise as it is.
 */
import { MxAggregationApi, type MemberAccount } from '@/api/aggregation';
import { createApiClient } from '@/core/rest';
import type { AccountId } from './accountRequests';

const mxAggregationApi = createApiClient(MxAggregationApi);

export const loadMemberAccounts = async (accountId: AccountId): Promise<MemberAccount[]> =>
  (await mxAggregationApi.getMemberAccounts(accountId)).data;

export const removeMemberAccounts = (accountId: AccountId) => mxAggregationApi.deleteMemberAccounts(accountId);
