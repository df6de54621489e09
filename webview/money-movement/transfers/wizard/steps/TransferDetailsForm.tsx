/*
 * Holds the form state of the details step and shares what is derived from it with the fields
 * through a context. A change runs through applyChange whether it comes from a field or from
 * apply, so both follow the same rules. The provider has to sit inside the form, because it reads
 * the values there and derives the details from them when it renders.
 */
import { useMemo, type ReactNode } from 'react';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useFormState } from '@/ui-kit/forms/formState';
import { schema } from '@/ui-kit/validation';
import type { TransferFormValues } from '../../../model/transferValues';
import { TransferDetailsContext } from '../fields/TransferDetailsContext';
import { useTransferLists } from '../fields/useTransferLists';
import { useTransferWizard, useTypedValues } from '../host/TransferWizardContext';
import { applyChange, type TransferChange } from '../rules/applyChange';
import { derive } from '../rules/derive';
import { getTransferDetailsSchema, needsDescription } from '../rules/detailsSchema';

function TransferDetailsProvider({ children }: { children: ReactNode }) {
  const { values, setValues } = useFormState<TransferFormValues>();
  const { getData } = useTransferWizard();
  // The updater works on the newest values, so two changes in a row build on each other instead of
  // the second undoing the first.
  const apply = (change: TransferChange) => void setValues((current) => applyChange(current, change, getData()));
  const lists = useTransferLists(values, apply);
  const { known } = lists;
  useTypedValues(() => values);
  // Later entries win over earlier ones of the same name: the lists over the derived values, and
  // the three named here over both.
  const details = {
    ...derive(values, known),
    ...lists,
    values,
    showDescriptionField: needsDescription(values, known),
    apply,
  };
  return <TransferDetailsContext value={details}>{children}</TransferDetailsContext>;
}

/** The form around the fields of the first step, of the full wizard as of the compact one. */
export function TransferDetailsForm({ children }: { children: ReactNode }) {
  const { data, getData, round, submitDetails } = useTransferWizard();
  // Lazy, because the rules depend on the values being checked. getData is called at that moment,
  // so the memo need not be rebuilt when the wizard data changes.
  const validationSchema = useMemo(
    () => schema.lazy((values: TransferFormValues) => getTransferDetailsSchema(values, getData())),
    [getData],
  );
  return (
    <FormContainer<TransferFormValues>
      // What was typed before a fresh start is gone.
      key={round}
      initialValues={data.transfer}
      validationSchema={validationSchema}
      applyChange={(values, field, value) => applyChange(values, { field, value }, getData())}
      onSubmit={submitDetails}
    >
      <Form name="transfer-details-form" keepsTyping>
        <TransferDetailsProvider>{children}</TransferDetailsProvider>
      </Form>
    </FormContainer>
  );
}
