/*
 * Shows a batch for a last look and lets the customer confirm it or go back. On opening, prepare
 * makes a review of the batch, which becomes the draft of an order; the text, the legal terms and
 * the button's label all follow that draft. Confirming hands over the order together with the step
 * that accepts the terms. The button stays disabled until the review is there, no check is running
 * and the terms can be read.
 */
import { useLegalTerms } from '@/consent/public';
import { useOrder } from '@/core/orders';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { CardBody } from '@/ui-kit/layout/CardBody';
import { Heading } from '@/ui-kit/text/Heading';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import type { WorksheetView } from '../model/worksheetView';
import { ActionBar } from '../page/ActionBar';
import type { WorksheetPayment } from '../page/usePayWorksheet';
import { isUpdatedInPlace } from '../pay/submitWorksheet';
import { getWorksheetDisclosures, WorksheetReviewBody } from '../page/WorksheetReviewBody';

const texts = payMultipleL10n.pay;

interface WorksheetReviewPageProps {
  worksheet: WorksheetView;
  payment: WorksheetPayment;
  onBack(): void;
}

/** The last look before a batch is paid. */
export function WorksheetReviewPage({ worksheet, payment, onBack }: WorksheetReviewPageProps) {
  const { prepare, confirm, isPaying } = payment;
  // A bill that is paid below is read anew with the batch, and may be one of these payments.
  const [review, { isLoading: isChecking }] = useAsync(() => prepare(worksheet), [worksheet.sourceOptions]);
  // Until prepare has answered, the draft holds the bare batch without duplicates, so there is
  // something to read at once. It can't be confirmed in that state, because the button waits for
  // the review itself.
  const order = useOrder(review ?? { worksheet }, review);
  // Taken from the draft and not from the prop, so that the terms shown belong to the very batch
  // that confirm receives.
  const terms = useLegalTerms(getWorksheetDisclosures(order.draft.worksheet));
  return (
    <Card noGutters className="worksheet-review">
      <CardBody>
        <Heading tag="h2" size="h3" className="mb-2">
          {texts.reviewTitle}
        </Heading>
        <WorksheetReviewBody review={order.draft} terms={terms} />
      </CardBody>
      <ActionBar>
        <OutlinedButton disabled={isPaying} onClick={onBack}>
          {texts.cancelBtn}
        </OutlinedButton>
        <AsyncButton
          color="callToAction"
          isLoading={isPaying}
          // Nothing is confirmed before it is known what the bank has already.
          disabled={!terms.isReadable || !review || isChecking}
          onClick={() => confirm(order, terms.acceptFirst)}
        >
          {isUpdatedInPlace(order.draft.worksheet) ? texts.changeBtn : texts.confirmBtn}
        </AsyncButton>
      </ActionBar>
    </Card>
  );
}
