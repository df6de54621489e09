/*
 * Offers a link to the page where a payment or a transfer is made, or nothing where the customer
 * cannot create that type.
 */
import { translate } from '@/core/l10n';
import { hasPermission } from '@/core/settings';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { TransferType } from '../../model/enumerations';
import { canCreateTransferOfType } from '../../model/transferDisplay';
import { payMultipleL10n } from '../../texts/payMultipleTexts';

/** Leads from a list without payments or transfers to where one is made. */
export function PayButton({ type }: { type: TransferType }) {
  const isPayment = type === TransferType.Payment;
  // A payment needs a further permission because its link leads to the page for multiple payments.
  if (!canCreateTransferOfType(type) || (isPayment && !hasPermission('money-movement.multiple.read'))) return null;
  return (
    <LinkButton color="callToAction" to={isPayment ? '/money-movement/multiple' : '/transfers/schedule'}>
      {isPayment ? payMultipleL10n.heading : translate('transfers.create.title')}
    </LinkButton>
  );
}
