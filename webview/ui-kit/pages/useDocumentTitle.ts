import { useEffect } from 'react';
import { translate } from '@/core/l10n';
import { useLocation } from '@/core/router';
import { setDocumentTitle } from './documentTitle';

/** Names the page by a text key, at each of its addresses: the menu would name them otherwise. */
export function useDocumentTitle(key: string): void {
  const { pathname } = useLocation();
  useEffect(() => setDocumentTitle(translate(key)), [key, pathname]);
}

/** Names the page by a text; pages within it may then name themselves. */
export function usePageTitle(title: string): void {
  useEffect(() => setDocumentTitle(title), [title]);
}
