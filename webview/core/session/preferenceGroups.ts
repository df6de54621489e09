import { httpClient, readForProfile } from '@/core/rest';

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
/** On their way: whoever asks the same meanwhile waits for the one answer. */
let questions = new Map<PreferenceGroup, Promise<Preferences>>();

/** Preferences belong to a profile. An answer still under way for the old one is not kept. */
export function forgetPreferenceGroups(): void {
  cache = new Map();
  questions = new Map();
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

const toPreferences = ({ data }: { data: object }) => convertValues(data, (text: string) => JSON.parse(text));

async function ask(group: PreferenceGroup): Promise<Preferences> {
  const question = readForProfile(() => httpClient.get<object>(pathOf(group))).then(toPreferences);
  questions.set(group, question);
  const isWanted = () => questions.get(group) === question;
  try {
    const preferences = await question;
    if (isWanted()) cache.set(group, preferences);
    return preferences;
  } finally {
    if (isWanted()) questions.delete(group);
  }
}

/**
 * The group's values as the bank has them now, for callers that write back what they have read: another device may
 * have changed them since. Rejects when they cannot be read.
 */
export const readPreferenceGroup = ask;

/** The group's values; none when they cannot be read. */
export const getPreferenceGroup = async (group: PreferenceGroup): Promise<Preferences> =>
  cache.get(group) ?? (questions.get(group) ?? ask(group)).catch(() => ({}));

/** The group's values after the change. Sends nothing when all of them are known to be stored already. */
export async function updatePreferenceGroup(group: PreferenceGroup, values: Preferences): Promise<Preferences> {
  const profileCache = cache;
  const stored = cache.get(group);
  if (stored && Object.entries(values).every(([name, value]) => stored[name] === value)) return stored;
  try {
    const text = convertValues(values, (value) => JSON.stringify(value));
    const preferences = toPreferences(await httpClient.put(pathOf(group), text));
    profileCache.set(group, preferences);
    // What is still being read may be older than this.
    if (profileCache === cache) questions.delete(group);
    return preferences;
  } catch {
    return {};
  }
}
