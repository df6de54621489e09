/*
 * Turns the criteria of a search into tags, each with content to show and a plain text for
 * assistive technology. A criterion that is absent yields no tag but a gap in the result, which
 * the caller has to filter out. A tag's `type` is what its removal reports, so it has to match
 * what the caller's handler knows.
 */
import type { ReactNode } from 'react';
import { translate } from '@/core/l10n';
import { formatDisplayDate } from '@/ui-kit/format';
import { L10n } from '@/ui-kit/text/L10n';
import { Text } from '@/ui-kit/text/Text';
import { describeSearchTerm, FormattedSearchTerm } from './FormattedSearchTerm';
import type { SearchTermTexts } from './FormattedSearchTerm';

/** One criterion of a search that the user can take away. */
export interface SearchFilterTag {
  /** The filter's key, such as "startDate". */
  type: string;
  /** For filters with several values, the one this tag stands for. */
  name?: string;
  /** What assistive technology calls it. */
  plaintext: string;
  content: ReactNode;
}

export type SearchCriteria = Record<string, any>;

type Tag = SearchFilterTag | undefined;

export function getTermTag(criteria: SearchCriteria, l10n?: SearchTermTexts): Tag {
  // The term may stand under either key, and a filled `searchTerm` wins. The key that was used
  // becomes the tag's type, so a removal names the right one: `{ searchTerm: '', term: 'rent' }`
  // gives "term".
  const type = criteria.searchTerm ? 'searchTerm' : 'term';
  const search = { term: criteria[type] as string, termType: criteria.searchTermType as string, l10n };
  if (!search.term) return undefined;
  // `FormattedSearchTerm` describes the same `search` again for the visible content, which keeps
  // the two wordings alike.
  const { value, phrase } = describeSearchTerm(search);
  const content = (
    <Text size="sm">
      <FormattedSearchTerm {...search} />
    </Text>
  );
  return { type, plaintext: `${value} ${phrase}`, content };
}

/**
 * One key serves twice: with `.description` added for the plain text, and as it stands, together
 * with `params`, for the visible one.
 */
function textTag(type: string, key: string, params: Record<string, unknown>): SearchFilterTag {
  return { type, plaintext: translate(`${key}.description`), content: <L10n name={key} params={params} size="sm" /> };
}

export function getCheckRangeTag({ startCheckNumber, endCheckNumber }: SearchCriteria): Tag {
  // A range with one end gets no tag, and the number 0 counts as missing.
  if (!startCheckNumber || !endCheckNumber) return undefined;
  return textTag('checkRange', 'search.check-range', { startCheckNumber, endCheckNumber });
}

/**
 * Each date has a tag of its own, so one can be taken away while the other stays.
 */
export function getDateTags({ startDate, endDate }: SearchCriteria): Tag[] {
  return [
    startDate && textTag('startDate', 'search.start-date', { startDate: formatDisplayDate(startDate) }),
    endDate && textTag('endDate', 'search.end-date', { endDate: formatDisplayDate(endDate) }),
  ];
}
