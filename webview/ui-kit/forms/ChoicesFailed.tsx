/*
 * Shows an alert, which screen readers announce when it appears, with a button that calls
 * `onRetry` and ignores whatever that returns, a promise included.
 */
import { translate } from '@/core/l10n';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { FieldError } from './FieldError';

/** Stands below a field whose choices did not arrive. */
export function ChoicesFailed({ onRetry }: { onRetry(): unknown }) {
  return (
    <div role="alert" className="mb-3">
      <FieldError>{translate('common.loading-failed.text')}</FieldError>
      <TextButton color="callToAction" onClick={() => void onRetry()}>
        {translate('common.loading-failed.btn.retry')}
      </TextButton>
    </div>
  );
}
