import { useMoneyChanges } from '@/core/orders';
import { isMissing } from '@/core/rest';
import { useHistory } from '@/core/router';
import { getErrorMessages } from '@/ui-kit/format';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { notifyError } from '@/ui-kit/notifications';
import { ZellePaths } from '../paths';
import { useWorksheet } from '../payment/useWorksheet';
import { isSend, withSourceOptions } from '../payment/worksheet';
import { paymentsApi } from '../services/zelleApi';

/** Asks for each recipient which accounts can pay them, and again when money has moved. Who is asked for money needs none. */
export function useSourceOptions() {
  const history = useHistory();
  const { worksheet, change } = useWorksheet();
  const { sourceOptions, sourceOptionsAt, recipients } = worksheet;
  const changes = useMoneyChanges();
  const recipientId = isSend(worksheet) ? recipients[0]?.id : undefined;

  const load = async () => {
    if (!recipientId || (sourceOptions && sourceOptionsAt === changes)) return undefined;
    const [source = '', id = ''] = recipientId.split(':');
    return (await paymentsApi.getSourceOptions(source, id, { method: 'P2P' })).data;
  };
  const onError = (failure: unknown) => {
    if (!isMissing(failure)) return;
    // Deleted on another device: the list no longer offers them. As a failed reading, it would be told for this page alone.
    notifyError({ message: getErrorMessages(failure).join(' ') });
    history.goUpTo(ZellePaths.SelectRecipients);
  };
  const [, { error }, reload] = useMoneyAsync(load, { watchers: [recipientId], onError }, (options) => {
    if (options) change((now) => withSourceOptions(now, options, changes));
  });
  return { hasFailed: error !== undefined && !sourceOptions, reload };
}
