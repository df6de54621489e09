import { l10nKeyExists, namespaceKeys, translate } from '@/core/l10n';

/** "ACCOUNT_CREDIT" and "account-credit" become "accountCredit", as keys of texts have it. */
export function toCamelCase(code: string): string {
  const words = code.replace(/([a-z\d])([A-Z])/g, '$1 $2').split(/[\s_-]+/).filter(Boolean);
  return words
    .map((word) => word.toLowerCase())
    .map((word, place) => (place ? word.charAt(0).toUpperCase() + word.slice(1) : word))
    .join('');
}

const alertsL10n = namespaceKeys('ui-alerts', { type: (alertType: string) => `type.${toCamelCase(alertType)}` });

/** The name of a kind of alert; a kind that the texts don't know yet shows its code. */
export function alertTypeText(alertType: string): string {
  const key = alertsL10n.type(alertType);
  return l10nKeyExists(key) ? translate(key) : alertType;
}
