/*
 * Tells the customer that the transaction is already in dispute, with the number of that earlier
 * dispute and the contacts. The number comes from the eligibility check in startDispute, not from
 * a submission, and the page offers no next step of its own.
 */
import type { WizardStepProps } from '@/ui-kit/flows/wizardStep';
import { Card } from '@/ui-kit/layout/Card';
import { Text } from '@/ui-kit/text/Text';
import { DisputeHeader } from './DisputeHeader';
import { DisputeContacts } from './DisputeNotice';
import { DisputeNumber } from './DisputeNumber';
import type { DisputeData } from './disputeRequests';
import { disputeTexts } from './disputeTexts';

const texts = disputeTexts.underWay;

/** In place of the questions, for a transaction that was disputed before. */
export const DisputeUnderWay = ({ data: { account, transaction, confirmationNumber } }: WizardStepProps<DisputeData>) => (
  <Card>
    <DisputeHeader title={texts.title} {...{ account, transaction }} />
    <Text as="p" mb={3}>
      {texts.text}
    </Text>
    <DisputeNumber>{confirmationNumber}</DisputeNumber>
    <DisputeContacts />
  </Card>
);
