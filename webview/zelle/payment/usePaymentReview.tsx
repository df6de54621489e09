import { useState } from 'react';
import { OtpFeatureContext, useGuardedRequest } from '@/consent/public';
import { dispatch, getState } from '@/core/global';
import { isUnanswered, sendOrder, useIsSending, useOrder, type Outcome } from '@/core/orders';
import { useHistory, useLocation } from '@/core/router';
import { formatCurrency } from '@/ui-kit/format';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { destroyNotifications, notifyError, ToastType } from '@/ui-kit/notifications';
import { tellOutcome } from '@/ui-kit/notifications/tellOutcome';
import { getFormattedRecipientToken, getProviderAttribute, getZelleRecipientName } from '../model/recipient';
import { ZellePaths } from '../paths';
import type { ZelleWorksheet } from '../state/records';
import { getWorksheet, ZelleActions } from '../state/zelleSlice';
import { firstPaymentTexts, outcomeTexts, repeatTexts } from '../texts/paymentTexts';
import { say } from '../texts/zelleText';
import { reviewPayment, submitPayment, type PaymentDetails } from './submitPayment';
import { useQuestion } from './useQuestion';
import { useStepsGuard } from './useStepsGuard';
import { useWorksheet } from './useWorksheet';
import { describePayment, isSend, isSplit } from './worksheet';

const isFirstPayment = (worksheet: ZelleWorksheet) =>
  isSend(worksheet) && getProviderAttribute(worksheet.recipients[0], 'firstPaymentSent') !== true;

/** For whoever went on to something else while the answer was awaited. */
function tellMeanwhile(worksheet: ZelleWorksheet, outcome: Outcome<unknown>): void {
  const recipientName = worksheet.recipients.map(getZelleRecipientName).join(', ');
  const what = { amount: formatCurrency(worksheet.amount), recipientName };
  tellOutcome(outcome, {
    done: say(isSend(worksheet) ? outcomeTexts.sentMeanwhile : outcomeTexts.requestedMeanwhile, what),
    refused: say(outcomeTexts.refusedMeanwhile, what),
    place: say(outcomeTexts.place),
  });
}

/** What a review shows and sends, with all that is asked before and told afterwards. */
export function usePaymentReview(details: PaymentDetails) {
  const { worksheet: prepared } = useWorksheet();
  const history = useHistory();
  const { state } = useLocation<{ isNewRecipient?: boolean } | undefined>();
  const isShown = useIsShown();
  const isSending = useIsSending();
  const { send: guard, codeModal } = useGuardedRequest(OtpFeatureContext.Transfer);
  // One dialog each: the second begins at its own first button, and not where the first was answered.
  const repeat = useQuestion();
  const first = useQuestion();
  const [isOnItsWay, setOnItsWay] = useState(false);
  const [hasNoAnswer, setNoAnswer] = useState(false);
  const isTyped = Boolean(details.memo) || details.shares?.some(({ amount }) => amount.userAdjusted);
  useStepsGuard(isTyped && !isOnItsWay && !hasNoAnswer);

  // What was typed here since, and a new try after a lost answer, are read anew.
  const order = useOrder(reviewPayment(prepared, details), JSON.stringify([details, hasNoAnswer]));
  const { worksheet } = order.draft;
  const [recipient] = worksheet.recipients;
  const subject = describePayment(worksheet);

  const agree = async () => {
    if (isUnanswered(subject) && !(await repeat.ask(repeatTexts))) return false;
    const whom = { recipientName: getZelleRecipientName(recipient), token: getFormattedRecipientToken(recipient) };
    return !isFirstPayment(worksheet) || first.ask(firstPaymentTexts, whom);
  };

  const submit = async () => {
    // The refusal of the last try would stand beside the outcome of this one.
    destroyNotifications(ToastType.Error);
    setOnItsWay(true);
    const outcome = await sendOrder(order, submitPayment, { agree, guard, place: say(outcomeTexts.place), subject });
    setOnItsWay(false);
    if (outcome.end === 'done') {
      // Whoever went back to a step before can't change or send it any more either.
      const isSame = isShown() || getWorksheet(getState()) === worksheet;
      if (isSame) dispatch(ZelleActions.setWorksheet(outcome.value));
    }
    if (!isShown()) tellMeanwhile(worksheet, outcome);
    else if (outcome.end === 'done') {
      if (isSplit(worksheet)) history.replace(ZellePaths.SuccessSplit, { splitRecipients: worksheet.recipients });
      else history.replace(ZellePaths.Success, { isNewRecipient: state?.isNewRecipient });
    } else if (outcome.end === 'refused') {
      // On a phone it would cover “Back” and “Cancel”.
      notifyError({ message: outcome.reason, defaultText: say(outcomeTexts.refused), target: '.zelle-step-content' });
    } else if (outcome.end === 'unknown') setNoAnswer(true);
  };

  const question = (
    <>
      {repeat.question}
      {first.question}
    </>
  );
  return {
    payment: order.draft,
    /** For the step: its button is busy while any payment is on its way. */
    sending: { onSubmit: submit, isSubmitting: isSending },
    frame: { isOnItsWay, hasNoAnswer, goBack: () => setNoAnswer(false), question, codeModal },
  };
}
