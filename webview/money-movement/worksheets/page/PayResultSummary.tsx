/*
 * Turns the result of a payment into a message and, depending on its state, further details. A
 * sent batch gets its status, a summary of what was paid and its links; a batch with refused lines
 * gets a list that tells the outcome payment by payment. Any other result, or none at all, leaves
 * the message and the link to the payments.
 */
import { WorksheetStatus } from '@/api/money-movement-values';
import { Link } from '@/ui-kit/buttons/Link';
import { Alert } from '@/ui-kit/layout/Alert';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { formatCurrency } from '@/ui-kit/format';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { worksheetL10n } from '../../texts/worksheetTexts';
import { transfersL10n } from '../../texts/transferListTexts';
import type { WorksheetItemView } from '../model/worksheetView';
import type { PayResult } from '../pay/payWorksheet';
import { DownloadWorksheetButton } from '../views/DownloadWorksheetButton';
import { PaymentSummary } from '../views/PaymentSummary';
import { RecurringWorksheetSummary } from '../views/RecurringWorksheetSummary';
import { describeResult } from './describeResult';
import { sortItems } from './groupWorksheetItems';
import { worksheetPath } from './worksheetAddress';
import { WorksheetSummaryText } from './WorksheetSummaryCard';
import { sumItemAmounts } from '../model/worksheetItems';

const texts = payMultipleL10n.pay;

/**
 * Adds up first and formats once, so the currency format is applied to the sum and not to the
 * parts.
 */
const totalOf = (items: readonly WorksheetItemView[]) => formatCurrency(sumItemAmounts(items));

const useStyles = makeStyles((theme) => ({
  items: { display: 'grid', gap: theme.spacing(3), margin: theme.spacing(3, 0), padding: 0, listStyle: 'none', overflowWrap: 'anywhere' },
  links: {
    'display': 'flex',
    'flexWrap': 'wrap',
    'alignItems': 'center',
    'gap': theme.spacing(0, 4),
    'marginTop': theme.spacing(2),
    '& > a': { padding: '0.625rem 0' },
  },
}));

/** What became of a batch, of each payment where some were refused, and where to look further. */
export function PayResultSummary({ result }: { result?: PayResult }) {
  const classes = useStyles();
  // False for a missing result too, which therefore gets the warning look and no details.
  const isSent = result?.state === 'sent';
  const hasRefusals = result?.state === 'linesRefused';
  // Not every kind of result has a worksheet, hence the `in` check. A refusal must carry one, as
  // the list below reads its items without asking again.
  const worksheet = result && 'worksheet' in result ? result.worksheet : undefined;
  // Leaves out rows with an amount of 0 or none: 50, 0 and 25 become two payments with a total of
  // 75. The list after a refusal does not use this and goes through all items.
  const paid = worksheet?.items.filter(({ amount }) => amount) ?? [];
  // The ids on the alert and the status are what PayResultDialog refers to for its description.
  // The status is left out once it is Complete, as the success message then says enough. The
  // details link needs the worksheet's id, so a sent batch without one still gets the download
  // button and the way to the payments. After a refusal no link is offered.
  return (
    <>
      <Alert id="pay-result" status={isSent ? 'success' : 'warning'}>{describeResult(result)}</Alert>
      {isSent && worksheet?.status && worksheet.status !== WorksheetStatus.Complete && (
        <Text as="p" id="pay-result-status" weight="bold" className="mt-3">
          {transfersL10n.status(worksheet.status)}
        </Text>
      )}
      {isSent && worksheet && (
        <div className="mt-3">
          <WorksheetSummaryText items={paid} />
          {worksheet.recurringModel && <RecurringWorksheetSummary recurringModel={worksheet.recurringModel} amount={totalOf(paid)} />}
        </div>
      )}
      {hasRefusals && (
        <ul className={classes.items}>
          {sortItems(worksheet!.items).map((item) => (
            <li key={item.destination.id}>
              <PaymentSummary item={item} />
              <Text as="p" weight="bold" className="m-0">
                {item.status === 'ERROR' ? worksheetL10n.summary.notPaid(item.statusText) : texts.paid}
              </Text>
            </li>
          ))}
        </ul>
      )}
      <div className={classes.links}>
        {isSent && worksheet?.id !== undefined && <Link to={worksheetPath(worksheet.id, 'details')}>{texts.viewDetailsBtn}</Link>}
        {isSent && <DownloadWorksheetButton id={worksheet?.id} hideChildrenOnMobile={false} />}
        {!hasRefusals && <Link to="/money-movement/transfers">{texts.goToPaymentsBtn}</Link>}
      </div>
    </>
  );
}
