/*
 * Shows a prepared payment or request once more and lets the customer submit it. The worksheet
 * supplies the memo to usePaymentReview, which returns the payment to display, the props for the
 * step's submission and those for the frame around it. Whether the worksheet is for sending
 * decides the texts, the recipient's token line and the delivery remark.
 */
import { formatCurrency } from '@/ui-kit/format';
import { Text } from '@/ui-kit/text/Text';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { getFormattedRecipientToken, getZelleRecipientName } from '../model/recipient';
import { ReviewFrame } from '../payment/ReviewFrame';
import { usePaymentReview } from '../payment/usePaymentReview';
import { useWorksheet } from '../payment/useWorksheet';
import { isSend, withMemo } from '../payment/worksheet';
import { recipientDetailsTexts } from '../texts/recipientTexts';
import { requestReviewTexts, sendReviewTexts } from '../texts/reviewTexts';
import { say } from '../texts/zelleText';
import { AccountLine } from './AccountLine';
import { getDeliveryText } from './getDeliveryText';
import { PersonSummary } from './PersonSummary';
import { ZelleMemo } from './ZelleMemo';

/** The last look at a payment to one person, or at a request. */
export default function ZelleReview() {
  // The prepared worksheet is read only for its memo; all else on the page comes from payment. An
  // edited memo goes back through change, and so reaches usePaymentReview with the worksheet it
  // updates.
  const { worksheet: prepared, change } = useWorksheet();
  const { payment, sending, frame } = usePaymentReview({ memo: prepared.memo ?? '' });
  const { worksheet } = payment;
  const isForSend = isSend(worksheet);
  const texts = isForSend ? sendReviewTexts : requestReviewTexts;
  // Only the first recipient is shown, and it is undefined if the list is empty.
  const [recipient] = worksheet.recipients;
  const amount = formatCurrency(worksheet.amount);
  // False for a request, so that no delivery line is rendered.
  const delivery = isForSend && getDeliveryText(recipient, false);
  return (
    <ReviewFrame {...frame}>
      <ZelleStepContainer
        className="zelle-review"
        title={texts.title}
        showRightNavButton
        submitTitle={say(texts.submitBtn, { amount })}
        submitAllowed
        {...sending}
      >
        <PersonSummary
          heading={say(texts.heading, { amount })}
          subheading={say(texts.subheading, { recipientName: getZelleRecipientName(recipient) })}
          recipient={recipient}
        >
          {isForSend && <Text size="sm">{say(recipientDetailsTexts.tokenHeading, { token: getFormattedRecipientToken(recipient) })}</Text>}
          <AccountLine {...payment} />
        </PersonSummary>
        <ZelleMemo memo={payment.memo} setMemo={(memo) => change((now) => withMemo(now, memo))} />
        <Text tag="p" size="sm">
          {say(texts.prompt)}
          {delivery && (
            <>
              <br />
              {delivery}
            </>
          )}
        </Text>
      </ZelleStepContainer>
    </ReviewFrame>
  );
}
