import { reloadPage } from '@/core/browser/reloadPage';
import { translate } from '@/core/l10n';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Text } from '@/ui-kit/text/Text';

/** Shown when a part of the application could not be fetched. */
export function LoadingFailed() {
  const isShown = useIsShown();
  return (
    <div className="loading-failed text-center p-5" role="alert">
      <Text tag="h1" size="h1">
        {translate('common.loading-failed.title')}
      </Text>
      <Text tag="p" my={4}>
        {translate('common.loading-failed.text')}
      </Text>
      {/* A whole reload, since after an update of the application the old parts are gone for good. */}
      <AsyncButton color="callToAction" onClick={() => reloadPage(isShown)}>
        {translate('common.loading-failed.btn.retry')}
      </AsyncButton>
    </div>
  );
}
