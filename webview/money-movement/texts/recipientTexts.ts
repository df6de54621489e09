/*
 * Holds the words for a recipient's own page and for the account details shown there. Fixed labels
 * come from `translateTextTable` and are spread into the exported objects, next to functions for
 * texts that need a name, a type or a code. Codes go through `dashed` before they join a key,
 * whereas an `AddRecipientType` joins it as it is.
 */
import { translate, translateCode, translateTextTable } from '@/core/l10n';
import type { AddRecipientType } from '../model/enumerations';
import { dashed } from './recipientNames';

/** A recipient's own page. */
export const recipientL10n = {
  ...translateTextTable({
    information: 'recipient.detail.information',
    accountInformation: 'recipient.detail.account',
    primaryAccount: 'recipient.detail.account.primary',
    secondaryAccount: 'recipient.detail.account.secondary',
    none: 'recipient.detail.none',
    nickname: 'recipient.detail.nickname',
    preferredAccount: 'recipient.detail.preferred-account',
    employeeId: 'recipient.detail.employee-id',
    addToGroup: 'recipient.detail.add-to-group',
    cancelButton: 'recipient.detail.btn.cancel',
    editButton: 'recipient.detail.btn.edit',
    saveButton: 'recipient.detail.btn.save',
    tools: 'recipient.detail.tools',
    delete: {
      button: 'recipient.detail.delete.btn',
      confirm: 'recipient.detail.delete.btn.ok',
      cancel: 'recipient.detail.delete.btn.cancel',
    },
    removeSecondaryAccount: {
      button: 'recipient.detail.secondary-account.delete.btn',
      title: 'recipient.detail.secondary-account.delete.title',
      text: 'recipient.detail.secondary-account.delete.text',
      confirm: 'recipient.detail.secondary-account.delete.btn.ok',
      cancel: 'recipient.detail.secondary-account.delete.btn.cancel',
    },
    activity: {
      title: 'recipient.detail.activity',
      pending: 'recipient.detail.activity.pending',
      recent: 'recipient.detail.activity.recent',
    },
  }),
  // The type's value is the end of the key, so the messages have to be named after the values of
  // the enumeration.
  payTools: (type: AddRecipientType) => translate(`recipient.detail.pay-tools.${type}`),
  editTitle: (name: string) => translate('recipient.detail.edit.title', { name }),
  editSuccess: (type: AddRecipientType) => translate(`recipient.detail.edit.success.${type}`),
  // The title without a type is translated as well and passed as the second argument;
  // `deleteError` does the same, while `deleteSuccess` and `editSuccess` pass the typed key alone
  // and so depend on a message for the type.
  deleteTitle: (type: AddRecipientType) => translate(`recipient.detail.delete.title.${type}`, translate('recipient.detail.delete.title')),
  deleteError: (type: AddRecipientType) => translate(`recipient.detail.delete.error.${type}`, translate('recipient.detail.delete.error')),
  deleteSuccess: (type: AddRecipientType) => translate(`recipient.detail.delete.success.${type}`),
};

/** What the bank holds about the way on which money reaches a recipient. */
export const recipientAccountL10n = {
  ...translateTextTable({
    phone: 'recipient.account.phone',
    email: 'recipient.account.email',
    address: 'recipient.account.address',
    routingNumber: 'recipient.account.routing-number',
    accountNumber: 'recipient.account.number',
    accountType: 'recipient.account.type',
    fiName: 'recipient.account.bank',
    intermediaryRoutingNumber: 'recipient.account.intermediary-routing-number',
    intermediaryFiName: 'recipient.account.intermediary-bank',
    edit: 'recipient.account.btn.edit',
    yes: 'recipient.account.yes',
    no: 'recipient.account.no',
    prenotePending: 'recipient.account.prenote-pending',
    allocatedBy: 'recipient.account.allocated-by',
    allocation: 'recipient.account.allocation',
    /** The attributes that customers see. */
    attributes: {
      ebillActivationStatus: 'recipient.account.attribute.ebill-status',
      leadDays: 'recipient.account.attribute.lead-days',
      paperPaymentEnabled: 'recipient.account.attribute.paper-payment',
    },
  }),
  // The raw code goes along with the key, so `translateCode` has both: "FIXED_AMOUNT" is sent with
  // 'recipient.account.split.fixed-amount'.
  splitTypeName: (type: string) => translateCode(`recipient.account.split.${dashed(type)}`, type),
  ebillStatus: (status: string) => translateCode(`recipient.account.ebill-status.${dashed(status)}`, status),
  // The days are text, and only exactly "1" takes the singular: "1" gives
  // 'recipient.account.lead-days.one', while "0", "3" and even "01" give
  // 'recipient.account.lead-days.other'.
  leadDays: (days: string) => translate(`recipient.account.lead-days.${days === '1' ? 'one' : 'other'}`, { days }),
  editTitle: (name: string) => translate('recipient.account.edit.title', { name }),
  // Uses `translate` without the raw method, unlike `splitTypeName`, so a new method needs its own
  // message: "BILL_PAY" looks for 'recipient.account.edit.subtitle.bill-pay'.
  editSubtitle: (method: string) => translate(`recipient.account.edit.subtitle.${dashed(method)}`),
};
