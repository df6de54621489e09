import { isEnabled } from '@/core/settings';
import { SearchColumn } from '@/ui-kit/search/SearchColumn';
import { AmountFilter } from './AmountFilter';
import { CheckRangeFilter } from './CheckRangeFilter';
import { DateFilter } from './DateFilter';
import { TypeFilter } from './TypeFilter';

/** All filters of a transaction search. */
export const TransactionFilterColumns = () => (
  <>
    {isEnabled('transactions.advancedTransactions.transactionType.enabled') && (
      <SearchColumn colSize={3}>
        <TypeFilter />
      </SearchColumn>
    )}
    <SearchColumn colSize={3}>
      <DateFilter />
    </SearchColumn>
    <SearchColumn colSize={3}>
      <CheckRangeFilter />
    </SearchColumn>
    <SearchColumn colSize={3}>
      <AmountFilter />
    </SearchColumn>
  </>
);
