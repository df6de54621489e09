import { useAsync } from '@/ui-kit/hooks/useAsync';
import { changeWorksheet } from '../payment/startPayment';
import { isSend, withSourceOptions } from '../payment/worksheet';
import { paymentsApi } from '../services/zelleApi';
import type { ZelleWorksheet } from '../state/records';

/** Asks once for each recipient which accounts can pay them. Who is asked for money needs none. */
export function useSourceOptions(worksheet: ZelleWorksheet) {
  const { sourceOptions, recipients } = worksheet;
  const recipientId = isSend(worksheet) ? recipients[0]?.id : undefined;

  const load = async () => {
    if (!recipientId || sourceOptions) return;
    const [source = '', id = ''] = recipientId.split(':');
    const { data } = await paymentsApi.getSourceOptions(source, id, { method: 'P2P' });
    changeWorksheet(withSourceOptions(recipientId, data));
  };
  const [, { error, isLoading }, reload] = useAsync(load, [recipientId]);
  return { hasFailed: error !== undefined, isLoading, reload };
}
