/*
 * Shows one earlier stop payment order as labelled facts, with a button to cancel it where the
 * record allows that. factsOf turns the record into pairs of label and value, and pairs without a
 * value are not drawn. Once the customer confirms, cancel follows the record's link, reports the
 * outcome and calls readAgain, after a failure as well as after a success.
 */
import type { StopPaymentRecord } from '@/api/stop-payments';
import { ActionType } from '@/core/actions';
import { dispatch } from '@/core/global';
import { tellMoneyChange } from '@/core/orders';
import { followLink, mayHaveActed } from '@/core/rest';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { formatDisplayDate, formatCurrency, getErrorMessages } from '@/ui-kit/format';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
import { stopPaymentHistoryL10n as texts, stopPaymentL10n } from './stopPaymentTexts';

/**
 * Only null and undefined count as missing, so an amount of 0 is still formatted and shown.
 */
const money = (amount: number | null | undefined) => (amount == null ? undefined : formatCurrency(amount));

/**
 * An upper bound is given only together with its lower one: with amountFrom null and amountTo 500,
 * neither amount of the range appears. The labels also serve as React keys below, so they must
 * differ from each other.
 */
function factsOf(stop: StopPaymentRecord): [label: string, value: string | undefined][] {
  const { amountFrom, amountTo, checkNumberFrom, checkNumberTo } = stop;
  return [
    [texts.check, stop.checkNumber],
    [texts.checkLow, checkNumberFrom],
    [texts.checkHigh, checkNumberFrom && checkNumberTo],
    [texts.amount, money(stop.amount)],
    [texts.amountLow, money(amountFrom)],
    [texts.amountHigh, amountFrom == null ? undefined : money(amountTo)],
    [texts.payee, stop.payee],
    [texts.reason, stop.reason],
    [texts.status, texts.statusName(stop.status)],
    [texts.originationDate, formatDisplayDate(stop.originationDate)],
    [texts.expirationDate, formatDisplayDate(stop.expirationDate)],
  ];
}

export function StopPaymentHistoryItem({ stop }: { stop: StopPaymentRecord }) {
  const { button, title, text, confirmBtn, cancelBtn, success, failure, noAnswer } = texts.cancel;
  // Without a link there is no button, so cancel can rely on the link being there.
  const link = stop.status === 'CANCELLED' ? undefined : stop.links?.deleteStopPayment;

  const readAgain = () => {
    tellMoneyChange();
    // One that waited for approval waits no more.
    dispatch({ type: ActionType.UPDATE_APPROVALS_COUNT });
  };
  // Results in true after a success or an unclear outcome, and in false after a plain refusal. An
  // unclear one gets the noAnswer text, because the order may have been cancelled all the same.
  const cancel = async () => {
    const { checkNumber = '', payee = '', amount } = stop;
    const facts = { checkNumber, payee, amount: money(amount) ?? '' };
    try {
      // An answer without a body is accepted too; the status text is then empty.
      const { statusText = '' } = (await followLink(link!)) ?? {};
      notifySuccess({ message: success({ ...facts, statusText }) });
    } catch (error) {
      const fallback = stopPaymentL10n.notifications.defaultErrorStatusText;
      const isUnclear = mayHaveActed(error);
      const statusText = isUnclear ? noAnswer : getErrorMessages(error, fallback).join(' ');
      notifyError({ message: failure({ ...facts, statusText }), failure: error });
      // It may have been canceled in another window: the list then says so, and asks no more.
      readAgain();
      return isUnclear;
    }
    readAgain();
    return true;
  };

  return (
    <div className="stop-payment-history-item py-3">
      <div className="row">
        {factsOf(stop).map(
          ([label, value]) =>
            value && (
              <div key={label} className="col-12 col-md-6">
                <AttributeValue name={label} value={value} />
              </div>
            ),
        )}
      </div>
      {link && (
        <AskingButton
          outlined
          className="mt-2"
          question={{ title, text, confirm: confirmBtn, cancel: cancelBtn }}
          onConfirm={cancel}
        >
          {button}
        </AskingButton>
      )}
    </div>
  );
}
