/*
 * Shows what the valid payments come to and holds the buttons that pay, clear or cancel the batch.
 * One helper makes the sentences for both the visible text and the spoken one, so they stay alike.
 * Paying is left to the caller through onPay; clearing goes to the store after a question. A batch
 * with an id and a link for cancelling offers that instead of clearing, and afterwards its status
 * is fetched to see whether to move on to the details. A separate card sets how wages repeat.
 */
import { lazy, Suspense } from 'react';
import { dispatch } from '@/core/global';
import { mediaQueries } from '@/core/theme';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { formatCurrency } from '@/ui-kit/format';
import { Card } from '@/ui-kit/layout/Card';
import { SpokenChange } from '@/ui-kit/layout/SpokenChange';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
import { fetchWorksheet } from '../../services/worksheetServices';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { allowSubmit, getValidWorksheetItems, sumFees, sumItemAmounts } from '../model/worksheetItems';
import type { WorksheetItemView, WorksheetView } from '../model/worksheetView';
import { isUpdatedInPlace } from '../pay/submitWorksheet';
import { canRepeat } from '../recurrence/recurrence';
import { WorksheetActions } from '../state/worksheetsSlice';
import { CancelWorksheetButton } from '../views/CancelWorksheetButton';
import { useShowDetails } from './useCatchUp';

// Only companies pay wages.
const WorksheetRecurringSection = lazy(async () => ({
  default: (await import('../recurrence/WorksheetRecurringSection')).WorksheetRecurringSection,
}));

const texts = payMultipleL10n.summary;

const useStyles = makeStyles((theme) => ({
  row: { flex: '1 1 auto', display: 'flex', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: theme.spacing(3) },
  buttons: {
    display: 'flex',
    flexWrap: 'wrap',
    gap: theme.spacing(2),
    // On phones the one that pays takes what room there is.
    [mediaQueries.md.max]: { 'flex': '1 1 auto', '& > :last-child': { flexGrow: 1 } },
  },
}));

const ClearAllButton = () => (
  <AskingButton
    outlined
    question={{
      title: texts.clearAllTitle,
      text: texts.clearAllText,
      confirm: texts.clearAllConfirmBtn,
      cancel: texts.clearAllCancelBtn,
    }}
    onConfirm={() => dispatch(WorksheetActions.resetAllWorksheetItems())}
  >
    {texts.clearAllBtn}
  </AskingButton>
);

/**
 * The order is fixed, since the visible text picks the parts by position: count, total, fee. The
 * fee comes last because it alone can be missing.
 */
function describeSummary(items: readonly WorksheetItemView[]): string[] {
  const fee = sumFees(items);
  return [
    texts.numOfRecipients(items.length),
    texts.total(formatCurrency(sumItemAmounts(items))),
    ...(fee > 0 ? [payMultipleL10n.pay.fee(formatCurrency(fee))] : []),
  ];
}

/** How many payments they are, and what they come to. */
export function WorksheetSummaryText({ items }: { items: readonly WorksheetItemView[] }) {
  // Without a fee the list has two entries and the third name is undefined, which leaves its line
  // out. Two payments without fees give only a count and a total.
  const [count, total, fee] = describeSummary(items);
  return (
    <>
      <Text as="p" className="m-0">
        {count}
      </Text>
      <Text as="p" weight="bold" className="m-0">
        {total}
      </Text>
      {fee && (
        <Text as="p" className="m-0">
          {fee}
        </Text>
      )}
    </>
  );
}

interface WorksheetTotalsProps {
  worksheet: WorksheetView;
  isPaying: boolean;
  /**
   * Whatever it returns goes back to AsyncButton through onClick, so a promise from the caller
   * isn't lost on the way.
   */
  onPay(): unknown;
}

/** What the amounts come to, and the way to pay them. */
export function WorksheetTotals({ worksheet, isPaying, onPay }: WorksheetTotalsProps) {
  const classes = useStyles();
  const { id, status, links } = worksheet;
  // Used for the text and for the clear button. Whether paying is allowed is asked of the whole
  // worksheet instead, so a filled list alone doesn't enable the button.
  const items = getValidWorksheetItems(worksheet);
  const showDetails = useShowDetails();
  /** Where a colleague was faster, the page would offer the same again and again. */
  const showIfClosed = async () => {
    // The id is certain here because the cancel button is drawn only when there is one. If
    // fetching fails, the worksheet at hand stands in; its status equals the old one, so the page
    // stays as it is.
    const now = await fetchWorksheet(id!).catch(() => worksheet);
    // Any other status than the one on the screen leads to the details, whoever brought it about.
    // An equal one means that nothing has happened, and the customer stays where he is.
    if (now.status !== status) showDetails(id);
  };
  return (
    <div className={classes.row}>
      <div>
        <WorksheetSummaryText items={items} />
        <SpokenChange text={describeSummary(items).join(', ')} />
      </div>
      <div className={classes.buttons}>
        {id !== undefined && links?.cancelWorksheet ? (
          <CancelWorksheetButton id={id} onChanged={showIfClosed} />
        ) : (
          status !== 'ERROR' && items.length > 0 && <ClearAllButton />
        )}
        <AsyncButton color="callToAction" disabled={isPaying || !allowSubmit(worksheet)} onClick={onPay}>
          {isUpdatedInPlace(worksheet) ? texts.reviewBtn : texts.payBtn}
        </AsyncButton>
      </div>
    </div>
  );
}

/** The rhythm of a company's wages, once it is known what they are. */
export function WorksheetRhythm({ worksheet }: { worksheet: WorksheetView }) {
  // Id and name form the key of the section below: with another batch or another name it starts
  // afresh and loses what it held. A saved batch that is no template can't switch repeating on or
  // off; a new one or a template can.
  const { id, name, template } = worksheet;
  // Returning before Suspense also means that the lazy section isn't loaded until there is a valid
  // payment in a batch that can repeat.
  if (!getValidWorksheetItems(worksheet).length || !canRepeat(worksheet)) return null;
  return (
    <Card>
      <Suspense>
        <WorksheetRecurringSection
          key={`${id} ${name}`}
          worksheet={worksheet}
          shouldDisableRecurringToggle={id !== undefined && !template}
        />
      </Suspense>
    </Card>
  );
}
