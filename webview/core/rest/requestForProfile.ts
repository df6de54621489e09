import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import { watchForSwitch } from '@/core/actions/profileInUse';
import { getState } from '@/core/global';
import { httpClient } from './httpClient';
import { switchedMeanwhile, switchEnded } from './profileLock';

/**
 * The same address means another record in another profile. So a reading that is answered after a switch fails: what its
 * caller does next, such as a save of what was read, would change what belongs to the other profile.
 */
export async function readForProfile<Answer>(read: () => Promise<Answer>): Promise<Answer> {
  const isTooLate = watchForSwitch(getState);
  const answer = await read();
  // While the bank is switching, nobody can tell whose record it has read.
  await switchEnded();
  if (isTooLate()) throw switchedMeanwhile();
  return answer;
}

export function requestForProfile<Body>(config: AxiosRequestConfig): Promise<AxiosResponse<Body>> {
  const send = () => httpClient.request<Body>(config);
  // A write keeps the profile for as long as it is under way.
  return (config.method ?? 'get').toLowerCase() === 'get' ? readForProfile(send) : send();
}
