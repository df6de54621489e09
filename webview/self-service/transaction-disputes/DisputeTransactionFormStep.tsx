/*
 * Asks for the date, the amount and the name of a transaction that isn't in the list, and hands
 * them on as the dispute's transaction. The wizard puts this step first only when it starts
 * without a transaction. What it hands on has no id, and by that submitTransactionDispute later
 * picks the request for unlisted transactions and hasTyped knows that the customer typed it.
 */
import dayjs from 'dayjs';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import type { WizardStepProps } from '@/ui-kit/flows/wizardStep';
import { DatePickerField } from '@/ui-kit/forms/DatePickerField';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { accountLabel, formatCurrency } from '@/ui-kit/format';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { schema } from '@/ui-kit/validation';
import { DisputeHeader } from './DisputeHeader';
import { hasTyped, type DisputeData } from './disputeRequests';
import { disputeTexts } from './disputeTexts';
import { getBankToday } from '@/core/session';

const texts = disputeTexts.form;
/**
 * Both limits are themselves valid amounts: 0.01 passes, 0 doesn't.
 */
const LEAST = 0.01;
const MOST = 999_999_999.99;

/**
 * Handed to the form as a function, so the texts and the formatted limits are read when the form
 * asks for the schema and not when the module loads.
 */
function disputeTransactionFormSchema() {
  const { date, amount, amountRange, description } = texts.validation;
  // One message names both limits, so it serves an amount that is too small as well as one that is
  // too large.
  const range = amountRange({ minAmount: formatCurrency(LEAST), maxAmount: formatCurrency(MOST) });
  // An emptied date may be null; nullable lets required answer it with its own message instead of
  // a type error. The name is trimmed before the check, so three spaces count as missing, and
  // onSubmit trims it again for what is handed on. The span of two years up to the bank's today is
  // set at the date picker, not here.
  return schema.object({
    date: schema.string().nullable().required(date),
    amount: schema.number().typeError(amount).required(amount).min(LEAST, range).max(MOST, range),
    name: schema.string().trim().required(description),
  });
}

/** Describes a transaction that the customer can't find in the list. */
export function DisputeTransactionFormStep({ data, next }: WizardStepProps<DisputeData>) {
  // On a return to this step the transaction handed on before fills the fields again; on the first
  // visit they start empty, with the amount undefined rather than 0.
  const { date = '', amount, name = '' } = data.transaction ?? {};
  return (
    <Card>
      <DisputeHeader title={texts.title} />
      <FormContainer
        initialValues={{ date, amount, name }}
        validationSchema={disputeTransactionFormSchema}
        onSubmit={(values) => next({ ...data, transaction: { ...values, name: values.name.trim(), type: '' } })}
      >
        <Form className="transaction-dispute-form">
          <TypedGuard hasMore={hasTyped(data)} />
          <Text as="p">{texts.formLabel}</Text>
          <AttributeValue multiline name={texts.accountLabel} value={accountLabel(data.account)} />
          <div className="row">
            <div className="col-12 col-md-6">
              <DatePickerField
                name="date"
                required
                label={texts.dateLabel}
                placeholder={texts.datePlaceholder}
                startDate={dayjs(getBankToday()).subtract(2, 'year')}
                endDate={getBankToday()}
                clearInvalidInputOnBlur
              />
            </div>
            <div className="col-12 col-md-6">
              <MoneyField name="amount" required label={texts.amountLabel} placeholder={texts.amountPlaceholder} />
            </div>
          </div>
          <TextField name="name" required label={texts.nameLabel} placeholder={texts.namePlaceholder} maxLength={50} />
          <Divider my={3} />
          <ButtonRow>
            <SubmitButton className="dispute-form-btn">{texts.btn}</SubmitButton>
          </ButtonRow>
        </Form>
      </FormContainer>
    </Card>
  );
}
