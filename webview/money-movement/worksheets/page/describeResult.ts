/*
 * Puts what became of a payment into words: one function picks a title, the other a sentence. Both
 * go by `result.state` alone and take a missing result as a case of its own.
 */
import { mayHaveActedText } from '@/core/rest';
import { formatCurrency } from '@/ui-kit/format';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { transfersL10n } from '../../texts/transferListTexts';
import type { PayResult } from '../pay/payWorksheet';
import { sumItemAmounts } from '../model/worksheetItems';

const texts = payMultipleL10n.pay;

/** What stands above it; without a result no answer came. */
export function titleOfResult(result: PayResult | undefined): string {
  if (result?.state === 'sent') return texts.successTitle;
  // 'unsettled' and 'accepted' get the unknown title too, as does a missing result; only the
  // sentence from `describeResult` tells these apart.
  return result?.state === 'linesRefused' ? texts.errorTitle : texts.unknownTitle;
}

/** One sentence about what became of a batch. */
export function describeResult(result: PayResult | undefined): string {
  switch (result?.state) {
    case 'sent':
      return (result.worksheet.isCorrection ? texts.changed : texts.sent)(formatCurrency(sumItemAmounts(result.worksheet.items)));
    case 'linesRefused':
      // With `||` an empty status text gives way to the general sentence as well, which `??` would
      // let through.
      return result.worksheet.statusText || texts.linesRefused;
    case 'unsettled':
      return result.worksheet.statusText || texts.unsettled(transfersL10n.status(result.worksheet.status ?? ''));
    case 'accepted':
      return result.isCorrection ? texts.changeAccepted : texts.accepted;
    default:
      return mayHaveActedText(texts.place);
  }
}
