/*
 * Turns what the customer types and picks into criteria for the shared message list, and shows
 * those in use as tags. The word in the field lives here until a search is sent; the criteria live
 * in the list context and change only through pages.search. Submitting the form or the advanced
 * search merges into the criteria in use, while a reset replaces them and a removed tag takes one
 * away. The result count is read back from the page that the list then holds.
 */
import { SlidersHorizontal } from 'lucide-react';
import { useState, type ComponentType, type ReactNode } from 'react';
import { SearchBar } from '@/ui-kit/forms/SearchBar';
import { Icon } from '@/ui-kit/icons/Icon';
import { AdvancedSearch } from '@/ui-kit/search/AdvancedSearch';
import { SearchFilterTags, type SearchFilterTagsProps } from '@/ui-kit/search/SearchFilterTags';
import { clearSearchFilter } from '@/ui-kit/search/searchVocabulary';
import { cx, makeStyles } from '@/ui-kit/style';
import { ResultCount } from '@/ui-kit/widgets/ResultCount';
import type { MessageCriteria } from '../state/messagePages';
import { useMessageList } from './MessageListContext';

interface MessageSearchProps extends Pick<SearchFilterTagsProps, 'customCriteria'> {
  /** The filters behind the button. */
  SearchColumns: ComponentType;
  /** The button's label. */
  children: ReactNode;
  className?: string;
}

const useStyles = makeStyles((theme) => ({
  search: { display: 'flex', flexDirection: 'column', gap: theme.spacing(2) },
  row: {
    'display': 'flex',
    'flexWrap': 'wrap',
    'gap': theme.spacing(2),
    '& > form': { flex: `1 1 ${theme.pxToRem(200)}` },
    '& > button': { flex: '0 1 auto', width: 'auto', alignSelf: 'center' },
  },
}));

/** Looks for words, with further filters behind a button; each filter in use can be taken away. */
export function MessageSearch({ SearchColumns, customCriteria, className, children }: MessageSearchProps) {
  const { texts, pages } = useMessageList();
  const styles = useStyles();
  const { criteria } = pages;
  // What is typed, not what was searched for: that is criteria.term, which stays as it is until a
  // search is sent.
  const [term, setTerm] = useState('');
  // The word has its own field, so the advanced search gets the other filters only.
  const { term: _term, ...filters } = criteria;

  // Later parts win: a word typed but not yet sent goes along with newly chosen filters, and
  // whatever the caller passes overrides both. With { term: 'fee' } in use and " card " in the
  // field, new filters are searched with 'card'.
  const search = (changed: MessageCriteria) => pages.search({ ...criteria, ...(term.trim() && { term: term.trim() }), ...changed });
  const removeTag = (type: string) => {
    // The field has to be emptied too, or the next search would bring the removed word back.
    if (type === 'term') setTerm('');
    pages.search(clearSearchFilter(type, criteria));
  };

  // The number of results waits for a filter that has a value and for an answer that succeeded, so
  // a number from an earlier search isn't shown as the new one.
  return (
    <div className={cx('message-search', styles.search, className)}>
      <div className={styles.row}>
        <form
          role="search"
          onSubmit={(event) => {
            // Without this the browser would submit the form itself and load the page anew.
            event.preventDefault();
            // The term is passed even when blank: an emptied field then overwrites the old word,
            // which search would otherwise keep from the criteria.
            search({ term: term.trim() });
          }}
        >
          <SearchBar
            block
            name="searchTerm"
            maxLength={100}
            placeholder={texts.search.searchLabel}
            value={term}
            onChange={(event) => setTerm(event.target.value)}
          />
        </form>
        <AdvancedSearch
          SearchColumns={SearchColumns}
          searchParams={filters}
          onSearch={search}
          onReset={(values) => {
            setTerm('');
            pages.search(values);
          }}
        >
          <Icon icon={SlidersHorizontal} />
          {children}
        </AdvancedSearch>
      </div>
      <SearchFilterTags
        searchCriteria={criteria}
        l10n={{ searchTypeDisplayText: texts.search.tagText }}
        removeTag={removeTag}
        customCriteria={customCriteria}
      />
      {Object.values(criteria).some(Boolean) && !pages.isLoading && !pages.hasFailed && (
        <ResultCount total={pages.page?.total.hits ?? 0} />
      )}
    </div>
  );
}
