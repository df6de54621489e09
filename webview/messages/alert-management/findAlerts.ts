import type { AlertSetting } from '@/api/alerts';
import { categoryDisplayName } from '@/accounts/public';
import { accountLabel } from '@/ui-kit/format';
import { searchable } from '@/ui-kit/search/searchable';
import { alertTypeText } from '../state/alertTypeText';

/** The account and the category that the alert watches. */
export const describeWatched = ({ account, category }: AlertSetting): string =>
  [account && accountLabel(account), category && categoryDisplayName(category)].filter(Boolean).join(' | ');

/** The alerts in which the term stands somewhere, in any case. */
export function findAlerts(groups: ReadonlyMap<string, AlertSetting[]>, term: string): AlertSetting[] {
  const wanted = searchable(term);
  return [...groups.values()]
    .flat()
    .filter((alert) =>
      [alertTypeText(alert.alertType), alert.description, describeWatched(alert)].some((text) => searchable(text).includes(wanted)),
    );
}

/** The bank's own alerts may have no id; there is one of each type. */
export const alertKey = ({ id, alertType }: AlertSetting): string => String(id ?? alertType);
