import type { PostalAddress } from '@/api/money-movement';
import { isValidRoutingNumber, readPhoneNumber, readZipCode } from '@/ui-kit/format';
import { ACH_ACCOUNT_NUMBER, accountNumberPattern, schema } from '@/ui-kit/validation';
import { recipientFieldTexts } from '../../texts/recipientFieldTexts';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import { recipientGroupsL10n } from '../../texts/recipientGroupTexts';
import { getClearNumber } from '../accountNumbers';
import { callsForFlip, getChangeProviderModalTexts, type FlipProps } from '../routingNumberRules';
import type { Rule } from './fieldConfig';

const texts = addRecipientL10n.forms.validate;

/** What the bank holds passes as it is: it may come from a branch, or from another app. */
export const orHeld = (held: unknown, rule: Rule): Rule =>
  schema.lazy((value) => (value && value === held ? schema.mixed() : (rule as ReturnType<typeof schema.mixed>)));

export const nameRule = () =>
  schema.string().required(texts.name.required).min(2, texts.name.range).max(32, texts.name.range).textFieldPattern({ allowSlash: true });

export const nicknameRule = () => schema.string().max(30, texts.nickname.range).textFieldPattern({ allowSlash: true });

export const einSchema = () =>
  schema.string().max(15, texts.ein.range).matches(/^[0-9A-Za-z\- ]+$/, { message: texts.ein.pattern, excludeEmptyString: true });

export const requiredTextSchema = (message: string) => schema.string().required(message).textFieldPattern();

export const newGroupNameRule = () => {
  const { range } = recipientGroupsL10n.edit.validateName;
  // An empty name is not too short but missing, where one is asked for.
  return schema.string().trim().matches(/^.{2,128}$/, { message: range, excludeEmptyString: true });
};

interface AccountNumberMessages {
  required?: string;
  pattern: string;
  range: string;
}

const accountNumberMessages: AccountNumberMessages = texts.accountNumber;

/** Looks at what was typed, not at the stars that stand for it. Without a message for it, the number may be missing. */
export function accountNumberRule(fieldName: string, messages = accountNumberMessages, maxLength = Infinity) {
  return schema.string().test('accountNumber', function () {
    const typed = getClearNumber(this.parent as Record<string, unknown>, fieldName);
    const problem = !typed
      ? messages.required
      : !accountNumberPattern.test(typed)
        ? messages.pattern
        : typed.length > maxLength
          ? messages.range
          : undefined;
    return problem === undefined || this.createError({ message: problem });
  });
}

export const achAccountNumberRule = (fieldName = 'accountNumber') =>
  accountNumberRule(fieldName, accountNumberMessages, ACH_ACCOUNT_NUMBER);

interface RoutingNumberOptions {
  /** Whether a bank has the number, as far as that was looked up. */
  isKnown?: boolean;
  /** The field that the bank's name has to stand in, once it was found. */
  fiNameField?: string;
  /** The bank holds this one without a name: it need not wait for one. */
  savedNumber?: string;
  /** Whoever turns out to bank here, or elsewhere, needs the other form. */
  flipProps?: FlipProps;
  isOptional?: boolean;
  messages?: { range: string; format: string };
}

export function routingNumberRule(options: RoutingNumberOptions = {}) {
  const { isKnown, fiNameField, savedNumber, flipProps, isOptional, messages = texts.routingNumber } = options;
  const text = schema.string();
  return (isOptional ? text : text.required(texts.routingNumber.required))
    .test('length', messages.range, (number) => !number || number.length === 9)
    .routingNumber(messages.format, isKnown, isOptional)
    .test('bank', recipientFieldTexts.bankIsPending, function (number) {
      const { [fiNameField ?? '']: fiName } = this.parent as Record<string, unknown>;
      const isFound = !fiNameField || Boolean(fiName) || isKnown !== undefined;
      return isFound || number === savedNumber || !isValidRoutingNumber(number ?? '');
    })
    .test('flip', flipProps ? getChangeProviderModalTexts(flipProps).title : '', (number) => !flipProps || !callsForFlip(number ?? '', flipProps));
}

export const addressRules = (states: readonly { abbreviation: string }[]) => ({
  line1: requiredTextSchema(texts.address.line1.required),
  line2: schema.string().textFieldPattern(),
  city: requiredTextSchema(texts.address.city.required),
  state: schema
    .string()
    .required(texts.address.state.required)
    .oneOf(states.map(({ abbreviation }) => abbreviation), texts.address.state.valid),
  postalCode: schema.string().transform(readZipCode).required(texts.address.zip.required).zip(texts.address.zip.range),
});

export const phoneRule = () =>
  schema.string().transform(readPhoneNumber).required(texts.phone.required).phone(texts.phone.range);

export type AddressPart = keyof ReturnType<typeof addressRules> & keyof PostalAddress;
