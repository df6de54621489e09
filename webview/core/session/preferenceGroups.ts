import { httpClient } from '@/core/rest';

export const PreferenceGroup = {
  Accounts: 'accounts',
  AccountDetails: 'accountDetails',
  FinancialWellness: 'financialWellness',
  Messages: 'messages',
  PaymentAccounts: 'paymentAccounts',
  Avatars: 'avatarPreferences',
} as const;
export type PreferenceGroup = (typeof PreferenceGroup)[keyof typeof PreferenceGroup];

export type Preferences = Record<string, any>;

let cache = new Map<PreferenceGroup, Preferences>();

/** Preferences belong to a profile. An answer still under way for the old one is not kept. */
export function forgetPreferenceGroups(): void {
  cache = new Map();
}

const pathOf = (group: PreferenceGroup) => `/v4/users/profiles/preferences/groups/${group}`;

function convertValues(values: object, convert: (value: any) => unknown): Preferences {
  const converted: Preferences = {};
  for (const [name, value] of Object.entries(values)) {
    try {
      const result = convert(value);
      if (result !== null && result !== undefined) converted[name] = result;
    } catch {
      // One unreadable preference must not cost the others.
    }
  }
  return converted;
}

async function keep(group: PreferenceGroup, request: Promise<{ data: object }>): Promise<Preferences> {
  const profileCache = cache;
  const preferences = convertValues((await request).data, (text: string) => JSON.parse(text));
  profileCache.set(group, preferences);
  return preferences;
}

/** The group's values. Rejects when they cannot be read: for callers that write back what they have read. */
export const readPreferenceGroup = async (group: PreferenceGroup): Promise<Preferences> =>
  cache.get(group) ?? keep(group, httpClient.get(pathOf(group)));

/** The group's values; none when they cannot be read. */
export const getPreferenceGroup = (group: PreferenceGroup): Promise<Preferences> =>
  readPreferenceGroup(group).catch(() => ({}));

/** The group's values after the change. Sends nothing when all of them are known to be stored already. */
export async function updatePreferenceGroup(group: PreferenceGroup, values: Preferences): Promise<Preferences> {
  const stored = cache.get(group);
  if (stored && Object.entries(values).every(([name, value]) => stored[name] === value)) return stored;
  return keep(
    group,
    httpClient.put(
      pathOf(group),
      convertValues(values, (value) => JSON.stringify(value)),
    ),
  ).catch(() => ({}));
}
