import { useState } from 'react';
import { WorksheetStatus } from '@/api/money-movement-values';
import { eventService } from '@/core/events';
import { dispatch, getState } from '@/core/global';
import { history } from '@/core/router';
import { isEnabled } from '@/core/settings';
import { OtpFeatureContext, useGuardedRequest } from '@/login/public';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { destroyNotifications, notifyError, notifySuccess, notifyWarning } from '@/ui-kit/notifications';
import { refreshApprovalsCount } from '../../model/recipient';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { allowSubmit, getCurrentWorksheetWithValidItems } from '../model/worksheetItems';
import type { WorksheetView } from '../model/worksheetView';
import { runAlone, useIsPaying } from '../pay/paymentLock';
import { payWorksheet, type PayResult } from '../pay/payWorksheet';
import { findDuplicates } from '../pay/submitWorksheet';
import { WorksheetActions, WorksheetSelectors } from '../state/worksheetsSlice';
import { describeResult } from './describeResult';
import { PayResultDialog } from './PayResultDialog';
import { ReviewDialog } from './ReviewDialog';
import { worksheetPath } from './worksheetAddress';
import type { WorksheetReview } from './WorksheetReviewBody';

const texts = payMultipleL10n.pay;

const isSameBatch = (one: WorksheetView, other: WorksheetView) => one.id === other.id && one.name === other.name;

/** A batch that was only to be changed may be paid all the same, as it was. */
function tellRefusal(error: unknown, { status }: WorksheetView): void {
  const isChange = status === WorksheetStatus.Approval || status === WorksheetStatus.PpdWaiting;
  notifyError({ title: isChange ? texts.unchangedTitle : texts.refusedTitle, message: error });
}

/** For a customer who has gone on to another page meanwhile. */
function tellElsewhere(result: PayResult): void {
  const message = describeResult(result);
  if (result.outcome === 'sent') notifySuccess({ message });
  else if (message) notifyWarning({ message });
}

/** Review, payment and what became of it, on the page as on the phone; `restart` begins a new batch. */
export function usePayWorksheet(restart: () => void) {
  const isShown = useIsShown();
  const isMobile = useIsMobile();
  const isPaying = useIsPaying();
  const [review, setReview] = useState<WorksheetReview>();
  /** On its way from this page. */
  const [sending, setSending] = useState<WorksheetView>();
  const [result, setResult] = useState<PayResult>();
  const [isUncertain, setUncertain] = useState(false);
  const [settledCount, setSettledCount] = useState(0);
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.Transfer);
  const allowDuplicatePayments = isEnabled('moneyMovement.billPay.checkFreeAdapter.duplicatePaymentOverride.enabled');

  /** After a lost answer the same payments may be there already: nobody goes on before the bank has told which. */
  const check = async (worksheet: WorksheetView): Promise<string[] | undefined> => {
    if (!isUncertain && !allowDuplicatePayments) return [];
    try {
      return await findDuplicates(worksheet);
    } catch (error) {
      notifyError({ message: error });
      return isUncertain ? undefined : [];
    }
  };

  const openReview = async (): Promise<void> => {
    const current = WorksheetSelectors.getCurrentWorksheet(getState());
    if (!current) return;
    const worksheet = getCurrentWorksheetWithValidItems(current);
    const duplicates = await check(worksheet);
    if (!duplicates || !isShown()) return;
    // What was changed while the bank was asked is reviewed as it is now, or not yet.
    const latest = WorksheetSelectors.getCurrentWorksheet(getState());
    if (latest === current) setReview({ worksheet, duplicates });
    else if (latest && isSameBatch(latest, current) && allowSubmit(latest)) await openReview();
  };

  const settle = (next: PayResult, sent: WorksheetView) => {
    if (next.outcome === 'stopped') return;
    if (next.outcome !== 'refused') refreshApprovalsCount();
    if (next.outcome === 'sent' || (isMobile && 'worksheet' in next)) eventService.dispatchEvent('payMultiple:submit');
    if (next.outcome === 'refused') {
      tellRefusal(next.error, sent);
      return;
    }
    if (!isShown()) {
      tellElsewhere(next);
      return;
    }
    // An older refusal is no longer true.
    destroyNotifications('error');
    setReview(undefined);
    setSettledCount((count) => count + 1);
    setUncertain(next.outcome === 'perhapsAccepted');
    const worksheet = 'worksheet' in next ? next.worksheet : undefined;
    // What is paid is gone from the page before anything else can be pressed.
    if (worksheet && (isMobile || next.outcome === 'linesRefused')) dispatch(WorksheetActions.editWorksheetInitiated(worksheet));
    else if (next.outcome !== 'perhapsAccepted') restart();
    if (worksheet && isMobile) {
      history.push(worksheetPath(worksheet.id, 'results'));
      return;
    }
    setResult(next);
    // From there it is reviewed anew.
    if (isMobile && next.outcome === 'perhapsAccepted') history.push(history.location.pathname.replace(/review$/, 'form'));
  };

  const confirm = (worksheet: WorksheetView, acceptTerms: () => Promise<boolean>) =>
    runAlone(async () => {
      setSending(worksheet);
      settle(await payWorksheet({ worksheet, acceptTerms, send, allowDuplicatePayments }), worksheet);
      setSending(undefined);
    });

  const closeReview = () => {
    eventService.dispatchEvent('payMultiple:cancel');
    setReview(undefined);
  };

  const dialogs = (
    <>
      {review && (
        <ReviewDialog
          {...review}
          isPaying={isPaying}
          onConfirm={(acceptTerms) => confirm(review.worksheet, acceptTerms)}
          onClose={closeReview}
        />
      )}
      {result && <PayResultDialog result={result} onClose={() => setResult(undefined)} />}
      {codeModal}
    </>
  );
  return { openReview, check, confirm, isPaying, sending, settledCount, dialogs };
}

export type WorksheetPayment = Omit<ReturnType<typeof usePayWorksheet>, 'dialogs'>;
