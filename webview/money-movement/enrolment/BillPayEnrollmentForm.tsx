/*
 * Asks for the account to pay from and for whatever personal data the profile lacks, beside the
 * contact data it already holds. The profile drives both the validation rules and the fields
 * shown, and these two must agree. Submitting waits for the disclosure to load; the values then go
 * to the caller's onSubmit, which does the enrolling.
 */
import dayjs from 'dayjs';
import { useMemo, useState } from 'react';
import type { ServerRecipient } from '@/api/money-movement';
import { DisclosureService, DisclosureView } from '@/consent/public';
import type { Profile } from '@/core/session';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { accountOptionLabel } from '@/ui-kit/format';
import { DatePickerField } from '@/ui-kit/forms/DatePickerField';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Text } from '@/ui-kit/text/Text';
import { schema } from '@/ui-kit/validation';
import { EnrollmentType, getContact } from './enrollmentRules';
import { billPayEnrollL10n as texts } from './enrollmentTexts';
import { EnrollmentUserInfo } from './EnrollmentUserInfo';

/**
 * Applied to the entry as typed: eight characters are refused with the range text, none at all
 * with the required text.
 */
const TAX_ID_LENGTH = 9;

/** What the bank knows already is not asked for. */
const createRules = ({ dateOfBirth, taxIdExists }: Profile) =>
  schema.object({
    preferredEndpointId: schema.string().required(texts.accountRequired),
    ...(!dateOfBirth && {
      dateOfBirth: schema.date().dateFieldPattern(texts.birthDayRequired).required(texts.birthDayRequired),
    }),
    ...(!taxIdExists && { taxId: schema.string().required(texts.ssnRequired).length(TAX_ID_LENGTH, texts.ssnRange) }),
  });

interface BillPayEnrollmentFormProps {
  /**
   * An empty list replaces the whole form with a text, since the required account could not be
   * chosen.
   */
  accounts: readonly ServerRecipient[];
  profile: Profile;
  onSubmit(values: object): Promise<void>;
}

/** Nobody joins under terms that couldn't be read. */
export function BillPayEnrollmentForm({ accounts, profile, onSubmit }: BillPayEnrollmentFormProps) {
  // Kept until the profile changes, so that the form gets the same schema object on each render.
  // Both hooks stand above the early return because React needs them called in the same order
  // every time.
  const rules = useMemo(() => createRules(profile), [profile]);
  // Turned on by the disclosure's onSuccess and not turned off again here. Until then the submit
  // button stays disabled, however complete the fields are.
  const [hasTerms, setHasTerms] = useState(false);
  // A missing birth date becomes '', which serves as the initial value and as the test for showing
  // the field. createRules tests the same profile value in the same way; were the two to differ, a
  // required rule could block the form without a field to fill in.
  const { dateOfBirth = '', taxIdExists } = profile;
  if (accounts.length === 0) {
    return (
      <Text tag="p" size="lg" className="no-accounts">
        {texts.noAccounts}
      </Text>
    );
  }
  // The account starts as '', so even a customer with a single account has to pick it. The contact
  // data from getContact enters the values without a field here; EnrollmentUserInfo only displays
  // it.
  return (
    <FormContainer
      initialValues={{ dateOfBirth, ...getContact(profile), preferredEndpointId: '', taxId: '' }}
      validationSchema={rules}
      onSubmit={(values) => onSubmit(values)}
    >
      <Form className="bill-pay-enrollment-form" autoComplete="off">
        <TypedGuard />
        <div className="row">
          <div className="col-12 col-md-6">
            <SelectField<ServerRecipient>
              name="preferredEndpointId"
              label={texts.accountsLabel}
              placeholder={texts.placeholder}
              options={accounts}
              optionLabel={accountOptionLabel}
              fieldValue="id"
              required
            />
            {!dateOfBirth && (
              <DatePickerField
                name="dateOfBirth"
                label={texts.birthDayLabel}
                startDate={dayjs().subtract(100, 'year')}
                endDate={dayjs()}
                required
              />
            )}
            {!taxIdExists && (
              // Nobody who looks over the shoulder may read it, and the browser may not remember it.
              <TextField
                name="taxId"
                type="password"
                autoComplete="new-password"
                inputMode="numeric"
                label={texts.ssnLabel}
                placeholder={texts.ssnPlaceholder}
                required
              />
            )}
          </div>
          <div className="col-12 col-md-6">
            <EnrollmentUserInfo profile={profile} type={EnrollmentType.BillPay} />
          </div>
        </div>
        <DisclosureView service={DisclosureService.BILLPAY_ENROLLMENT} onSuccess={() => setHasTerms(true)} />
        <SubmitButton block color="callToAction" className="mt-4" disabled={!hasTerms}>
          {texts.saveBtn}
        </SubmitButton>
      </Form>
    </FormContainer>
  );
}
