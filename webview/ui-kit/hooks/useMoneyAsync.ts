import { translate } from '@/core/l10n';
import { useMoneyChanges } from '@/core/orders';
import { notifyError } from '@/ui-kit/notifications';
import { isList, useAsync, type AsyncOptions } from './useAsync';

/** For what stays in view though it couldn't be read again after money has moved. */
export const tellOldMoney = (failure: unknown): void => notifyError({ message: translate('common.old-money'), failure });

/**
 * `useAsync` for whatever shows balances, payments, bills or payees: once an order has gone out, or may have, it reads
 * again. What is in view stays until the new answer is there.
 */
export function useMoneyAsync<Value>(
  loader: () => Promise<Value>,
  options: readonly unknown[] | AsyncOptions = [],
  onLoad?: (value: NoInfer<Value>) => void,
) {
  const settings = isList(options) ? { watchers: options } : options;
  return useAsync(loader, { ...settings, news: useMoneyChanges(), onOld: tellOldMoney }, onLoad);
}
