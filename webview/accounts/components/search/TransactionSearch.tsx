/*
 * Keeps the applied search of an account's transactions and runs it whenever it changes. The form
 * holds only what is being typed: submitting, removing a tag, cancelling and the advanced search
 * each produce a new search object, and an effect turns that into one request. The same effect
 * saves the search for the next visit. In advanced mode the filters live in a separate
 * AdvancedSearch; otherwise they open as a panel inside the form.
 */
import { SlidersHorizontal } from 'lucide-react';
import { useContext, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import type { Account } from '@/api/accounts';
import { isDesktop } from '@/core/bridge';
import { Button } from '@/ui-kit/buttons/Button';
import { scrollToElement } from '@/ui-kit/format';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import type { FormState } from '@/ui-kit/forms/formState';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { Icon } from '@/ui-kit/icons/Icon';
import { AdvancedSearch } from '@/ui-kit/search/AdvancedSearch';
import { SearchFilterTags } from '@/ui-kit/search/SearchFilterTags';
import { cx } from '@/ui-kit/style';
import { ResultCount } from '@/ui-kit/widgets/ResultCount';
import { transactionListTexts } from '../../transactionTexts';
import { BasicSearchPanel } from './BasicSearchPanel';
import { buildTransactionSearchQuery, type TransactionSearchQuery } from './buildTransactionSearchQuery';
import { SavedSearchContext } from './SavedSearchContext';
import { SearchTermInput } from './SearchTermInput';
import { TransactionActionsArea } from './TransactionActionsArea';
import { TransactionFilterColumns } from './TransactionFilterColumns';
import { getSortOptions } from './transactionFilterOptions';
import { createTransactionSearchSchema } from './transactionSearchSchema';
import {
  applySubmission,
  defaultTransactionSearch,
  describeFilters,
  isAdvancedTransactionSearch,
  removeSearchTag,
  type TransactionSearchValues,
} from './transactionSearchValues';
import { transactionDateTags, transactionFilterTags } from './transactionTags';
import { useSearchStyles } from './useSearchStyles';

export interface TransactionSearchProps {
  /** Asks the server; the latest call is the one that counts. */
  onSearch(query: TransactionSearchQuery): Promise<unknown>;
  account: Account;
  /** How many transactions the list has loaded; nothing before the first answer. */
  transactionLength?: number;
  /**
   * This callback and the next are used in advanced mode only; otherwise the parent hears nothing
   * through them.
   */
  setFiltered(isFiltered: boolean): void;
  setFilteredOrSortedByOtherThanDate(isFiltered: boolean): void;
}

type SearchForm = FormState<TransactionSearchValues>;

/** The search above an account's transactions. Every change of it asks the server once. */
export function TransactionSearch({ onSearch, account, transactionLength, ...props }: TransactionSearchProps) {
  const classes = useSearchStyles();
  const inputId = useUniqueId('transactionSearch');
  const isAdvanced = isAdvancedTransactionSearch();
  const { savedSearch, setSavedSearch } = useContext(SavedSearchContext);
  // Defaults come first, so a saved search overrides them field by field. Without one, spreading
  // undefined leaves the plain defaults.
  const [search, setSearch] = useState(() => ({ ...defaultTransactionSearch, ...savedSearch }));
  // The very object that search starts with. It fills the form once and lets the effect recognise
  // the first search by identity.
  const [startValues] = useState(search);
  const [isPanelOpen, setPanelOpen] = useState(false);
  // A copy of the input's text, taken when the advanced search is clicked. Form values read
  // through the ref cause no render here, so the text has to go through state to reach
  // searchParams.
  const [typedTerm, setTypedTerm] = useState('');
  // Gives handlers outside the form, such as removeTag, its current values and a way to reset it.
  const form = useRef<SearchForm>(null);
  const container = useRef<HTMLDivElement>(null);
  const isMobile = useIsMobile();
  // The same query goes to the server and to the export, so both stand for the applied search.
  const query = useMemo(() => buildTransactionSearchQuery(search, isAdvanced), [search, isAdvanced]);
  const schema = useMemo(() => createTransactionSearchSchema(isAdvanced), [isAdvanced]);

  // As an effect event, it reads the latest query, callbacks and isMobile without making them
  // triggers.
  const runSearch = useEffectEvent(() => {
    const answer = onSearch(query);
    // Below the search, a phone would show none of what was found.
    if (search !== startValues) void answer.then(() => scrollToElement(container.current, isMobile));
    // Saved without waiting for the answer, so leaving the page early loses nothing.
    setSavedSearch(search);
    if (!isAdvanced) return;
    const filters = describeFilters(search);
    props.setFiltered(filters.isFiltered);
    props.setFilteredOrSortedByOtherThanDate(filters.isFilteredOrSortedByOtherThanDate);
  });
  // Runs on mount too, which loads the first list. Only a new search object triggers it again, so
  // new callbacks from the parent cause no request, while an equal copy of the search would.
  useEffect(() => runSearch(), [search]);

  // Resets to the defaults rather than to the starting values, which may hold a restored term.
  const emptyForm = () => form.current?.resetForm({ values: defaultTransactionSearch });

  const submit = (values: TransactionSearchValues, chosenType?: string) => {
    // The input is empty after a search: pressing Enter once more is not a search for nothing.
    const hasTerm = values.searchTerm.trim() || form.current?.initialValues.searchTerm;
    // With the panel open, filters alone are enough to search. A restored term is among the form's
    // initial values, so clearing the input and pressing Enter still goes through.
    if (!isPanelOpen && !hasTerm) return;
    // Filters that the form does not show are none of its business.
    const submitted = isAdvanced ? { ...search, searchTerm: values.searchTerm } : values;
    // A closed panel passes withFilters as false, because the form then holds default filters that
    // nobody has chosen. A suggestion picked from the list comes along as chosenType.
    setSearch(applySubmission(search, submitted, { chosenType, withFilters: isPanelOpen }));
    setPanelOpen(false);
    emptyForm();
    // The keyboard of a phone would cover what was found.
    if (!isDesktop()) document.getElementById(inputId)?.blur();
  };

  /** What has been typed already goes along with the filters. */
  const readTypedTerm = () => form.current?.values.searchTerm.trim() ?? '';

  const togglePanel = () => {
    // Closing drops edits that were not submitted. Opening fills the fields from the applied
    // search, with typed text first: if rent is applied and coffee typed, the form gets coffee;
    // with an empty input it gets rent.
    if (isPanelOpen) emptyForm();
    else form.current?.resetForm({ values: { ...search, searchTerm: readTypedTerm() || search.searchTerm } });
    setPanelOpen(!isPanelOpen);
  };

  const removeTag = (type: string, name?: string) => {
    // The input is emptied only if it still shows the removed term. Something else typed in the
    // meantime stays.
    const next = removeSearchTag(search, type, name);
    // A restored search stands in the input as well.
    if (next.searchTerm !== search.searchTerm && form.current?.values.searchTerm === search.searchTerm) emptyForm();
    setSearch(next);
  };

  // Focus moves to the input first, because the button just pressed disappears with the panel.
  const cancel = () => {
    document.getElementById(inputId)?.focus();
    emptyForm();
    setPanelOpen(false);
    // Lifts the applied search as well, not just the edits. Cancelling twice in a row sets the
    // same object, so the second time sends no request.
    setSearch(defaultTransactionSearch);
  };

  return (
    <div ref={container} className={cx('transaction-search-container', classes.container)}>
      <TransactionActionsArea account={account} searchQuery={query} transactionLength={transactionLength} />
      <div className={classes.row}>
        <FormContainer<TransactionSearchValues>
          innerRef={form}
          initialValues={startValues}
          enableReinitialize={false}
          validationSchema={schema}
          onSubmit={(values) => submit(values)}
        >
          <Form className={cx('transaction-search-form', classes.grow)} keepsTyping>
            <div className={classes.row}>
              <div className={classes.grow}>
                <SearchTermInput
                  id={inputId}
                  offersTypes={!isPanelOpen}
                  onChooseType={(type) => form.current && submit(form.current.values, type)}
                />
              </div>
              {!isAdvanced && (
                <Button
                  outlined
                  className={cx('search-advanced-btn', classes.button)}
                  title={transactionListTexts.searchAdvancedBtn}
                  aria-expanded={isPanelOpen}
                  onClick={togglePanel}
                >
                  <Icon icon={SlidersHorizontal} />
                  {transactionListTexts.searchAdvancedBtn}
                </Button>
              )}
            </div>
            {isPanelOpen && <BasicSearchPanel search={search} onCancel={cancel} />}
          </Form>
        </FormContainer>
        {isAdvanced && (
          <AdvancedSearch
            SearchColumns={TransactionFilterColumns}
            searchParams={{ ...search, searchTerm: typedTerm || search.searchTerm }}
            searchValidation={schema}
            sortOptions={getSortOptions()}
            initialValues={defaultTransactionSearch}
            className={classes.button}
            onClick={() => setTypedTerm(readTypedTerm())}
            onSearch={(values) => {
              // The values come from a dialog that shows all filters, so they count as chosen. The
              // form is emptied afterwards because the typed term was already handed over in
              // searchParams.
              setSearch(applySubmission(search, values as TransactionSearchValues, { withFilters: true }));
              emptyForm();
            }}
          >
            <Icon icon={SlidersHorizontal} />
            {transactionListTexts.searchAdvancedFilterSortBtn}
          </AdvancedSearch>
        )}
      </div>
      {!isPanelOpen && (
        <SearchFilterTags
          searchCriteria={search}
          l10n={transactionListTexts}
          removeTag={removeTag}
          customCriteria={transactionFilterTags}
          dateCriteria={isAdvanced ? transactionDateTags : undefined}
        />
      )}
      <div className="sr-only">{transactionLength !== undefined && <ResultCount total={transactionLength} />}</div>
    </div>
  );
}
