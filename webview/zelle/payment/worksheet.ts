import type { ZelleRecipient, ZelleSourceOption } from '@/api/zelle';
import { toCents } from '@/ui-kit/format';
import { isSameAccount } from '../model/accounts';
import { ZelleWorksheetType, type ZelleWorksheet } from '../state/records';

/** What the customer changes in a payment. Each function gives the changed record. */

/** Other people make it another payment: what is named here stays, and all else goes. */
export const withRecipients = (
  { type, selectedAccount, limits }: ZelleWorksheet,
  recipients: ZelleRecipient[],
  amount = '0',
): ZelleWorksheet => ({ type, selectedAccount, limits, recipients, amount });

/** A split takes one person more; every other payment is with this one alone. */
export function withPerson(worksheet: ZelleWorksheet, recipient: ZelleRecipient): ZelleWorksheet {
  const others = isSplit(worksheet) ? worksheet.recipients.filter(({ id }) => id !== recipient.id) : [];
  return withRecipients(worksheet, [...others, recipient], worksheet.amount);
}

export const withAccount = (worksheet: ZelleWorksheet, selectedAccount: string): ZelleWorksheet => ({
  ...worksheet,
  selectedAccount,
});

/** The record holds what is shown, good or not. */
export const withAmount = (worksheet: ZelleWorksheet, amount: string): ZelleWorksheet => ({ ...worksheet, amount });

export const withMemo = (worksheet: ZelleWorksheet, memo: string): ZelleWorksheet => ({ ...worksheet, memo });

export const withSourceOptions = (
  worksheet: ZelleWorksheet,
  sourceOptions: ZelleSourceOption[],
  sourceOptionsAt?: number,
): ZelleWorksheet => ({
  ...worksheet,
  sourceOptions,
  sourceOptionsAt,
});

/** Once it has gone out, nothing about it can be changed or sent again. */
export const isSubmitted = (worksheet: ZelleWorksheet | undefined): boolean => Boolean(worksheet?.id);

/** The same for the same people and amount. */
export const describePayment = ({ type, recipients, amount }: ZelleWorksheet): string =>
  [type, ...recipients.map(({ id }) => id).sort(), toCents(Number(amount))].join(' ');

export const getSourceOption = ({ sourceOptions, selectedAccount }: ZelleWorksheet): ZelleSourceOption | undefined =>
  sourceOptions?.find(({ source }) => isSameAccount(source.id, selectedAccount));

export const isSend = ({ type }: Pick<ZelleWorksheet, 'type'>): boolean => type === ZelleWorksheetType.Send;
export const isSplit = ({ type }: Pick<ZelleWorksheet, 'type'>): boolean => type === ZelleWorksheetType.Split;

export const isWorksheetType = (text: unknown): text is ZelleWorksheetType =>
  Object.values<unknown>(ZelleWorksheetType).includes(text);
