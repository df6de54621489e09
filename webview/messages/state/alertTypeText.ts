import { namespaceKeys, translateCode } from '@/core/l10n';

/** "ACCOUNT_CREDIT" and "account-credit" become "accountCredit", as keys of texts have it. */
export function toCamelCase(code: string): string {
  const words = code.replace(/([a-z\d])([A-Z])/g, '$1 $2').split(/[\s_-]+/).filter(Boolean);
  return words
    .map((word) => word.toLowerCase())
    .map((word, place) => (place ? word.charAt(0).toUpperCase() + word.slice(1) : word))
    .join('');
}

const alertsL10n = namespaceKeys('ui-alerts', { type: (alertType: string) => `type.${toCamelCase(alertType)}` });

/** The name of a kind of alert; of a kind that the texts don't know yet, its code in words. */
export const alertTypeText = (alertType: string): string => translateCode(alertsL10n.type(alertType), alertType);
