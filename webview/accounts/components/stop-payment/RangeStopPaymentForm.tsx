/*
 * Form for stopping a run of checks on one account. It hands the shared StopPaymentForm two number
 * fields, their schema and the range's texts. That form asks for confirmation, calls send, and
 * passes the outcome to successText or errorText. The payee is optional here.
 */
import { NumberField } from '@/ui-kit/forms/NumberField';
import type { AccountId } from '../../state/accountRequests';
import { submitStopPaymentRange } from '../../state/stopPaymentRequests';
import { StopPaymentForm, type StopPaymentValues } from './StopPaymentForm';
import { createRangeSchema } from './stopPaymentSchemas';
import { stopPaymentL10n as texts } from './stopPaymentTexts';

interface RangeValues extends StopPaymentValues {
  checkNumberFrom: string;
  checkNumberTo: string;
}

/**
 * Picks just the two numbers, so that spreading the result into the request or a text brings no
 * other form value along.
 */
const describe = ({ checkNumberFrom, checkNumberTo }: RangeValues) => ({ checkNumberFrom, checkNumberTo });

/**
 * The subject compares numbers, not typed text: '0009' to '10' is the same order as '9' to '10'.
 * With keepsConfirmation a refusal leaves the confirmation open, while an unclear outcome still
 * closes it.
 */
export function RangeStopPaymentForm({ accountId, onBack }: { accountId: AccountId; onBack(): void }) {
  const { rangeSuccessText, rangeErrorText } = texts.notifications;
  return (
    <StopPaymentForm<RangeValues>
      initialValues={{ checkNumberFrom: '', checkNumberTo: '' }}
      createSchema={createRangeSchema}
      isPayeeRequired={false}
      send={(values, options) =>
        submitStopPaymentRange(accountId, { ...describe(values), payee: values.payee, reason: values.reason }, options)
      }
      subject={({ checkNumberFrom, checkNumberTo }) => `stop ${accountId} ${Number(checkNumberFrom)} ${Number(checkNumberTo)}`}
      successText={(values, answer) => rangeSuccessText({ ...describe(values), ...answer })}
      errorText={(values, statusText) => rangeErrorText({ ...describe(values), statusText })}
      keepsConfirmation
      onDone={onBack}
    >
      <div className="col-12 col-md-6">
        <NumberField name="checkNumberFrom" label={texts.checkStartLabel} maxLength={11} required />
      </div>
      <div className="col-12 col-md-6">
        <NumberField name="checkNumberTo" label={texts.checkEndLabel} maxLength={11} required />
      </div>
    </StopPaymentForm>
  );
}
