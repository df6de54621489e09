import { translate } from '@/core/l10n';
import { DatePickerField } from '@/ui-kit/forms/DatePickerField';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { getDateWindow, type DateWindow } from '@/ui-kit/search/dateWindow';

/** The first and the last day of a search or an export, side by side. */
export function TransactionDateRangeFields(window: DateWindow) {
  const days = getDateWindow(window);
  // A search and an export may be open on one page.
  const id = useUniqueId('dateRange');
  return (
    <div className="row">
      <div className="col-12 col-md-6">
        <DatePickerField
          name="startDate"
          id={`${id}-start`}
          label={translate('search.dates.input.start-date')}
          {...days}
          clearInvalidInputOnBlur
        />
      </div>
      <div className="col-12 col-md-6">
        <DatePickerField
          name="endDate"
          id={`${id}-end`}
          label={translate('search.dates.input.end-date')}
          {...days}
          clearInvalidInputOnBlur
        />
      </div>
    </div>
  );
}
