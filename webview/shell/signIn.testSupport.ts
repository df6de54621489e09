/*
 * Signs a test user in without a server, by dispatching hand-made session data to the shared store
 * in the shape of a session response. Both profiles get the same permissions, so `selected`
 * changes only which of them is active.
 */
import type { AxiosResponse } from 'axios';
import { sessionBootstrapped, type ServerProfile, type SessionData } from '@/core/session';
import { ProfileType, type PermissionMap, type SettingsMap } from '@/core/settings';
import { store } from '@/core/store';

const person: ServerProfile = { profileType: ProfileType.Consumer, firstName: 'Ada', lastName: 'Byron', loginId: 'ada' };
const company: ServerProfile = { profileType: ProfileType.Business, businessName: 'Engines Ltd', loginId: 'ada' };

interface SignInOptions {
  /** Areas that the server lets the user read. */
  areas?: string[];
  settings?: SettingsMap;
  selected?: 'person' | 'company';
}

/** Puts the session of a person with a company into the store. */
export function signIn({ areas = [], settings = {}, selected = 'person' }: SignInOptions = {}): void {
  // `['accounts']` becomes `{ accounts: { access: ['READ'] } }`; without areas the map is empty.
  const servicePermissions: PermissionMap = Object.fromEntries(areas.map((area) => [area, { access: ['READ'] }]));
  // The selected index relies on the order of `profiles`: person 0, company 1.
  const data: SessionData = {
    profiles: [person, company].map((profile) => ({ ...profile, servicePermissions })),
    selectedProfileIndex: selected === 'person' ? 0 : 1,
    validProfileTypes: [ProfileType.All],
  };
  store.dispatch(sessionBootstrapped({ data } as AxiosResponse<SessionData>, settings, false));
}
