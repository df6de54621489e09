/*
 * Announces a failed load as an alert and offers another try; `onRetry` goes to the button as it
 * is, so the button receives the promise of the new attempt.
 */
import type { L10nText } from '@/core/l10n';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { loadingTexts, say } from '../texts/zelleText';

/** Stands where something would be that couldn't be loaded. */
export function LoadFailed({ text, onRetry }: { text: L10nText; onRetry: () => Promise<unknown> }) {
  return (
    <div role="alert">
      <MessagePanel text={say(text)}>
        <AsyncButton outlined onClick={onRetry}>
          {say(loadingTexts.retry)}
        </AsyncButton>
      </MessagePanel>
    </div>
  );
}
