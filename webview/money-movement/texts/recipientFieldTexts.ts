import { translate, translateCode, translateTextTable } from '@/core/l10n';
import { dashed } from './recipientNames';

/** Parts of the forms that add or change a recipient. */
export const recipientFieldTexts = translateTextTable({
  accountType: 'recipient.form.account-type',
  accountTypeName: (type: string) => translateCode(`recipient.form.account-type.${dashed(type)}`, type),
  preferredAccount: 'recipient.form.preferred-account',
  preferredAccountPlaceholder: 'recipient.form.preferred-account.placeholder',
  fundingAccount: 'recipient.form.funding-account',
  viewAgreement: 'recipient.form.agreement.btn',
  bankIsPending: 'recipient.form.routing-number.pending',
  branchesFailed: 'recipient.form.branches.failed',
  /** Where a recipient can be seen whose save got no answer. */
  yourPayees: 'recipient.form.place.payees',
  yourTransferAccounts: 'recipient.form.place.transfer-accounts',
  yourGroups: 'recipient.form.place.groups',
  /** How a new recipient becomes active. */
  activation: {
    'on-us': 'recipient.form.activation.on-us',
    'transfer-now': 'recipient.form.activation.transfer-now',
    fedwire: 'recipient.form.activation.fedwire',
    'intl-wire': 'recipient.form.activation.intl-wire',
    deposits: 'recipient.form.activation.deposits',
    withdrawals: 'recipient.form.activation.withdrawals',
    prenote: (days: number) => translate('recipient.form.activation.prenote', { count: days }),
  },
});
