import {
  AlertClass,
  AlertPropertyType,
  AlertsApi,
  isKnownAlertType,
  type AlertSetting,
  type AlertSettingDestination,
  type AlertSettingProperty,
  type CreatableAlertType,
  type QuietTime,
} from '@/api/alerts';
import { createApiClient, followLink } from '@/core/rest';
import { unlessMissing } from '@/core/rest/unlessMissing';
import { readOncePerProfile } from '@/core/session';

const api = createApiClient(AlertsApi);

/** One that lacks something must not take the others away. */
function toAlertSetting(alert: Partial<AlertSetting>): AlertSetting {
  const { alertType = '', alertClass = AlertClass.System, group = 'OTHER', description = '', enabled = false, links = {} } = alert;
  return { ...alert, alertType, alertClass, group, description, enabled, links };
}

/** The alerts of these classes by group, both in the bank's order. */
export async function fetchAlertsByGroup(
  alertClass: AlertClass[] = Object.values(AlertClass),
): Promise<Map<string, AlertSetting[]>> {
  const { data } = await api.getAllAlerts({ alertClass });
  const groups = new Map<string, AlertSetting[]>();
  for (const alert of data.alerts.map(toAlertSetting)) {
    groups.set(alert.group, [...(groups.get(alert.group) ?? []), alert]);
  }
  return groups;
}

/** The list leaves out properties and destinations. */
export const fetchAlertDetails = async (alert: AlertSetting): Promise<AlertSetting> =>
  alert.links.details ? toAlertSetting(await followLink(alert.links.details)) : alert;

/** Switches the alert on or off. */
export async function toggleAlert(alert: AlertSetting): Promise<AlertSetting> {
  const { enable, disable, save } = alert.links;
  if (enable && disable) return (await followLink<AlertSetting>(alert.enabled ? disable : enable)) || alert;
  if (!save) return alert;
  // Saved as it stands in the list, the alert would lose what the list leaves out.
  const whole = alert.properties && alert.destinations ? alert : await fetchAlertDetails(alert);
  return (await followLink<AlertSetting>(save, { ...whole, enabled: !alert.enabled })) || alert;
}

export interface AlertFormValues {
  /** The chosen ids, as texts. */
  destinations: string[];
  [propertyName: string]: unknown;
}

export const chosenIds = (destinations: readonly AlertSettingDestination[] = []): string[] =>
  destinations.filter(({ selected }) => selected).map(({ id }) => String(id));

export const withChosenIds = (
  destinations: readonly AlertSettingDestination[],
  chosen: readonly string[],
): AlertSettingDestination[] =>
  destinations.map((destination) => ({ ...destination, selected: chosen.includes(String(destination.id)) }));

const numericTypes: string[] = [AlertPropertyType.Number, AlertPropertyType.Threshold];

/** Amounts may come as text. A merchant named "007" is no number. */
const readValue = ({ type, value }: AlertSettingProperty): unknown =>
  numericTypes.includes(type) && value && !Number.isNaN(Number(value)) ? Number(value) : (value ?? '');

export function toAlertFormValues(alert: AlertSetting): AlertFormValues {
  const properties = alert.properties ?? [];
  return {
    ...Object.fromEntries(properties.map((property) => [property.name, readValue(property)])),
    destinations: chosenIds(alert.destinations),
  };
}

/** Sends the whole record back, with what was changed in the form. */
export async function saveAlert(alert: AlertSetting, values: AlertFormValues): Promise<AlertSetting> {
  if (!alert.links.save) throw new Error('This alert cannot be changed.');
  return followLink(alert.links.save, {
    ...alert,
    properties: alert.properties?.map((property) => {
      const value = values[property.name];
      // Where the bank has none, an empty text would be one.
      return value === '' && !property.value ? property : { ...property, value };
    }),
    destinations: withChosenIds(alert.destinations ?? [], values.destinations),
  });
}

/** Deletes an alert of the customer's own; one of the bank's goes back to how the bank had it. */
export async function deleteAlert(alert: AlertSetting): Promise<void> {
  if (!alert.links.delete) throw new Error('This alert cannot be deleted.');
  await followLink(alert.links.delete).catch(unlessMissing);
}

/** What the customer can have the bank watch. */
export const fetchCreatableAlertTypes = readOncePerProfile<CreatableAlertType[]>(async () =>
  (await api.getCreatableUserTypes()).data.types.filter(({ alertType }) => isKnownAlertType(alertType)),
);

/** An alert to be filled in. */
export const fetchAlertTypeMeta = ({ links }: CreatableAlertType): Promise<AlertSetting> => followLink(links.meta);

export const fetchQuietTime = async (): Promise<QuietTime> => (await api.getQuietTime()).data;

export const fetchGlobalDestinations = async (): Promise<AlertSettingDestination[]> =>
  (await api.getGlobalDestinations()).data.destinations ?? [];

export const saveGlobalDestinations = (destinations: AlertSettingDestination[]) =>
  api.updateGlobalDestinations({ destinations });
