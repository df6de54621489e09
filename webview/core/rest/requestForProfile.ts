import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import { watchForSwitch } from '@/core/actions/profileInUse';
import { getState } from '@/core/global';
import { translate } from '@/core/l10n/translate';
import { httpClient } from './httpClient';

/**
 * The same address means another record in another profile. So a reading that is answered after a switch fails: what its
 * caller does next, such as a save of what was read, would change what belongs to the other profile.
 */
export async function requestForProfile<Body>(config: AxiosRequestConfig): Promise<AxiosResponse<Body>> {
  const isTooLate = watchForSwitch(getState);
  const response = await httpClient.request<Body>(config);
  if (response?.config?.method === 'get' && isTooLate()) throw new Error(translate('toggle.profile.change.meanwhile.text'));
  return response;
}
