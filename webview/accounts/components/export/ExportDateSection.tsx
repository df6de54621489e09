/*
 * Asks for the period to export, either as two dates or, where offered, as the time since the last
 * export. The checkbox and the pickers meet in the form's values: ticking it changes a value that
 * this section reads, which then switches both pickers.
 */
import dayjs from 'dayjs';
import { getBankToday } from '@/core/session';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { DatePickerField } from '@/ui-kit/forms/DatePickerField';
import { useFormState } from '@/ui-kit/forms/formState';
import { transactionListTexts } from '../../transactionTexts';
import type { ExportValues } from './exportQuery';
import { ExportSection } from './ExportSection';

export function ExportDateSection({ isAutofillEnabled }: { isAutofillEnabled: boolean }) {
  const { values } = useFormState<ExportValues>();
  // A value not yet set counts as unticked. Whether the checkbox is offered plays no part, so a
  // value set without it would leave the pickers disabled.
  const sinceLastExport = Boolean(values.useLastExportDate);
  // Counted from the bank's day, which may differ from the device's.
  const today = dayjs(getBankToday());
  // Shared by both pickers, so their limits can't drift apart. Disabled and required are
  // opposites, because a date that can't be entered must not be demanded.
  const picker = {
    startDate: today.subtract(2, 'year'),
    endDate: today.add(2, 'year'),
    disabled: sinceLastExport,
    required: !sinceLastExport,
    clearInvalidInputOnBlur: true,
  };
  return (
    <ExportSection
      title={transactionListTexts.exportAllExportDateTitle}
      legend={transactionListTexts.exportAllExportDateDescription}
    >
      {isAutofillEnabled && (
        <CheckboxField name="useLastExportDate" label={transactionListTexts.exportAllExportDateCheckbox} />
      )}
      <div className="row">
        <div className="col-12 col-md-6">
          <DatePickerField
            name="startDate"
            placeholder={transactionListTexts.exportAllStartDate}
            ariaLabel={transactionListTexts.exportAllStartDate}
            aria-label={transactionListTexts.exportAllStartDate}
            {...picker}
          />
        </div>
        <div className="col-12 col-md-6">
          <DatePickerField
            name="endDate"
            placeholder={transactionListTexts.exportAllEndDate}
            ariaLabel={transactionListTexts.exportAllEndDate}
            aria-label={transactionListTexts.exportAllEndDate}
            {...picker}
          />
        </div>
      </div>
    </ExportSection>
  );
}
