/*
 * Asks for the name of a new template and hands it, trimmed, to `onSave`; saving, reporting and
 * closing the dialog are left to the caller.
 */
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TextField } from '@/ui-kit/forms/TextField';
import { ModalFormActions } from '@/ui-kit/overlays/ModalFormActions';
import { schema } from '@/ui-kit/validation';
import { worksheetTemplateL10n } from '../../texts/worksheetTemplateTexts';

const texts = worksheetTemplateL10n.saveAs;
/**
 * Trimming comes before the check for presence, so a name of nothing but spaces is refused as
 * missing.
 */
const rules = schema.object({ name: schema.string().trim().required(texts.nameRequired).textFieldPattern() });

interface TemplateNameFormProps {
  onSave(name: string): Promise<unknown>;
  onCancel(): void;
}

export const TemplateNameForm = ({ onSave, onCancel }: TemplateNameFormProps) => (
  <FormContainer initialValues={{ name: '' }} validationSchema={rules} onSubmit={({ name }) => onSave(name.trim())}>
    <Form>
      <TextField required name="name" label={texts.label} maxLength={32} />
      <ModalFormActions confirmText={texts.saveBtn} cancelText={texts.cancelBtn} onCancel={onCancel} />
    </Form>
  </FormContainer>
);
