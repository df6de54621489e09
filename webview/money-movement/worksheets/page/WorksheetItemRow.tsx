import { memo, useState } from 'react';
import { dispatch } from '@/core/global';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { FieldLabel } from '@/ui-kit/forms/FieldLabel';
import { Input } from '@/ui-kit/forms/Input';
import { MoneyInput } from '@/ui-kit/forms/MoneyInput';
import { Card } from '@/ui-kit/layout/Card';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { mediaQueries } from '@/core/theme';
import { getRecipientDisplayName } from '../../model/recipient';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { validateWorksheetItemAmount } from '../model/worksheetItems';
import type { WorksheetItemView } from '../model/worksheetView';
import { WorksheetActions } from '../state/worksheetsSlice';
import { PaymentSummary } from '../views/PaymentSummary';
import { WorksheetDateField, WorksheetSendByDate, WorksheetSourceSelect } from './worksheetFields';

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
  more: { display: 'grid', gap: theme.spacing(2), marginTop: theme.spacing(2), '&:empty': { display: 'none' } },
  error: { color: theme.palette.error.main, marginTop: theme.spacing(1) },
}));

/** What is typed counts at once: no memo is lost because it was not saved before paying. */
function ItemMemo({ item }: { item: WorksheetItemView }) {
  const [isOpen, setOpen] = useState(false);
  const { allowedMemoLength, destination, memo: text = '' } = item;
  if (!allowedMemoLength) return null;
  if (!isOpen && !text) {
    return (
      <div>
        <TextButton onClick={() => setOpen(true)}>{texts.addMemoBtn}</TextButton>
      </div>
    );
  }
  const id = `memo_${destination.id}`;
  return (
    <div>
      <FieldLabel htmlFor={id}>{texts.memoLabel}</FieldLabel>
      <Input
        id={id}
        block
        autoFocus={isOpen}
        maxLength={allowedMemoLength}
        value={text}
        onFocus={() => setOpen(true)}
        onChange={({ target }) => dispatch(WorksheetActions.updateItemMemo(item, target.value))}
      />
    </div>
  );
}

function ItemFields({ item }: { item: WorksheetItemView }) {
  const classes = useStyles();
  const { id, transferMethod } = item.destination;
  const name = getRecipientDisplayName(item.destination);
  const { errorText } = validateWorksheetItemAmount(item);
  const ids = { amount: `amount_${id}`, error: `amount_error_${id}` };
  return (
    <>
      <div className={classes.fields}>
        <WorksheetSourceSelect
          id={`source_${id}`}
          options={item.sourceOptions}
          sourceId={item.source?.id}
          onChange={(sourceId) => dispatch(WorksheetActions.updateItemSource(item, sourceId))}
        />
        <WorksheetDateField
          id={`scheduledDate_${id}`}
          ariaLabel={`${texts.dateLabel}, ${name}`}
          transferMethod={transferMethod}
          date={item.date}
          earliest={item.earliestScheduleDate}
          disabled={item.expedited}
          onChange={(date) => dispatch(WorksheetActions.updateItemDate(item, date))}
        />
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
      <div className={classes.more}>
        <WorksheetSendByDate item={item} />
        <ItemMemo item={item} />
      </div>
      <div id={ids.error} role="alert" className={errorText && classes.error}>
        {errorText}
      </div>
    </>
  );
}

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
