import { useState } from 'react';
import type { InstitutionRequest } from '@/api/aggregation';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { schema } from '@/ui-kit/validation';
import { aggregationL10n, requestInstitutionL10n as texts } from './aggregationL10n';
import { requestInstitution } from './aggregationServices';
import { SectionTitle } from './SectionTitle';

export const requestInstitutionSchema = () =>
  schema.object({
    name: schema.string().required(texts.validation.name).textFieldPattern({}, texts.validation.name),
    url: schema.string().trim().required(texts.validation.url).url(texts.validation.url),
  });

interface RequestInstitutionFormProps {
  /** What the customer has searched for. */
  institutionName?: string;
  /** Back to the search, with or without a request. */
  onClose(): void;
}

/** Asks the bank to add an institution that can't be found. */
export function RequestInstitutionForm({ institutionName = '', onClose }: RequestInstitutionFormProps) {
  const [validationSchema] = useState(requestInstitutionSchema);
  const isShown = useIsShown();
  const save = async ({ name, url }: InstitutionRequest) => {
    try {
      await requestInstitution({ name: name.trim(), url: url.trim() });
    } catch (failure) {
      notifyError({ message: failure, defaultText: aggregationL10n.error.general });
      return;
    }
    notifySuccess({ message: texts.completed });
    if (isShown()) onClose();
  };
  return (
    <div className="request-institution">
      <SectionTitle title={texts.title} subtitle={texts.subtitle} />
      <FormContainer
        initialValues={{ name: institutionName, url: '' }}
        validationSchema={validationSchema}
        onSubmit={(values) => save(values)}
      >
        <Form>
          <TypedGuard />
          <TextField name="name" label={texts.nameLabel} required />
          <TextField name="url" label={texts.urlLabel} type="url" autoCapitalize="none" placeholder="https://" required />
          <FormActions submitLabel={texts.saveBtn} cancelLabel={texts.cancelBtn} onCancel={onClose} />
        </Form>
      </FormContainer>
    </div>
  );
}
