import { translate, translateTextTable, translateWithDefault } from '@/core/l10n';
import type { AddRecipientType } from '../model/enumerations';

/** The pages of payees and of transfer accounts. */
export const recipientListL10n = {
  ...translateTextTable({ search: 'recipient-list.search' }),
  quickTools: (type: AddRecipientType) => translateWithDefault(`recipients.${type}.quick-tools.title`, 'Quick Tools'),
  heading: (type: AddRecipientType) => translate(`recipient-list.${type}.heading`),
  none: (type: AddRecipientType) => translate(`recipient-list.${type}.none`),
  noResults: (type: AddRecipientType) => translate(`recipient-list.${type}.no-results`),
  unavailableTitle: (type: AddRecipientType) => translate(`recipient-list.${type}.unavailable.title`),
  unavailableText: (type: AddRecipientType) => translate(`recipient-list.${type}.unavailable.text`),
  mayBeSaved: (type: AddRecipientType) => translate(`recipient-list.${type}.may-be-saved`),
};
