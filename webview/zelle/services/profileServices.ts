import type { ZelleProfile } from '@/api/zelle';
import { watchForSwitch } from '@/core/actions';
import { dispatch, getState } from '@/core/global';
import { ZelleActions } from '../state/zelleSlice';

/** Keeps the customer's profile in the network as an answer brings it, unless that is another customer's by then. */
export async function keepProfile(request: Promise<{ data: ZelleProfile }>): Promise<ZelleProfile> {
  const hasSwitched = watchForSwitch(getState);
  const { data } = await request;
  if (!hasSwitched()) dispatch(ZelleActions.setZelleProfile(data));
  return data;
}
