/*
 * Provides the search above the activity lists: a text box that suggests fields to search in, a
 * panel of filters, and tags for the criteria in force. The criteria belong to the caller; each
 * action builds a new set and hands it to onSearch, and the bar shows the result when it returns
 * as a prop. Only the typed text is kept here. The dates and statuses on offer reach the panel's
 * columns through a context.
 */
import { SlidersHorizontal } from 'lucide-react';
import { createContext, useContext, useState } from 'react';
import { mediaQueries } from '@/core/theme';
import { Autocomplete } from '@/ui-kit/forms/Autocomplete';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { Icon } from '@/ui-kit/icons/Icon';
import { AdvancedDateRange } from '@/ui-kit/search/AdvancedDateRange';
import { AdvancedSearch } from '@/ui-kit/search/AdvancedSearch';
import { FormattedSearchTerm } from '@/ui-kit/search/FormattedSearchTerm';
import { readNumericTerm } from '@/ui-kit/search/readNumericTerm';
import { SearchColumn } from '@/ui-kit/search/SearchColumn';
import { SearchFilterTags } from '@/ui-kit/search/SearchFilterTags';
import { SearchFieldType, withTypedTerm } from '@/ui-kit/search/searchVocabulary';
import { makeStyles, styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { transfersL10n, transferSearchTexts as texts } from '../../texts/transferListTexts';
import { ActivityTab } from './activityScreen';
import { removeCriterion, type TransferSearchCriteria } from './activitySearch';

export interface TransferSearchBarProps {
  searchCriteria: TransferSearchCriteria;
  onSearch(criteria: TransferSearchCriteria): void;
  /** The first and the last day that can be chosen. */
  startDate: string;
  endDate: string;
  allowedStatuses: readonly string[];
  tabType?: ActivityTab;
}

type Filters = Pick<TransferSearchBarProps, 'startDate' | 'endDate' | 'allowedStatuses'>;

/**
 * AdvancedSearch takes its columns as a component and not as elements, so the filters cannot be
 * given to them as props here. The empty default applies only outside a provider.
 */
const FiltersContext = createContext<Filters>({ startDate: '', endDate: '', allowedStatuses: [] });

/**
 * The doubled `&&` repeats the class in the selector, which outweighs a single class of the
 * button's own styles.
 */
const useStyles = makeStyles((theme) => ({
  bar: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: theme.spacing(2), marginBottom: theme.spacing(2) },
  term: { flex: '1 1 9rem', minWidth: 0 },
  button: { '&&': { flex: '0 0 auto', width: 'auto' } },
}));

/** As the boxes of the other searches stand. */
const boxes = styleClass({
  'marginBottom': '1rem',
  '& .form-checkbox-group': { marginBottom: 0, breakInside: 'avoid' },
  [mediaQueries.lg.min]: { columns: '2 7rem' },
});

export const TransferStatusFilter = ({ statuses }: { statuses: readonly string[] }) => (
  <div className="transfer-status-filter">
    <Text as="h3" weight="bold" mb={2}>
      {texts.statusTitle()}
    </Text>
    <div className={boxes}>
      {statuses.map((status) => (
        <CheckboxField key={status} id={status} name="status" value={status} label={transfersL10n.status(status)} />
      ))}
    </div>
  </div>
);

/**
 * Stays at module level: a component created anew inside TransferSearchBar would be mounted again
 * on each keystroke and lose the state of its fields.
 */
function FilterColumns() {
  // Once the statuses are taken out, `window` holds startDate and endDate, which AdvancedDateRange
  // receives. It hides the browser's global of that name in this function.
  const { allowedStatuses, ...window } = useContext(FiltersContext);
  const dates = { dateTitle: texts.dateTitle(), startDateLabel: texts.startDate(), endDateLabel: texts.endDate() };
  return (
    <>
      <SearchColumn colSize={4}>
        <TransferStatusFilter statuses={allowedStatuses} />
      </SearchColumn>
      <SearchColumn colSize={4}>
        <AdvancedDateRange l10n={dates} {...window} />
      </SearchColumn>
    </>
  );
}

/**
 * Batches have a fixed set of fields. For the others the amount is offered only when the term
 * reads as a number: with a term that does not, the list is all fields, destination and source;
 * with one that does, the amount stands second.
 */
function listFields(term: string, isBatch: boolean): string[] {
  const { ALL_FIELDS, AMOUNT, DESCRIPTION, DESTINATION, SOURCE } = SearchFieldType;
  if (isBatch) return [ALL_FIELDS, DESCRIPTION, SOURCE];
  return [ALL_FIELDS, ...(readNumericTerm(term) === undefined ? [] : [AMOUNT]), DESTINATION, SOURCE];
}

/**
 * One tag for each chosen status; `name` carries the raw status back to removeTag, so that one
 * alone can be removed.
 */
const statusTags = ({ status = [] }: TransferSearchCriteria) =>
  status.map((name) => {
    const plaintext = transfersL10n.status(name);
    return { type: 'status', name, plaintext, content: <Text size="sm">{texts.statusTag(plaintext)}</Text> };
  });

/** The search above a list of payments or transfers. The list keeps the criteria. */
export function TransferSearchBar({ searchCriteria, onSearch, tabType, ...filters }: TransferSearchBarProps) {
  const classes = useStyles();
  // Typed text stays apart from the term in the criteria until a search is made, and starts empty
  // even if they already hold one.
  const [text, setText] = useState('');
  const isBatch = tabType === ActivityTab.DirectDeposit;
  // The term and its type are set by the text box, so the panel is given the remaining criteria
  // only.
  const { searchTerm: _term, searchTermType: _type, ...panelCriteria } = searchCriteria;

  // Removing the tag of the term must also empty the box, because the next search from the panel
  // passes whatever stands there to withTypedTerm.
  const removeTag = (type: string, name?: string) => {
    if (type === 'searchTerm') setText('');
    onSearch(removeCriterion(searchCriteria, type, name));
  };

  // Choosing a suggestion stores the trimmed text with its field and keeps the other criteria.
  // Blank text offers no suggestions, so it cannot be searched for this way. A search from the
  // panel spreads its own values last, and they win over those already in the criteria.
  return (
    <div className="transfer-search mb-3">
      <div className={classes.bar}>
        <div className={classes.term}>
          <Autocomplete
            isFirstDefault
            items={text.trim() ? listFields(text, isBatch) : []}
            value={text}
            onChange={(_event, typed) => setText(typed)}
            onSelect={(_text, searchTermType) => onSearch({ ...searchCriteria, searchTerm: text.trim(), searchTermType })}
            placeholder={isBatch ? texts.directPlaceholder() : texts.placeholder()}
            inputProps={{ name: 'term', maxLength: 100 }}
            itemRender={(field) => <FormattedSearchTerm term={text.trim()} termType={field} l10n={texts} />}
          />
        </div>
        <FiltersContext value={filters}>
          <AdvancedSearch
            SearchColumns={FilterColumns}
            searchParams={panelCriteria}
            className={classes.button}
            onSearch={(values) => onSearch({ ...withTypedTerm(searchCriteria, text), ...values })}
            onReset={(values) => {
              // A reset empties the box too, and passes on the panel's values without merging in
              // the current criteria.
              setText('');
              onSearch(values);
            }}
          >
            <Icon icon={SlidersHorizontal} />
            {texts.advancedBtn()}
          </AdvancedSearch>
        </FiltersContext>
      </div>
      <SearchFilterTags searchCriteria={searchCriteria} l10n={texts} removeTag={removeTag} customCriteria={statusTags} />
    </div>
  );
}
