import { useLayoutEffect } from 'react';
import { endReadingNotices } from '@/ui-kit/notifications';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { documentsL10n } from './documentTexts';

/** Stands where the documents would be, in place of the notice that their request has left. */
export function DocumentsUnavailable({ onRetry }: { onRetry(): unknown }) {
  const { title, text } = documentsL10n.unavailable;
  useLayoutEffect(endReadingNotices, []);
  return <LoadFailure isWholePage title={title()} text={text()} onRetry={onRetry} />;
}
