/** The values are the tabs' path segments; none may be part of "/preferences/". */
export const PreferencesTab = { Accounts: 'accounts', Categories: 'categories', Rules: 'rules' } as const;
export type PreferencesTab = (typeof PreferencesTab)[keyof typeof PreferencesTab];

export const choosePreferencesTab = (path: string, offered: readonly string[]): PreferencesTab =>
  Object.values(PreferencesTab).find((tab) => path.includes(tab) && offered.includes(tab)) ?? PreferencesTab.Accounts;
