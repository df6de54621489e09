import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TextField } from '@/ui-kit/forms/TextField';
import { ModalFormActions } from '@/ui-kit/overlays/ModalFormActions';
import { schema } from '@/ui-kit/validation';
import { Modal } from '@/ui-kit/widgets/Modal';
import type { RejectConfirmation } from './confirmations';
import { settleDecision } from './settleDecision';

export interface RejectConfirmModalProps extends RejectConfirmation {
  isOpen: boolean;
  /** Called when it was carried out, or may have been. */
  onRejectSuccess(): unknown;
  onClose(): void;
  onCancel?(): void;
}

/** Asks why; whoever submitted it reads the reason. */
export function RejectConfirmModal({
  isOpen,
  title,
  reasonLabelText,
  reasonRequiredText,
  successText,
  confirmText,
  cancelText,
  onRejectConfirm,
  onRejectSuccess,
  onClose,
  onCancel = onClose,
}: RejectConfirmModalProps) {
  return (
    <Modal isOpen={isOpen} title={title} className="reject-confirm" onClose={onClose}>
      <FormContainer
        initialValues={{ reason: '' }}
        validationSchema={schema.object({ reason: schema.string().trim().required(reasonRequiredText) })}
        onSubmit={({ reason }) =>
          settleDecision({
            send: () => onRejectConfirm(reason.trim()),
            successText,
            close: onClose,
            onDecided: onRejectSuccess,
          })
        }
      >
        <Form>
          <TextField name="reason" label={reasonLabelText} required />
          <ModalFormActions confirmText={confirmText} cancelText={cancelText} onCancel={onCancel} />
        </Form>
      </FormContainer>
    </Modal>
  );
}
