/*
 * Form for stopping one check on an account. It gives the shared StopPaymentForm an amount and a
 * check number field, a schema and the texts for a single check. That form adds payee and reason,
 * asks for confirmation and then calls send. Unlike the range form, it demands a payee and closes
 * the confirmation after a refusal.
 */
import { formatCurrency } from '@/ui-kit/format';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { NumberField } from '@/ui-kit/forms/NumberField';
import type { AccountId } from '../../state/accountRequests';
import { submitStopPayment } from '../../state/stopPaymentRequests';
import { StopPaymentForm, type StopPaymentValues } from './StopPaymentForm';
import { createSingleSchema } from './stopPaymentSchemas';
import { stopPaymentL10n as texts } from './stopPaymentTexts';

interface SingleValues extends StopPaymentValues {
  amount?: number;
  checkNumber: string;
}

/**
 * For the messages only: the amount is formatted as currency here, whereas send passes it on as a
 * number.
 */
const describe = ({ checkNumber, payee, amount }: SingleValues) => ({ checkNumber, payee, amount: formatCurrency(amount) });

/**
 * The subject leaves out amount and payee, so check '1043' with a corrected amount still counts as
 * the same order, and so does '01043'.
 */
export function SingleStopPaymentForm({ accountId, onBack }: { accountId: AccountId; onBack(): void }) {
  const { singleSuccessText, singleErrorText } = texts.notifications;
  return (
    <StopPaymentForm<SingleValues>
      initialValues={{ amount: undefined, checkNumber: '' }}
      createSchema={createSingleSchema}
      isPayeeRequired
      send={({ amount, checkNumber, payee, reason }, options) =>
        submitStopPayment(accountId, { amount: Number(amount ?? 0), checkNumber, payee, reason }, options)
      }
      subject={({ checkNumber }) => `stop ${accountId} ${Number(checkNumber)}`}
      successText={(values, answer) => singleSuccessText({ ...describe(values), ...answer })}
      errorText={(values, statusText) => singleErrorText({ ...describe(values), statusText })}
      onDone={onBack}
    >
      <div className="col-12 col-md-6">
        <MoneyField name="amount" label={texts.amountLabel} placeholder="$0.00" required />
      </div>
      <div className="col-12 col-md-6">
        <NumberField name="checkNumber" label={texts.checkLabel} maxLength={11} required />
      </div>
    </StopPaymentForm>
  );
}
