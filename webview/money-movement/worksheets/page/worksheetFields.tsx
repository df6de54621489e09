import dayjs from 'dayjs';
import { useSelector } from 'react-redux';
import type { SourceOption } from '@/api/money-movement';
import type { TransferMethod } from '@/api/money-movement-values';
import type { RootState } from '@/core/global';
import { endpointOptionLabel } from '@/ui-kit/format';
import { DatePicker } from '@/ui-kit/forms/DatePicker';
import { FieldLabel } from '@/ui-kit/forms/FieldLabel';
import { Select } from '@/ui-kit/forms/Select';
import { Text } from '@/ui-kit/text/Text';
import { showSendByDate, getSendByDate } from '../../transfers/wizard/rules/sendByDate';
import { TransferType } from '../../model/enumerations';
import type { WorksheetItemView } from '../model/worksheetView';
import { getDatePickerOptions, isNonBusinessDay } from '../../state/providerProps';
import { payMultipleL10n } from '../../texts/payMultipleTexts';

const texts = payMultipleL10n.recipient;

interface WorksheetSourceSelectProps {
  id: string;
  options: SourceOption[];
  sourceId?: string;
  onChange(sourceId?: string): void;
}

/** The account that is debited, for one payment or for all. */
export function WorksheetSourceSelect({ id, options, sourceId, onChange }: WorksheetSourceSelectProps) {
  return (
    <Select<SourceOption>
      id={id}
      label={texts.sourceLabel}
      placeholder={texts.sourcePlaceholder}
      options={options}
      fieldValue="id"
      optionLabel={endpointOptionLabel}
      value={options.find((option) => option.id === sourceId) ?? null}
      disabled={!options.length}
      onChange={(option) => onChange(option?.id)}
    />
  );
}

type Calendar = ReturnType<typeof getDatePickerOptions>;
const isSameCalendar = (a: Calendar, b: Calendar) => JSON.stringify(a) === JSON.stringify(b);

const useCalendar = (transferMethod?: TransferMethod) =>
  useSelector((state: RootState) => getDatePickerOptions(state, transferMethod), isSameCalendar);

interface WorksheetDateFieldProps {
  id: string;
  ariaLabel: string;
  transferMethod?: TransferMethod;
  date?: string;
  earliest?: string;
  disabled?: boolean;
  onChange(date?: string): void;
}

/** A day on which the bank pays, for one payment or for all. */
export function WorksheetDateField({ id, ariaLabel, transferMethod, date, earliest, disabled, onChange }: WorksheetDateFieldProps) {
  const calendar = useCalendar(transferMethod);
  return (
    <div>
      <FieldLabel htmlFor={id}>{texts.dateLabel}</FieldLabel>
      <DatePicker
        id={id}
        ariaLabel={ariaLabel}
        placeholder="MM/DD/YYYY"
        date={date}
        startDate={earliest ?? dayjs()}
        endDate={dayjs().add(1, 'year')}
        firstDayOfWeek={calendar.firstDayOfWeek}
        isDayBlocked={(day) => isNonBusinessDay(day.toDate(), calendar)}
        clearInvalidInputOnBlur
        disabled={disabled}
        onDateChange={(day) => onChange(day?.format('YYYY-MM-DD'))}
      />
    </div>
  );
}

/** When a payment leaves, so that it arrives on its date. */
export function WorksheetSendByDate({ item }: { item: WorksheetItemView }) {
  const { leadDays = 0, date = '', expedited, destination } = item;
  const calendar = useCalendar(destination.transferMethod);
  const sendBy = !expedited && showSendByDate(TransferType.Payment, destination.transferMethod) && getSendByDate(leadDays, date, calendar);
  return sendBy ? (
    <Text as="p" className="m-0">
      {texts.sendByDateLabel}: {sendBy}
    </Text>
  ) : null;
}
