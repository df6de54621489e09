import { useRouteMatch } from '@/core/router';
import { AddRecipientType, RecipientRoute } from '../../model/enumerations';
import { RecipientsHome } from './RecipientsHome';

/** Payees and transfer accounts have one page each; a recipient's page lies below its list. */
export default function RecipientsPage() {
  const { path } = useRouteMatch();
  const isTransfers = path.startsWith(RecipientRoute.Transfers);
  const contentType = isTransfers ? AddRecipientType.Transfers : AddRecipientType.Payments;
  return <RecipientsHome key={contentType} recipientContentType={contentType} />;
}
