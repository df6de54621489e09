import type { ZelleAccount, ZelleTransferAnswer, ZelleWorksheetAnswer, ZelleWorksheetItem } from '@/api/zelle';
import { mayHaveActed } from '@/core/rest';
import type { GuardedRequest } from '@/login/public';
import { fromCents, getToday, toCents } from '@/ui-kit/format';
import { findAccount } from '../model/accounts';
import { getZelleRecipientName } from '../model/recipient';
import { paymentsApi } from '../services/zelleApi';
import type { ZelleShare, ZelleWorksheet } from '../state/records';
import { validationTexts } from '../texts/amountTexts';
import { say } from '../texts/zelleText';
import { isOwnShare } from './shares';
import { validateZelleAmount } from './validateZelleAmount';
import { getSourceOption, isSend, isSplit } from './worksheet';

/** What the review adds to the record. */
export interface PaymentDetails {
  memo?: string;
  /** Of a split. */
  shares?: ZelleShare[];
  paymentRequestId?: string | null;
  eligibleAccounts?: readonly ZelleAccount[];
}

export type PaymentOutcome =
  /** Perhaps in part: see `getFailedItems`. */
  | { kind: 'done'; worksheet: ZelleWorksheet }
  /** `reason` is a text or the error of the request. */
  | { kind: 'refused'; reason: unknown }
  /** Nobody knows whether it has gone out. */
  | { kind: 'unanswered' }
  /** The customer gave up when a code was asked for. */
  | { kind: 'abandoned' };

const REFUSALS = ['FAILED', 'INCOMPLETE', 'CANCELLED', 'REJECTED', 'ERROR'];

export const isRefused = ({ status = '' }: { status?: string }): boolean => REFUSALS.includes(status);

/** The people of a split who were not asked. */
const getFailedItems = ({ items = [] }: Pick<ZelleWorksheet, 'items'>): ZelleWorksheetItem[] => items.filter(isRefused);

/** Typed amounts are texts: "20." is 20. */
const readAmount = (amount: string | number): number => fromCents(toCents(Number(amount)));

const withMemo = (memo: string | undefined) => (memo ? { memo } : {});

const commonFields = (amount: string | number, memo: string | undefined) => ({
  amount: readAmount(amount),
  scheduledDate: getToday(),
  method: 'P2P' as const,
  recurring: false as const,
  recurringModel: null,
  ...withMemo(memo),
});

const attribute = (name: string, type: string, value: string) => [{ name, type, value }];

function getAccountId({ selectedAccount }: ZelleWorksheet, option: { source: { id: string } } | undefined, accounts?: readonly ZelleAccount[]) {
  return option?.source.id ?? findAccount(accounts, selectedAccount)?.id;
}

function sendMoney(worksheet: ZelleWorksheet, accountId: string, { memo, paymentRequestId }: PaymentDetails) {
  const option = getSourceOption(worksheet) ?? worksheet.sourceOptions?.[0];
  const way = option?.providerOptions[0];
  const common = commonFields(worksheet.amount, memo);
  const body = {
    ...common,
    // Now, by the bank's calendar: for who is abroad it may be tomorrow already.
    scheduledDate: way?.earliestScheduleDate ?? common.scheduledDate,
    source: { id: accountId },
    destination: { id: worksheet.recipients[0]!.id },
    providerOption: { id: way?.id ?? '' },
    attributes: paymentRequestId ? attribute('zellePaymentRequestId', 'STRING', paymentRequestId) : [],
  };
  return (options?: object) => paymentsApi.sendPayment(body, options);
}

function submitZelleWorksheet(worksheet: ZelleWorksheet, accountId: string, { memo, shares }: PaymentDetails) {
  const { type, amount, recipients, destinationType, name, provider, status } = worksheet as ZelleWorksheet & Record<string, unknown>;
  const asked = shares?.filter((share) => !isOwnShare(share)) ?? [{ recipient: recipients[0]!, amount: { amount } }];
  const body = {
    attributes: isSplit(worksheet) ? attribute('zelleSplitAmount', 'MONEY', String(readAmount(amount))) : [],
    destinationType,
    eligibleAccounts: [] as [],
    internalEndpointId: accountId,
    items: asked.map(({ recipient, amount: { amount: part } }) => ({
      ...commonFields(part, memo),
      destination: { id: accountId },
      providerOption: null,
      source: { id: recipient.id, name: getZelleRecipientName(recipient) },
    })),
    name,
    provider,
    status,
    transferAmount: readAmount(amount),
    type: type as 'REQUEST' | 'SPLIT',
  };
  return (options?: object) => paymentsApi.submitWorksheet(body, { submit: true }, options);
}

/** What is missing or wrong; whatever the screens before let pass, nothing else goes out. */
function findObjection(worksheet: ZelleWorksheet, accountId: string | undefined): string | undefined {
  if (!worksheet.recipients.length || worksheet.recipients.some(({ id }) => !id)) return say(validationTexts.recipient);
  if (!accountId) return say(validationTexts.account);
  const amount = Number(worksheet.amount);
  if (!(amount > 0)) return say(validationTexts.amount);
  return validateZelleAmount(amount, worksheet);
}

function readAnswer(worksheet: ZelleWorksheet, answer: ZelleTransferAnswer & ZelleWorksheetAnswer): PaymentOutcome {
  const { id, items, statusText } = answer;
  const failed = getFailedItems({ items });
  const isPartlyDone = isSplit(worksheet) && failed.length > 0 && failed.length < items!.length;
  const isAllRefused = Boolean(items?.length) && failed.length === items!.length;
  if (!isPartlyDone && (isRefused(answer) || isAllRefused)) {
    return { kind: 'refused', reason: statusText || failed[0]?.statusText };
  }
  const confirmationNumber = answer.attributes?.find(({ name }) => name === 'trackingNumber')?.value;
  // What was sent stays as it was, whatever the answer calls by the same names.
  return { kind: 'done', worksheet: { ...answer, ...worksheet, id: id || 'sent', items, confirmationNumber } };
}

/** Sends the payment, request or split. `send` asks for a one-time code where the bank wants one. */
export async function submitPayment(
  worksheet: ZelleWorksheet,
  details: PaymentDetails,
  send: GuardedRequest['send'],
): Promise<PaymentOutcome> {
  const accountId = getAccountId(worksheet, getSourceOption(worksheet), details.eligibleAccounts);
  const objection = findObjection(worksheet, accountId);
  if (objection) return { kind: 'refused', reason: objection };
  const request = (isSend(worksheet) ? sendMoney : submitZelleWorksheet)(worksheet, accountId!, details);
  try {
    const response = await send<{ data?: ZelleTransferAnswer & ZelleWorksheetAnswer }>(request);
    return response ? readAnswer(worksheet, response.data || {}) : { kind: 'abandoned' };
  } catch (failure) {
    return mayHaveActed(failure) ? { kind: 'unanswered' } : { kind: 'refused', reason: failure };
  }
}
