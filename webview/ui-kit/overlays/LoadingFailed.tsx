import { translate } from '@/core/l10n';
import { Button } from '@/ui-kit/buttons/Button';
import { Text } from '@/ui-kit/text/Text';

/** A whole reload, since after an update of the application the old parts are gone for good. */
const tryAgain = () => window.location.reload();

/** Shown when a part of the application could not be fetched. */
export function LoadingFailed() {
  return (
    <div className="loading-failed text-center p-5" role="alert">
      <Text tag="h1" size="h1">
        {translate('common.loading-failed.title')}
      </Text>
      <Text tag="p" my={4}>
        {translate('common.loading-failed.text')}
      </Text>
      <Button color="callToAction" onClick={tryAgain}>
        {translate('common.loading-failed.btn.retry')}
      </Button>
    </div>
  );
}
