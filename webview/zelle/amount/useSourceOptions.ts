import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useWorksheet } from '../payment/useWorksheet';
import { isSend, withSourceOptions } from '../payment/worksheet';
import { paymentsApi } from '../services/zelleApi';

/** Asks once for each recipient which accounts can pay them. Who is asked for money needs none. */
export function useSourceOptions() {
  const { worksheet, change } = useWorksheet();
  const { sourceOptions, recipients } = worksheet;
  const recipientId = isSend(worksheet) ? recipients[0]?.id : undefined;

  const load = async () => {
    if (!recipientId || sourceOptions) return undefined;
    const [source = '', id = ''] = recipientId.split(':');
    return (await paymentsApi.getSourceOptions(source, id, { method: 'P2P' })).data;
  };
  const [, { error }, reload] = useAsync(load, [recipientId], (options) => {
    if (options) change((now) => withSourceOptions(now, options));
  });
  return { hasFailed: error !== undefined, reload };
}
