import type { ValidationItem } from '@/api/money-movement';
import { ValidationMessageType } from '@/api/money-movement-values';
import { isDuplicatePaymentOverrideEnabled } from '../../../services/transferRequest';
import { validateTransferValues, ValidationRule } from '../../../services/transferSaves';
import type { ReviewedTransfer } from '../rules/reviewTransfer';

export interface DetailsCheck {
  /** What the customer should read before going on. */
  remarks: ValidationItem[];
  isDuplicate: boolean;
}

/** Asks the bank whether it would take the transfer. Nothing is sent by that. Rejects with what the customer is told. */
export async function checkDetails({ transfer, providerOption }: ReviewedTransfer): Promise<DetailsCheck> {
  try {
    const items = (await validateTransferValues(transfer, providerOption)) ?? [];
    return {
      remarks: items.filter(({ type }) => type !== ValidationMessageType.Error),
      isDuplicate:
        isDuplicatePaymentOverrideEnabled() && items.some(({ rule }) => rule === ValidationRule.DuplicatedPayment),
    };
  } catch (failure) {
    throw Array.isArray(failure) ? failure.map(({ text }: ValidationItem) => text) : failure;
  }
}
