/*
 * Picks the notice that explains how a recipient becomes active and shows it in an alert, or
 * renders nothing when the recipient is active or no text applies.
 */
import { EndpointStatus, EndpointType, TransferMethod } from '@/api/money-movement-values';
import { Alert } from '@/ui-kit/layout/Alert';
import { recipientFieldTexts } from '../../texts/recipientFieldTexts';
import { dashed } from '../../texts/recipientNames';
import { prenoteDaysLeft } from '../activationRules';

interface ActivationTextProps {
  transferMethod: TransferMethod;
  endpointType: EndpointType;
  /**
   * When absent, the recipient counts as not active, so the notice can still be shown.
   */
  endpointProviderStatus?: EndpointStatus;
  preNote?: boolean;
  microDeposit?: boolean;
}

const texts = recipientFieldTexts.activation;

function getActivationText({ transferMethod, endpointType, endpointProviderStatus, ...ach }: ActivationTextProps) {
  // The cast only satisfies the type checker: a method without a text of its own gives undefined,
  // and no alert is drawn.
  if (transferMethod !== TransferMethod.Ach) return texts[dashed(transferMethod) as 'on-us'] as string | undefined;
  // Checked before the endpoint type, so a prenote is explained for payees as well, while deposits
  // and withdrawals concern only the type Account.
  if (ach.preNote) return texts.prenote(prenoteDaysLeft(endpointType, endpointProviderStatus));
  if (endpointType !== EndpointType.Account) return undefined;
  return ach.microDeposit ? texts.deposits : texts.withdrawals;
}

/** Tells how a recipient that is not active yet becomes so. */
export function ActivationText(props: ActivationTextProps) {
  const text = props.endpointProviderStatus === EndpointStatus.Active ? undefined : getActivationText(props);
  return text ? <Alert className={`${props.transferMethod.toLowerCase()}-activation-text mb-4`}>{text}</Alert> : null;
}
