/*
 * Lets the customer check the transfer, complete memo and note, accept the terms that apply and
 * send it. The reviewed transfer becomes an order, and what is shown comes from that order's
 * draft. On submit the order, the memo values and the way to accept the terms go to submitReview
 * together.
 */
import { useMemo, type ReactNode } from 'react';
import { DisclosureService, LegalTerms, useLegalTerms } from '@/consent/public';
import { useOrder } from '@/core/orders';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useFormState } from '@/ui-kit/forms/formState';
import { Divider } from '@/ui-kit/layout/Divider';
import type { TransferFormValues } from '../../../model/transferValues';
import { getMemoMaxLength } from '../../../model/wireMemo';
import { MemoField, NoteField } from '../fields/MemoFields';
import { useTransferWizard, useTypedValues } from '../host/TransferWizardContext';
import { useTransferTexts } from '../host/useTransferTexts';
import { getMemoLinesSchema } from '../rules/memoSchema';
import { fromMemoValues, toMemoValues, type MemoValues } from '../rules/memoValues';
import type { ReviewedTransfer } from '../rules/reviewTransfer';
import { TransferReviewSummary } from '../summary/TransferReviewSummary';
import { SendButton } from './SendButton';
import { WizardActions } from './WizardActions';

interface TransferReviewFormProps {
  /** The card on a page: one memo field for everything. */
  isCompact?: boolean;
  /** The buttons beside the one that sends. */
  children: ReactNode;
}

/** Holds the memo for whoever goes back to the details and comes again. */
function MemoKeeper({ toTransfer }: { toTransfer: (values: MemoValues) => Partial<TransferFormValues> }) {
  const { values } = useFormState<MemoValues>();
  useTypedValues(() => toTransfer(values));
  return null;
}

function ReviewForm({ reviewed, isCompact = false, children }: TransferReviewFormProps & { reviewed: ReviewedTransfer }) {
  const { submitReview } = useTransferWizard();
  const texts = useTransferTexts();
  const order = useOrder(reviewed, reviewed);
  // From here on the draft is read instead of the prop, so the summary, the memo fields and the
  // terms describe the order that is submitted.
  const { transfer, method, providerOption } = order.draft;
  const { disclaimerId } = providerOption;
  // A disclaimer id of 12 on an expedited transfer asks for the terms of '12' and of the expedited
  // service. Without either, the filter below leaves an empty list.
  const services = [disclaimerId && String(disclaimerId), transfer.expedited && DisclosureService.Expedited];
  const terms = useLegalTerms(services.filter((service): service is string => Boolean(service)));
  // Without terms there is nothing to accept: the block is left out, submitReview gets undefined
  // in place of acceptFirst, and the send button is not held back. With terms the button is
  // disabled until they are readable.
  const hasTerms = terms.services.length > 0;
  const validationSchema = useMemo(() => getMemoLinesSchema(getMemoMaxLength(method)), [method]);

  // Serves both for keeping the memo while it is typed and for sending it, so the two convert the
  // fields alike.
  const toTransfer = (values: MemoValues) => fromMemoValues(values, method, !isCompact);
  const submit = (values: MemoValues) =>
    submitReview(order, toTransfer(values), hasTerms ? terms.acceptFirst : undefined);

  return (
    <FormContainer<MemoValues> initialValues={toMemoValues(transfer, method)} validationSchema={validationSchema} onSubmit={submit}>
      <Form name="transfer-review-form">
        <MemoKeeper toTransfer={toTransfer} />
        <TransferReviewSummary reviewed={order.draft} />
        <Divider my={4} />
        <MemoField reviewed={order.draft} isCompact={isCompact} />
        <NoteField reviewed={order.draft} />
        {hasTerms && <LegalTerms terms={terms} showDisclosureText={texts.viewDisclosures} />}
        <WizardActions>
          {children}
          <SendButton disabled={hasTerms && !terms.isReadable} />
        </WizardActions>
      </Form>
    </FormContainer>
  );
}

/** Shows what will be sent, takes the customer's agreement to the bank's terms, and sends it. */
export function TransferReviewForm(props: TransferReviewFormProps) {
  // Kept apart from ReviewForm so that its hooks run with a reviewed transfer at hand; until there
  // is one, nothing is shown.
  const { reviewed } = useTransferWizard().data;
  return reviewed && <ReviewForm {...props} reviewed={reviewed} />;
}
