import { translate } from '@/core/l10n';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { FieldError } from '@/ui-kit/forms/FieldError';

/** In place of terms that did not arrive: nobody can agree to them before they do. */
export const TermsUnavailable = ({ onRetry }: { onRetry(): void }) => (
  <div role="alert">
    <FieldError>{translate('legal.loading-failed.text')}</FieldError>
    <TextButton onClick={onRetry}>{translate('common.loading-failed.btn.retry')}</TextButton>
  </div>
);
