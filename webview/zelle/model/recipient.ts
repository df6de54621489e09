/*
 * Reads what the screens need of a recipient: the token that reaches them, their name and typed
 * attributes. Token and attributes come from the first provider alone, and enrolment follows from
 * the `paymentProfileName` attribute found there.
 */
import dayjs from 'dayjs';
import { AttributeDataType } from '@/api/money-movement-values';
import type { ZelleRecipient } from '@/api/zelle';
import { formatZelleToken, isSameToken } from './tokens';

const readers: Record<string, (value: string) => unknown> = {
  [AttributeDataType.Boolean]: (value) => value === 'true',
  [AttributeDataType.Date]: (value) => dayjs(value, 'YYYY-MM-DD', true).toDate(),
  [AttributeDataType.DateTime]: (value) => dayjs(value).toDate(),
  [AttributeDataType.Integer]: Number,
  [AttributeDataType.Money]: Number,
};

/** The named attribute of the way on which a recipient is reached, as the value that its text stands for. */
export function getProviderAttribute(recipient: ZelleRecipient | undefined, name: string): unknown {
  // Without a recipient, a provider or the attribute the answer is null, so callers that compare
  // with `true` take it as a no.
  const found = recipient?.providers?.[0]?.attributes?.find((attribute) => attribute.name === name);
  if (!found) return null;
  // A type that is unset or has no reader leaves the text as it is: "5" becomes 5 as an Integer,
  // but stays "5" otherwise.
  return (readers[found.type ?? ''] ?? ((value: string) => value))(found.value);
}

export function getRecipientToken(recipient: ZelleRecipient | undefined): string | undefined {
  const provider = recipient?.providers?.[0];
  // `||` rather than `??`, so that an empty e-mail gives way to the phone number.
  return provider?.email || provider?.phoneNumber || provider?.recipientExternalId;
}

export const getFormattedRecipientToken = (recipient: ZelleRecipient | undefined): string =>
  formatZelleToken(getRecipientToken(recipient));

export const findRecipientByToken = (token: string | undefined, recipients: readonly ZelleRecipient[] = []) =>
  recipients.find((recipient) => isSameToken(getRecipientToken(recipient), token));

/** The name under which the network knows the recipient. */
export const getRecipientPaymentProfileName = (recipient: ZelleRecipient | undefined): string =>
  (getProviderAttribute(recipient, 'paymentProfileName') as string | null) ?? '';

export const isRecipientZelleEnrolled = (recipient: ZelleRecipient | undefined): boolean =>
  getRecipientPaymentProfileName(recipient) !== '';

/**
 * An empty nickname falls back to the name.
 */
export const getZelleRecipientName = (recipient: { nickname?: string; name?: string } | undefined): string =>
  recipient?.nickname || recipient?.name || '';
