/*
 * Offers three sets of words of the same shape for adding a recipient: for payees, for transfer
 * accounts and for both. `getAddRecipientL10n` picks one by the type, and the caller then uses it
 * without knowing which it got. The payee set is written first and its type is imposed on the
 * other two, so the compiler reports an entry that one of them lacks.
 */
import { translate, translateTextTable, translateWithDefault } from '@/core/l10n';
import { AddRecipientType } from '../model/enumerations';
import { dashed } from './recipientNames';

/**
 * An undefined or empty sub-step leaves the step alone, so no stray dot gets into the key.
 * "method" with "ACH" gives "method.ach"; only the sub-step is lowered.
 */
export const withSubStep = (step: string, subStep?: string) => (subStep ? `${step}.${subStep.toLowerCase()}` : step);

/**
 * The two facts about an option that decide its words; a richer object may be passed as well.
 */
interface OptionLike {
  type: string;
  providers: readonly string[];
}

/**
 * One message for all three sets, used in place of their own text when an account can only be one
 * at this institution.
 */
const ACCOUNT_HERE = 'add-recipient.transfer-account.account.onusOnly';

/**
 * True only if "ON_US" is the sole provider. ["ON_US", "ACH"] or an empty list gives false, and
 * the option keeps its ordinary text.
 */
const isAccountHere = ({ type, providers }: OptionLike) =>
  type === 'ACCOUNT' && providers.length === 1 && providers[0] === 'ON_US';

const payeeTexts = {
  ...translateTextTable({
    addWidget: 'add-recipient.payee.widget.text',
    title: 'add-recipient.payee.title',
    subtitle: 'add-recipient.payee.subtitle',
    switchRecipientType: 'add-recipient.payee.type-change.payee',
    mxLink: 'add-recipient.payee.account.mx',
    backToACHLink: 'add-recipient.payee.account.backToACH',
  }),
  option: (option: OptionLike) =>
    translate(isAccountHere(option) ? ACCOUNT_HERE : `add-recipient.payee.${dashed(option.type)}.option`),
  // No type chosen yet means an empty text instead of a key with a gap. The type is only lowered
  // while the method is dashed: "PERSON" with "BILL_PAY" gives
  // 'add-recipient.payee.person.bill-pay'.
  railText: (type: string | undefined, method: string) =>
    type ? translate(`add-recipient.payee.${type.toLowerCase()}.${dashed(method)}`) : '',
  stepTitles: (step: string, subStep?: string) => translate(`add-recipient.payee.${withSubStep(step, subStep)}.title`),
};

const transferAccountTexts: typeof payeeTexts = {
  ...translateTextTable({
    addWidget: 'add-recipient.transfer-account.widget.text',
    title: 'add-recipient.transfer-account.title',
    switchRecipientType: 'add-recipient.transfer-account.type-change.payee',
    mxLink: 'add-recipient.transfer-account.account.mx',
    backToACHLink: 'add-recipient.transfer-account.account.backToACH',
  }),
  subtitle: translateWithDefault(
    'add-recipient.transfer-account.subtitle',
    'Add a Transfer Account if you need to send money to a person at this institution, an account you own at another institution or have Wire Information. Add a Payee if you need to pay a Company or Person and you have a bill and bank account or address information.',
  ),
  option: (option) =>
    translate(isAccountHere(option) ? ACCOUNT_HERE : `add-recipient.transfer-account.${dashed(option.type)}.option`),
  railText: (type, method) =>
    type ? translate(`add-recipient.transfer-account.${type.toLowerCase()}.${dashed(method)}`) : '',
  stepTitles: (step, subStep) => translate(`add-recipient.transfer-account.${withSubStep(step, subStep)}.title`),
};

/**
 * The general set takes many of its keys from 'recipient.add', which recipientFormTexts.ts uses
 * too, so a reworded title shows in both.
 */
const recipientTexts: typeof payeeTexts = {
  ...translateTextTable({
    addWidget: 'recipient.add.widget.text',
    title: 'recipient.add.title',
    subtitle: 'recipient.add.subtitle',
    switchRecipientType: 'recipient.add.type-change.payee',
    mxLink: 'recipient.add.account.mx',
    backToACHLink: 'recipient.add.account.backToACH',
  }),
  option: (option) => translate(isAccountHere(option) ? ACCOUNT_HERE : `recipient.add.${dashed(option.type)}.btn`),
  // The type is ignored, so this set has a text even before a type is chosen, where the other two
  // return an empty one.
  railText: (_type, method) => translate(`recipient.wizard.${method.toLowerCase()}`),
  stepTitles: (step, subStep) => translate(`recipient.add.${withSubStep(step, subStep)}.title`),
};

/** The words for payees, for transfer accounts or for both. */
export function getAddRecipientL10n(type: AddRecipientType): typeof payeeTexts {
  // A value other than `Payments` or `Transfers` ends in the general set, so a type added to the
  // enumeration gets those words until it has a branch here.
  if (type === AddRecipientType.Payments) return payeeTexts;
  return type === AddRecipientType.Transfers ? transferAccountTexts : recipientTexts;
}
