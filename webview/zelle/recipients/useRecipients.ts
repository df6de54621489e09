import { useSelector } from 'react-redux';
import { useAction } from '@/core/actions';
import { createChange } from '@/ui-kit/hooks/createChange';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { loadZelleRecipients } from '../services/recipientServices';
import { getRecipients, ZelleActions } from '../state/zelleSlice';

export const [tellRecipientChange, useRecipientChanges] = createChange('zelle:recipients:changed');

/** Everybody whom the customer has saved, read anew; where that fails, as they were known before. */
export function useRecipients() {
  const known = useSelector(getRecipients);
  const [loaded, { error, isLoading }, reload] = useAsync(loadZelleRecipients, [], useAction(ZelleActions.setRecipients));
  // A name or an end that the bank confirms after its page was left.
  useRecipientChanges(reload);
  return { recipients: loaded ?? known ?? [], error: error as unknown, isLoading, reload };
}
