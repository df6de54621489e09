/*
 * Supplies the starting values of an international wire recipient, the schema that checks them and
 * the conversion into the draft to be saved. The form has fields for two kinds of intermediary
 * bank side by side, and `intermediaryType` says which kind is chosen. Small helpers build the
 * repeated rules, each taking the key of the text to show. Blanks in the international account
 * numbers are tolerated by the check and removed in the conversion, so both steps rely on the same
 * helper.
 */
import type { RecipientDraft } from '@/api/money-movement';
import { TransferMethod, type EndpointType } from '@/api/money-movement-values';
import { isValidRoutingNumber } from '@/ui-kit/format';
import type { Address } from '@/ui-kit/forms/AddressFields';
import { schema } from '@/ui-kit/validation';
import { intlWireRecipientL10n as texts } from '../../texts/intlWireRecipientTexts';
import { withClearNumbers } from '../accountNumbers';
import { accountNumberRule, newGroupNameRule, routingNumberRule } from '../forms/rules';

/**
 * The object gives the values at run time; the type of the same name is the union of those values,
 * so a new kind needs adding only here.
 */
export const IntermediaryType = { Domestic: 'DOMESTIC', International: 'INTERNATIONAL' } as const;
export type IntermediaryType = (typeof IntermediaryType)[keyof typeof IntermediaryType];

/**
 * Both addresses of the form start from this one, and `addressRules` asks for its line1, city and
 * countryCode; the other parts may stay empty.
 */
const emptyAddress: Address = { line1: '', line2: '', city: '', state: '', postalCode: '', countryCode: '' };

/** Of a bank in between, by where it is: the other kind is emptied when the customer changes over. */
export const emptyIntermediaries = {
  [IntermediaryType.Domestic]: {
    intermediaryDomesticRoutingNumber: '',
    intermediaryDomesticFiName: '',
    intermediaryDomesticFiAddress: undefined as Address | undefined,
    intermediaryDomesticAccountNumber: '',
    unmaskedIntermediaryDomesticAccountNumber: '',
  },
  [IntermediaryType.International]: {
    intermediaryIntlFiName: '',
    intermediaryIntlFiCode: '',
    intermediaryIntlAccountNumber: '',
  },
};

/**
 * Both kinds are spread in, so the keys of each exist whichever is chosen, and the type derived
 * below covers them all.
 */
export const emptyIntlWireRecipient = {
  name: '',
  nickname: '',
  intlRecipientAddress: emptyAddress,
  accountNumber: '',
  intlFiName: '',
  intlFiCode: '',
  secondaryAccountNumber: '',
  intlFiAddress: emptyAddress,
  intermediaryType: IntermediaryType.Domestic as IntermediaryType,
  ...emptyIntermediaries.DOMESTIC,
  ...emptyIntermediaries.INTERNATIONAL,
  groupId: '' as number | string,
  newGroupName: '',
};
export type IntlWireValues = typeof emptyIntlWireRecipient;

/**
 * Empty passes, so that an optional code can use the same test; where one is needed, `required` is
 * added. Otherwise exactly 8 or 11 letters and digits are accepted: ABCDEF12 passes, ABCDEF123
 * with its 9 characters does not.
 */
export const isValidBic = (text = ''): boolean => !text || /^(?:[A-Za-z0-9]{8}|[A-Za-z0-9]{11})$/.test(text);
/** IBANs are printed in groups of four. */
const withoutBlanks = (text: string) => text.replace(/\s/g, '');
/**
 * The limit of 34 counts without blanks: "AB12 3456" is tested as the 8 characters "AB123456". An
 * empty text passes too, which keeps the optional account numbers optional.
 */
export const isValidIntlAccountNumber = (text = ''): boolean => /^[A-Za-z0-9]{0,34}$/.test(withoutBlanks(text));

/**
 * The argument picks the message and not the form field, which is set by the key under which the
 * rule is placed.
 */
const bic = (field: string) => schema.string().test('bic', texts.length(field), isValidBic);
const accountNumber = (field: string) => schema.string().test('account', texts.invalid(field), isValidIntlAccountNumber);
const required = (field: string) => schema.string().required(texts.required(field));

/**
 * Takes text keys, so two addresses of the same shape can have different messages: "intlFiCity" is
 * reported at the `city` of the bank's address, "city" at that of the recipient.
 */
const addressRules = (line1: string, city: string, country: string) =>
  schema.object({ line1: required(line1), city: required(city), countryCode: required(country) });

/** `isIntermediaryKnown`: whether a bank has the routing number, as far as that was looked up. */
export function intlWireRecipientSchema(isIntermediaryKnown: boolean | undefined, rtnValidationEnabled: boolean) {
  const { range } = texts;
  // Needed three times under the same name: as the key of the rule, as the field that the bank
  // name's rule depends on and as the key of the messages.
  const routingNumber = 'intermediaryDomesticRoutingNumber';
  // The domestic intermediary's bank name is required only if the lookup is off and its routing
  // number is valid. An empty or unfinished number therefore never causes a second error at the
  // name.
  return schema.object({
    name: required('name').min(2, range('name')).max(32, range('name')).textFieldPattern({ allowSlash: true }),
    nickname: schema.string().max(30, range('nickname')).textFieldPattern({ allowSlash: true }),
    intlRecipientAddress: addressRules('addressLine1', 'city', 'country'),
    accountNumber: accountNumber('accountNumber').required(texts.required('accountNumber')),
    intlFiName: required('intlFiName'),
    intlFiCode: bic('intlFiCode').required(texts.required('intlFiCode')),
    secondaryAccountNumber: accountNumber('secondaryAccountNumber'),
    intlFiAddress: addressRules('intlFiAddressLine1', 'intlFiCity', 'intlFiCountry'),
    // Only the fields of the chosen kind can be filled, so each rule holds for itself.
    [routingNumber]: routingNumberRule({
      isOptional: true,
      isKnown: isIntermediaryKnown,
      fiNameField: rtnValidationEnabled ? 'intermediaryDomesticFiName' : undefined,
      messages: { range: texts.length(routingNumber), format: texts.invalid(routingNumber) },
    }),
    intermediaryDomesticFiName: schema.string().when(routingNumber, ([number], rule) =>
      !rtnValidationEnabled && isValidRoutingNumber(String(number ?? ''))
        ? rule.required(texts.required('intermediaryDomesticFiName'))
        : rule,
    ),
    intermediaryDomesticAccountNumber: accountNumberRule('intermediaryDomesticAccountNumber', {
      pattern: texts.invalid('intermediaryDomesticAccountNumber'),
      range: '',
    }),
    intermediaryIntlFiCode: bic('intermediaryIntlFiCode'),
    intermediaryIntlAccountNumber: accountNumber('intermediaryIntlAccountNumber'),
    newGroupName: newGroupNameRule(),
  });
}

/**
 * The numbers go through `withClearNumbers` first, so everything below works on its result. Later
 * keys in the provider replace those from `details`: an account number entered as "AB12 3456"
 * passes the schema with its blank and is sent as "AB123456".
 */
export function toIntlWireRecipient(values: IntlWireValues, type: EndpointType): RecipientDraft {
  // The domestic account number is taken out of `details` because the spread would otherwise
  // always send it; it is put back only if the domestic kind is chosen and the number isn't empty.
  const { name, nickname, groupId, newGroupName, intermediaryDomesticAccountNumber, ...details } = withClearNumbers(values);
  const isDomestic = details.intermediaryType === IntermediaryType.Domestic;
  return {
    type,
    name,
    nickname,
    scheduleTypes: [],
    groupId: groupId || undefined,
    newGroupName,
    provider: {
      ...details,
      transferMethod: TransferMethod.IntlWire,
      accountNumber: withoutBlanks(details.accountNumber),
      secondaryAccountNumber: withoutBlanks(details.secondaryAccountNumber),
      intermediaryIntlAccountNumber: withoutBlanks(details.intermediaryIntlAccountNumber),
      ...(isDomestic && intermediaryDomesticAccountNumber && { intermediaryDomesticAccountNumber }),
      // Typed for a number that was emptied again.
      ...(!details.intermediaryDomesticRoutingNumber && { intermediaryDomesticFiName: '' }),
    },
  };
}
