/*
 * Offers the actions a customer can start from a recipient list: adding a recipient and enrolling
 * in the matching service. The store decides which of them are allowed, and the content type
 * selects the rule, the widget and the headings. What remains is shown as a quick actions menu on
 * phones and as a titled group of tiles elsewhere.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { getActiveProfile } from '@/core/session';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Text } from '@/ui-kit/text/Text';
import { QuickActions } from '@/ui-kit/tools/QuickActions';
import { QuickActionsPage } from '@/ui-kit/tools/quickActionsTexts';
import { tileGroup } from '@/ui-kit/tools/tileGroup';
import { canEnrollInBillPay, canEnrollInTransferNow } from '../../enrolment/enrollmentRules';
import { BillPayEnrollmentWidget, TransferNowEnrollmentWidget } from '../../enrolment/EnrollmentWidgets';
import { AddRecipientType } from '../../model/enumerations';
import { canAddRecipient } from '../../state/recipientOffers';
import { recipientsQuickToolsL10n as texts } from '../../texts/recipientListTexts';
import { AddRecipientWidget } from '../add/AddRecipientWidget';

interface RecipientsQuickToolsProps {
  recipientContentType: AddRecipientType;
  /** The empty list itself offers to add somebody; on phones that is close enough. */
  isListEmpty: boolean;
}

/** What one starts from the list, as far as the customer may. */
export function RecipientsQuickTools({ recipientContentType, isListEmpty }: RecipientsQuickToolsProps) {
  const isMobile = useIsMobile();
  const isPayees = recipientContentType === AddRecipientType.Payments;
  const canAdd = useSelector((state: RootState) => canAddRecipient(state, recipientContentType));
  // Only the rule for transfers needs the active profile; the one for bill payment takes the state
  // alone.
  const canJoin = useSelector((state: RootState) =>
    isPayees ? canEnrollInBillPay(state) : canEnrollInTransferNow(getActiveProfile(state), state),
  );
  const JoinWidget = isPayees ? BillPayEnrollmentWidget : TransferNowEnrollmentWidget;
  // Refused tools are false and get filtered out, so the length counts real tools. On a phone with
  // an empty list and no enrolment on offer, both entries are false and nothing is left, even if
  // adding is allowed.
  const tools = [canAdd && !(isMobile && isListEmpty) && <AddRecipientWidget key="add" type={recipientContentType} />, canJoin && <JoinWidget key="join" />].filter(Boolean);
  // Has to come before both layouts, or a heading or menu without content would appear.
  if (tools.length === 0) return null;
  if (isMobile) {
    return <QuickActions page={isPayees ? QuickActionsPage.Payees : QuickActionsPage.TransferAccounts}>{tools}</QuickActions>;
  }
  return (
    <section className="recipients-quick-tools">
      <Text tag="h2" size="h3" weight="bold" mb={3}>
        {isPayees ? texts.paymentsTitle : texts.transfersTitle}
      </Text>
      <div className={tileGroup}>{tools}</div>
    </section>
  );
}
