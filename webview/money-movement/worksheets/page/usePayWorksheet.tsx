import { useState } from 'react';
import { isEnabled } from '@/core/settings';
import { dispatch, getState } from '@/core/global';
import { OtpFeatureContext, useGuardedRequest } from '@/login/public';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess, notifyWarning } from '@/ui-kit/notifications';
import { refreshApprovalsCount } from '../../model/recipient';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { getWorksheetToPay } from '../model/worksheetItems';
import type { WorksheetView } from '../model/worksheetView';
import { runAlone, useIsPaying } from '../pay/paymentLock';
import { payWorksheet, type PayResult } from '../pay/payWorksheet';
import { findDuplicates } from '../pay/submitWorksheet';
import { getCurrentWorksheet, WorksheetActions } from '../state/worksheetsSlice';
import { describeResult, PayResultDialog } from './PayResultDialog';
import { ReviewDialog } from './ReviewDialog';

const texts = payMultipleL10n.pay;

/** For a customer who has gone on to another page meanwhile. */
function tellElsewhere(result: PayResult): void {
  const message = describeResult(result);
  if (result.outcome === 'sent') notifySuccess({ message });
  else if (result.outcome === 'refused') notifyError({ title: texts.refusedTitle, message: result.error });
  else if (message) notifyWarning({ message });
}

interface Review {
  worksheet: WorksheetView;
  /** Payees of payments that the bank knows already. */
  duplicates: string[];
}

/** Review, payment and what became of it; `restart` begins a new batch. */
export function usePayWorksheet(restart: () => void) {
  const isShown = useIsShown();
  const isPaying = useIsPaying();
  const [review, setReview] = useState<Review>();
  const [result, setResult] = useState<PayResult>();
  const [isUncertain, setUncertain] = useState(false);
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.Transfer);
  const allowDuplicates = isEnabled('moneyMovement.billPay.checkFreeAdapter.duplicatePaymentOverride.enabled');

  const pay = async () => {
    const current = getCurrentWorksheet(getState());
    if (!current) return;
    const worksheet = getWorksheetToPay(current);
    let duplicates: string[] = [];
    // After a lost answer the same payments may be there already.
    if (isUncertain || allowDuplicates) {
      try {
        duplicates = await findDuplicates(worksheet);
      } catch (error) {
        notifyError({ message: error });
      }
    }
    if (isShown()) setReview({ worksheet, duplicates });
  };

  const settle = (next: PayResult) => {
    if (next.outcome === 'stopped') return;
    if (next.outcome !== 'refused') refreshApprovalsCount();
    if (!isShown()) {
      tellElsewhere(next);
      return;
    }
    if (next.outcome === 'refused') {
      notifyError({ title: texts.refusedTitle, message: next.error });
      return;
    }
    setReview(undefined);
    setResult(next);
    setUncertain(next.outcome === 'perhapsAccepted');
    if (next.outcome === 'perhapsAccepted') return;
    // What is paid is gone from the page before anything else can be pressed.
    if (next.outcome === 'linesRefused') dispatch(WorksheetActions.editWorksheetInitiated(next.worksheet));
    else restart();
  };

  const confirm = (worksheet: WorksheetView, acceptTerms: () => Promise<boolean>) =>
    runAlone(async () => settle(await payWorksheet({ worksheet, acceptTerms, send, allowDuplicatePayments: allowDuplicates })));

  const dialogs = (
    <>
      {review && (
        <ReviewDialog
          {...review}
          isPaying={isPaying}
          onConfirm={(acceptTerms) => confirm(review.worksheet, acceptTerms)}
          onClose={() => setReview(undefined)}
        />
      )}
      {result && <PayResultDialog result={result} onClose={() => setResult(undefined)} />}
      {codeModal}
    </>
  );
  return { pay: () => void pay(), isPaying, dialogs };
}
