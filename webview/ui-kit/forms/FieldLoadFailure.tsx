import { useLayoutEffect } from 'react';
import { translate } from '@/core/l10n';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { tellInPlace } from '@/ui-kit/notifications';
import { FieldError } from './FieldError';

interface FieldLoadFailureProps {
  /** What didn't load: text or text key. */
  text?: string;
  /** No toast tells of it once more. */
  error?: unknown;
  onRetry(): unknown;
}

/** Stands in a form, where a part of it or the choices of a field didn't arrive. */
export function FieldLoadFailure({ text = 'common.load-failure.text', error, onRetry }: FieldLoadFailureProps) {
  useLayoutEffect(() => tellInPlace(error), [error]);
  return (
    <div role="alert" className="mb-3">
      <FieldError>{text}</FieldError>
      <AsyncButton text color="callToAction" onClick={onRetry}>
        {translate('common.loading-failed.btn.retry')}
      </AsyncButton>
    </div>
  );
}
