/*
 * Loads the documents of one type, for one account or for the customer, and shows a placeholder,
 * the list by year or an offer to try again. What the shared cache holds goes before the result of
 * the own request, so a list that was read before appears at once when its tab or account is
 * opened again.
 */
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { documentsL10n } from '../documentTexts';
import { getDocumentRouteSegment, type DocumentType } from '../documentTypes';
import { DocumentsLoadingSkeleton } from '../DocumentsLoadingSkeleton';
import { DocumentsUnavailable } from '../DocumentsUnavailable';
import type { DocumentCache } from './documentCache';
import { DocumentsContentLoader } from './DocumentsContentLoader';
import { DocumentYearList, type DocumentLayout } from './DocumentYearList';

export const DocumentsTimePeriodText = ({ type }: { type: DocumentType }) => (
  <SecondaryText as="p" py={3}>{documentsL10n[getDocumentRouteSegment(type)].view.timePeriodText()}</SecondaryText>
);

export interface LoadedDocumentsProps extends DocumentLayout {
  cache: DocumentCache;
  /** Tax documents belong to the customer. */
  accountId?: number;
  /**
   * Left off where the text already stands above, as in the accordion, which shows it once for all
   * accounts.
   */
  showTimePeriod?: boolean;
}

/** The documents of one type, from the first moment to the list. */
export function LoadedDocuments({ cache, accountId, showTimePeriod, ...layout }: LoadedDocumentsProps) {
  const { type, hideTitle, itemsPerRow } = layout;
  // Runs again when the type or the account changes.
  const [loaded, { isLoading }, reload] = useAsync(() => cache.load(type, accountId), [type, accountId]);
  const years = cache.find(type, accountId) ?? loaded;
  // A failure shows only when there is nothing to display; years from the cache stay even if a
  // request fails.
  if (!years && !isLoading) return <DocumentsUnavailable onRetry={reload} />;
  // Those of an account open between the others, which stay.
  const loader = accountId === undefined ? <DocumentsLoadingSkeleton /> : <DocumentsContentLoader {...{ hideTitle, itemsPerRow }} />;
  return (
    <>
      {showTimePeriod && <DocumentsTimePeriodText type={type} />}
      {years ? <DocumentYearList years={years} {...layout} /> : loader}
    </>
  );
}
