/*
 * Decides which extra amounts a series has, from the transfer's method, its end and its direction.
 * Form, validation and review should share this answer, or a hidden amount could be checked or
 * sent.
 */
import { RecurringEndType, TransferMethod } from '@/api/money-movement-values';
import { TransferType } from '../../../model/enumerations';
import type { TransferFormValues } from '../../../model/transferValues';
import { isFieldVisible } from '../../../state/providerProps';
import { derive, type TransferKnowledge } from './derive';

export const seriesAmounts = ['firstAmount', 'lastAmount', 'thresholdAmount'] as const;
export type SeriesAmount = (typeof seriesAmounts)[number];

/** The amounts that such a series can have of its own: the form asks for no other, and checks no other. */
export function getSeriesAmounts(values: TransferFormValues, known: TransferKnowledge): readonly SeriesAmount[] {
  const { method } = derive(values, known);
  const { recurring, end, source, destination } = values;
  // Without a method there is nothing to look up visibility for.
  if (!recurring || !method) return [];
  const isBillPay = method === TransferMethod.BillPay;
  const isInbound =
    known.type !== TransferType.Payment && source.startsWith('EXTERNAL') && destination.startsWith('INTERNAL');
  // Money coming in from an external account to an internal one gets no threshold; payments are
  // exempt from that test.
  const isAskedFor: Record<SeriesAmount, boolean> = {
    firstAmount: isBillPay,
    lastAmount: isBillPay && end !== RecurringEndType.Indefinite,
    thresholdAmount: !isInbound,
  };
  // The provider's settings can still hide an amount that applies.
  return seriesAmounts.filter((name) => isAskedFor[name] && isFieldVisible(method, 'transfer', name, true));
}
