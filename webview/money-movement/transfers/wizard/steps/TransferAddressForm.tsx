/*
 * Wraps the address fields in a form of their own, prefilled from the reviewed recipient, and
 * passes the submitted address to submitAddress. The caller supplies the buttons as children,
 * which land inside the form so that a submit button among them can send it.
 */
import type { ReactNode } from 'react';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useFormState } from '@/ui-kit/forms/formState';
import { useTransferWizard, useTypedValues } from '../host/TransferWizardContext';
import { fillAddress } from '../rules/address';
import { getValidateAddressSchema, ValidateAddressForm, type AddressValues } from './ValidateAddressForm';

interface TransferAddressFormProps {
  isCompact?: boolean;
  children: ReactNode;
}

/**
 * Renders nothing; it has to stand inside the form because it reads the current values from the
 * form state.
 */
function AddressKeeper() {
  const { values } = useFormState<AddressValues>();
  useTypedValues(() => values);
  return null;
}

export function TransferAddressForm({ isCompact = false, children }: TransferAddressFormProps) {
  const { data, submitAddress } = useTransferWizard();
  if (!data.reviewed) return null;
  const { destination } = data.reviewed;
  // The secondary address wins; the primary one steps in when the secondary is null or undefined.
  const { secondaryAddress, primaryAddress } = destination.provider;
  return (
    <FormContainer<AddressValues>
      initialValues={{ secondaryAddress: fillAddress(secondaryAddress ?? primaryAddress) }}
      validationSchema={getValidateAddressSchema()}
      onSubmit={(values) => submitAddress(values.secondaryAddress)}
    >
      <Form name="transfer-validate-address-form" keepsTyping>
        <AddressKeeper />
        <ValidateAddressForm recipient={destination} hideTitle={isCompact} compact={isCompact} />
        {children}
      </Form>
    </FormContainer>
  );
}
