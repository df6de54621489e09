/*
 * Arranges the page of one recipient: header, details, payment tools and widgets in two columns.
 * It loads nothing itself; the recipient and the way to reread it come in as props, and only the
 * failure of a reread is taken from the store. In that case the notice stands above the details
 * already known, with a retry.
 */
import { useSelector } from 'react-redux';
import { goBackOr } from '@/core/router';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { OutdatedNotice } from '@/ui-kit/widgets/OutdatedNotice';
import { getRecipientsRoute } from '../../model/recipient';
import { RecipientsSelectors } from '../../state/recipientsSlice';
import { recipientListL10n } from '../../texts/recipientListTexts';
import { PayTransferTools } from './PayTransferTools';
import { RecipientDetailCard, type RecipientDetailProps } from './RecipientDetailCard';
import { RecipientWidgets } from './RecipientWidgets';

export function RecipientDetail(props: RecipientDetailProps) {
  // Puts the payment tools in exactly one of the two columns. Crossing the width limit mounts them
  // anew in the other, so entries kept in their own state are lost.
  const isMobile = useIsMobile();
  const { name = '', nickname } = props.recipient;
  // After a change the page reads them anew.
  const { isRecipientUnavailable, failure } = useSelector(RecipientsSelectors.getRecipientsState);
  // The name 'Water Works' with the nickname 'Home' gives 'Water Works - (Home)'; an empty or
  // missing nickname gives the name alone.
  const title = nickname ? `${name} - (${nickname})` : name;
  return (
    <div className="recipient-detail">
      <PageHeader title={title} titleTag="h1" onBack={() => goBackOr(getRecipientsRoute(props.recipientContentType))} />
      <PageHeading text={title} />
      <SplitLayout>
        <SplitLayout.LeftColumn>
          {isRecipientUnavailable && <OutdatedNotice error={failure} text={recipientListL10n.outdated} onRetry={props.getRecipient} />}
          {/* Most come to pay: on phones the tools at the side would stand far below. */}
          {isMobile && <PayTransferTools {...props} />}
          <RecipientDetailCard {...props} />
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>
          {!isMobile && <PayTransferTools {...props} />}
          <RecipientWidgets {...props} />
        </SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}
