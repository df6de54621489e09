/*
 * Provides the search for past bills: a text box with suggestions, a dialog for the due dates and
 * a tag for each filter in force. The typed text is kept here, while the criteria in force belong
 * to the parent; they change only through onSearch, which gets the complete set each time. Typing
 * alone starts no search: that takes a chosen suggestion, the dialog, or emptying the box while a
 * term is in force.
 */
import { SlidersHorizontal } from 'lucide-react';
import { useMemo, useState } from 'react';
import { Autocomplete } from '@/ui-kit/forms/Autocomplete';
import { Icon } from '@/ui-kit/icons/Icon';
import { AdvancedDateRange } from '@/ui-kit/search/AdvancedDateRange';
import { AdvancedSearch } from '@/ui-kit/search/AdvancedSearch';
import { FormattedSearchTerm } from '@/ui-kit/search/FormattedSearchTerm';
import { readNumericTerm } from '@/ui-kit/search/readNumericTerm';
import { SearchColumn } from '@/ui-kit/search/SearchColumn';
import { SearchFilterTags } from '@/ui-kit/search/SearchFilterTags';
import { clearSearchFilter, SearchFieldType, withTypedTerm } from '@/ui-kit/search/searchVocabulary';
import { makeStyles } from '@/ui-kit/style';
import { ebillSearchL10n as texts } from '../texts/ebillTexts';
import { ebillSearchSchema, getEbillSearchWindow, type EbillSearchCriteria } from './ebillSearch';

const useStyles = makeStyles((theme) => ({
  bar: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: theme.spacing(2), marginBottom: theme.spacing(2) },
  term: { flex: '1 1 9rem', minWidth: 0 },
  button: { '&&': { flex: '0 0 auto', width: 'auto' } },
}));

/**
 * Defined outside EbillSearch so that it stays the same component between renders; created within,
 * it would be mounted anew each time and its inputs would lose their state.
 */
function DueDateColumn() {
  const l10n = { dateTitle: texts.datesTitle, startDateLabel: texts.startDate, endDateLabel: texts.endDate };
  return (
    <SearchColumn colSize={4}>
      <AdvancedDateRange l10n={l10n} {...getEbillSearchWindow()} />
    </SearchColumn>
  );
}

/**
 * The suggestions are the fields in which the term can be looked up. A term such as "120" gets all
 * four, "water" gets no amount, and blanks alone get nothing. The test is for undefined, so a
 * numeric 0 still offers the amount.
 */
function searchFields(term: string): string[] {
  const { ALL_FIELDS, AMOUNT, RECIPIENT, STATUS } = SearchFieldType;
  if (!term.trim()) return [];
  return [ALL_FIELDS, ...(readNumericTerm(term) === undefined ? [] : [AMOUNT]), RECIPIENT, STATUS];
}

interface EbillSearchProps {
  searchCriteria: EbillSearchCriteria;
  onSearch(criteria: EbillSearchCriteria): void;
}

/** The search above the past bills, which begins with the criteria in force. */
export function EbillSearch({ searchCriteria, onSearch }: EbillSearchProps) {
  const classes = useStyles();
  // Taken from the criteria only at the start. Later changes don't reach the box by themselves,
  // which is why removing the tag and resetting empty it explicitly.
  const [text, setText] = useState(searchCriteria.searchTerm ?? '');
  // Built once per mount, so the dialog gets the same schema on each render.
  const searchValidation = useMemo(() => ebillSearchSchema(), []);
  // The dialog edits only what remains without the term and its field, so both have to be put back
  // when it searches.
  const { searchTerm: _term, searchTermType: _type, ...dates } = searchCriteria;

  const type = (typed: string) => {
    setText(typed);
    // Emptying the box ends the term's filter at once, as there is no suggestion left to choose.
    // Without a term in force nothing needs to be searched again.
    if (!typed && searchCriteria.searchTerm) onSearch(clearSearchFilter('searchTerm', searchCriteria));
  };
  const removeTag = (name: string) => {
    // The box has to be emptied along with the tag, or it would go on showing a term that no
    // longer filters.
    if (name === 'searchTerm') setText('');
    onSearch(clearSearchFilter(name, searchCriteria));
  };

  // The dialog's search takes along text that was typed but not yet chosen. Its own values are
  // spread last, so they win over the dates that were in force before.
  return (
    <div className="ebill-search mb-3">
      <div className={classes.bar}>
        <div className={classes.term}>
          <Autocomplete
            isFirstDefault
            items={searchFields(text)}
            value={text}
            onChange={(_event, typed) => type(typed)}
            onSelect={(_text, searchTermType) => onSearch({ ...searchCriteria, searchTerm: text.trim(), searchTermType })}
            placeholder={texts.searchPlaceholder}
            inputProps={{ name: 'term', maxLength: 100 }}
            itemRender={(field) => <FormattedSearchTerm term={text.trim()} termType={field} l10n={texts} />}
          />
        </div>
        <AdvancedSearch
          SearchColumns={DueDateColumn}
          searchParams={dates}
          searchValidation={searchValidation}
          className={classes.button}
          onSearch={(values) => onSearch({ ...withTypedTerm(searchCriteria, text), ...values })}
          onReset={(values) => {
            // The values of the reset replace the criteria as a whole and are not merged with the
            // old ones, so the typed text has to go as well.
            setText('');
            onSearch(values);
          }}
        >
          <Icon icon={SlidersHorizontal} />
          {texts.filterBtn}
        </AdvancedSearch>
      </div>
      <SearchFilterTags searchCriteria={searchCriteria} l10n={texts} removeTag={removeTag} />
    </div>
  );
}
