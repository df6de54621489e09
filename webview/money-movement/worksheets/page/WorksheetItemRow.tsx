import dayjs from 'dayjs';
import { memo } from 'react';
import { useSelector } from 'react-redux';
import type { SourceOption } from '@/api/money-movement';
import { dispatch, type RootState } from '@/core/global';
import { endpointOptionLabel } from '@/ui-kit/format';
import { DatePicker } from '@/ui-kit/forms/DatePicker';
import { FieldLabel } from '@/ui-kit/forms/FieldLabel';
import { MoneyInput } from '@/ui-kit/forms/MoneyInput';
import { Select } from '@/ui-kit/forms/Select';
import { Card } from '@/ui-kit/layout/Card';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { mediaQueries } from '@/core/theme';
import { getRecipientDisplayName } from '../../model/recipient';
import { getDatePickerOptions, isNonBusinessDay } from '../../state/providerProps';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { validateWorksheetItemAmount } from '../model/worksheetItems';
import type { WorksheetItemView } from '../model/worksheetView';
import { WorksheetActions } from '../state/worksheetsSlice';
import { PaymentSummary } from '../views/PaymentSummary';

const texts = payMultipleL10n.recipient;

const useStyles = makeStyles((theme) => ({
  card: { marginBottom: theme.spacing(2), overflowWrap: 'anywhere' },
  fields: {
    display: 'grid',
    gap: theme.spacing(2, 3),
    gridTemplateColumns: 'minmax(0, 1fr)',
    marginTop: theme.spacing(2),
    [mediaQueries.md.min]: { gridTemplateColumns: 'minmax(0, 2fr) minmax(0, 1.2fr) minmax(0, 1fr)' },
  },
  error: { color: theme.palette.error.main, marginTop: theme.spacing(1) },
}));

function ItemFields({ item }: { item: WorksheetItemView }) {
  const classes = useStyles();
  const { id, transferMethod } = item.destination;
  const calendar = useSelector((state: RootState) => getDatePickerOptions(state, transferMethod), isSameCalendar);
  const name = getRecipientDisplayName(item.destination);
  const { errorText } = validateWorksheetItemAmount(item);
  const ids = { amount: `amount_${id}`, date: `scheduledDate_${id}`, error: `amount_error_${id}` };
  return (
    <>
      <div className={classes.fields}>
        <Select<SourceOption>
          id={`source_${id}`}
          label={texts.sourceLabel}
          placeholder={texts.sourcePlaceholder}
          options={item.sourceOptions}
          fieldValue="id"
          optionLabel={endpointOptionLabel}
          value={item.sourceOptions.find((option) => option.id === item.source?.id) ?? null}
          disabled={!item.sourceOptions.length}
          onChange={(option) => dispatch(WorksheetActions.updateItemSource(item, option?.id))}
        />
        <div>
          <FieldLabel htmlFor={ids.date}>{texts.dateLabel}</FieldLabel>
          <DatePicker
            id={ids.date}
            ariaLabel={`${texts.dateLabel}, ${name}`}
            placeholder="MM/DD/YYYY"
            date={item.date}
            startDate={item.earliestScheduleDate ?? dayjs()}
            endDate={dayjs().add(1, 'year')}
            firstDayOfWeek={calendar.firstDayOfWeek}
            isDayBlocked={(day) => isNonBusinessDay(day.toDate(), calendar)}
            clearInvalidInputOnBlur
            disabled={item.expedited}
            onDateChange={(day) => dispatch(WorksheetActions.updateItemDate(item, day?.format('YYYY-MM-DD')))}
          />
        </div>
        <div>
          <FieldLabel htmlFor={ids.amount}>{texts.amountLabel}</FieldLabel>
          <MoneyInput
            id={ids.amount}
            value={item.amount ?? ''}
            valid={!errorText}
            aria-invalid={Boolean(errorText)}
            aria-describedby={ids.error}
            onUpdate={(amount) => dispatch(WorksheetActions.updateItemAmount(item, amount))}
          />
        </div>
      </div>
      <div id={ids.error} role="alert" className={errorText && classes.error}>
        {errorText}
      </div>
    </>
  );
}

type Calendar = ReturnType<typeof getDatePickerOptions>;
const isSameCalendar = (a: Calendar, b: Calendar) => JSON.stringify(a) === JSON.stringify(b);

/** One payee with what he gets. A key press draws this line again and no other. */
export const WorksheetItemRow = memo(function WorksheetItemRow({ item }: { item: WorksheetItemView }) {
  const classes = useStyles();
  const { destination, ebill, status, statusText, hasChanged } = item;
  const { name, nickname, accountNumber } = destination;
  if (status === 'SCHEDULED') {
    return (
      <Card className={classes.card}>
        <PaymentSummary item={item} />
      </Card>
    );
  }
  return (
    <Card className={classes.card} role="group" aria-label={nickname || name}>
      <Text as="h3" weight="bold" className="m-0">
        {nickname || name}
      </Text>
      <Text as="p" weight="light" className="m-0">
        {[nickname && name, accountNumber, ebill && texts.ebillDue(ebill)].filter(Boolean).join(' | ')}
      </Text>
      {status === 'ERROR' && !hasChanged && (
        <p role="alert" className={`m-0 ${classes.error}`}>
          {[texts.notPaid, statusText].filter(Boolean).join(': ')}
        </p>
      )}
      <ItemFields item={item} />
    </Card>
  );
});
