import { TriangleAlert } from 'lucide-react';
import { createContext, use, useEffect, useState, type MouseEvent, type ReactNode } from 'react';
import type { AxiosRequestConfig } from 'axios';
import { dispatch, getState } from '@/core/global';
import { history, useLocation } from '@/core/router';
import { writeFailureMessage } from '@/core/rest';
import { OtpFeatureContext, useGuardedRequest } from '@/login/public';
import { formatCurrencyIntl } from '@/ui-kit/format';
import { useFirstPress } from '@/ui-kit/hooks/useFirstPress';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { destroyNotifications, notifyError, notifySuccess, ToastType } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { ZelleAlertScreen } from '../frame/ZelleAlertScreen';
import { getFormattedRecipientToken, getProviderAttribute, getZelleRecipientName } from '../model/recipient';
import { ZellePaths } from '../paths';
import type { ZelleWorksheet } from '../state/records';
import { getEligibleAccounts, getPaymentRequestId, getWorksheet, ZelleActions } from '../state/zelleSlice';
import { useZelleResources } from '../state/ZelleResources';
import { firstPaymentTexts, outcomeTexts, repeatTexts } from '../texts/paymentTexts';
import { say } from '../texts/zelleText';
import { useIsLocked, withLock } from './lock';
import { isRefused, submitPayment, type PaymentDetails, type PaymentOutcome } from './submitPayment';
import { isUnanswered, noteUnanswered } from './unanswered';
import { useQuestion } from './useQuestion';
import { isSend, isSplit, isSubmitted } from './worksheet';

interface ZelleAct {
  request: (options?: AxiosRequestConfig) => Promise<unknown>;
  /** The answer is a payment, which may have failed; anything else is done with any answer. */
  isPayment?: boolean;
  /** What the customer reads when it is done. */
  done: string;
  /** Runs whatever came of it, and before anything can be pressed again. */
  afterwards: () => Promise<unknown>;
}

interface ZelleSender {
  /** Sends the payment, request or split that the store holds. */
  submit(this: void, details: Pick<PaymentDetails, 'memo' | 'shares'>): Promise<void>;
  /** Sends anything else that touches money on its way: a retry, a refusal, a cancellation. */
  act(this: void, act: ZelleAct): Promise<void>;
}

const SenderContext = createContext<ZelleSender>({ submit: async () => {}, act: async () => {} });

export const useZelleSender = (): ZelleSender => use(SenderContext);

/** Programs press buttons that no pointer reaches. */
const swallow = (event: MouseEvent) => {
  event.preventDefault();
  event.stopPropagation();
};

const describe = (worksheet: ZelleWorksheet) => ({
  amount: formatCurrencyIntl(worksheet.amount),
  recipientName: worksheet.recipients.map(getZelleRecipientName).join(', '),
});

function showSuccess(worksheet: ZelleWorksheet): void {
  const { isNewRecipient } = (history.location.state ?? {}) as { isNewRecipient?: boolean };
  dispatch(ZelleActions.setWorksheet(worksheet));
  if (isSplit(worksheet)) history.replace(ZellePaths.SuccessSplit, { splitRecipients: worksheet.recipients });
  else history.replace(ZellePaths.Success, { isNewRecipient });
}

/** For whoever went on to something else while the answer was awaited. */
function tellOutcome(worksheet: ZelleWorksheet, outcome: PaymentOutcome): void {
  const what = describe(worksheet);
  if (outcome.kind === 'done') {
    notifySuccess({ message: say(isSend(worksheet) ? outcomeTexts.sentMeanwhile : outcomeTexts.requestedMeanwhile, what) });
  } else if (outcome.kind === 'refused') {
    notifyError({ title: say(outcomeTexts.refusedMeanwhile, what), message: outcome.reason, defaultText: say(outcomeTexts.refused) });
  } else if (outcome.kind === 'unanswered') {
    notifyError({ message: say(outcomeTexts.unansweredMeanwhile, what) });
  }
}

/** Everything that the area sends and that moves money goes through here: one at a time, and each to a told end. */
export function PaymentSender({ children }: { children: ReactNode }) {
  const isLocked = useIsLocked();
  const isShown = useIsShown();
  const { key } = useLocation();
  const dropSecondHalf = useFirstPress(key);
  const { reloadAccounts } = useZelleResources();
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.Transfer);
  const firstPayment = useQuestion();
  const repeat = useQuestion();
  /** Where the customer stood when an answer stayed away. */
  const [unansweredAt, setUnansweredAt] = useState<string>();
  useEffect(() => setUnansweredAt((at) => (at === key ? at : undefined)), [key]);

  const isAgreed = async (worksheet: ZelleWorksheet) => {
    if (isUnanswered(worksheet) && !(await repeat.ask())) return false;
    const isFirst = isSend(worksheet) && getProviderAttribute(worksheet.recipients[0], 'firstPaymentSent') !== true;
    return !isFirst || firstPayment.ask();
  };

  const submit: ZelleSender['submit'] = (details) =>
    withLock(async () => {
      const worksheet = getWorksheet(getState());
      if (!worksheet || isSubmitted(worksheet) || !(await isAgreed(worksheet))) return;
      const paymentRequestId = getPaymentRequestId(getState());
      const eligibleAccounts = getEligibleAccounts(getState());
      // The refusal of the last try would stand beside the outcome of this one.
      destroyNotifications(ToastType.Error);
      const wasUnanswered = isUnanswered(worksheet);
      noteUnanswered(worksheet, true);
      const outcome = await submitPayment(worksheet, { ...details, paymentRequestId, eligibleAccounts }, send);
      // What a refusal tells of this one says nothing about the one before.
      if (outcome.kind !== 'unanswered') noteUnanswered(worksheet, wasUnanswered && outcome.kind !== 'done');
      if (outcome.kind === 'done' && isShown()) void reloadAccounts();
      if (!isShown() || getWorksheet(getState()) !== worksheet) tellOutcome(worksheet, outcome);
      else if (outcome.kind === 'done') showSuccess(outcome.worksheet);
      else if (outcome.kind === 'refused') {
        // On a phone it would cover “Back” and “Cancel”.
        notifyError({ message: outcome.reason, defaultText: say(outcomeTexts.refused), target: '.zelle-step-content' });
      }
      else if (outcome.kind === 'unanswered') setUnansweredAt(history.location.key);
    });

  const act: ZelleSender['act'] = ({ request, isPayment = false, done, afterwards }) =>
    withLock(async () => {
      destroyNotifications(ToastType.Error);
      try {
        const outcome = await send(async (options) => ({ answer: await request(options) }));
        if (!outcome) return;
        const answer = (outcome.answer || {}) as { status?: string; statusText?: string };
        if (isPayment && isRefused(answer)) notifyError({ message: answer.statusText, defaultText: say(outcomeTexts.refused) });
        else notifySuccess({ message: done });
      } catch (failure) {
        notifyError({ message: writeFailureMessage(failure, say(outcomeTexts.lookAtActivity)), defaultText: say(outcomeTexts.refused) });
      } finally {
        await afterwards();
      }
    });

  const worksheet = getWorksheet(getState());
  const [recipient] = worksheet?.recipients ?? [];
  return (
    <SenderContext value={{ submit, act }}>
      {/* Under the message the screen stays as it is, with all that was typed. */}
      <div hidden={unansweredAt === key} inert={isLocked} onClickCapture={isLocked ? swallow : dropSecondHalf}>
        {children}
      </div>
      {unansweredAt === key && (
        <ZelleAlertScreen
          Icon={TriangleAlert}
          title={say(outcomeTexts.unansweredTitle)}
          subtitle={say(outcomeTexts.unanswered)}
          submitTitle={say(outcomeTexts.activity)}
          submitUrl={ZellePaths.Activity}
          cancelTitle={say(outcomeTexts.back)}
          onCancel={() => setUnansweredAt(undefined)}
        />
      )}
      <ConfirmModal
        isOpen={firstPayment.isOpen}
        title={say(firstPaymentTexts.title, { recipientName: getZelleRecipientName(recipient) })}
        text={say(firstPaymentTexts.body, { token: getFormattedRecipientToken(recipient) })}
        confirmText={say(firstPaymentTexts.confirm)}
        cancelText={say(firstPaymentTexts.cancel)}
        onConfirm={() => firstPayment.answer(true)}
        onClose={() => firstPayment.answer(false)}
      />
      <ConfirmModal
        isOpen={repeat.isOpen}
        title={say(repeatTexts.title)}
        text={say(repeatTexts.body)}
        confirmText={say(repeatTexts.confirm)}
        cancelText={say(repeatTexts.cancel)}
        onConfirm={() => repeat.answer(true)}
        onClose={() => repeat.answer(false)}
      />
      {codeModal}
    </SenderContext>
  );
}
