import { useMemo } from 'react';
import { X } from 'lucide-react';
import { translate } from '@/core/l10n';
import { Tag } from '@/ui-kit/layout/Tag';
import { cx, styleClass } from '@/ui-kit/style';
import type { SearchTermTexts } from './FormattedSearchTerm';
import { getCheckRangeTag, getDateTags, getTermTag } from './searchFilters';
import type { SearchCriteria, SearchFilterTag } from './searchFilters';

type MakeTags = (criteria: any) => readonly (SearchFilterTag | null | undefined)[] | null | undefined;

export interface SearchFilterTagsProps {
  searchCriteria?: SearchCriteria | null;
  removeTag(type: string, name?: string): void;
  l10n?: SearchTermTexts;
  className?: string;
  /** Further tags. */
  customCriteria?: MakeTags;
  /** Tags in place of those for start and end date. */
  dateCriteria?: MakeTags;
}

/** Filters that hold several values; their tags stand for one value each. */
const listFilters = ['transactionCode', 'type', 'status'];

const rowClass = styleClass({ display: 'flex', flexWrap: 'wrap', gap: '0.5rem' });
// People search for whole sentences.
const tagClass = styleClass({ '&&': { maxWidth: '100%', whiteSpace: 'normal', overflowWrap: 'anywhere' } });
const removeClass = styleClass({
  position: 'relative',
  display: 'inline-flex',
  flexShrink: 0,
  marginLeft: '0.25rem',
  padding: 2,
  border: 0,
  background: 'none',
  color: 'inherit',
  verticalAlign: 'middle',
  cursor: 'pointer',
  '&::after': { content: '""', position: 'absolute', inset: -12 },
});

/** A tag goes with its button. The next tag has the focus then, or whatever button stands before it. */
function passFocusOn(button: HTMLButtonElement) {
  const buttons = [...document.querySelectorAll('button')];
  const at = buttons.indexOf(button);
  const next = buttons[at + 1];
  (next?.closest('.search-tags') ? next : buttons[at - 1])?.focus({ preventScroll: true });
}

/** The criteria of the current search, each with a button that takes it away. */
export function SearchFilterTags(props: SearchFilterTagsProps) {
  const { searchCriteria, removeTag, l10n, className, customCriteria, dateCriteria } = props;
  const tags = useMemo(() => {
    if (!searchCriteria) return [];
    return [
      getTermTag(searchCriteria, l10n),
      getCheckRangeTag(searchCriteria),
      ...((dateCriteria ?? getDateTags)(searchCriteria) ?? []),
      ...(customCriteria?.(searchCriteria) ?? []),
    ].filter((tag) => tag !== undefined && tag !== null);
  }, [searchCriteria, l10n, customCriteria, dateCriteria]);
  if (tags.length === 0) return null;

  return (
    <div className={cx('search-tags', rowClass, className)}>
      {tags.map(({ type, name, plaintext, content }) => (
        <Tag key={`${type}${name ?? ''}`} variant="primary" className={tagClass}>
          {content}
          <button
            type="button"
            className={cx('remove-filter-tag', removeClass)}
            aria-label={`${translate('search.term.remove')}: ${plaintext}`}
            onClick={({ currentTarget }) => {
              passFocusOn(currentTarget);
              if (listFilters.includes(type)) removeTag(type, name);
              else removeTag(type);
            }}
          >
            <X size="0.875rem" aria-hidden />
          </button>
        </Tag>
      ))}
    </div>
  );
}
