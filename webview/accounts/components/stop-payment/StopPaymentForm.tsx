import { useState, type ReactNode } from 'react';
import type { StopPaymentAnswer } from '@/api/stop-payments';
import { TypedGuard } from '@/core/navigation/TypedGuard';
import { mayHaveActed } from '@/core/rest';
import { DisclosureService, DisclosureView } from '@/profile/public';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { getErrorMessages } from '@/ui-kit/format';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { accountCommonTexts } from '../../accountTexts';
import { stopPaymentL10n as texts, stopPaymentReasons } from './stopPaymentTexts';

export interface StopPaymentValues {
  payee: string;
  reason: string;
}

interface StopPaymentFormProps<Values extends StopPaymentValues> {
  initialValues: Omit<Values, keyof StopPaymentValues>;
  createSchema(): object;
  isPayeeRequired: boolean;
  /** Which checks, above the payee and the reason. */
  children: ReactNode;
  send(values: Values): Promise<StopPaymentAnswer>;
  successText(values: Values, answer: Record<string, unknown>): string;
  errorText(values: Values, statusText: string): string;
  /** After a refusal the customer can confirm again at once. */
  keepsConfirmation?: boolean;
  onDone(): void;
}

/** The bank's own words; without any, the order may stand already, and a second one costs another fee. */
function readStatus(error: unknown): string {
  const { defaultErrorStatusText } = texts.notifications;
  return mayHaveActed(error) ? defaultErrorStatusText : getErrorMessages(error, defaultErrorStatusText).join(' ');
}

export function StopPaymentForm<Values extends StopPaymentValues>(props: StopPaymentFormProps<Values>) {
  const { createSchema, isPayeeRequired, children, send, successText, errorText, keepsConfirmation, onDone } = props;
  const reasons = stopPaymentReasons();
  const [initialValues] = useState(() => ({ ...props.initialValues, payee: '', reason: reasons[0] }) as Values);
  const [validationSchema] = useState(createSchema);
  /** What the confirmation asks about. */
  const [order, setOrder] = useState<Values>();
  const [isConfirming, setConfirming] = useState(false);
  const { title } = texts.notifications;

  const confirm = async () => {
    try {
      const { confirmationNumber: number = '', statusText = '', approvalRequired } = await send(order!);
      notifySuccess({ title, message: successText(order!, { number, statusText, approvalRequired }) });
    } catch (error) {
      if (!keepsConfirmation || mayHaveActed(error)) setConfirming(false);
      notifyError({ title, message: errorText(order!, readStatus(error)) });
      return;
    }
    onDone();
  };

  return (
    <>
      <FormContainer<Values>
        initialValues={initialValues}
        validationSchema={validationSchema}
        onSubmit={(values) => {
          setOrder(values);
          setConfirming(true);
        }}
      >
        {({ errors, touched }) => (
          <Form>
            {!isConfirming && <TypedGuard />}
            <div className="row">
              {children}
              <div className="col-12 col-md-6">
                <TextField name="payee" label={texts.payeeLabel} maxLength={255} required={isPayeeRequired} />
              </div>
              <div className="col-12 col-md-6">
                <SelectField name="reason" label={texts.reasonLabel} options={reasons} />
              </div>
            </div>
            <DisclosureView service={DisclosureService.StopPayment} className="my-3" />
            {/* A field that nobody has been to shows its message only after a press. */}
            <SubmitButton block disabled={Object.keys(errors).some((name) => name in touched)}>
              {accountCommonTexts.saveBtn()}
            </SubmitButton>
          </Form>
        )}
      </FormContainer>
      <ConfirmModal
        isOpen={isConfirming}
        onClose={() => setConfirming(false)}
        title={texts.confirmation.title}
        text={texts.confirmation.text}
        confirmText={accountCommonTexts.confirmBtn()}
        onConfirm={confirm}
        cancelText={accountCommonTexts.cancelBtn()}
      />
    </>
  );
}
