import { transactionListTexts } from '../../texts';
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
