/*
 * Offers one account and one date for the whole batch. Where the worksheet requires common values,
 * the required fields are all that is drawn. Elsewhere there is a shortcut: each choice is
 * dispatched as a common value and read back from the store, and it reaches the payments only when
 * the customer presses the button and confirms the question. The shortcut starts closed for a
 * batch of the default type and open for the others.
 */
import { useSelector } from 'react-redux';
import { dispatch } from '@/core/global';
import { getBankToday } from '@/core/session';
import { mediaQueries } from '@/core/theme';
import { Card } from '@/ui-kit/layout/Card';
import { makeStyles } from '@/ui-kit/style';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { worksheetLineL10n } from '../../texts/worksheetLineTexts';
import { getWorksheetLatestEarliestDate, requiresWorksheetGlobals } from '../model/worksheetGlobals';
import { getCurrentWorksheetType, WorksheetType } from '../model/worksheetKinds';
import type { WorksheetView } from '../model/worksheetView';
import { WorksheetActions, WorksheetSelectors } from '../state/worksheetsSlice';
import { CollapsibleItems } from './CollapsibleItems';
import { RequiredGlobals } from './RequiredGlobals';
import { WorksheetDateField, WorksheetSourceSelect } from './worksheetFields';

const texts = payMultipleL10n.global;

const useStyles = makeStyles((theme) => ({
  card: { marginBottom: theme.spacing(2) },
  fields: {
    display: 'grid',
    alignItems: 'end',
    gap: theme.spacing(2, 3),
    gridTemplateColumns: 'minmax(0, 1fr)',
    [mediaQueries.md.min]: { gridTemplateColumns: 'minmax(0, 2fr) minmax(0, 1.2fr) auto' },
  },
}));

/** Wages have no account and no date of their own, and other companies are mostly paid from one account. */
const isCompanyBatch = (worksheet: WorksheetView) => getCurrentWorksheetType(worksheet) !== WorksheetType.Default;

/** One account and one date, copied into every payment when the customer says so. */
function GlobalsShortcut({ worksheet }: { worksheet: WorksheetView }) {
  const classes = useStyles();
  // Before a choice is made there may be no common values at all; the empty object then leaves
  // both undefined, so the fields are blank and the button is disabled.
  const { source, date } = useSelector(WorksheetSelectors.getWorksheetsState).common ?? {};
  // Names just what will be overwritten: both, the account alone, or the date alone. With neither
  // chosen this would end at the date text, but the button that asks is disabled then.
  const question = source && date ? texts.both : source ? texts.account : texts.date;
  // A value that wasn't chosen is left out and not sent as undefined. With an account and no date
  // the update is { source } alone, so it says nothing about the dates that the payments have
  // already.
  const apply = () => dispatch(WorksheetActions.updateAllItems({ ...(source && { source }), ...(date && { date }) }));
  return (
    <CollapsibleItems title={texts.toggleBtn} startsClosed={!isCompanyBatch(worksheet)}>
      <Card className={classes.card} role="group" aria-label={texts.toggleBtn}>
        <div className={classes.fields}>
          <WorksheetSourceSelect
            allowClear
            id="globalSource"
            options={worksheet.sourceOptions}
            sourceId={source}
            onChange={(next) => dispatch(WorksheetActions.chooseCommonValues({ source: next }))}
          />
          <WorksheetDateField
            id="globalScheduledDate"
            ariaLabel={texts.dateLabel}
            transferMethod={worksheet.provider?.transferMethod}
            date={date}
            earliest={getWorksheetLatestEarliestDate(worksheet, getBankToday())}
            onChange={(next) => dispatch(WorksheetActions.chooseCommonValues({ date: next }))}
          />
          <AskingButton
            outlined
            disabled={!source && !date}
            title={source || date ? undefined : texts.hint}
            question={{ title: texts.confirmTitle, text: question, confirm: texts.confirmBtn, cancel: texts.cancelBtn }}
            onConfirm={apply}
          >
            {texts.applyToAll}
          </AskingButton>
        </div>
      </Card>
    </CollapsibleItems>
  );
}

/** What payments have in common: where the bank demands it, it stands open and is all that there is. */
export function WorksheetGlobalsSection({ worksheet }: { worksheet: WorksheetView }) {
  // Stands before the early return because hooks have to run in the same order on each render,
  // whichever of the two forms is drawn.
  const classes = useStyles();
  if (!requiresWorksheetGlobals(worksheet)) return <GlobalsShortcut worksheet={worksheet} />;
  const title = worksheetLineL10n.common.title;
  return (
    <CollapsibleItems title={title}>
      <Card className={classes.card} role="group" aria-label={title}>
        <RequiredGlobals worksheet={worksheet} />
      </Card>
    </CollapsibleItems>
  );
}
