import { AddRecipientType } from '../../model/enumerations';
import { AddRecipientWidget } from '../../recipients/add/AddRecipientWidget';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { RecurringPaymentWidget } from '../../transfers/tiles/RecurringPaymentWidget';
import { ToolColumn } from '../../transfers/tiles/ToolColumn';

/** What else can be done about payments from here. */
export const PayMultipleTools = () => (
  <ToolColumn title={payMultipleL10n.otherToolsTitle}>
    <AddRecipientWidget type={AddRecipientType.Payments} />
    <RecurringPaymentWidget />
  </ToolColumn>
);
