import type { ZelleRecipient } from '@/api/zelle';
import { dispatch, getState } from '@/core/global';
import { getRecipients, ZelleActions } from '../state/zelleSlice';

/** Adds the saved record to those of the store, in place of its former self. One alone would pass for all there are. */
export function storeRecipient(recipient: ZelleRecipient): void {
  const others = getRecipients(getState())?.filter(({ id }) => id !== recipient.id);
  if (others) dispatch(ZelleActions.setRecipients([...others, recipient]));
}
