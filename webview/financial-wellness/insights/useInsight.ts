import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { useFinancialWellnessAccounts } from '../accounts/FinancialWellnessAccounts';

/** The figures of an insight. They are read again with `of`, and whenever another account counts. */
export function useInsight<Figures>(load: () => Promise<Figures>, of = '', onError?: (failure: unknown) => void) {
  const { shouldRefetchAccounts } = useFinancialWellnessAccounts();
  const wanted = `${of} ${shouldRefetchAccounts}`;
  const [loaded, { error, isLoading }, onRetry] = useMoneyAsync(async () => ({ of: wanted, figures: await load() }), {
    watchers: [wanted],
    onError,
  });
  const figures = loaded?.of === wanted ? loaded.figures : undefined;
  const hasFailed = error !== undefined && !isLoading;
  return { figures, progress: { isLoading: !figures && !hasFailed, hasFailed, error, onRetry } };
}
