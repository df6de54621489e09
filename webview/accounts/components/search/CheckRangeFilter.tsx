/*
 * Puts the check number range under a group title. Since the title says what the range is about,
 * the labels name only its start and end.
 */
import { transactionListTexts } from '../../transactionTexts';
import { CheckRangeFields } from './CheckRangeFields';
import { FilterGroup } from './FilterGroup';

export const CheckRangeFilter = () => (
  <FilterGroup title={transactionListTexts.searchAdvancedCheckRangeTitle}>
    <CheckRangeFields
      startLabel={transactionListTexts.searchRangeStartLabel}
      endLabel={transactionListTexts.searchRangeEndLabel}
      startPlaceholder={transactionListTexts.searchCheckRangePlaceholder}
      endPlaceholder={transactionListTexts.searchCheckRangePlaceholder}
    />
  </FilterGroup>
);
