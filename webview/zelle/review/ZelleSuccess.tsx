/*
 * Confirms a finished payment or request and leads on. When the location's state marks the
 * recipient as new, the submit button opens a dialog first instead of leaving. Keeping the person
 * starts a new worksheet at the form for a name; declining deletes the saved record, with a code
 * asked for through useGuardedRequest where needed, and closing the dialog just leaves.
 */
import { useState } from 'react';
import { OtpFeatureContext, useGuardedRequest } from '@/consent/public';
import { isMissing, writeFailureMessage } from '@/core/rest';
import { useHistory, useLocation } from '@/core/router';
import { formatCurrency } from '@/ui-kit/format';
import { notifyError } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { Text } from '@/ui-kit/text/Text';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { getRecipientToken, getZelleRecipientName } from '../model/recipient';
import { ZellePaths } from '../paths';
import { useWorksheet } from '../payment/useWorksheet';
import { isSend } from '../payment/worksheet';
import { deleteZelleRecipient } from '../services/recipientServices';
import { ZelleWorksheetType } from '../state/records';
import { createRecipientTexts } from '../texts/recipientTexts';
import {
  keepRecipientTexts,
  requestReviewTexts,
  requestSuccessTexts,
  sendReviewTexts,
  sendSuccessTexts,
  successDetailsTexts,
} from '../texts/reviewTexts';
import { say } from '../texts/zelleText';
import { getDeliveryText } from './getDeliveryText';
import { PersonSummary } from './PersonSummary';

/** After a payment to one person, or a request. */
export default function ZelleSuccess() {
  const history = useHistory();
  const { worksheet, start } = useWorksheet();
  const { state } = useLocation<{ isNewRecipient?: boolean } | undefined>();
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.Recipient);
  // True while the dialog is open, which also disables the submit button.
  const [isAsked, setAsked] = useState(false);
  const isForSend = isSend(worksheet);
  const texts = isForSend ? sendSuccessTexts : requestSuccessTexts;
  // The subheading is the one from the review, so both pages name the person alike.
  const { subheading } = isForSend ? sendReviewTexts : requestReviewTexts;
  const [recipient] = worksheet.recipients;
  const name = getZelleRecipientName(recipient);
  const delivery = isForSend && getDeliveryText(recipient, true);
  // Both answers in the dialog begin another worksheet for sending.
  const again = { type: ZelleWorksheetType.Send };

  const leave = () => history.goUpTo(ZellePaths.Zelle);

  // The person is already saved, so this is about the name. With isQRRecipient set,
  // useNewRecipient locks the token and its submit renames the known record instead of asking the
  // network for the registered name.
  const keep = () =>
    start(again, ZellePaths.CreateRecipient, { isQRRecipient: true, newRecipient: getRecipientToken(recipient), fullName: name });

  const remove = async () => {
    // Nothing can be deleted without an id, so the dialog closes and the customer stays on the
    // page.
    if (!recipient?.id) {
      notifyError({ message: say(successDetailsTexts.recipientNotFound) });
      return setAsked(false);
    }
    try {
      // A falsy answer means that nothing was deleted and no error was thrown: the dialog stays
      // open for another choice.
      if (!(await send((options) => deleteZelleRecipient(recipient.id, options)))) return;
    } catch (failure) {
      // Another device was faster: gone is gone.
      if (!isMissing(failure)) notifyError({ message: writeFailureMessage(failure, say(createRecipientTexts.place)) });
    }
    // Reached after a deletion and after a caught failure alike; a failure other than a missing
    // record has been notified by then.
    start(again, ZellePaths.SelectRecipients);
  };

  return (
    <ZelleStepContainer
      className="zelle-success"
      title={texts.title}
      showBack={false}
      submitTitle={say(texts.submitBtn)}
      submitAllowed={!isAsked}
      onSubmit={() => (state?.isNewRecipient ? setAsked(true) : leave())}
    >
      <PersonSummary
        heading={say(texts.heading, { amount: formatCurrency(worksheet.amount) })}
        subheading={say(subheading, { recipientName: name })}
        recipient={recipient}
      >
        {delivery && <Text tag="p">{delivery}</Text>}
        {worksheet.confirmationNumber && (
          <Text tag="p">
            {say(successDetailsTexts.confirmationNumber)} {worksheet.confirmationNumber}
          </Text>
        )}
      </PersonSummary>
      <ConfirmModal
        className="new-recipient-modal"
        isOpen={isAsked}
        text={say(keepRecipientTexts.subtitle, { name })}
        confirmText={say(keepRecipientTexts.confirm)}
        cancelText={say(keepRecipientTexts.cancel)}
        onConfirm={keep}
        onCancel={remove}
        onClose={leave}
      />
      {codeModal}
    </ZelleStepContainer>
  );
}
