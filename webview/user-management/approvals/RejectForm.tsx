/*
 * Asks for the reason of a rejection and hands it to `onReject` once it passes validation. The
 * dialog around it, `RejectConfirmModal`, loads this form on demand through its default export and
 * does the sending.
 */
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { ModalFormActions } from '@/ui-kit/overlays/ModalFormActions';
import { schema } from '@/ui-kit/validation';
import type { RejectConfirmation } from './confirmations';

interface RejectFormProps extends Pick<RejectConfirmation, 'reasonLabelText' | 'reasonRequiredText' | 'confirmText' | 'cancelText'> {
  onReject(reason: string): Promise<void>;
  onCancel(): void;
}

export default function RejectForm({ reasonLabelText, reasonRequiredText, confirmText, cancelText, onReject, onCancel }: RejectFormProps) {
  // The reason is trimmed in the rule and again on submit: blanks alone don't count as a reason,
  // and '  wrong amount ' goes out as 'wrong amount'.
  return (
    <FormContainer
      initialValues={{ reason: '' }}
      validationSchema={schema.object({ reason: schema.string().trim().required(reasonRequiredText) })}
      onSubmit={({ reason }) => onReject(reason.trim())}
    >
      <Form>
        <TypedGuard />
        <TextField name="reason" label={reasonLabelText} required />
        <ModalFormActions confirmText={confirmText} cancelText={cancelText} onCancel={onCancel} />
      </Form>
    </FormContainer>
  );
}
