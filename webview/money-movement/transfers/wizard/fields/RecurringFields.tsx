/*
 * Asks for the frequency of a series and for its end, with the choices that the provider's
 * settings hold for the transfer method. The end option decides on a third field: a count for
 * occurrences, a date for an end date, otherwise none. Field names, locks and the current end
 * option come in as props, so a form with its own names can use these fields. The exported lock
 * rule is there for callers to build `isFieldDisabled` from.
 */
import dayjs from 'dayjs';
import { useSelector } from 'react-redux';
import { RecurringEndType, type TransferMethod } from '@/api/money-movement-values';
import type { RootState } from '@/core/global';
import { getBankToday } from '@/core/session';
import { NumberField } from '@/ui-kit/forms/NumberField';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { getProviderProps, isFieldEditDisabled } from '../../../state/providerProps';
import { recurringTransferL10n as texts } from '../../../texts/transferFormTexts';
import { TransferDateField } from './TransferDateField';

/**
 * Locked until both a start date and a method are known. After that a new series is open in all
 * fields, while a saved one follows the provider's edit rule for the given field, asked as for a
 * recurring transfer.
 */
export const isRecurringFieldLocked = (
  startDate: string | null | undefined,
  isNew: boolean,
  method: TransferMethod | undefined,
  field: string,
): boolean => !startDate || !method || (!isNew && isFieldEditDisabled(method, 'transfer', field, true));

interface RecurringFieldsProps {
  transferMethod?: TransferMethod;
  /** By the names of a series: "frequency", "endOption", "maxOccurrences", "endDate". */
  isFieldDisabled: (field: string) => boolean;
  /** The form's own names for two of them. */
  fieldNameMap: { endOption: string; maxOccurrences: string };
  /**
   * The current value of the field named by `fieldNameMap.endOption`. It is not read from the form
   * here, so without it neither the count nor the end date appears.
   */
  endOption?: string;
  startDate?: string | null;
  verticalLayout?: boolean;
}

/**
 * One shared array keeps the fallback's reference the same between renders; a literal `[]` in the
 * destructuring would be a new one each time.
 */
const none: never[] = [];

/** How often something repeats itself, and until when. */
export function RecurringFields(props: RecurringFieldsProps) {
  const { transferMethod, isFieldDisabled, fieldNameMap, endOption, startDate, verticalLayout = false } = props;
  const offers = useSelector((state: RootState) => getProviderProps(state, transferMethod));
  const { recurringFrequencies = none, recurringEndOptions = none } = offers ?? {};
  // Compared with the start date as a string, so both need the same format with the year first. If
  // today is the 9th, a start on the 20th makes the 20th the first possible end, while a start on
  // the 1st, or none, gives the 9th.
  const today = getBankToday();
  // A series that has begun can still be shortened.
  const firstEnd = startDate && startDate > today ? startDate : today;
  const column = verticalLayout ? 'col-12' : 'col-12 col-md-6';
  return (
    <div className="row">
      <div className={column}>
        <SelectField
          name="frequency"
          label={texts.frequencyLabel}
          placeholder={texts.frequencyLabel}
          options={recurringFrequencies}
          optionLabel={texts.frequencyOptions}
          required
          disabled={isFieldDisabled('frequency')}
        />
      </div>
      <div className={column}>
        <SelectField
          name={fieldNameMap.endOption}
          label={texts.endLabel}
          placeholder={texts.endLabel}
          options={recurringEndOptions}
          optionLabel={texts.endOptions}
          required
          disabled={isFieldDisabled('endOption')}
        />
      </div>
      {endOption === RecurringEndType.Occurrences && (
        <div className={column}>
          <NumberField
            name={fieldNameMap.maxOccurrences}
            label={texts.occurrencesLabel}
            placeholder="0"
            maxLength={4}
            required
            disabled={isFieldDisabled('maxOccurrences')}
          />
        </div>
      )}
      {endOption === RecurringEndType.EndDate && (
        <div className={column}>
          <TransferDateField
            name="endDate"
            label={texts.endDateLabel}
            required
            transferMethod={transferMethod}
            startDate={firstEnd}
            endDate={dayjs(today).add(20, 'year').add(1, 'day')}
            initialVisibleMonth={dayjs(firstEnd)}
            disabled={isFieldDisabled('endDate')}
          />
        </div>
      )}
    </div>
  );
}
