import { translate } from '@/core/l10n';
import { dashed } from './recipientNames';

// Functions, since requests need these before the screens and their tables are there.

/** "Your payment failed"; wires have no text of their own. */
export const failedTransferText = (transferType: string, status: string): string | undefined =>
  transferType === 'wire' ? undefined : translate(`transfers.detail.status.${transferType}.${dashed(status)}`);

/** "payment", "transfer" or "wire", for sentences that tell of one. */
export const transferKind = (transferType: string): string => translate(`transfers.kind.${transferType}`, transferType);

export const transferGoneText = (): string => translate('transfers.detail.no-longer-changeable');

export const recurringPaymentTitle = (): string => translate('payments.create.recurring.title');

export const quickTransferTitle = (transferType: string): string =>
  translate(transferType === 'payment' ? 'payments.quick.widget.title' : 'transfers.quick.widget.title');

export const editTransferTitle = (transferType: string, isSeries: boolean): string =>
  translate(isSeries ? `transfers.edit.${transferType}.series.title` : `transfers.edit.${transferType}.single.title`);
