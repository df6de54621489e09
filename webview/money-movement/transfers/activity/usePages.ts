import { useState } from 'react';
import type { PageInfo } from '@/api/money-movement';
import { readPageOrLast } from '@/core/rest';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';

interface Choice {
  criteria: unknown;
  page: number;
}

/**
 * A list that comes page by page. New criteria begin at its first page; an answer to earlier ones is dropped, also
 * one that stood there already: where the new ones can't be read it would pass for theirs.
 */
export function usePages<Criteria, Answer extends { page: PageInfo }>(
  criteria: Criteria,
  load: (criteria: Criteria, page: number) => Promise<Answer>,
  { onError }: { onError?(error: unknown): void } = {},
) {
  const [lastChoice, setChoice] = useState<Choice>();
  // Each choice is a record of its own: a page that could not be read is asked for again.
  const choice = lastChoice?.criteria === criteria ? lastChoice : undefined;
  const readPage = async () => ({ criteria, answer: await readPageOrLast((page) => load(criteria, page), choice?.page ?? 0) });
  const [read, progress, reload] = useMoneyAsync(readPage, { watchers: [criteria, choice], onError });
  const answer = read?.criteria === criteria ? read.answer : undefined;
  return { answer, ...progress, reload, selectPage: (page: number) => setChoice({ criteria, page }) };
}
