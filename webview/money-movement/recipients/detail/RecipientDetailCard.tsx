/*
 * Shows the details of a recipient in one card, with the reason above it when its eBill activation
 * was rejected. The recipient passes through useWithPreferredAccount first, so the sections below,
 * and the edit forms they open, work with the customer's preferred account filled in.
 */
import { useMemo } from 'react';
import type { Recipient } from '@/api/money-movement';
import { EBillActivationStatus } from '@/api/money-movement-values';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Alert } from '@/ui-kit/layout/Alert';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import type { AddRecipientType } from '../../model/enumerations';
import { getPreferredAccountId } from '../../services/preferredAccounts';
import type { RecipientToolProps } from '../recipientTool';
import { RecipientAccountInformation } from './RecipientAccountInformation';
import { RecipientDetailHeader } from './RecipientDetailHeader';
import { RecipientInformation } from './RecipientInformation';
import { showPreferredAccount } from './recipientRules';

export interface RecipientDetailProps extends RecipientToolProps {
  recipientContentType: AddRecipientType;
}

/** The account from which the customer pays is a preference of the customer's: the bank's record may not tell it. */
function useWithPreferredAccount(recipient: Recipient): Recipient {
  // Where the preferred account isn't shown, it isn't asked for either, and the recipient passes
  // through unchanged.
  const isShown = showPreferredAccount(recipient);
  const [preferredAccountId] = useAsync(
    async () => (isShown ? getPreferredAccountId(recipient.id) : undefined),
    [recipient, isShown],
  );
  // Until an id is there, the recipient is returned as it came, including any account it already
  // names. The memo keeps one object between renders; a fresh copy each time would look like a new
  // recipient to whatever compares by identity.
  return useMemo(
    () => (preferredAccountId ? { ...recipient, preferredAccountId } : recipient),
    [recipient, preferredAccountId],
  );
}

export function RecipientDetailCard({ recipient: stored, recipientContentType, getRecipient }: RecipientDetailProps) {
  // From here on only the completed recipient is used; handing stored to a section would leave out
  // the looked-up account.
  const recipient = useWithPreferredAccount(stored);
  const { eBillActivationStatus, provider } = recipient;
  const isRejected = eBillActivationStatus === EBillActivationStatus.Rejected;
  return (
    <>
      {isRejected && provider.statusText && (
        <Alert status="error" className="mb-3">
          {provider.statusText}
        </Alert>
      )}
      <Card className="recipient-detail-card">
        <RecipientDetailHeader recipient={recipient} getRecipient={getRecipient} />
        <Divider my={4} />
        <RecipientInformation recipient={recipient} recipientContentType={recipientContentType} />
        <Divider my={4} />
        <RecipientAccountInformation {...{ recipient, recipientContentType, getRecipient }} />
      </Card>
    </>
  );
}
