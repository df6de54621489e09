/*
 * Chooses, by the provider's status, the text that explains why money can't reach the recipient
 * yet. Undefined means that there is nothing to say. Waiting times come from `prenoteDaysLeft`,
 * and the wording for small amounts depends on `sendsMicroDeposits`.
 */
import type { RecipientProvider } from '@/api/money-movement';
import { EndpointStatus, type EndpointType } from '@/api/money-movement-values';
import { activationL10n } from '../../texts/activationTexts';
import { isAchProvider, isMicroDepositProvider, isTransferNowProvider, prenoteDaysLeft } from '../activationRules';

/** Otherwise the bank takes the two small amounts and gives them back. */
export const sendsMicroDeposits = (provider: RecipientProvider): boolean =>
  isTransferNowProvider(provider) || isMicroDepositProvider(provider);

/** What keeps money from reaching the recipient, if anything does. */
export function getProviderStatusText(provider: RecipientProvider, type?: EndpointType): string | undefined {
  const { status, statusText, timeSinceLastRequestMillis } = provider;
  switch (status) {
    // Only an ACH provider has a waiting time to tell; others that are pending get no text.
    case EndpointStatus.Pending:
      return isAchProvider(provider)
        ? activationL10n.prenotePending(prenoteDaysLeft(type, status, timeSinceLastRequestMillis))
        : undefined;
    case EndpointStatus.PendingVerification:
      return sendsMicroDeposits(provider) ? activationL10n.deposit.pending : activationL10n.withdrawal.pending;
    case EndpointStatus.SecondaryPending:
      // Unlike for Pending, the time since the last request isn't passed on here.
      return activationL10n.secondaryPending(prenoteDaysLeft(type, status));
    case EndpointStatus.Invalid:
    case EndpointStatus.Rejected:
      // The provider's own words, so a refusal without a `statusText` shows none.
      return statusText;
    default:
      return undefined;
  }
}
