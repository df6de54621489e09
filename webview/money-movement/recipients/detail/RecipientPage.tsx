/*
 * Shows one recipient out of the Redux state: its detail, a message that it is missing, a failure
 * with a retry, or a placeholder. The first request waits until the offers are known, a move of
 * money requests the recipient again by force, and leaving the page clears the state. The detail
 * gets `tellMoneyChange` as its `getRecipient`, so what is changed there is announced, not loaded
 * from there.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useAction } from '@/core/actions';
import { tellMoneyChange, useMoneyMoved } from '@/core/orders';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { sameId } from '@/ui-kit/forms/sameId';
import { Container } from '@/ui-kit/layout/Container';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import type { AddRecipientType } from '../../model/enumerations';
import { getRecipientsRoute } from '../../model/recipient';
import { RecipientsActions, RecipientsSelectors } from '../../state/recipientsSlice';
import { recipientListL10n } from '../../texts/recipientListTexts';
import { RecipientsUnavailable } from '../home/RecipientsUnavailable';
import { useOffers } from '../useOffers';
import { RecipientDetail } from './RecipientDetail';

interface RecipientPageProps {
  id: string;
  recipientContentType: AddRecipientType;
}

/** One payee or transfer account. */
export default function RecipientPage({ id, recipientContentType }: RecipientPageProps) {
  const { recipient, isRecipientUnavailable, isRecipientMissing, failure } = useSelector(RecipientsSelectors.getRecipientsState);
  // Whether payees have reminders is known by then.
  const { isKnown: isReady, failure: offersFailure, reload: reloadOffers } = useOffers();
  const getRecipient = useAction(RecipientsActions.getRecipient);
  const getRecipientForce = useAction(RecipientsActions.getRecipientForce);
  const clearRecipient = useAction(RecipientsActions.clearRecipient);
  useMoneyMoved(() => getRecipientForce(id));
  // While the offers are unknown nothing is requested; the effect runs again once `isReady` turns
  // true or the id changes.
  useEffect(() => {
    if (isReady) getRecipient(id);
  }, [id, isReady, getRecipient]);
  // Only a cleanup, so nothing happens on mount. The id is no dependency: a new id alone clears
  // nothing, and the check by `sameId` below covers that.
  useEffect(() => () => void clearRecipient(), [clearRecipient]);

  // Comes first, so it wins over a recipient or a failure that the state holds too.
  if (isRecipientMissing) {
    return (
      <Container className="py-5">
        <MessagePanel
          titleTag="h1"
          title={recipientListL10n.missingTitle(recipientContentType)}
          text={recipientListL10n.missingText(recipientContentType)}
        >
          <LinkButton color="callToAction" to={getRecipientsRoute(recipientContentType)}>
            {recipientListL10n.toList(recipientContentType)}
          </LinkButton>
        </MessagePanel>
      </Container>
    );
  }
  // Right after a change of id the state can still hold the former recipient, which must not show
  // under the new id. A matching recipient stays on screen even if a later load fails, since
  // failures are looked at only below.
  if (recipient && sameId(recipient.id, id)) {
    return (
      <RecipientDetail
        recipient={recipient}
        recipientContentType={recipientContentType}
        getRecipient={tellMoneyChange}
      />
    );
  }
  // A failure of the offers goes before one of the recipient, because the recipient isn't
  // requested without them. Its retry reloads the offers, and the effect above then requests the
  // recipient.
  return (
    <Container className="py-5">
      {offersFailure || isRecipientUnavailable ? (
        <RecipientsUnavailable
          titleTag="h1"
          error={offersFailure ?? failure}
          recipientContentType={recipientContentType}
          onRetry={offersFailure ? reloadOffers : () => void getRecipient(id)}
        />
      ) : (
        <ListPlaceholder />
      )}
    </Container>
  );
}
