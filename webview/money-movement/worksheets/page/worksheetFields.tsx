/*
 * Form fields for paying several payees: the account, the amount, the date, and a line that says
 * when a payment has to leave. The fields hold no value of their own; it comes in through props
 * and goes back through `onChange`, with undefined for nothing chosen. Each field passes its
 * mistake to `FieldMistake`, whose id is built from the field's id, so that `aria-describedby`
 * finds it. Date field and send-by line take their calendar from the store, by transfer method.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { SourceOption } from '@/api/money-movement';
import type { TransferMethod } from '@/api/money-movement-values';
import type { RootState } from '@/core/global';
import { getBankToday } from '@/core/session';
import { endpointOptionLabel } from '@/ui-kit/format';
import { DatePicker } from '@/ui-kit/forms/DatePicker';
import { FieldError } from '@/ui-kit/forms/FieldError';
import { FieldLabel } from '@/ui-kit/forms/FieldLabel';
import { MoneyInput } from '@/ui-kit/forms/MoneyInput';
import { Select } from '@/ui-kit/forms/Select';
import { Text } from '@/ui-kit/text/Text';
import { showSendByDate, getSendByDate } from '../../transfers/wizard/rules/sendByDate';
import { TransferType } from '../../model/enumerations';
import type { WorksheetItemView } from '../model/worksheetView';
import { getDatePickerOptions, isNonBusinessDay } from '../../state/providerProps';
import { destinationL10n } from '../../texts/transferWizardTexts';
import { payMultipleL10n } from '../../texts/payMultipleTexts';

const texts = payMultipleL10n.recipient;

/**
 * Heading for an account in the list. It is used only where at least one option has a group; the
 * others then stand under the general heading.
 */
const groupOf = ({ group }: SourceOption): string => group?.name ?? destinationL10n.accountsDestinationGroup;

interface WorksheetSourceSelectProps {
  /**
   * Has to be unique on the page: the id of the error text is derived from it, so 'source' gives
   * 'source_error'.
   */
  id: string;
  options: SourceOption[];
  sourceId?: string;
  disabled?: boolean;
  required?: boolean;
  allowClear?: boolean;
  errorText?: string;
  onChange(sourceId?: string): void;
}

/** The account that is debited, for one payment or for all. */
export function WorksheetSourceSelect(props: WorksheetSourceSelectProps) {
  const { id, options, sourceId, disabled, required, allowClear, errorText, onChange } = props;
  // The value is looked up among the options, so a `sourceId` that is not offered shows as nothing
  // chosen, though the caller still holds it. Without options the field is disabled, whatever
  // `disabled` says.
  return (
    <div>
      <Select<SourceOption>
        id={id}
        label={texts.sourceLabel}
        required={required}
        labelProps={{ required }}
        placeholder={texts.sourcePlaceholder}
        options={options}
        fieldValue="id"
        optionLabel={endpointOptionLabel}
        groupBy={options.some(({ group }) => group) ? groupOf : undefined}
        sortGroups
        allowClear={allowClear}
        value={options.find((option) => option.id === sourceId) ?? null}
        valid={!errorText}
        aria-describedby={`${id}_error`}
        disabled={disabled || !options.length}
        onChange={(option) => onChange(option?.id)}
      />
      <FieldMistake id={`${id}_error`} text={errorText} />
    </div>
  );
}

interface FieldMistakeProps {
  /**
   * Must equal the `aria-describedby` of the field it belongs to.
   */
  id: string;
  text?: string;
  /** For what is only missing so far: it is read out where the field is reached. */
  isQuiet?: boolean;
}

/** Announced as it appears; the place for it is always there. */
export const FieldMistake = ({ id, text, isQuiet }: FieldMistakeProps) => (
  <div id={id} role={isQuiet ? undefined : 'alert'}>
    {text && <FieldError>{text}</FieldError>}
  </div>
);

interface WorksheetAmountFieldProps {
  id: string;
  label: string;
  amount?: number;
  errorText?: string;
  onChange(amount?: number): void;
}

/** What somebody gets. A mistake stands right under it. */
export function WorksheetAmountField({ id, label, amount, errorText, onChange }: WorksheetAmountFieldProps) {
  // `??` keeps an amount of 0 visible; only a missing one empties the input. The error text alone
  // decides whether the field counts as valid.
  return (
    <div>
      <FieldLabel htmlFor={id}>{label}</FieldLabel>
      <MoneyInput
        id={id}
        value={amount ?? ''}
        valid={!errorText}
        aria-invalid={Boolean(errorText)}
        aria-describedby={`${id}_error`}
        onUpdate={onChange}
      />
      <FieldMistake id={`${id}_error`} text={errorText} />
    </div>
  );
}

/**
 * Blocked days depend on the transfer method, so a field and the send-by line agree only if both
 * are given the same one.
 */
const useCalendar = (transferMethod?: TransferMethod) => useSelector((state: RootState) => getDatePickerOptions(state, transferMethod));

interface WorksheetDateFieldProps {
  id: string;
  ariaLabel: string;
  transferMethod?: TransferMethod;
  date?: string;
  /**
   * First day that can be chosen; without it that is today as the bank has it.
   */
  earliest?: string;
  disabled?: boolean;
  required?: boolean;
  /** Stands below while there is no date. */
  missingText?: string;
  /**
   * Gets the day as YYYY-MM-DD without a time, or undefined once there is none.
   */
  onChange(date?: string): void;
}

/** A day on which the bank pays, for one payment or for all. */
export function WorksheetDateField(props: WorksheetDateFieldProps) {
  const { id, ariaLabel, transferMethod, date, earliest, disabled, required, missingText, onChange } = props;
  // The text last typed into the picker, usable as a date or not. `date` alone can't tell an empty
  // field from one with half a date in it, and only the empty one may show `missingText`.
  const [typed, setTyped] = useState('');
  const calendar = useCalendar(transferMethod);
  // Also the base for the last day on offer: one year from today, even where `earliest` lies
  // later.
  const today = getBankToday();
  // Of what was typed and can't be used, the picker itself says why.
  const mistake = date || typed ? undefined : missingText;
  // Input events bubble, so the wrapper hears the typing inside the picker without the picker
  // having to report it. Days on which the bank doesn't work are blocked within the range.
  return (
    <div onInput={({ target }) => setTyped((target as HTMLInputElement).value)}>
      <FieldLabel htmlFor={id} required={required}>
        {texts.dateLabel}
      </FieldLabel>
      <DatePicker
        id={id}
        required={required}
        ariaLabel={ariaLabel}
        placeholder="MM/DD/YYYY"
        date={date}
        valid={!mistake}
        aria-invalid={Boolean(mistake)}
        aria-describedby={`${id}_error`}
        startDate={earliest ?? today}
        endDate={dayjs(today).add(1, 'year')}
        firstDayOfWeek={calendar.firstDayOfWeek}
        isDayBlocked={(day) => isNonBusinessDay(day.toDate(), calendar)}
        clearInvalidInputOnBlur
        disabled={disabled}
        onDateChange={(day) => onChange(day?.format('YYYY-MM-DD'))}
      />
      <FieldMistake id={`${id}_error`} text={mistake} />
    </div>
  );
}

/** When a payment leaves, so that it arrives on its date. */
export function WorksheetSendByDate({ item }: { item: WorksheetItemView }) {
  // The defaults let a line that has no date or lead time yet go through the same call as a
  // complete one.
  const { leadDays = 0, date = '', expedited, destination } = item;
  const calendar = useCalendar(destination.transferMethod);
  // Expedited payments get no such line, nor do transfer methods that `showSendByDate` turns down.
  // The order matters: the date is worked out only once both checks have passed. Any falsy
  // outcome, an empty text included, renders nothing.
  const sendBy = !expedited && showSendByDate(TransferType.Payment, destination.transferMethod) && getSendByDate(leadDays, date, calendar);
  return sendBy ? (
    <Text as="p" className="m-0">
      {texts.sendByDateLabel}: {sendBy}
    </Text>
  ) : null;
}
