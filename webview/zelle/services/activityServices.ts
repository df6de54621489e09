/*
 * Fetches one tab's activity, either pending or complete, and unwraps the response to its data.
 */
import type { ZelleActivityList, ZelleActivityTab } from '@/api/zelle';
import { zelleApi } from './zelleApi';

export const fetchActivity = async (tab: ZelleActivityTab, status: 'pending' | 'complete'): Promise<ZelleActivityList> =>
  (await zelleApi.getUserActivity$GET$v4_mm_activity_zelle({ tab, status })).data;
