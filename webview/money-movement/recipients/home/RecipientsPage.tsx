/*
 * Serves both kinds of recipient list under one component. The matched path decides between
 * transfers and payments, and an id below that path switches from the list to the page of one
 * recipient.
 */
import { useRouteMatch } from '@/core/router';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { AddRecipientType, RecipientRoute } from '../../model/enumerations';
import { RecipientsHome } from './RecipientsHome';

/**
 * Loaded on first use, so opening a list does not fetch the detail page's code.
 */
const RecipientPage = lazyPage(() => import('../detail/RecipientPage'));

/** Payees and transfer accounts have one page each; a recipient's page lies below its list. */
export default function RecipientsPage() {
  const { path } = useRouteMatch();
  // Only one segment may follow the list's path: "/42" gives the id "42", while "/42/edit" does
  // not match and leaves the list showing.
  const id = useRouteMatch<{ id: string }>({ path: `${path}/:id`, exact: true, strict: true })?.params.id;
  const isTransfers = path.startsWith(RecipientRoute.Transfers);
  const contentType = isTransfers ? AddRecipientType.Transfers : AddRecipientType.Payments;
  // The keys make React start afresh for another recipient or the other kind of list, so no state
  // is carried over.
  return id ? (
    <RecipientPage key={id} id={id} recipientContentType={contentType} />
  ) : (
    <RecipientsHome key={contentType} recipientContentType={contentType} />
  );
}
