import { translate } from '@/core/l10n';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { FieldError } from './FieldError';

interface FieldLoadFailureProps {
  /** What didn't load: text or text key. */
  text?: string;
  onRetry(): unknown;
}

/** Stands in a form, where a part of it or the choices of a field didn't arrive. */
export function FieldLoadFailure({ text = 'common.load-failure.text', onRetry }: FieldLoadFailureProps) {
  return (
    <div role="alert" className="mb-3">
      <FieldError>{text}</FieldError>
      <AsyncButton text color="callToAction" onClick={onRetry}>
        {translate('common.loading-failed.btn.retry')}
      </AsyncButton>
    </div>
  );
}
