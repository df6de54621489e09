/*
 * Creates the three API clients once when the module loads, so that importers share the same
 * instances.
 */
import { ProfileApi } from '@/api/profile';
import { ZelleApi, ZelleMoneyMovementApi } from '@/api/zelle';
import { createApiClient } from '@/core/rest';

export const zelleApi = createApiClient(ZelleApi);
export const paymentsApi = createApiClient(ZelleMoneyMovementApi);
export const profileApi = createApiClient(ProfileApi);
