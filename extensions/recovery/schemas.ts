/*
 * Makes the validation schema for a step's form. schemaForStep picks a maker by flow, the maker
 * lists rule functions by value name, and schemaOf runs those that the step's items call for.
 * rulesOf supplies the shared checks, bound to the texts of one step. The host is read only inside
 * functions, so importing this module does not need it loaded.
 */
import { host } from '../host-contract';
import { isForgotPasswordState, isSelfEnrollmentState, recoveryText } from './recoveryText';
import {
  RecoveryField,
  RecoveryStep,
  SelfEnrollmentStep,
  VerificationAccountType,
  type StepDefinition,
  type StepState,
} from './steps';

/**
 * Matches an empty value too, which leaves that case to the required rule.
 */
const digits = /^[0-9]*$/;
const tenDigits = /^[0-9]{10}$/;
const sixteenDigits = /^[0-9]{16}$/;

/** Rules by the name of the value; they are made when a form needs them, in the texts of that moment. */
type Rules = Record<string, () => any>;

/** The rules that the flows share, with the texts of one step. */
function rulesOf(state: StepState) {
  const { schema } = host;
  // Looks the text up under the field's validation entry; parameters such as num fill in its
  // numbers.
  const message = (key: string, rule: string, parameters?: object) =>
    recoveryText(state, key, 'validation', rule, { ...parameters });
  const required = (key: string) => schema.string().required(message(key, 'required'));
  return {
    required,
    name: (key: string) => required(key).textFieldPattern(),
    // With num 5, 12a45 has the right length but fails the digits check, while 123 fails on
    // length; both give the same message.
    exactDigits: (key: string, num: number) =>
      required(key)
        // There is no text for this alone, and the length's says what is wanted.
        .matches(digits, message(key, 'length', { num }))
        .length(num, message(key, 'length', { num })),
    // Separators count as errors: 617-555-0142 fails although it holds ten digits.
    phone: () => required(RecoveryField.Phone).matches(tenDigits, message(RecoveryField.Phone, 'length', { num: 10 })),
    dateOfBirth: () => schema.date().required(message(RecoveryField.DOB, 'required')).dateFieldPattern(),
    // Depends on the account type beside it. For CC, 4111 passes the digits check but fails the
    // sixteen-digit one; for other types any number of digits will do.
    account: () => {
      const key = RecoveryField.AccountNumber;
      return required(key)
        .matches(digits, message(key, 'numeric'))
        .when(RecoveryField.AccountType, ([type], number) =>
          type === VerificationAccountType.CreditCard
            ? number.matches(sixteenDigits, message(key, 'ccLength', { num: 16 }))
            : number,
        );
    },
    // The second argument names the other field, not its value.
    repeated: (key: string, original: string) => required(key).equalTo(original, message(key, 'match')),
  };
}

function schemaOf(rules: Rules, { items }: StepDefinition) {
  // Items without a rule, such as the verification type, are left out of the schema and so are not
  // checked.
  const known = items.flatMap(({ key }) => (rules[key] ? [[key, rules[key]()]] : []));
  return host.schema.object(Object.fromEntries(known));
}

export function forgotUsernameSchema(step: StepDefinition) {
  const { schema } = host;
  const verification = rulesOf(RecoveryStep.VerificationForgotUsername);
  // Applies a rule only while its way to verify is chosen. With ssnRadio chosen, an empty account
  // number passes, so the hidden way cannot block the form.
  const only = (type: string, rule: () => any) => () =>
    schema.string().when(RecoveryField.VerificationType, { is: type, then: rule });
  // The names must equal the item keys, or schemaOf passes the field by without a check.
  const rules: Rules = {
    accountType: only(RecoveryField.AccountRadio, () => verification.required(RecoveryField.AccountType)),
    account: only(RecoveryField.AccountRadio, verification.account),
    fullSSN: only(RecoveryField.SSNRadio, () => verification.exactDigits(RecoveryField.SSN, 9)),
    phone: verification.phone,
    dateOfBirth: verification.dateOfBirth,
    // Each later step has its own texts, so its rule is bound to that step instead of the
    // verification step.
    oob: () => rulesOf(RecoveryStep.MFAForgotUsername).required(RecoveryField.OTP),
    answer: () => rulesOf(RecoveryStep.SecurityQuestionForgotUsername).required(RecoveryField.UsernameQuestion),
  };
  return schemaOf(rules, step);
}

export function forgotPasswordSchema(step: StepDefinition) {
  const verification = rulesOf(RecoveryStep.VerificationForgotPassword);
  const password = rulesOf(RecoveryStep.CreatePassword);
  const rules: Rules = {
    // An existing user name need only be present; the pattern is checked where a new one is
    // chosen, in self-enrollment.
    loginId: () => rulesOf(RecoveryStep.ForgotPassword).required(RecoveryField.Username),
    firstName: () => verification.name(RecoveryField.FirstName),
    lastName: () => verification.name(RecoveryField.LastName),
    ssnLast5: () => verification.exactDigits(RecoveryField.LastFiveSsn, 5),
    dateOfBirth: verification.dateOfBirth,
    oob: () => rulesOf(RecoveryStep.MFAForgotPassword).required(RecoveryField.OTP),
    secretQuestion: () => rulesOf(RecoveryStep.SecurityQuestionForgotPassword).required(RecoveryField.Question),
    newPassword: () => password.required(RecoveryField.Password).passwordPattern(),
    // Compares with newPassword exactly, so Hi and hi do not match.
    confirmNewPassword: () => password.repeated(RecoveryField.ConfirmPassword, RecoveryField.Password),
  };
  return schemaOf(rules, step);
}

export function selfEnrollmentSchema(step: StepDefinition) {
  // The shared account, phone and date rules look up RecoveryField names; they fit here because
  // both field tables use the same strings for these values.
  const identity = rulesOf(SelfEnrollmentStep.Validate);
  const username = rulesOf(SelfEnrollmentStep.Username);
  const password = rulesOf(SelfEnrollmentStep.Password);
  const rules: Rules = {
    // Asked without condition, as this flow has no choice between ways to verify.
    accountType: () => identity.required('accountType'),
    account: identity.account,
    firstName: () => identity.name('firstName'),
    lastName: () => identity.name('lastName'),
    ssnLast5: () => identity.exactDigits('ssnLast5', 5),
    dateOfBirth: identity.dateOfBirth,
    phone: identity.phone,
    loginId: () => username.required('loginId').usernamePattern(),
    confirmLoginId: () => username.repeated('confirmLoginId', 'loginId'),
    password: () => password.required('password').passwordPattern(),
    confirmPassword: () => password.repeated('confirmPassword', 'password'),
  };
  return schemaOf(rules, step);
}

/**
 * The step that selects where to send the code is absent here and from the password list, so in
 * both flows it gets no schema.
 */
const forgotUsernameStates: readonly StepState[] = [
  RecoveryStep.VerificationForgotUsername,
  RecoveryStep.SecurityQuestionForgotUsername,
  RecoveryStep.MFAForgotUsername,
];

/**
 * Keeps the result callable for every state; callers must allow for an undefined schema.
 */
const noSchema = () => undefined;

/** How the rules of a step's form are made. */
export function schemaForStep(state: StepState) {
  if (isSelfEnrollmentState(state)) return selfEnrollmentSchema;
  if (isForgotPasswordState(state)) return forgotPasswordSchema;
  return forgotUsernameStates.includes(state) ? forgotUsernameSchema : noSchema;
}
