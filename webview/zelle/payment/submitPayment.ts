import type { AxiosRequestConfig } from 'axios';
import type { ZelleAccount, ZelleTransferAnswer, ZelleWorksheetAnswer } from '@/api/zelle';
import { getState } from '@/core/global';
import { getBankToday } from '@/core/session';
import { fromCents, toCents } from '@/ui-kit/format';
import { findAccount } from '../model/accounts';
import { paymentsApi } from '../services/zelleApi';
import type { ZelleShare, ZelleWorksheet } from '../state/records';
import { getEligibleAccounts, getPaymentRequestId } from '../state/zelleSlice';
import { validationTexts } from '../texts/amountTexts';
import { outcomeTexts } from '../texts/paymentTexts';
import { say } from '../texts/zelleText';
import { isOwnShare } from './shares';
import { validateZelleAmount } from './validateZelleAmount';
import { getSourceOption, isSend, isSplit } from './worksheet';

/** What is typed in the review. */
export interface PaymentDetails {
  memo: string;
  /** Of a split. */
  shares?: ZelleShare[];
}

/** All that goes out. */
export interface ReviewedPayment extends PaymentDetails {
  worksheet: ZelleWorksheet;
  /** It pays, or receives what is asked for. */
  account?: ZelleAccount;
  /** The received request that it answers. */
  paymentRequestId: string | null;
}

/** The payment with what a review adds to it. */
export const reviewPayment = (worksheet: ZelleWorksheet, details: PaymentDetails): ReviewedPayment => ({
  ...details,
  worksheet,
  account: findAccount(getEligibleAccounts(getState()), worksheet.selectedAccount),
  paymentRequestId: getPaymentRequestId(getState()),
});

const REFUSALS = ['FAILED', 'INCOMPLETE', 'CANCELLED', 'REJECTED', 'ERROR'];

export const isRefused = ({ status = '' }: { status?: string }): boolean => REFUSALS.includes(status);

/** Typed amounts are texts: "20." is 20. */
const readAmount = (amount: string | number): number => fromCents(toCents(Number(amount)));

const commonFields = (amount: string | number, memo: string) => ({
  amount: readAmount(amount),
  scheduledDate: getBankToday(),
  method: 'P2P' as const,
  recurring: false as const,
  recurringModel: null,
  ...(memo && { memo }),
});

const attribute = (name: string, type: string, value: string) => [{ name, type, value }];

function sendMoney({ worksheet, account, memo, paymentRequestId }: ReviewedPayment, options: AxiosRequestConfig) {
  const body = {
    ...commonFields(worksheet.amount, memo),
    source: { id: account?.id },
    destination: { id: worksheet.recipients[0]!.id },
    providerOption: { id: getSourceOption(worksheet)?.providerOptions[0]?.id ?? '' },
    attributes: paymentRequestId ? attribute('zellePaymentRequestId', 'STRING', paymentRequestId) : [],
  };
  return paymentsApi.sendPayment(body, options);
}

function askForMoney({ worksheet, account, memo, shares }: ReviewedPayment, options: AxiosRequestConfig) {
  const { type, amount, recipients } = worksheet;
  const asked = shares?.filter((share) => !isOwnShare(share)) ?? [{ recipient: recipients[0]!, amount: { amount } }];
  const body = {
    attributes: isSplit(worksheet) ? attribute('zelleSplitAmount', 'MONEY', String(readAmount(amount))) : [],
    eligibleAccounts: [] as [],
    internalEndpointId: account?.id,
    items: asked.map(({ recipient, amount: { amount: part } }) => ({
      ...commonFields(part, memo),
      destination: { id: account?.id },
      providerOption: null,
      source: { id: recipient.id, name: recipient.name },
    })),
    transferAmount: readAmount(amount),
    type: type as 'REQUEST' | 'SPLIT',
  };
  return paymentsApi.submitWorksheet(body, { submit: true }, options);
}

/** What is missing or wrong; whatever the screens before let pass, nothing else goes out. */
function findObjection({ worksheet, account }: ReviewedPayment): string | undefined {
  if (!worksheet.recipients.length || worksheet.recipients.some(({ id }) => !id)) return say(validationTexts.recipient);
  if (!account) return say(validationTexts.account);
  const amount = Number(worksheet.amount);
  if (!(amount > 0)) return say(validationTexts.amount);
  return validateZelleAmount(amount, worksheet);
}

/** An answer may be a refusal as well. A split is done when somebody was asked. */
export function throwIfRefused({ status, statusText, items = [] }: ZelleWorksheetAnswer): void {
  const failed = items.filter(isRefused);
  const isPartlyDone = failed.length > 0 && failed.length < items.length;
  if (isPartlyDone || !(failed.length > 0 || isRefused({ status }))) return;
  throw new Error(statusText || failed[0]?.statusText || say(outcomeTexts.refused));
}

/** Sends the payment, request or split, and gives the record of what has gone out. */
export async function submitPayment(payment: ReviewedPayment, options: AxiosRequestConfig): Promise<ZelleWorksheet> {
  const { worksheet } = payment;
  const objection = findObjection(payment);
  if (objection) throw new Error(objection);
  const { data } = await (isSend(worksheet) ? sendMoney : askForMoney)(payment, options);
  const answer: ZelleTransferAnswer & ZelleWorksheetAnswer = data || {};
  throwIfRefused(answer);
  const confirmationNumber = answer.attributes?.find(({ name }) => name === 'trackingNumber')?.value;
  // What was sent stays as it was, whatever the answer calls by the same names.
  return { ...answer, ...worksheet, id: answer.id || 'sent', items: answer.items, confirmationNumber };
}
