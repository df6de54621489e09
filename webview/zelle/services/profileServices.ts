import type { ZelleProfile } from '@/api/zelle';
import { watchForSwitch } from '@/core/actions';
import { dispatch, getState } from '@/core/global';
import { mayHaveActed } from '@/core/rest';
import { ZelleActions } from '../state/zelleSlice';
import { zelleApi } from './zelleApi';

/** Keeps the customer's profile in the network as an answer brings it, unless that is another customer's by then. */
export async function keepProfile(request: Promise<{ data: ZelleProfile }>): Promise<ZelleProfile> {
  const hasSwitched = watchForSwitch(getState);
  try {
    const { data } = await request;
    if (!hasSwitched()) dispatch(ZelleActions.setZelleProfile(data));
    return data;
  } catch (failure) {
    // The message sends the customer to the settings, which have to show what the bank has done.
    if (mayHaveActed(failure)) void keepProfile(zelleApi.getZelleUserProfile()).catch(() => undefined);
    throw failure;
  }
}
