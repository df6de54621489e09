import type { Recipient } from '@/api/money-movement';
import { AccordionGroup } from '@/ui-kit/layout/AccordionGroup';
import { AccordionGroupItem } from '@/ui-kit/layout/AccordionGroupItem';
import type { AddRecipientType } from '../../model/enumerations';
import { recipientL10n } from '../../texts/recipientTexts';
import { RecipientProviderDetail } from './RecipientProviderDetail';
import { isDirectDeposit } from './recipientRules';

interface RecipientAccountInformationProps {
  recipient: Recipient;
  recipientContentType: AddRecipientType;
  /** Reads the recipient again. */
  getRecipient(): void;
}

/** The account that money goes to, and the second one of an employee. */
export function RecipientAccountInformation({ recipient }: RecipientAccountInformationProps) {
  const hasTwoAccounts = isDirectDeposit(recipient);
  return (
    <AccordionGroup selected="account-information">
      <AccordionGroupItem
        id="account-information"
        title={hasTwoAccounts ? recipientL10n.primaryAccount : recipientL10n.accountInformation}
      >
        <RecipientProviderDetail recipient={recipient} />
      </AccordionGroupItem>
    </AccordionGroup>
  );
}
