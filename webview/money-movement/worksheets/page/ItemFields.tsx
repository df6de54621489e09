/*
 * Edits source, date and amount of one payment. The values come in with `item`, and each change
 * goes out as an action on the worksheets slice, so this component keeps no state and shows a new
 * value once the store hands down a new item. The flags of the current worksheet decide whether
 * source and date are locked here because the whole batch shares them.
 */
import { useSelector } from 'react-redux';
import { dispatch } from '@/core/global';
import { mediaQueries } from '@/core/theme';
import { makeStyles } from '@/ui-kit/style';
import { getRecipientDisplayName } from '../../model/recipient';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { worksheetLineL10n } from '../../texts/worksheetLineTexts';
import { isIncomplete, validateWorksheetItemAmount } from '../model/worksheetItems';
import type { WorksheetItemView } from '../model/worksheetView';
import { WorksheetActions, WorksheetSelectors } from '../state/worksheetsSlice';
import { WorksheetAmountField, WorksheetDateField, WorksheetSourceSelect } from './worksheetFields';

const texts = payMultipleL10n.recipient;

const useStyles = makeStyles((theme) => ({
  fields: {
    display: 'grid',
    gap: theme.spacing(2, 3),
    gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 10rem), 1fr))',
    marginTop: theme.spacing(2),
    [mediaQueries.lg.min]: { gridTemplateColumns: 'minmax(0, 2fr) minmax(0, 1.2fr) minmax(0, 1fr)' },
  },
}));

/** From where, when and how much. Where the whole batch shares account and date, they only show here. */
export function ItemFields({ item }: { item: WorksheetItemView }) {
  const classes = useStyles();
  // The payee's id makes the field ids: 42 gives source_42, scheduledDate_42 and amount_42. They
  // stay unique as long as a payee has one row in view.
  const { id, transferMethod } = item.destination;
  // Without a current worksheet both flags are undefined, so neither locks a field nor holds back
  // its error.
  const { singleSourceRequired, singleDateRequired } = useSelector(WorksheetSelectors.getCurrentWorksheetMeta) ?? {};
  const { sourceRequired, dateRequired } = worksheetLineL10n.common;
  // Asked of the item as a whole, so the source error also checks that the source itself is empty.
  // The amount does not depend on it and brings its error from its own validation.
  const isWanting = isIncomplete(item);
  return (
    <div className={classes.fields}>
      <WorksheetSourceSelect
        id={`source_${id}`}
        options={item.sourceOptions}
        sourceId={item.source?.id}
        disabled={singleSourceRequired}
        errorText={isWanting && !item.source && !singleSourceRequired ? sourceRequired : undefined}
        onChange={(sourceId) => dispatch(WorksheetActions.updateItemSource(item, sourceId))}
      />
      <WorksheetDateField
        id={`scheduledDate_${id}`}
        ariaLabel={`${texts.dateLabel}, ${getRecipientDisplayName(item.destination)}`}
        transferMethod={transferMethod}
        date={item.date}
        earliest={item.earliestScheduleDate}
        disabled={singleDateRequired || item.expedited}
        missingText={isWanting && !singleDateRequired ? dateRequired : undefined}
        onChange={(date) => dispatch(WorksheetActions.updateItemDate(item, date))}
      />
      <WorksheetAmountField
        id={`amount_${id}`}
        label={texts.amountLabel}
        amount={item.amount}
        errorText={validateWorksheetItemAmount(item).errorText}
        onChange={(amount) => dispatch(WorksheetActions.updateItemAmount(item, amount))}
      />
    </div>
  );
}
