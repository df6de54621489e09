/*
 * Turns one transfer into a row of a list: date, recipient, source, amount and state, with a link
 * to its details. The address of the current page and the `historical` flag together decide where
 * that link leads. On phones the source gets a different label and the tags are left out.
 */
import { Check } from 'lucide-react';
import type { ScheduledTransfer } from '@/api/money-movement';
import { TransferStatus } from '@/api/money-movement-values';
import { useLocation } from '@/core/router';
import { accountDisplayName, endpointOptionLabel, formatCurrency, recipientAccountLabel, shortMaskedNumber } from '@/ui-kit/format';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Tag } from '@/ui-kit/layout/Tag';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { DateDisplay } from '@/ui-kit/lists/DateDisplay';
import { SummaryListItem } from '@/ui-kit/lists/SummaryListItem';
import { Text } from '@/ui-kit/text/Text';
import { isBusinessProfile } from '../../model/recipient';
import { transferDetailL10n } from '../../texts/transferDetailTexts';
import { transfersL10n } from '../../texts/transferListTexts';
import { detailPath } from '../paths';
import { PaymentState } from '../PaymentState';

interface ListedTransfer {
  transfer: ScheduledTransfer;
}

/** What is special about a payment. Phones leave it to its details. */
function TransferTags({ transfer }: ListedTransfer) {
  const { eBillId, escrowOnly, principalOnly, interestOnly, paymentFee } = transfer;
  // Missing or false values drop out, and the type guard narrows the rest to strings. A transfer
  // with an eBillId and a paymentFee of 0 gets the e-bill tag alone, because 0 is falsy too.
  const tags = [
    eBillId && transfersL10n.eBillTag,
    escrowOnly && transfersL10n.escrowOnlyTag,
    principalOnly && transfersL10n.principalOnlyTag,
    interestOnly && transfersL10n.interestOnlyTag,
    paymentFee && transfersL10n.expeditedFeeTag(paymentFee),
  ].filter((tag): tag is string => Boolean(tag));
  // The text is also the key, so the tags of one transfer have to differ from each other.
  return tags.map((tag) => (
    <Tag key={tag} className="mt-1 mr-1">
      {tag}
    </Tag>
  ));
}

/** Where the details stand, beside the list in which the customer is. */
function detailsPath(pathname: string, historical: boolean, id: number | string): string {
  // Transfers are settled first, as the business segment belongs to the payment paths alone. Under
  // /money-movement, a past payment of a business profile gets the pattern
  // /money-movement/history/my-payments/:id, and an upcoming one of another profile
  // /money-movement/transfers/:id.
  if (pathname.startsWith('/transfers')) return detailPath(historical ? '/transfers/history/:id' : '/transfers/schedule/:id', id);
  const list = historical ? '/money-movement/history' : '/money-movement/transfers';
  return detailPath(`${list}${isBusinessProfile() ? '/my-payments' : ''}/:id`, id);
}

export function TransferListItem({ transfer, historical = false }: ListedTransfer & { historical?: boolean }) {
  const isMobile = useIsMobile();
  const { pathname } = useLocation();
  // The default destination lets the row read an account number and build a name where the
  // transfer has none. It steps in for undefined, not for null.
  const { id, status, scheduledDate, amount, destination = { id: '' }, source, links } = transfer;
  // Either field is enough to mark the row as recurring.
  const isRecurring = Boolean(transfer.recurring || transfer.recurringModel);
  const sourceLabel = isMobile ? endpointOptionLabel : recipientAccountLabel;
  // An incomplete transfer gets no `to`, so its row has no details to lead to. State and date are
  // drawn only where the transfer has them.
  return (
    <SummaryListItem
      className="transfer-list-item"
      to={status === TransferStatus.Incomplete ? undefined : detailsPath(pathname, historical, id)}
      leftText={scheduledDate && <DateDisplay date={scheduledDate} />}
      centerText={
        <>
          {accountDisplayName(destination)}
          {destination.accountNumber && <Text weight="light"> {shortMaskedNumber(destination.accountNumber)}</Text>}
        </>
      }
      centerSubtext={
        <>
          {source && `${transfersL10n.transferFromLabel}: ${sourceLabel(source)}`}
          {isRecurring && ` | ${transfersL10n.recurringTag}`}
          {links?.checkImage && (
            <>
              {' '}
              <Check size="1rem" aria-hidden />
              <VisuallyHiddenText>{transferDetailL10n.imageAvailable}</VisuallyHiddenText>
            </>
          )}
          {!isMobile && (
            <span className="d-block">
              <TransferTags transfer={transfer} />
            </span>
          )}
        </>
      }
      rightText={formatCurrency(amount)}
      rightSubtext={status && <PaymentState status={status} text={transfersL10n.status(status)} />}
    />
  );
}
