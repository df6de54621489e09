/*
 * Turns server records of users into objects whose links carry the requests that fit them: a
 * template can be created, and a user that toSubUser built can be saved or deleted. These closures
 * hold the record as it was read, which lets a save tell the editor's changes from those made
 * elsewhere. Create, save and the actions answer with a new SubUser, and later edits should start
 * from that one. Answers about login names are kept in one map for the whole module.
 */
import { UserManagementApi, type ListedUser, type PasswordReset, type ServerSubUser } from '@/api/user-management';
import { createApiClient, followLink, type RequestOptions } from '@/core/rest';
import { keepOthersChanges } from '@/ui-kit/forms/keepOthersChanges';
import { toCreateSubUserBody, toNewSubUserRecord, toSubUserRecord, toUpdateSubUserBody, type SubUserRecord } from './subUser';

const api = createApiClient(UserManagementApi);

type Id = number | string;

/** A user with what can be done about the record. */
export interface SubUser extends SubUserRecord {
  /**
   * The wizard tells a new user from an existing one by createUser, so a user built by toSubUser
   * must not carry it.
   */
  links: {
    createUser?(edited: SubUser): Promise<SubUser>;
    /** With `asPendingChange` the change that waits for approval is changed, in place of the user. */
    saveUser?(edited: SubUser, asPendingChange?: boolean): Promise<SubUser>;
    deleteUser?(): Promise<SubUser | undefined>;
  };
}

export const SubUserAction = {
  Lock: 'lock',
  Unlock: 'unlock',
  ResetMfa: 'resetmfa',
  ResetPassword: 'resetpw',
  UpdateUsername: 'login-id',
} as const;
export type SubUserAction = (typeof SubUserAction)[keyof typeof SubUserAction];

export const toSubUser = (server: ServerSubUser): SubUser => ({
  ...toSubUserRecord(server),
  links: {
    saveUser: async (edited, asPendingChange = false) => {
      // Without a save link on the pending change this stays undefined, and the user is read and
      // updated instead.
      const save = asPendingChange ? server.pending?.links?.save : undefined;
      // Reads from the same place that is written below, the pending change or the user, so that
      // the body is built on the state it will replace.
      const { data: latest } = await (save ? api.getChange(server.pending!.id) : api.getUser(server.id!));
      // A colleague may have locked this user meanwhile, or taken rights away.
      const merged = keepOthersChanges<SubUserRecord>(toSubUserRecord(server), edited, toSubUserRecord(latest));
      const body = toUpdateSubUserBody(merged, latest);
      return toSubUser(save ? await followLink<ServerSubUser>(save, body) : (await api.updateUser(edited.id!, body)).data);
    },
    // Resolves to a user when the deletion itself waits for approval, and to undefined when
    // nothing is pending.
    deleteUser: async () => {
      const { data } = await api.deleteUser(server.id!);
      return data && data.pending ? toSubUser(data) : undefined;
    },
  },
});

/**
 * Shared by the early check and the check on submit, so the second is often answered without a
 * request.
 */
const availability = new Map<string, boolean>();

/** A form asks this on every change of any of its fields; the server is asked once for each text. */
export async function isLoginIdAvailable(loginId: string): Promise<boolean> {
  const known = availability.get(loginId);
  // Compared with undefined because false, a name already taken, is an answer worth keeping too.
  if (known !== undefined) return known;
  const { data } = await api.isLoginIdAvailable({ loginId });
  // A failed request throws before this line, so it is not remembered and the next call asks
  // again.
  availability.set(loginId, Boolean(data));
  return Boolean(data);
}

export async function fetchNewSubUserTemplate(copyFromUser?: Id): Promise<SubUser> {
  const { data } = await (copyFromUser ? api.getUserToCopy({ copyFromUser }) : api.getNewUser());
  // A name that was free for the last new user may be that very user's now, so a new template
  // starts without old answers.
  availability.clear();
  return {
    ...toNewSubUserRecord(data),
    links: { createUser: async (edited) => toSubUser((await api.createUser(toCreateSubUserBody(edited, data))).data) },
  };
}

/** Tells the server that somebody is still at it; what it answers is nobody's concern. */
export const pingUserManagement = (): void => void api.ping({ spinner: false }).catch(() => {});

const nameOf = ({ firstName = '', lastName = '' }: ListedUser) => [firstName.toLowerCase(), lastName.toLowerCase()] as const;

export async function fetchSubUsers(withApprovalPermissions = false, options?: RequestOptions): Promise<ListedUser[]> {
  const { data } = await api.getUsers({ withApprovalPermissions }, options);
  // Sorts a copy, since sort would reorder the response's own array.
  return [...data].sort((a, b) => {
    const [[first, last], [otherFirst, otherLast]] = [nameOf(a), nameOf(b)];
    // The last name decides when the first names compare as equal, that is when localeCompare
    // gives 0.
    return first.localeCompare(otherFirst) || last.localeCompare(otherLast);
  });
}

export const fetchSubUser = async (id: Id, isPendingChange = false): Promise<SubUser> =>
  toSubUser((await (isPendingChange ? api.getChange(id) : api.getUser(id))).data);

export const resetSubUserPassword = async (id: Id): Promise<PasswordReset> => (await api.resetPassword(id)).data;

export const updateSubUserLoginId = (id: Id, { newLoginId, password }: { newLoginId: string; password: string }) =>
  api.changeLoginId(id, { newLoginId, adminPassword: password });

export const runSubUserAction = async (id: Id, action: SubUserAction): Promise<SubUser> =>
  toSubUser((await api.act(id, action)).data);
