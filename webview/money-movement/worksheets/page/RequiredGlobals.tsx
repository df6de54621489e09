/*
 * Edits the source, date and description that a whole batch shares. The shown source and date are
 * derived from the worksheet by `getWorksheetGlobals`, and a change to either is dispatched for
 * all items at once, while the description has its own action. Errors wait for
 * `hasWorksheetChanged`, so an untouched batch opens without complaints.
 */
import { useSelector } from 'react-redux';
import { dispatch } from '@/core/global';
import { mediaQueries } from '@/core/theme';
import { getBankToday } from '@/core/session';
import { FieldLabel } from '@/ui-kit/forms/FieldLabel';
import { Input } from '@/ui-kit/forms/Input';
import { makeStyles } from '@/ui-kit/style';
import { getRecipientDisplayName } from '../../model/recipient';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { worksheetLineL10n } from '../../texts/worksheetLineTexts';
import { findDescriptionMistake, getWorksheetGlobals, getWorksheetLatestEarliestDate } from '../model/worksheetGlobals';
import { isIncomplete } from '../model/worksheetItems';
import type { WorksheetView } from '../model/worksheetView';
import { WorksheetActions, WorksheetSelectors } from '../state/worksheetsSlice';
import { FieldMistake, WorksheetDateField, WorksheetSourceSelect } from './worksheetFields';

const texts = worksheetLineL10n.common;
/**
 * Limits what can be typed. A longer description that comes from the store is not cut by
 * `maxLength`, so it is left to `findDescriptionMistake` to judge it.
 */
const MOST_LETTERS = 30;

const useStyles = makeStyles((theme) => ({
  fields: {
    display: 'grid',
    gap: theme.spacing(2, 3),
    gridTemplateColumns: 'minmax(0, 1fr)',
    [mediaQueries.md.min]: { gridTemplateColumns: 'minmax(0, 2fr) minmax(0, 1.2fr)' },
  },
}));

/** What the bank books once for the whole batch. Nothing is called missing before the customer has begun. */
export function RequiredGlobals({ worksheet }: { worksheet: WorksheetView }) {
  const classes = useStyles();
  const hasBegun = useSelector(WorksheetSelectors.hasWorksheetChanged);
  // The empty default keeps the input controlled when the worksheet has no description.
  const { description = '', items, provider, sourceOptions } = worksheet;
  const { globalSource, globalDate } = getWorksheetGlobals(worksheet);
  // Besides the text, this sets the invalid look and `aria-invalid`, so all three wait for the
  // first change together.
  const mistake = hasBegun ? findDescriptionMistake(description) : undefined;
  // Payees left without a source although one is chosen for the batch. If A and B both have none
  // and `isIncomplete` holds for A alone, the message names A. Without a shared source the list is
  // empty, and the plain text that a source is required is used instead.
  const unpaid = items.filter((item) => globalSource && !item.source && isIncomplete(item)).map(({ destination }) => getRecipientDisplayName(destination));
  const sourceMistake = unpaid.length ? worksheetLineL10n.notPayable(unpaid.join(', ')) : texts.sourceRequired;
  // Each of the two shared fields sends its own key alone, so a new date does not carry a source
  // along, nor the other way round. The earliest date is worked out over the whole worksheet with
  // the bank's today, not the device's. The source error shows for a missing source as well as for
  // payees that the chosen one leaves without. `FieldMistake` is quiet for everything but
  // 'validation', also when there is no mistake.
  return (
    <div className={classes.fields}>
      <WorksheetSourceSelect
        required
        allowClear
        id="globalSource"
        options={sourceOptions}
        sourceId={globalSource}
        errorText={hasBegun && (!globalSource || unpaid.length) ? sourceMistake : undefined}
        onChange={(next) => dispatch(WorksheetActions.updateAllItems({ source: next }))}
      />
      <WorksheetDateField
        required
        id="globalScheduledDate"
        ariaLabel={payMultipleL10n.global.dateLabel}
        transferMethod={provider?.transferMethod}
        date={globalDate}
        earliest={getWorksheetLatestEarliestDate(worksheet, getBankToday())}
        missingText={hasBegun ? texts.dateRequired : undefined}
        onChange={(next) => dispatch(WorksheetActions.updateAllItems({ date: next }))}
      />
      <div>
        <FieldLabel required htmlFor="globalDescription">
          {texts.description.label}
        </FieldLabel>
        <Input
          block
          required
          id="globalDescription"
          maxLength={MOST_LETTERS}
          placeholder={texts.description.placeholder}
          value={description}
          valid={!mistake}
          aria-invalid={Boolean(mistake)}
          aria-describedby="globalDescription_error"
          onChange={({ target }) => dispatch(WorksheetActions.updateGlobalDescription(target.value))}
        />
        <FieldMistake
          id="globalDescription_error"
          text={mistake && texts.description[mistake]}
          isQuiet={mistake !== 'validation'}
        />
      </div>
    </div>
  );
}
