/*
 * Checks the two small amounts a customer enters to prove an account, and words the reply when
 * they are refused. `getRefusalText` relies on `getTriesLeft`, which reads its counts from the
 * provider's attributes and, for some providers, a company setting.
 */
import type { RecipientProvider } from '@/api/money-movement';
import { EndpointStatus } from '@/api/money-movement-values';
import { getCompanyAttribute } from '@/core/settings';
import { schema } from '@/ui-kit/validation';
import { getAttributeValue } from '../../model/recipient';
import { activationL10n as texts } from '../../texts/activationTexts';
import { isTransferNowProvider } from '../activationRules';

/**
 * Both bounds are excluded: 0.01 and 0.99 pass, 0 and 1 don't. An emptied field holding null is
 * refused as missing.
 */
const amountRule = () => schema.number().nullable().required(texts.required).moreThan(0, texts.range).lessThan(1, texts.range);

export const microDepositRules = schema.object({ microDeposit1: amountRule(), microDeposit2: amountRule() });

/**
 * '' is sorted out first because `Number('')` is 0, which would turn an unset limit into no tries
 * at all. Null does become 0.
 */
const asNumber = (value: unknown): number | undefined =>
  value === undefined || value === '' || Number.isNaN(Number(value)) ? undefined : Number(value);

/** Nothing when the bank hasn't said how many there are. */
export function getTriesLeft(provider: RecipientProvider): number | undefined {
  // Here the provider states what is left, so nothing is subtracted.
  if (isTransferNowProvider(provider)) {
    const left = asNumber(getAttributeValue(provider, 'remainingAttempts'));
    return left === undefined ? undefined : Math.max(left, 0);
  }
  const allowed = asNumber(getCompanyAttribute('moneyMovement.ach.a2a.microdeposit.try.count', ''));
  // With 3 allowed and 1 made, 2 are left; with 5 made the result stops at 0. No recorded count
  // means none made, but no limit means no answer.
  const made = asNumber(getAttributeValue(provider, 'verificationTryCount')) ?? 0;
  return allowed === undefined ? undefined : Math.max(allowed - made, 0);
}

/** Why the amounts were not accepted. */
export function getRefusalText(provider: RecipientProvider): string | undefined {
  // An invalid provider has its own text, and the tries no longer matter. Otherwise 0 tries still
  // gives a text, as only undefined is left out.
  if (provider.status === EndpointStatus.Invalid) return provider.statusText;
  const tries = getTriesLeft(provider);
  return tries === undefined ? undefined : texts.triesLeft(tries);
}
