import { useState } from 'react';
import { useSelector } from 'react-redux';
import { WorksheetStatus } from '@/api/money-movement-values';
import { OtpFeatureContext, useGuardedRequest } from '@/consent/public';
import { eventService } from '@/core/events';
import { dispatch, getState } from '@/core/global';
import { removeGuards } from '@/core/navigation';
import { useIsSending, type Order, type Outcome } from '@/core/orders';
import { useHistory } from '@/core/router';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { destroyNotifications, notifyError, notifyWarning } from '@/ui-kit/notifications';
import { tellOutcome } from '@/ui-kit/notifications/tellOutcome';
import { refreshApprovalsCount } from '../../model/recipient';
import { isDuplicatePaymentOverrideEnabled } from '../../services/transferRequest';
import { fetchWorksheet } from '../../services/worksheetServices';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { allowSubmit, getCurrentWorksheetWithValidItems } from '../model/worksheetItems';
import type { WorksheetView } from '../model/worksheetView';
import { isCorrected } from '../pay/correctedBatches';
import { findMissedDay } from '../pay/findMissedDay';
import { payWorksheet, type PayResult, type WorksheetReview } from '../pay/payWorksheet';
import { findDuplicates, isUpdatedInPlace } from '../pay/submitWorksheet';
import { isAsLoaded } from '../state/mergeWorksheets';
import { WorksheetActions, WorksheetSelectors } from '../state/worksheetsSlice';
import { describeResult } from './describeResult';
import { PayResultDialog } from './PayResultDialog';
import { ReviewDialog } from './ReviewDialog';
import { isSameBatch, useCatchUp } from './useCatchUp';
import { readWorksheetAddress, worksheetPath } from './worksheetAddress';

const texts = payMultipleL10n.pay;

/** A batch that was only to be changed may be paid all the same, as it was. */
const titleOfRefusal = ({ status }: WorksheetView): string =>
  status === WorksheetStatus.Approval || status === WorksheetStatus.PpdWaiting ? texts.unchangedTitle : texts.refusedTitle;

/** Review, payment and what became of it, on the page as on the phone; `restart` begins a new batch. */
export function usePayWorksheet(id: number | undefined, restart: () => void) {
  const history = useHistory();
  const isShown = useIsShown();
  const isMobile = useIsMobile();
  const isPaying = useIsSending();
  const catchUpWithBank = useCatchUp();
  const [review, setReview] = useState<WorksheetReview>();
  /** On its way from this page. */
  const [sending, setSending] = useState<WorksheetView>();
  const [ending, setEnding] = useState<{ result?: PayResult }>();
  const [isUncertain, setUncertain] = useState(false);
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.Transfer);

  // Whoever has chosen another batch meanwhile pays nothing of this one.
  const { awaited } = useSelector(WorksheetSelectors.getWorksheetsState);
  if (review && awaited) setReview(undefined);

  const catchUp = async (): Promise<boolean> => {
    if (!isCorrected(WorksheetSelectors.getCurrentWorksheet(getState())?.id)) return catchUpWithBank();
    // In another window.
    notifyWarning({ message: texts.corrected });
    dispatch(removeGuards());
    restart();
    return false;
  };

  /** After a lost answer the same payments may be there already: it rejects until the bank has told which. */
  const prepare = async (worksheet: WorksheetView): Promise<WorksheetReview> => {
    if (!isUncertain && !isDuplicatePaymentOverrideEnabled()) return { worksheet };
    try {
      return { worksheet, duplicates: await findDuplicates(worksheet) };
    } catch (error) {
      notifyError({ message: error });
      if (isUncertain) throw error;
      return { worksheet };
    }
  };

  /** Nothing goes out that colleagues have changed since it was read, or paid once more. */
  const isUpToDate = async ({ worksheet, duplicates = [] }: WorksheetReview): Promise<boolean> => {
    const { originalWorksheet } = WorksheetSelectors.getWorksheetsState(getState());
    const isSame = isUpdatedInPlace(worksheet)
      ? isAsLoaded(await fetchWorksheet(worksheet.id!), originalWorksheet)
      : !isCorrected(worksheet.id);
    const known = isSame && duplicates.length ? await findDuplicates(worksheet) : duplicates;
    if (isSame && known.every((payee) => duplicates.includes(payee))) return true;
    notifyError({ message: texts.outdated });
    return false;
  };

  const openReview = async (): Promise<void> => {
    if (!(await catchUp())) return;
    const current = WorksheetSelectors.getCurrentWorksheet(getState());
    if (!current || !allowSubmit(current)) return;
    const next = await prepare(getCurrentWorksheetWithValidItems(current)).catch(() => undefined);
    if (!next || !isShown()) return;
    // What was changed while the bank was asked is reviewed as it is now, or not yet.
    const latest = WorksheetSelectors.getCurrentWorksheet(getState());
    if (latest === current) setReview(next);
    else if (latest && isSameBatch(latest, current) && allowSubmit(latest)) await openReview();
  };

  /** From there it is reviewed anew. */
  const backToForm = () => {
    setReview(undefined);
    if (isMobile) history.goUpTo(history.location.pathname.replace(/review$/, 'form'));
  };

  const settle = (outcome: Outcome<PayResult>, sent: WorksheetView) => {
    if (outcome.end === 'stopped') return;
    const result = outcome.end === 'done' ? outcome.value : undefined;
    const worksheet = result && 'worksheet' in result ? result.worksheet : undefined;
    if (outcome.end !== 'refused') refreshApprovalsCount();
    if (result?.state === 'sent' || (isMobile && worksheet)) eventService.dispatchEvent('payMultiple:submit');
    // By now another batch may be in view.
    const isHere = isShown() && readWorksheetAddress(history.location.pathname).id === id;
    if (outcome.end === 'refused' || !isHere) {
      const isPartly = result?.state !== 'sent';
      tellOutcome(outcome, { done: describeResult(result), isPartly, refused: titleOfRefusal(sent), place: texts.place });
      return;
    }
    // An older refusal is no longer true.
    destroyNotifications('error');
    setReview(undefined);
    setUncertain(!result);
    // What is paid is gone from the page before anything else can be pressed.
    if (worksheet && (isMobile || result?.state === 'linesRefused')) dispatch(WorksheetActions.editWorksheetInitiated(worksheet));
    else if (result) restart();
    if (worksheet && isMobile) {
      // Nobody comes back to a review that has gone out.
      history.replace(worksheetPath(worksheet.id, 'results'));
      return;
    }
    // The address names what is put right next.
    if (worksheet && id !== undefined && result?.state === 'linesRefused') history.replace(worksheetPath(worksheet.id));
    setEnding({ result });
    if (!result) backToForm();
  };

  const confirm = async (order: Order<WorksheetReview>, acceptTerms: () => Promise<boolean>) => {
    const { worksheet } = order.draft;
    // Nothing goes out for a day that has ended since the review was opened.
    if (findMissedDay(worksheet) && !(await catchUp())) return backToForm();
    const agree = async () => (await isUpToDate(order.draft)) && acceptTerms();
    setSending(worksheet);
    settle(await payWorksheet(order, { agree, guard: send, place: texts.place }), worksheet);
    setSending(undefined);
  };

  const closeReview = () => {
    eventService.dispatchEvent('payMultiple:cancel');
    setReview(undefined);
  };

  const dialogs = (
    <>
      {review && <ReviewDialog review={review} isPaying={isPaying} onConfirm={confirm} onClose={closeReview} />}
      {ending && <PayResultDialog result={ending.result} onClose={() => setEnding(undefined)} />}
      {codeModal}
    </>
  );
  return { catchUp, openReview, prepare, confirm, isPaying, sending, dialogs };
}

export type WorksheetPayment = Omit<ReturnType<typeof usePayWorksheet>, 'dialogs'>;
