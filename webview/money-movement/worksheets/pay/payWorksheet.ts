import { WorksheetStatus } from '@/api/money-movement-values';
import { sendOrder, type Order, type Outcome, type SendingConditions } from '@/core/orders';
import { isDuplicatePaymentOverrideEnabled } from '../../services/transferRequest';
import type { WorksheetView } from '../model/worksheetView';
import { noteCorrected } from './correctedBatches';
import { findDuplicates, isUpdatedInPlace, readResult, sendWorksheet, type Patience } from './submitWorksheet';

/** What the customer reads before a batch is paid. */
export interface WorksheetReview {
  worksheet: WorksheetView;
  /** Payees of payments that the bank knows already; absent where it wasn't asked, or didn't tell. */
  duplicates?: readonly string[];
}

/** What became of a batch that the bank has taken. Only `sent` is a success. */
export type PayResult =
  | { state: 'sent' | 'linesRefused' | 'unsettled'; worksheet: WorksheetView }
  /** Nobody knows yet how it went. */
  | { state: 'accepted'; isCorrection: boolean };

const sentStatuses: readonly unknown[] = [
  WorksheetStatus.Complete,
  WorksheetStatus.Approval,
  WorksheetStatus.PpdWaiting,
  WorksheetStatus.Scheduled,
  WorksheetStatus.Approved,
  WorksheetStatus.InProgress,
];

const isRefused = ({ status }: { status?: string }): boolean => status === WorksheetStatus.Error;

export function toResult(worksheet: WorksheetView): PayResult {
  // Also a batch that the bank calls complete may hold a payment that it has refused.
  if (isRefused(worksheet) || worksheet.items.some(isRefused)) return { state: 'linesRefused', worksheet };
  return { state: sentStatuses.includes(worksheet.status) ? 'sent' : 'unsettled', worksheet };
}

/** What was refused because the bank knows it already may go out as it stands, once a review has warned of it. */
async function markDuplicates(worksheet: WorksheetView): Promise<WorksheetView> {
  const items = worksheet.items.filter(isRefused);
  if (!items.length) return worksheet;
  const known = await findDuplicates({ ...worksheet, items }).catch((): string[] => []);
  return {
    ...worksheet,
    items: worksheet.items.map((item) => (known.includes(item.destination.id) ? { ...item, isDuplicate: true } : item)),
  };
}

const usualPatience: Patience = { interval: 1000, limit: 120_000 };

/** The one way by which a batch is paid, from the terms to what became of each payment. It never rejects. */
export const payWorksheet = (
  order: Order<WorksheetReview>,
  conditions: SendingConditions,
  patience = usualPatience,
): Promise<Outcome<PayResult>> =>
  sendOrder(
    order,
    async ({ worksheet, duplicates }, options): Promise<PayResult> => {
      const isCorrection = isUpdatedInPlace(worksheet);
      const mayOverrule = isDuplicatePaymentOverrideEnabled();
      // A warning that nobody has seen is never overruled.
      const allowDuplicatePayments = mayOverrule && Boolean(duplicates?.length);
      const taken = await sendWorksheet(worksheet, allowDuplicatePayments, options);
      noteCorrected(worksheet);
      try {
        const result = { ...(await readResult(taken, patience)), isCorrection };
        return toResult(mayOverrule && !allowDuplicatePayments ? await markDuplicates(result) : result);
      } catch {
        return { state: 'accepted', isCorrection };
      }
    },
    conditions,
  );
