/*
 * Supplies the starting values of an ACH recipient form, the rules that check them and the
 * conversion into the draft to be saved. The type of the values is derived from the empty object,
 * so that object decides which fields the form has. One builder makes the bank account rules for
 * the main and the second account; the schema adds the second set on request. Fields left empty
 * are '' in the form, and the conversion turns the optional choices and numbers among them into
 * undefined.
 */
import type { RecipientDraft } from '@/api/money-movement';
import { EndpointType, SplitType, TransferMethod, type EndpointAccountType } from '@/api/money-movement-values';
import type { Address } from '@/ui-kit/forms/AddressFields';
import { createAddressSchema } from '@/ui-kit/forms/createAddressSchema';
import { schema } from '@/ui-kit/validation';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import { getAchAccountFieldNames } from '../forms/AchAccountFields';
import {
  accountNumberRule,
  achAccountNumberRule,
  einSchema,
  nameRule,
  newGroupNameRule,
  nicknameRule,
  requiredTextSchema,
  routingNumberRule,
} from '../forms/rules';
import type { RtnValidation } from '../useRoutingNumberLookup';

const emptyAddress: Address = { line1: '', line2: '', city: '', state: '', postalCode: '' };

/**
 * The casts widen the literals: without them the derived type would not admit a number or an enum
 * value in fields that start as ''.
 */
export const emptyAchRecipient = {
  name: '',
  nickname: '',
  employeeId: '',
  fundingAccountId: '' as number | '',
  address: emptyAddress,
  routingNumber: '',
  fiName: '',
  fiAddress: undefined as Address | undefined,
  accountType: '' as EndpointAccountType | '',
  accountNumber: '',
  /** The number with a company; the second account of a person. */
  secondaryAccountNumber: '',
  secondaryRoutingNumber: '',
  secondaryFiName: '',
  secondaryAccountType: '' as EndpointAccountType | '',
  splitType: SplitType.Amount as SplitType,
  splitAmount: '' as number | '' | null,
  splitPercent: '' as number | '',
  groupId: '' as number | string,
  newGroupName: '',
};
export type AchRecipientValues = typeof emptyAchRecipient;

export interface AchRules {
  /**
   * Read by the name of the routing number field, so each of the two accounts finds its own lookup
   * result.
   */
  rtnValues: RtnValidation['rtnValues'];
  /** Banks are looked up: their names need not be typed. */
  rtnValidationEnabled: boolean;
  requireAccountType: boolean;
}

const texts = addRecipientL10n.forms.validate;

/**
 * `secondary` changes nothing but the field names, which serve as computed keys. With the lookup
 * enabled, the bank's name gets no rule of its own; the name of its field is handed to the routing
 * number rule instead.
 */
function accountRules({ rtnValues, rtnValidationEnabled, requireAccountType }: AchRules, secondary = false) {
  const names = getAchAccountFieldNames(secondary);
  const type = schema.string();
  return {
    [names.routingNumber]: routingNumberRule({
      isKnown: rtnValues[names.routingNumber],
      fiNameField: rtnValidationEnabled ? names.fiName : undefined,
    }),
    ...(!rtnValidationEnabled && { [names.fiName]: requiredTextSchema(texts.fiName.required) }),
    [names.accountType]: requireAccountType ? type.required(texts.accountType.required) : type,
    [names.accountNumber]: achAccountNumberRule(names.accountNumber),
  };
}

/** Of a second account with its share of each payment. */
export const secondaryAccountRules = (rules: AchRules) => ({
  ...accountRules(rules, true),
  splitAmount: schema
    .number()
    .nullable()
    .when('splitType', ([type], rule) =>
      type === SplitType.Amount ? rule.required(texts.splitAmount.required).moreThan(0, texts.splitAmount.required) : rule,
    ),
  splitPercent: schema.number().when('splitType', ([type], rule) =>
    type === SplitType.Percent
      ? rule.required(texts.splitPercent.required).min(0, texts.splitPercent.range).max(100, texts.splitPercent.range)
      : rule,
  ),
});

interface RecipientRules extends AchRules {
  type: EndpointType;
  requireFundingAccount: boolean;
  showSecondaryAccount: boolean;
}

/**
 * What remains in `rules` after the three named options is the AchRules part, passed on to both
 * account builders. Spreading `false` adds no keys, so a condition that isn't met leaves its
 * fields without a rule.
 */
export function achRecipientSchema({ type, requireFundingAccount, showSecondaryAccount, ...rules }: RecipientRules) {
  const fundingAccount = schema.number();
  return schema.object({
    name: nameRule(),
    nickname: nicknameRule(),
    employeeId: einSchema(),
    fundingAccountId: requireFundingAccount ? fundingAccount.required(texts.preferredAccountId.required) : fundingAccount,
    address: createAddressSchema(),
    newGroupName: newGroupNameRule(),
    ...accountRules(rules),
    ...(type === EndpointType.Company && {
      secondaryAccountNumber: accountNumberRule('secondaryAccountNumber', { range: '', ...texts.secondaryAccountNumber }),
    }),
    ...(showSecondaryAccount && secondaryAccountRules(rules)),
  });
}

/** The form alone shows which branch of the second account's bank was picked: the bank keeps no such field. */
export const withoutSecondBranch = { secondaryFiAddress: undefined };

/** What was left empty is not sent. */
export const orAbsent = <Value>(value: Value | '' | null): Value | undefined => (value === '' || value === null ? undefined : value);

export function toBusinessAchRecipient(values: AchRecipientValues, type: EndpointType): RecipientDraft {
  // `account` is what remains for the provider. The fields taken out here go to the top level of
  // the draft, or into the provider under another name or condition.
  const { name, nickname, groupId, newGroupName, address, fundingAccountId, splitType, ...account } = values;
  const splitAmount = orAbsent(account.splitAmount);
  const splitPercent = orAbsent(account.splitPercent);
  // Compared with undefined and not by truthiness, so a share of 0 counts: a percentage of 0 is
  // sent together with its splitType. With both shares empty the splitType is dropped, although
  // the form starts with Amount.
  const isSplit = splitAmount !== undefined || splitPercent !== undefined;
  // In the provider the order matters: `account` still holds the raw form values, and the keys
  // after it replace them. An address without a first line is left out as a whole, even if its
  // other lines are filled.
  return {
    type,
    name,
    nickname,
    scheduleTypes: [],
    groupId: orAbsent(groupId),
    newGroupName,
    provider: {
      ...account,
      ...withoutSecondBranch,
      transferMethod: TransferMethod.Ach,
      accountType: orAbsent(account.accountType),
      secondaryAccountType: orAbsent(account.secondaryAccountType),
      primaryAddress: address.line1 ? address : undefined,
      preferredAccountId: orAbsent(fundingAccountId),
      splitType: isSplit ? splitType : undefined,
      splitAmount,
      splitPercent,
    },
  };
}
