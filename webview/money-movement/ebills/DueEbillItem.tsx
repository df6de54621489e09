/*
 * Shows one unpaid bill as a list row with its amount, its due date and two actions. Paying first
 * asks the bank for the current state of the bill and opens the payment drawer only if it is still
 * unpaid; otherwise a warning names the status and the change is announced through
 * tellMoneyChange. Marking it as settled elsewhere opens a dialog whose answer goes to
 * submitEbillFiling under the bill's id. The row draws from the bill it was given, while the
 * drawer is filled from the one just read.
 */
import { useState } from 'react';
import type { EBill } from '@/api/money-movement';
import { EBillStatus } from '@/api/money-movement-values';
import { tellMoneyChange } from '@/core/orders';
import { getBankToday } from '@/core/session';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyWarning } from '@/ui-kit/notifications';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { findById } from '../model/recipient';
import { fetchEbills, submitEbillFiling } from '../services/ebillServices';
import { ebillDetailL10n, ebillPanelL10n as texts } from '../texts/ebillTexts';
import { openPaymentDrawer } from '../transfers/openTransferWizard';
import { FileEbillModal } from './FileEbillModal';

const useStyles = makeStyles((theme) => ({
  row: { padding: theme.spacing(2, 0) },
  line: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: theme.spacing(0, 3) },
  // As wide as its longest word: where that has no room, the amount stands below.
  name: { flex: '1 1 0', maxWidth: '100%', overflowWrap: 'break-word' },
  amount: { marginLeft: 'auto' },
  actions: { display: 'inline-flex', alignItems: 'center', marginLeft: `-${theme.spacing(2)}` },
  action: { '&&': { minWidth: 44, padding: theme.spacing(2), fontSize: theme.pxToRem(14) } },
}));

/** An unpaid bill, to be paid here or marked as settled elsewhere. */
export function DueEbillItem({ ebill }: { ebill: EBill }) {
  const classes = useStyles();
  const [isFiling, setFiling] = useState(false);
  const isShown = useIsShown();
  const { id, nickname, billerName, amountDue, dueDate, endpointProvider } = ebill;
  // An empty nickname falls back to the biller's name too, which ?? would not do.
  const name = nickname || billerName;
  // The comparison is strict: a bill due today is not past due yet and keeps the normal label and
  // colour.
  const isPastDue = dueDate < getBankToday();
  const dueLabel = isPastDue ? texts.pastDueDateLabel : texts.dueDateLabel;
  // The visible button texts are the same in every row, so the spoken label adds the biller, the
  // amount and the date to tell the rows apart.
  const labelOf = (action: string) =>
    [action.toLowerCase(), billerName, formatCurrency(amountDue), texts.dueDateLabel, formatDisplayDate(dueDate)].join(' ');

  const pay = async () => {
    const endpointId = endpointProvider?.endpointId;
    // It may have been paid on another device. The form tells by itself where the bank can't be reached.
    const ebills = await fetchEbills({ endpointId }).catch(() => [ebill]);
    // The row may have gone while the request ran; without this test a drawer or a warning would
    // appear over whatever the customer has moved on to.
    if (!isShown()) return;
    const bill = findById(ebills, id);
    // If the request failed, the list holds just the row's own bill, so the lookup finds it and an
    // unpaid one goes on to the form. If the request succeeded without this id, bill is undefined
    // and the warning says it was not found.
    if (bill?.status !== EBillStatus.Unpaid) {
      notifyWarning({ message: bill ? `${name}: ${ebillDetailL10n.statusName(bill.status)}` : ebillDetailL10n.notFound });
      tellMoneyChange();
      return;
    }
    // Amount and dates come from the bill just read, so a change since the list was loaded reaches
    // the form. The row itself still shows the old figures.
    await openPaymentDrawer({
      values: {
        destination: endpointId,
        amount: bill.amountDue,
        ebillId: id,
        scheduleDate: bill.validProcessingDueDate,
        dueDate: bill.dueDate,
      },
    });
  };

  return (
    <li className={classes.row}>
      <div className={classes.line}>
        <Text weight="bold" className={classes.name}>
          {name}
        </Text>
        <Text weight="bold" className={classes.amount}>
          {formatCurrency(amountDue)}
        </Text>
      </div>
      <div className={classes.line}>
        <Text size="sm" color={isPastDue ? 'error.main' : undefined}>
          {dueLabel}: {formatDisplayDate(dueDate)}
        </Text>
        <span className={classes.actions}>
          <AsyncButton text color="callToAction" className={classes.action} aria-label={labelOf(texts.actions.pay)} onClick={pay}>
            {texts.actions.pay}
          </AsyncButton>
          <span aria-hidden>|</span>
          <TextButton
            color="callToAction"
            className={classes.action}
            aria-label={labelOf(texts.actions.file)}
            onClick={() => setFiling(true)}
          >
            {texts.actions.file}
          </TextButton>
        </span>
      </div>
      <FileEbillModal
        isOpen={isFiling}
        onClose={() => setFiling(false)}
        fileEbill={(filing) => submitEbillFiling(id, filing)}
      />
    </li>
  );
}
