import type { ProviderOption, Recipient, SourceOption } from '@/api/money-movement';
import type { TransferMethod } from '@/api/money-movement-values';
import type { TransferFormValues } from '../../../model/transferValues';
import { derive, getSettledBill, type TransferKnowledge } from './derive';
import { needsDescription } from './detailsSchema';
import { getSeriesAmounts, seriesAmounts } from './seriesAmounts';

/** A transfer as it is read before it goes out, and sent. What arrives later changes nothing of it. */
export interface ReviewedTransfer {
  transfer: TransferFormValues;
  source: SourceOption;
  destination: Recipient;
  method: TransferMethod;
  /** The way, with its fee. */
  providerOption: ProviderOption;
  /** The bank knows the same payment already, and the review says so. */
  isDuplicate: boolean;
}

/** Without what was typed before another choice took its field away. A saved transfer keeps what no form shows. */
function dropHidden(values: TransferFormValues, known: TransferKnowledge): TransferFormValues {
  const amounts = getSeriesAmounts(values, known);
  const hidden = values.id ? [] : seriesAmounts.filter((name) => !amounts.includes(name));
  return {
    ...values,
    ebillId: getSettledBill(values, known),
    description: needsDescription(values, known) ? values.description : undefined,
    ...Object.fromEntries(hidden.map((name) => [name, undefined])),
  };
}

/** Undefined where no way leads from that account to that recipient. */
export function reviewTransfer(values: TransferFormValues, known: TransferKnowledge): ReviewedTransfer | undefined {
  const { source, destination, method, providerOption } = derive(values, known);
  if (!source || !destination || !method || !providerOption) return undefined;
  return { transfer: dropHidden(values, known), source, destination, method, providerOption, isDuplicate: false };
}
