import type { AnyObjectSchema, DateSchema, ObjectShape, StringSchema } from 'yup';
import { translate } from '@/core/l10n';
import { isValidRoutingNumber } from '@/ui-kit/format';
import { addressShape, emptyAddressForNull, getAddressMessages } from './addressShape';
import { checkCredential, CREDENTIALS } from './checkCredential';
import { matches } from './compilePattern';
import { accountNumberPattern, phonePattern, zipPattern } from './patterns';
import type { SchemaLibrary } from './SchemaLibrary';
import { isPlausibleTaxId } from './isPlausibleTaxId';
import { getTextFieldPattern } from './textFieldRule';

export interface TextFieldOptions {
  customPattern?: RegExp;
  ignoredValues?: unknown[];
  allowSlash?: boolean;
}

type Text = string | null | undefined;
type AnyString = StringSchema<any, any, any, any>;
type EmailRule = (this: AnyString, ...args: unknown[]) => AnyString;

const trim = (value: unknown) => (typeof value === 'string' ? value.trim() : value);

const hasValue = (value: unknown) => value !== undefined && value !== null && value !== '';

/** Server records hold null for what is not filled in; only `required` objects to that. */
function allowNull<T extends AnyString | DateSchema<any, any, any, any>>(field: T): T {
  return field.spec.optional ? (field.nullable() as T) : field;
}

/** The library's own e-mail rule by prototype, kept when ours takes its place. */
const emailRules = new WeakMap<object, EmailRule>();

function patternRule(name: string, test: (value: string) => boolean) {
  return function (this: AnyString, message?: string) {
    return allowNull(this).test(name, message as string, (value: Text) => !value || test(value));
  };
}

function credentialRule(name: string, kind: (typeof CREDENTIALS)[keyof typeof CREDENTIALS]) {
  return function (this: AnyString, options?: Parameters<typeof checkCredential>[2], message?: string) {
    return allowNull(this).test(name, function (value: Text) {
      const problem = checkCredential(kind, value, options, message);
      return problem === undefined || this.createError({ message: problem });
    });
  };
}

function comparisonRule(library: SchemaLibrary, name: string, expected: boolean, defaultMessage: string) {
  return function (this: AnyString, field: string, message?: string, options?: { caseInsensitive?: boolean }) {
    return allowNull(this).test({
      name,
      message: message || defaultMessage,
      params: { reference: field },
      test(value: Text) {
        const other = this.resolve(library.ref<Text>(field));
        const isEqual =
          options?.caseInsensitive && value && other
            ? value.toLowerCase() === String(other).toLowerCase()
            : value === other;
        return isEqual === expected;
      },
    });
  };
}

function textFieldPattern(this: AnyString, options: TextFieldOptions = {}, message?: string) {
  const { customPattern, ignoredValues = [], allowSlash = false } = options;
  const ignored = ignoredValues.map(trim);
  const pattern = customPattern ?? getTextFieldPattern(allowSlash);
  const text = message || translate(allowSlash ? 'pattern.text-field.allow-slash' : 'pattern.text-field');
  return allowNull(this)
    .transform(trim)
    .test('textFieldPattern', text, (value: Text) => ignored.includes(value) || !value || matches(value, pattern));
}

function conditionallyRequireField(this: AnyString, message: string, _ownName: string, otherNames: string[]) {
  return allowNull(this).test('conditionallyRequireField', message, function (value: Text) {
    const siblings = (this.parent ?? {}) as Record<string, unknown>;
    return hasValue(value) || !otherNames.some((name) => hasValue(siblings[name]));
  });
}

function routingNumber(this: AnyString, message?: string, condition: boolean | null = true, optional = false) {
  return allowNull(this).test('routingNumber', message as string, (value: Text) => {
    if (!value) return optional;
    return isValidRoutingNumber(value) && condition !== false;
  });
}

/** Adds the application's named rules to a schema library; calling it again changes nothing. */
export function registerValidators(library: SchemaLibrary): void {
  const { addMethod, string, date, object } = library;
  const prototype = string.prototype as object as { email: EmailRule };
  if (!emailRules.has(prototype)) emailRules.set(prototype, prototype.email);
  const ownEmailRule = emailRules.get(prototype)!;

  const stringRules = {
    email(this: AnyString, ...args: unknown[]) {
      return ownEmailRule.apply(allowNull(this).transform(trim), args);
    },
    phone: patternRule('phone', (value) => phonePattern.test(value)),
    zip: patternRule('zip', (value) => zipPattern.test(value)),
    accountNumber: patternRule('accountNumber', (value) => accountNumberPattern.test(value)),
    taxIdNumber: patternRule('taxIdNumber', isPlausibleTaxId),
    textFieldPattern,
    securityQuestionAnswer: credentialRule('securityQuestionAnswer', CREDENTIALS.securityAnswer),
    usernamePattern: credentialRule('usernamePattern', CREDENTIALS.username),
    passwordPattern: credentialRule('passwordPattern', CREDENTIALS.password),
    equalTo: comparisonRule(library, 'equalTo', true, '${path} must be the same as ${reference}'),
    notEqualTo: comparisonRule(library, 'notEqualTo', false, '${path} must be different than ${reference}'),
    conditionallyRequireField,
    routingNumber,
    exists(this: AnyString, field: string, message?: string, enabled = true) {
      return allowNull(this).test({
        name: 'exists',
        message: message || '${reference} must exist',
        params: { reference: field },
        test() {
          return !enabled || this.resolve(library.ref(field)) !== undefined;
        },
      });
    },
  };
  for (const [name, rule] of Object.entries(stringRules)) {
    addMethod(string, name, rule as (this: StringSchema, ...args: any[]) => StringSchema);
  }
  addMethod(date, 'dateFieldPattern', function (message?: string) {
    return allowNull(this).typeError(message || translate('pattern.date'));
  });
  addMethod(
    object as () => AnyObjectSchema,
    'address',
    function (messages = getAddressMessages(), options = { addressRequired: true }) {
      return this.shape(addressShape(library, messages, options) as ObjectShape).transform(emptyAddressForNull);
    },
  );
}
