import { transactionListTexts } from '../../transactionTexts';
import { CheckRangeFields } from './CheckRangeFields';
import { FilterTitle } from './FilterTitle';

export const CheckRangeFilter = () => (
  <>
    <FilterTitle>{transactionListTexts.searchAdvancedCheckRangeTitle}</FilterTitle>
    <CheckRangeFields
      startLabel={transactionListTexts.searchRangeStartLabel}
      endLabel={transactionListTexts.searchRangeEndLabel}
      startPlaceholder={transactionListTexts.searchCheckRangePlaceholder}
      endPlaceholder={transactionListTexts.searchCheckRangePlaceholder}
    />
  </>
);
