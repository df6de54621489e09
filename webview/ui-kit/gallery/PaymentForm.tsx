/*
 * Runs a whole payment form against the bank endpoint and shows what came back. The submit button
 * and the confirm dialog both end in send, which posts the values together with the answer picked
 * at the side. An accepted payment fills the panel of received data, shows a toast and closes the
 * dialog; a refused one shows an error toast and leaves the rest as it was. Field values live in
 * FormContainer, while the chosen answer, the dialog and the received data live in this component.
 */
import { useState } from 'react';
import { Button } from '@/ui-kit/buttons/Button';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { formatCurrency } from '@/ui-kit/format';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { ComboboxField } from '@/ui-kit/forms/ComboboxField';
import { DatePickerField } from '@/ui-kit/forms/DatePickerField';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { RadioGroup } from '@/ui-kit/forms/RadioGroup';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextAreaField } from '@/ui-kit/forms/TextAreaField';
import { TextField } from '@/ui-kit/forms/TextField';
import { ToggleField } from '@/ui-kit/forms/ToggleField';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { schema } from '@/ui-kit/validation';
import { Exhibit } from './Exhibit';
import { accounts, answers, cities, sendToBank } from './galleryData';

/**
 * The keys must match the names of the fields. The casts on amount and date widen the types:
 * without them, Payment would take neither a number nor a date string there.
 */
const initialValues = {
  account: '',
  recipient: '',
  amount: undefined as number | undefined,
  date: null as string | null,
  frequency: 'once',
  city: '',
  memo: '',
  notify: false,
  terms: false,
};
/**
 * Derived from the starting values, so a new field is added in one place.
 */
type Payment = typeof initialValues;

/**
 * The value is what the form stores, and 'once' must stay among them, as the form starts with it.
 */
const frequencies = [
  { id: 'once', label: 'Once', value: 'once' },
  { id: 'monthly', label: 'Every month', value: 'monthly' },
];

/**
 * Account and recipient are the two fields with a rule here. An amount or a date left empty passes
 * the schema.
 */
const createSchema = () =>
  schema.object({
    account: schema.string().required('Choose the account to pay from.'),
    recipient: schema.string().required('Enter who gets the money.'),
  });

/** A payment as a customer would make it, sent to the stand-in bank. */
export function PaymentForm() {
  // Kept outside the form's values, so it is not part of the payment and stays put when the form
  // is reset. sendToBank reads it by its beginning and end: 'slow-refuse' asks for a delay of 2000
  // and a refusal, 'accept' for neither.
  const [answer, setAnswer] = useState('accept');
  // The dialog is drawn inside the form's render function because its text needs the current
  // values. It copes with a form not yet filled in: a missing amount reads as zero, a missing date
  // as 'today', and an empty recipient as 'nobody yet'.
  const [isReviewing, setReviewing] = useState(false);
  // Undefined means that nothing has come back yet. The type is unknown since the answer is merely
  // printed as JSON and no field of it is read.
  const [received, setReceived] = useState<unknown>();
  // createSchema is passed, not called, so React runs it once, on the first render, and keeps the
  // result.
  const [validationSchema] = useState(createSchema);

  // Catches a refusal itself, so the form and the dialog that call it get a promise that settles
  // normally in that case too.
  const send = async (payment: Payment) => {
    try {
      // A rejected call jumps to the catch before setReceived runs, so the panel keeps showing the
      // last accepted payment.
      setReceived(await sendToBank(payment, answer));
      notifySuccess({ message: `Sent to ${payment.recipient}` });
      // Comes after the await, so the dialog stays open while the bank is thinking and after a
      // refusal, ready for another try. For a payment sent with the submit button the flag is
      // already false, and this changes nothing.
      setReviewing(false);
    } catch (error) {
      // A caught value has no certain type in TypeScript, hence the cast.
      notifyError(error as Error);
    }
  };

  return (
    <div className="row">
      <div className="col-12 col-lg-8">
        <Exhibit title="A payment">
          <FormContainer
            initialValues={initialValues}
            validationSchema={validationSchema}
            onSubmit={(payment) => send(payment)}
          >
            {({ values, resetForm }) => (
              <Form aria-label="A payment">
                <SelectField
                  name="account"
                  label="From"
                  placeholder="Choose an account"
                  required
                  options={accounts}
                  optionLabel={({ name, number, balance }) => `${name} (${number}) ${formatCurrency(balance)}`}
                  optionDisabled="closed"
                  fieldValue="id"
                  groupBy="kind"
                />
                <TextField name="recipient" label="To" required maxLength={40} helperText="A person or a company" />
                <div className="row">
                  <div className="col-12 col-md-6">
                    <MoneyField name="amount" label="Amount" placeholder="$0.00" />
                  </div>
                  <div className="col-12 col-md-6">
                    <DatePickerField name="date" label="Send on" />
                  </div>
                </div>
                <RadioGroupField name="frequency" label="How often" items={frequencies} inline />
                <ComboboxField name="city" label="City" placeholder="Type to search" options={cities} />
                <TextAreaField name="memo" label="Memo" maxLength={140} />
                <ToggleField name="notify" label="Tell me when it arrives" />
                <CheckboxField name="terms" label="Remember this recipient" />
                <div className="d-flex flex-wrap mt-4" style={{ gap: '0.75rem' }}>
                  <SubmitButton>Send</SubmitButton>
                  <Button outlined color="callToAction" onClick={() => setReviewing(true)}>
                    Review first
                  </Button>
                  <Button text onClick={() => resetForm()}>
                    Start over
                  </Button>
                </div>
                <ConfirmModal
                  isOpen={isReviewing}
                  onClose={() => setReviewing(false)}
                  title={`Send to ${values.recipient || 'nobody yet'}?`}
                  text={`${formatCurrency(values.amount ?? 0)} leaves your account ${values.date ? `on ${values.date}` : 'today'}.`}
                  confirmText="Confirm"
                  onConfirm={() => send(values)}
                  cancelText="Not yet"
                />
              </Form>
            )}
          </FormContainer>
        </Exhibit>
      </div>
      <div className="col-12 col-lg-4">
        <Exhibit title="How the bank answers">
          <RadioGroup name="answer" items={answers} selected={answer} onChange={setAnswer} />
        </Exhibit>
        <Exhibit title="What the bank received">
          <pre data-testid="received" style={{ margin: 0, whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>
            {received === undefined ? 'Nothing yet.' : JSON.stringify(received, null, 2)}
          </pre>
        </Exhibit>
      </div>
    </div>
  );
}
