import { useState, type ReactNode } from 'react';
import type { StopPaymentAnswer } from '@/api/stop-payments';
import { DisclosureService, DisclosureView } from '@/consent/public';
import { ActionType } from '@/core/actions';
import { dispatch } from '@/core/global';
import { removeGuards } from '@/core/navigation';
import { sendOrder, useOrder } from '@/core/orders';
import type { RequestOptions } from '@/core/rest';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { getErrorMessages } from '@/ui-kit/format';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess, notifyWarning } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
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
  send(values: Values, options: RequestOptions): Promise<StopPaymentAnswer>;
  /** Names the account and the checks: the same once more is the same order, whatever else was typed. */
  subject(values: Values): string;
  successText(values: Values, answer: Record<string, unknown>): string;
  errorText(values: Values, statusText: string): string;
  /** After a refusal the customer can confirm again at once. */
  keepsConfirmation?: boolean;
  onDone(): void;
}

export function StopPaymentForm<Values extends StopPaymentValues>(props: StopPaymentFormProps<Values>) {
  const { createSchema, isPayeeRequired, children, send, subject, successText, errorText, keepsConfirmation, onDone } = props;
  const reasons = stopPaymentReasons();
  const [initialValues] = useState(() => ({ ...props.initialValues, payee: '', reason: reasons[0] }) as Values);
  const [validationSchema] = useState(createSchema);
  /** What the confirmation asks about. */
  const [submitted, setSubmitted] = useState<Values>();
  const order = useOrder(submitted, submitted);
  const [isConfirming, setConfirming] = useState(false);
  const isShown = useIsShown();
  const { title, refusedTitle, defaultErrorStatusText, noAnswer } = texts.notifications;

  /** Each way it may end is told in full: the customer may have gone elsewhere, where nothing else says what it is about. */
  const confirm = async () => {
    const values = order.draft!;
    const conditions = { place: texts.place, subject: subject(values) };
    const outcome = await sendOrder(order, (_values, options) => send(values, options), conditions);
    if (outcome.end === 'done' || outcome.end === 'unknown') {
      // A company's order may wait for approval.
      dispatch({ type: ActionType.UPDATE_APPROVALS_COUNT });
    }
    if (outcome.end === 'done') {
      const { confirmationNumber: number = '', statusText = '', approvalRequired } = outcome.value;
      notifySuccess({ title, message: successText(values, { number, statusText, approvalRequired }) });
      if (!isShown()) return;
      // Whoever had closed the confirmation is in the form again, where nothing is unsaved any more.
      dispatch(removeGuards());
      onDone();
    } else if (outcome.end === 'refused') {
      if (!keepsConfirmation) setConfirming(false);
      const statusText = getErrorMessages(outcome.reason, defaultErrorStatusText).join(' ');
      notifyError({ title: outcome.isHeldBack ? title : refusedTitle, message: errorText(values, statusText) });
    } else if (outcome.end === 'unknown') {
      // The order may stand already, and a second one costs another fee.
      setConfirming(false);
      notifyWarning({ title, message: errorText(values, noAnswer), timeout: false });
    }
  };

  return (
    <>
      <FormContainer<Values>
        initialValues={initialValues}
        validationSchema={validationSchema}
        onSubmit={(values) => {
          // Asked again, it is another order, also with the same values.
          setSubmitted({ ...values });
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
              {texts.orderBtn}
            </SubmitButton>
          </Form>
        )}
      </FormContainer>
      <ConfirmModal
        isOpen={isConfirming}
        onClose={() => setConfirming(false)}
        title={texts.confirmation.title}
        text={texts.confirmation.text}
        confirmText={texts.orderBtn}
        onConfirm={confirm}
        cancelText={texts.backBtn}
      />
    </>
  );
}
