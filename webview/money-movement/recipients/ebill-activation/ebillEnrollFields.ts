/*
 * Turns the tokens of a biller's enrollment record into form fields, starting values and
 * validation rules, and turns the entered values back into a record. The position of a token is
 * the link between both directions: it gives the form key under which a value is stored and later
 * found again. Format types decide which input is drawn, and the input type together with the
 * format type decides the rule. Tokens that are only displayed have neither a starting value nor a
 * rule, so they go back unchanged.
 */
import type { EBillEnrollment, EBillEnrollmentField } from '@/api/money-movement';
import { EbillFieldType } from '@/api/money-movement-values';
import { isAbsoluteUrl } from '@/core/browser';
import { readAmount, readPhoneNumber } from '@/ui-kit/format';
import { schema } from '@/ui-kit/validation';
import { ebillEnrollL10n } from '../../texts/ebillActivationTexts';

export const FieldInputType = {
  Select: 'select',
  Date: 'date',
  Text: 'text',
  Number: 'number',
  CheckBox: 'checkbox',
  Password: 'password',
  Email: 'email',
  Display: 'display',
  Amount: 'amount',
} as const;
export type FieldInputType = (typeof FieldInputType)[keyof typeof FieldInputType];

/** A field as the form draws it. */
export interface EbillEnrollField extends EBillEnrollmentField {
  inputType: FieldInputType;
  /** Its name in the form: several fields of a biller may be called the same. */
  key: string;
}

type EbillEnrollValue = string | number | boolean | null | undefined;
/**
 * Keyed by the form key of a field, such as token3, and not by the biller's own name for it.
 */
export type EbillEnrollValues = Record<string, EbillEnrollValue>;

/**
 * Number and Date are renamed here so that the globals of the same names are not shadowed in this
 * module.
 */
const { Text, Email, Password, Number: Digits, Amount, Date: Day, Select, CheckBox, Display } = FieldInputType;

/**
 * A format type that is missing here is drawn as Display and gets no form value and no rule, as
 * happens with BILLER_LOGO. A new type that the customer has to fill in therefore needs an entry.
 */
const inputTypes: Partial<Record<string, FieldInputType>> = {
  ALERT: Text,
  HELP_TEXT: Text,
  PREAUTH_TOKEN: Text,
  RESTRICT_TEXT: Text,
  SECURITY_ANSWER: Text,
  INSTRUCTIONAL_TEXT: Text,
  TC_URL: Text,
  TEXT: Text,
  ZIPCODE: Text,
  EMAIL: Email,
  PASSWORD: Password,
  CONFIRM_PASSWORD: Password,
  DIGITS_FIRST_11: Digits,
  DIGITS_12_16: Digits,
  PHONE: Digits,
  FIXED_DECIMAL: Amount,
  DATE: Day,
  BILLING_CYCLE: Select,
  SECURITY_QUESTION: Select,
  CHECKBOX: CheckBox,
};

const CONFIRMATION = 'confirmPassword';
/**
 * Used for reading and for writing back, so the record given to toEbillEnrollment must have its
 * tokens in the same order as the one the fields were made from.
 */
const keyAt = (index: number) => `token${index}`;

const toFormValue = ({ inputType, value }: EbillEnrollField): EbillEnrollValue => {
  if (inputType === CheckBox) return value === 'true';
  // An amount that cannot be read becomes blank, while 0 is kept, because ?? replaces only null
  // and undefined.
  return inputType === Amount && value ? (readAmount(value) ?? '') : value || '';
};

export function toEbillEnrollFields({ tokens }: EBillEnrollment) {
  const fields = tokens.map((token, index): EbillEnrollField => ({
    ...token,
    inputType: inputTypes[token.formatType ?? ''] ?? Display,
    key: keyAt(index),
  }));
  // Leaving out Display fields is what lets toEbillEnrollment tell them apart: a token whose key
  // is not among the values is passed on as it is.
  const initialValues: EbillEnrollValues = Object.fromEntries(
    fields.filter(({ inputType }) => inputType !== Display).map((field) => [field.key, toFormValue(field)]),
  );
  // Only the first password field gets a confirmation; without one the index is -1 and nothing is
  // added.
  const password = fields.findIndex(({ formatType }) => formatType === EbillFieldType.Password);
  if (password >= 0) {
    initialValues[CONFIRMATION] = '';
    // Inserted after the keys were given out, so later fields keep the index of their token. With
    // a password at index 3, the confirmation takes place 4 in the list, yet the token that
    // follows is still token4. The confirmation's own key matches no token, so it is never sent.
    fields.splice(password + 1, 0, {
      formatType: EbillFieldType.ConfirmPassword,
      inputType: Password,
      key: CONFIRMATION,
      label: ebillEnrollL10n.confirmPassword,
      name: '',
      value: '',
      valueRequired: true,
    });
  }
  return { fields, initialValues };
}

/** The record as it was read, with what was entered; what was only shown goes back as it came. */
export const toEbillEnrollment = (record: EBillEnrollment, values: EbillEnrollValues): EBillEnrollment => ({
  ...record,
  tokens: record.tokens.map((token, index) =>
    keyAt(index) in values ? { ...token, value: String(values[keyAt(index)] ?? '') } : token,
  ),
});

const { validation } = ebillEnrollL10n;

/**
 * Says only what a filled-in text must look like; whether it may be missing is decided by
 * ebillEnrollFieldSchema.
 */
function formatSchema({ formatType, label = '', value, availableValues = [] }: EbillEnrollField, passwordKey: string) {
  const text = schema.string();
  switch (formatType) {
    case EbillFieldType.Alert:
    case EbillFieldType.HelpText:
    case EbillFieldType.PreauthToken:
    case EbillFieldType.RestrictText:
    case EbillFieldType.SecurityAnswer:
    case EbillFieldType.Text:
      // What the biller has filled in is right as it stands.
      return text.textFieldPattern({ ignoredValues: [value] });
    case EbillFieldType.BillingCycle:
    case EbillFieldType.SecurityQuestion:
      // The blank choice is let through here, so that an optional question can stay unanswered.
      return text.oneOf(['', ...availableValues], validation.required(label));
    case EbillFieldType.Digits1216:
      // Blank or exactly five digits: "01234" passes and "1234" is refused. The value is handled
      // as text, which keeps a leading zero.
      return text.matches(/^(\d{5})?$/, validation.lastDigitsLength(label));
    case EbillFieldType.DigitsFirst11:
      return text.matches(/^(\d{11})?$/, validation.firstDigitsLength(label));
    case EbillFieldType.Email:
      return text.email(validation.email);
    case EbillFieldType.ConfirmPassword:
      // Compares with the field stored under passwordKey, so the key has to be that of the
      // password field in the same form.
      return text.equalTo(passwordKey, validation.passwordMatch);
    case EbillFieldType.Phone:
      return text.transform(readPhoneNumber).phone(validation.phoneNumber);
    case EbillFieldType.Zipcode:
      return text.zip(validation.zipCode);
    case EbillFieldType.TcUrl:
      return text.url(validation.required(label));
    default:
      return text;
  }
}

export function ebillEnrollFieldSchema(field: EbillEnrollField, passwordKey = '') {
  const { inputType, label = '', valueRequired } = field;
  const required = validation.required(label);
  // A checkbox has to be ticked whether or not the biller marked it as required. When its label is
  // a web address, the message names the customer agreement instead of showing the address.
  if (inputType === CheckBox) {
    const name = isAbsoluteUrl(label) ? ebillEnrollL10n.customerAgreement : label;
    return schema.boolean().oneOf([true], validation.checkBoxSelection(name));
  }
  if (inputType === Amount || inputType === Day) {
    const base = inputType === Amount ? schema.number() : schema.date().dateFieldPattern();
    return valueRequired ? base.required(required) : base;
  }
  const rule = formatSchema(field, passwordKey);
  // Password inputs are required even if the biller does not say so. Other texts that are not
  // required may also be null.
  return valueRequired || inputType === Password ? rule.required(required) : rule.nullable();
}

export function createEbillEnrollSchema(fields: readonly EbillEnrollField[]) {
  // Looked up once over the whole list, because the rule for the confirmation needs the key of a
  // different field.
  const passwordKey = fields.find(({ formatType }) => formatType === EbillFieldType.Password)?.key;
  return schema.object(
    Object.fromEntries(
      fields
        .filter(({ inputType }) => inputType !== Display)
        .map((field) => [field.key, ebillEnrollFieldSchema(field, passwordKey)]),
    ),
  );
}
