/*
 * Shows the filters that open below the search input: the date range, the check range and the
 * buttons to cancel or search. The fields write into the surrounding form, which also handles the
 * submit. The search passed in is the one already applied, not what is being typed, and serves
 * only to show its term and type.
 */
import { translate } from '@/core/l10n';
import { Divider } from '@/ui-kit/layout/Divider';
import { FormattedSearchTerm } from '@/ui-kit/search/FormattedSearchTerm';
import { SearchActionButtons } from '@/ui-kit/search/SearchActionButtons';
import { transactionListTexts } from '../../transactionTexts';
import { CheckRangeFields } from './CheckRangeFields';
import { TransactionDateRangeFields } from './TransactionDateRangeFields';
import type { TransactionSearchValues } from './transactionSearchValues';

export interface BasicSearchPanelProps {
  /** The search of the moment. */
  search: TransactionSearchValues;
  onCancel(): void;
}

/** The filters below the search input. */
export function BasicSearchPanel({ search, onCancel }: BasicSearchPanelProps) {
  // The type is set when the applied search looks in one field only; without it no term is shown
  // here.
  const { searchTerm, searchTermType } = search;
  // This panel has no group titles, so the full labels also serve as placeholders.
  const { searchCheckRangeStart: startLabel, searchCheckRangeEnd: endLabel } = transactionListTexts;
  return (
    <div className="advanced-search-panel pt-3">
      {searchTermType && (
        <FormattedSearchTerm term={searchTerm} termType={searchTermType} l10n={transactionListTexts} />
      )}
      <TransactionDateRangeFields />
      <Divider mb={4} />
      <CheckRangeFields {...{ startLabel, endLabel }} startPlaceholder={startLabel} endPlaceholder={endLabel} />
      <SearchActionButtons
        cancelText={translate('search.btn-cancel')}
        actionText={translate('search.btn-search')}
        clearOnClick={onCancel}
      />
    </div>
  );
}
