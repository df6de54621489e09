import { l10nKeyExists, translate, translateCode } from '@/core/l10n';

export const dashed = (value: string) => value.toLowerCase().replaceAll('_', '-');

// Functions, since the store needs these names before the screens and their tables are there.

/** The name of a group that the application forms: "COMPANY", "EXTERNAL-ACCOUNT", "unassigned". */
export const groupName = (id: string, transferType: string): string =>
  translate(`recipient.group.${transferType === 'payment' ? 'payment' : 'transfer'}.${dashed(id)}`);

export const scheduleTypeName = (type: string): string => translateCode(`recipient.schedule-type.${dashed(type)}`, type);

/** "Company"; the bank may word it by the kind of transfer. */
export const recipientTypeName = (type: string, transferType = 'payment'): string =>
  translateCode(`recipient.type.${transferType}.${dashed(type)}`, type);

export function providerStatusName(status: string): string | undefined {
  const key = `recipient.detail.account.status.${dashed(status)}`;
  return l10nKeyExists(key) ? translate(key) : undefined;
}

export const deleteTexts = {
  confirmDelete: () => translate('recipient.detail.delete.confirm.active'),
  confirmInactive: () => translate('recipient.detail.delete.confirm.inactive'),
  confirmEbill: () => translate('recipient.detail.delete.confirm.ebill'),
  confirmAutoPay: () => translate('recipient.detail.delete.confirm.autopay'),
};

export const transferMethodName = (method: string): string => translateCode(`transfer-method.${dashed(method)}`, method);
export const achSecCodeName = (code: string): string => translate(`transfer-method.ach.${code}`);
