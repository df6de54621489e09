import { writeFailureMessage } from '@/core/rest';
import { Link } from '@/ui-kit/buttons/Link';
import { formatCurrency } from '@/ui-kit/format';
import { Alert } from '@/ui-kit/layout/Alert';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { Modal } from '@/ui-kit/widgets/Modal';
import { sumMoney } from '../../model/amounts';
import { transfersL10n } from '../../texts/transferListTexts';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import type { PayResult } from '../pay/payWorksheet';
import { DownloadWorksheetButton } from '../views/DirectDepositWorksheetSummary';
import { PaymentSummary } from '../views/PaymentSummary';
import { sortItems } from './groupWorksheetItems';

const texts = payMultipleL10n.pay;

const useStyles = makeStyles((theme) => ({
  items: { display: 'grid', gap: theme.spacing(3), margin: theme.spacing(3, 0), padding: 0, listStyle: 'none', overflowWrap: 'anywhere' },
  links: { display: 'flex', flexWrap: 'wrap', gap: theme.spacing(2, 4), marginTop: theme.spacing(3) },
}));

/** One sentence about what became of a batch. */
export function describeResult(result: PayResult): string {
  switch (result.outcome) {
    case 'sent':
      return texts.sent(formatCurrency(sumMoney(result.worksheet.items, ({ amount }) => amount)));
    case 'linesRefused':
      return result.worksheet.statusText || texts.linesRefused;
    case 'unsettled':
      return result.worksheet.statusText || texts.unsettled(transfersL10n.status(result.worksheet.status ?? ''));
    case 'accepted':
      return texts.accepted;
    case 'perhapsAccepted':
      return String(writeFailureMessage(result.error, texts.place));
    default:
      return '';
  }
}

interface PayResultDialogProps {
  result: PayResult;
  onClose(): void;
}

export function PayResultDialog({ result, onClose }: PayResultDialogProps) {
  const classes = useStyles();
  const { outcome } = result;
  const isSent = outcome === 'sent';
  const hasRefusals = outcome === 'linesRefused';
  const worksheet = 'worksheet' in result ? result.worksheet : undefined;
  return (
    <Modal
      isOpen
      size="lg"
      className="worksheet-result"
      title={isSent ? texts.successTitle : hasRefusals ? texts.errorTitle : texts.unknownTitle}
      confirmText={hasRefusals ? texts.editBtn : texts.closeBtn}
      onConfirm={onClose}
      onClose={onClose}
    >
      <Alert status={isSent ? 'success' : 'warning'}>{describeResult(result)}</Alert>
      {hasRefusals && (
        <ul className={classes.items}>
          {sortItems(worksheet!.items).map((item) => (
            <li key={item.destination.id}>
              <PaymentSummary item={item} />
              <Text as="p" weight="bold" className="m-0">
                {item.status === 'ERROR' ? [texts.notPaid, item.statusText].filter(Boolean).join(': ') : texts.paid}
              </Text>
            </li>
          ))}
        </ul>
      )}
      <div className={classes.links}>
        {isSent && worksheet?.id !== undefined && (
          <Link to={`/money-movement/multiple/${worksheet.id}/details`}>{texts.viewDetailsBtn}</Link>
        )}
        {isSent && <DownloadWorksheetButton id={worksheet?.id} />}
        {!hasRefusals && <Link to="/money-movement/transfers">{texts.goToPaymentsBtn}</Link>}
      </div>
    </Modal>
  );
}
