import type { ReactNode } from 'react';
import { L10nBundle, loadL10nBundle } from '@/core/l10n';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { LoadingFailed } from '@/ui-kit/overlays/LoadingFailed';
import { ScreenLoading } from '@/ui-kit/pages/ScreenLoading';

/** Holds the area's pages back until their texts are there: most of them have no default. */
export function WellnessTexts({ children }: { children: ReactNode }) {
  const [isLoaded, { error }] = useAsync(() => loadL10nBundle(L10nBundle.FinancialWellness));
  if (isLoaded) return children;
  return error === undefined ? <ScreenLoading /> : <LoadingFailed />;
}
