/*
 * Offers the two ends of an amount range side by side under a title. The surrounding form holds
 * the values as startAmount and endAmount; both inputs share one placeholder, so only their labels
 * tell them apart.
 */
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { transactionListTexts } from '../../transactionTexts';
import { FilterGroup } from './FilterGroup';

export function AmountFilter() {
  const placeholder = transactionListTexts.searchAmountRangePlaceholder;
  return (
    <FilterGroup title={transactionListTexts.searchAmountRangeTitle}>
      <div className="row">
        <div className="col-6">
          <MoneyField name="startAmount" label={transactionListTexts.searchRangeStartLabel} placeholder={placeholder} />
        </div>
        <div className="col-6">
          <MoneyField name="endAmount" label={transactionListTexts.searchRangeEndLabel} placeholder={placeholder} />
        </div>
      </div>
    </FilterGroup>
  );
}
