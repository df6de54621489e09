import { useEffect } from 'react';
import { translate } from '@/core/l10n';
import { setDocumentTitle } from './documentTitle';

/** Names the page by a text key. */
export function useDocumentTitle(key: string): void {
  useEffect(() => setDocumentTitle(translate(key)), [key]);
}
