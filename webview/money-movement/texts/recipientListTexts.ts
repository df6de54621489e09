/*
 * Words the list pages for payees and transfer accounts, mostly through functions that put the
 * recipient type into the message key.
 */
import { translate, translateTextTable, translateWithDefault } from '@/core/l10n';
import type { AddRecipientType } from '../model/enumerations';

/** The pages of payees and of transfer accounts. */
export const recipientListL10n = {
  ...translateTextTable({ search: 'recipient-list.search', outdated: 'recipient-list.outdated' }),
  // The enumeration's value enters the key unchanged here and in the functions below. Changing
  // such a value therefore means renaming its messages too, and a new one needs a full set of
  // them.
  heading: (type: AddRecipientType) => translate(`recipient-list.${type}.heading`),
  none: (type: AddRecipientType) => translate(`recipient-list.${type}.none`),
  noResults: (type: AddRecipientType) => translate(`recipient-list.${type}.no-results`),
  unavailableTitle: (type: AddRecipientType) => translate(`recipient-list.${type}.unavailable.title`),
  unavailableText: (type: AddRecipientType) => translate(`recipient-list.${type}.unavailable.text`),
  missingTitle: (type: AddRecipientType) => translate(`recipient-list.${type}.missing.title`),
  missingText: (type: AddRecipientType) => translate(`recipient-list.${type}.missing.text`),
  toList: (type: AddRecipientType) => translate(`recipient-list.${type}.missing.to-list`),
  mayBeSaved: (type: AddRecipientType) => translate(`recipient-list.${type}.may-be-saved`),
};

/**
 * Both titles carry the same default in the code but have separate keys, so they can be worded
 * apart.
 */
export const recipientsQuickToolsL10n = {
  transfersTitle: translateWithDefault('recipients.transfers.quick-tools.title', 'Quick Tools'),
  paymentsTitle: translateWithDefault('recipients.payments.quick-tools.title', 'Quick Tools'),
};
