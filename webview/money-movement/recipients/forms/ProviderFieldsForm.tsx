import type { ReactNode } from 'react';
import type { MethodProps } from '@/api/money-movement';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Divider } from '@/ui-kit/layout/Divider';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import { createFieldsSchema, getStartValues, getVisibleFields, type FormConfig } from './fieldConfig';
import { FieldCell, FieldGrid } from './FieldGrid';

export interface ProviderFieldsFormProps {
  formConfig: FormConfig;
  formHeader?: ReactNode;
  /** Between the fields and the save button. */
  formFooter?: ReactNode;
  /** What was typed into the form before this one. */
  formValues?: Record<string, unknown>;
  mmProviderProps?: MethodProps;
  /** While something that the save needs is missing. */
  isSaveDisabled?: boolean;
  /** The form is busy until the promise settles. */
  onSubmit: (values: Record<string, any>) => Promise<unknown>;
}

/** Draws the fields that a provider form describes, and checks those that are visible. */
export function ProviderFieldsForm(props: ProviderFieldsFormProps) {
  const { formConfig, formHeader, formFooter, formValues, mmProviderProps, isSaveDisabled, onSubmit } = props;
  const fields = getVisibleFields(formConfig, mmProviderProps?.endpointHiddenFields);
  return (
    <FormContainer
      initialValues={getStartValues(formConfig, formValues)}
      validationSchema={createFieldsSchema(fields)}
      onSubmit={(values) => onSubmit(values)}
    >
      <Form className="provider-form" autoComplete="off">
        <TypedGuard hasMore={Boolean(formValues)} />
        {formHeader}
        <FieldGrid>
          {fields.map(({ component: Field, name, weight, phoneWeight, disabled, required, props: fieldProps }) => (
            <FieldCell key={name} {...{ weight, phoneWeight }}>
              <Field {...{ name, disabled, required }} {...fieldProps} />
            </FieldCell>
          ))}
        </FieldGrid>
        <Divider my={4} />
        {formFooter}
        <div className="text-center">
          <SubmitButton className="save-recipient-btn col-12 col-md-6" disabled={isSaveDisabled}>
            {addRecipientL10n.forms.save}
          </SubmitButton>
        </div>
      </Form>
    </FormContainer>
  );
}
