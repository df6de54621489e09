import { WorksheetStatus } from '@/api/money-movement-values';
import { mayHaveActed, type RequestOptions } from '@/core/rest';
import type { WorksheetView } from '../model/worksheetView';
import { readResult, sendWorksheet, type Patience, type TakenWorksheet } from './submitWorksheet';

/** What became of a batch. Only `sent` is a success. */
export type PayResult =
  | { outcome: 'sent' | 'linesRefused' | 'unsettled'; worksheet: WorksheetView }
  /** Nothing was paid. */
  | { outcome: 'refused'; error: unknown }
  /** The customer has not accepted the terms, or gave up on the code. */
  | { outcome: 'stopped' }
  /** The bank has taken it, and nobody knows yet how it went. */
  | { outcome: 'accepted' }
  /** No answer: the bank may have taken it. */
  | { outcome: 'perhapsAccepted'; error: unknown };

const sentStatuses: readonly unknown[] = [
  WorksheetStatus.Complete,
  WorksheetStatus.Approval,
  WorksheetStatus.PpdWaiting,
  WorksheetStatus.Scheduled,
  WorksheetStatus.Approved,
  WorksheetStatus.InProgress,
];

export function toResult(worksheet: WorksheetView): PayResult {
  // Also a batch that the bank calls complete may hold a payment that it has refused.
  const isRefused = ({ status }: { status?: string }) => status === WorksheetStatus.Error;
  if (isRefused(worksheet) || worksheet.items.some(isRefused)) return { outcome: 'linesRefused', worksheet };
  return { outcome: sentStatuses.includes(worksheet.status) ? 'sent' : 'unsettled', worksheet };
}

interface Payment {
  worksheet: WorksheetView;
  /** Rejects when the bank did not take the acceptance. */
  acceptTerms(): Promise<boolean>;
  /** Sends, and asks for a code where the bank wants one; nothing when the customer gives up. */
  send(request: (options?: RequestOptions) => Promise<TakenWorksheet>): Promise<TakenWorksheet | undefined>;
  allowDuplicatePayments: boolean;
  patience?: Patience;
}

/** The one way by which a batch is paid, from the terms to what became of each payment. It never rejects. */
export async function payWorksheet(payment: Payment): Promise<PayResult> {
  const { worksheet, acceptTerms, send, allowDuplicatePayments, patience = { interval: 1000, limit: 120_000 } } = payment;
  try {
    if (!(await acceptTerms())) return { outcome: 'stopped' };
  } catch (error) {
    return { outcome: 'refused', error };
  }
  let taken: TakenWorksheet | undefined;
  try {
    taken = await send((options) => sendWorksheet(worksheet, allowDuplicatePayments, options));
  } catch (error) {
    return { outcome: mayHaveActed(error) ? 'perhapsAccepted' : 'refused', error };
  }
  if (!taken) return { outcome: 'stopped' };
  try {
    return toResult(await readResult(taken, patience));
  } catch {
    return { outcome: 'accepted' };
  }
}
