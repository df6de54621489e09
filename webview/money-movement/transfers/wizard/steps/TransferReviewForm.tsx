import { useMemo, type ReactNode } from 'react';
import { DisclosureService, LegalTerms, useLegalTerms } from '@/profile/public';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { Divider } from '@/ui-kit/layout/Divider';
import { getMemoMaxLength } from '../../../model/wireMemo';
import { getTransferTexts } from '../../../texts/transferWizardTexts';
import { MemoFields } from '../fields/MemoFields';
import { useTransferWizard } from '../host/TransferWizardContext';
import { derive } from '../rules/derive';
import { getMemoLinesSchema } from '../rules/memoSchema';
import { fromMemoValues, toMemoValues, type MemoValues } from '../rules/memoValues';
import { TransferReviewSummary } from '../summary/TransferReviewSummary';

interface TransferReviewFormProps {
  /** The card on a page: one memo field for everything. */
  isCompact?: boolean;
  /** The buttons; `keep` holds what was typed for whoever goes back. */
  children: (keep: () => void) => ReactNode;
}

/** Shows what will be sent, takes the customer's agreement to the bank's terms, and sends it. */
export function TransferReviewForm({ isCompact = false, children }: TransferReviewFormProps) {
  const { data, setWizardData, submitReview } = useTransferWizard();
  const { transfer, type } = data;
  const { providerOption, method } = derive(transfer, data);
  const { disclaimerId } = providerOption ?? {};
  const services = [disclaimerId && String(disclaimerId), transfer.expedited && DisclosureService.Expedited];
  const terms = useLegalTerms(services.filter((service): service is string => Boolean(service)));
  const validationSchema = useMemo(() => getMemoLinesSchema(getMemoMaxLength(method)), [method]);
  if (!method || !providerOption) return null;

  const submit = async (values: MemoValues) => {
    await submitReview(fromMemoValues(values, method, !isCompact), terms.services.length > 0 ? terms.acceptFirst : undefined);
  };

  return (
    <FormContainer<MemoValues> initialValues={toMemoValues(transfer, method)} validationSchema={validationSchema} onSubmit={submit}>
      {({ values }) => (
        <Form name="transfer-review-form">
          <TransferReviewSummary />
          <Divider my={4} />
          <MemoFields isCompact={isCompact} />
          {terms.services.length > 0 && (
            <LegalTerms terms={terms} showDisclosureText={getTransferTexts(type).viewDisclosures} />
          )}
          {children(() => setWizardData({ transfer: { ...transfer, ...fromMemoValues(values, method, !isCompact) } }))}
        </Form>
      )}
    </FormContainer>
  );
}
