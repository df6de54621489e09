/*
 * Answers the simulated bank's requests about the users of a customer and about the approvals
 * their changes may need. Creating, updating and deleting run through one function, which either
 * applies the change at once or puts it on a waiting list, depending on the approval settings. A
 * waiting change is shown with its user and leaves the list when it is approved, rejected or
 * withdrawn. Locks, resets and a new login name don't take that way and work directly on the
 * stored user. The settings that decide about all this are read and written here too.
 */
import type { ApprovalSetting, ListedUser, ServerSubUser } from '../../webview/api/user-management';
import { defineArea, refuse, Reply, type Handler, type SandboxRequest, type World } from '../area';
import { refuseCredential } from '../credentials';
import { customers } from '../customers';
import { approvalsOf } from '../data/approvals';
import { approvalSettingsOf, needsApproval } from '../data/approvalSettings';
import { applyChange, submitChange, usersOf, userTemplate, type PendingChange } from '../data/users';
import { currentCustomer, nameOfUser } from '../session';
import { signInMemory } from '../signInRoads';

function showSettings(world: World): ApprovalSetting[] {
  // Waiting user changes are kept in a list of their own, apart from the other approvals, so
  // USER_MANAGEMENT has to be answered from there.
  const waiting = approvalsOf(world).filter(({ status }) => status === 'PENDING');
  const hasChanges = usersOf(world).changes.length > 0;
  return approvalSettingsOf(world).map((setting) => ({
    ...setting,
    hasPendingApprovals:
      setting.approvalTypeName === 'USER_MANAGEMENT'
        ? hasChanges
        : waiting.some(({ approvalType }) => approvalType === setting.approvalTypeName),
  }));
}

/**
 * The user is left out because callers place the result inside that user, as pending. The links
 * tell what can still be done: a deletion offers no save, as it has no fields to edit.
 */
function showChange({ user: _user, ...change }: PendingChange) {
  const path = `/v4/usermgmt/approvals/${change.id}`;
  const link = (name: string, type = 'PUT') => ({ [name]: { href: `${path}/${name}`, type } });
  return {
    ...change,
    links: {
      details: { href: path, type: 'GET' },
      ...link('approve'),
      ...link('reject'),
      ...(change.changeType !== 'DELETE' && link('save')),
      delete: { href: path, type: 'DELETE' },
    },
  };
}

/** A user with the change that waits, if there is one. */
function show(world: World, user: ServerSubUser): ServerSubUser {
  // A change that creates somebody may have no id yet. Without the test for undefined, it would
  // match any other user without one.
  const change = usersOf(world).changes.find((one) => one.user.id !== undefined && one.user.id === user.id);
  return change ? { ...user, pending: showChange(change) } : user;
}

const listed = (user: ServerSubUser): ListedUser => {
  const { id, firstName, middleName, lastName, loginId, locked, fullyEntitled, pending, emailAddresses } = user;
  // Only the primary address goes into the list; without one the field stays undefined.
  const emailAddress = emailAddresses?.find(({ primary }) => primary)?.value;
  return { id, firstName, middleName, lastName, loginId, locked, fullyEntitled, pending, emailAddress };
};

const listUsers: Handler = ({ world }) => {
  const { users, changes } = usersOf(world);
  // People still to be created aren't among the users, so they are added as rows of their own at
  // the end. Waiting updates and deletions already show up on the existing rows through show().
  const created = changes.filter(({ changeType }) => changeType === 'CREATE');
  return [
    ...users.map((user) => listed(show(world, user))),
    ...created.map((change) => listed({ ...change.user, pending: showChange(change) })),
  ];
};

const withUser =
  (answer: (request: SandboxRequest, user: ServerSubUser) => unknown): Handler =>
  (request) => {
    // The id in the path is text, so the stored one is turned into text for the comparison.
    const user = usersOf(request.world).users.find(({ id }) => String(id) === request.params.id);
    return user ? answer(request, user) : refuse(404, 'This user no longer exists.', 'user.unknown');
  };

const withChange =
  (answer: (request: SandboxRequest, change: PendingChange) => unknown): Handler =>
  (request) => {
    // A decided or withdrawn change is taken off the list, so the second of two people who decide
    // ends up with this 404.
    const change = usersOf(request.world).changes.find(({ id }) => String(id) === request.params.id);
    return change ? answer(request, change) : refuse(404, 'Someone has already decided on this change.', 'change.unknown');
  };

/**
 * The one gate for creating, updating and deleting. It answers with the changed user, with the
 * user plus a pending change, or with a refusal.
 */
function change(world: World, changeType: string, user: ServerSubUser): ServerSubUser | Reply {
  // Keeps it to one waiting change for each existing user. A new user without an id isn't held up
  // here.
  if (usersOf(world).changes.some((one) => one.user.id !== undefined && one.user.id === user.id)) {
    return refuse(409, 'Another change of this user is still waiting for approval.', 'change.pending');
  }
  if (!needsApproval(world, 'USER_MANAGEMENT')) {
    const changed = applyChange(world, changeType, user);
    return changeType === 'DELETE' ? new Reply(204) : changed;
  }
  const pending = showChange(submitChange(world, changeType, user));
  // While the change waits, the answer shows the user as stored, not as wished. Someone to be
  // created has no stored state, so the submitted one stands in.
  const current = usersOf(world).users.find(({ id }) => id === user.id);
  return { ...(current ?? user), pending };
}

const removeChange = (world: World, change: PendingChange) => {
  const store = usersOf(world);
  // Compares the objects themselves, so the caller has to pass the very change from the list, as
  // withChange does. The list is replaced and not altered: an array read earlier still holds the
  // change.
  store.changes = store.changes.filter((one) => one !== change);
};

const decideChange = (isApproved: boolean) =>
  withChange(({ world, body }, waiting) => {
    // The decision has to name the version that was looked at. If someone read version 2 and the
    // change was saved again since, it is now 3, and the approval is refused.
    if (body?.version !== waiting.version) return refuse(409, 'This change has been changed since. Look at it again.', 'change.version');
    removeChange(world, waiting);
    // The user is split off so that lastChanged holds only the facts of the change, and not a copy
    // of the user within the user.
    const { user, ...facts } = waiting;
    const lastChanged = {
      ...facts,
      processedBy: nameOfUser(world),
      processedDateTime: world.now().toISOString(),
      status: isApproved ? 'APPROVED' : 'REJECTED',
      statusText: body.reason,
    };
    // Approval carries lastChanged into the user together with the new values. A rejection notes
    // it on the stored user and changes nothing else; if the change was to create someone, there
    // is no such user and no note remains.
    if (isApproved) applyChange(world, facts.changeType, { ...user, lastChanged });
    else for (const one of usersOf(world).users) if (one.id === user.id) one.lastChanged = lastChanged;
    return new Reply(204);
  });

/**
 * A name is also taken while it merely waits in a change, so two waiting changes can't both claim
 * it.
 */
const isTaken = (world: World, loginId: unknown) =>
  customers.some(({ userName }) => userName === loginId) ||
  usersOf(world).users.some((user) => user.loginId === loginId) ||
  usersOf(world).changes.some(({ user }) => user.loginId === loginId);

/** Whether this is a name for somebody new, or for somebody who had another one. */
function nameObjection(world: World, loginId: string): Reply | undefined {
  if (isTaken(world, loginId)) return refuse(409, 'Someone already uses this user name.', 'user.login-id');
  return refuseCredential(world, 'username', loginId);
}

/**
 * Sets two places that must agree: the sign-in memory, kept by login name, and the flag on the
 * stored user, which the lists show.
 */
const setLock = (locked: boolean) =>
  withUser(({ world }, user) => {
    signInMemory(world).locked[user.loginId ?? ''] = locked;
    return show(world, Object.assign(user, { locked }));
  });

/**
 * Makes a copy without the password, so that it ends up neither in the stored user nor in a
 * waiting change, both of which are sent back to the application.
 */
const withoutPassword = ({ password: _password, ...user }: ServerSubUser & { password?: string }) => user;

/**
 * When a user is updated, id and lastChanged are taken from the stored user and placed after the
 * body, so a request can't overwrite them. In creating, name and password are judged before the
 * change is submitted.
 */
export default defineArea({
  routes: {
    'GET /v4/usermgmt/ping': () => ({}),
    'GET /v4/usermgmt/users': listUsers,
    'GET /v4/usermgmt/users/new': ({ world, query }) => {
      const from = usersOf(world).users.find(({ id }) => String(id) === query.get('copyFromUser'));
      return from ? userTemplate(world, from) : refuse(404, 'This user no longer exists.', 'user.unknown');
    },
    'GET /v3/usermgmt/users/new': ({ world }) => userTemplate(world),
    'GET /v3/usermgmt/users/login/available': ({ world, query }) => !isTaken(world, query.get('loginId')),
    'POST /v4/usermgmt/users': ({ world, body }) =>
      nameObjection(world, body.loginId) ?? refuseCredential(world, 'password', body.password) ?? change(world, 'CREATE', withoutPassword(body)),
    'GET /v4/usermgmt/users/:id': withUser(({ world }, user) => show(world, user)),
    'PUT /v4/usermgmt/users/:id': withUser(({ world, body }, { id, lastChanged }) =>
      change(world, 'UPDATE', { ...withoutPassword(body), id, lastChanged }),
    ),
    'DELETE /v4/usermgmt/users/:id': withUser(({ world }, user) => change(world, 'DELETE', user)),
    'POST /v3/usermgmt/users/:id/lock': setLock(true),
    'POST /v3/usermgmt/users/:id/unlock': setLock(false),
    'POST /v3/usermgmt/users/:id/resetmfa': withUser(({ world }, user) => show(world, Object.assign(user, { mfaEnrolled: false }))),
    'POST /v3/usermgmt/users/:id/resetpw': withUser(() => ({ resetType: 'RESET_BY_HOST', password: 'a:b_c_d&e' })),
    'PUT /v3/usermgmt/users/:id/login-id': withUser(({ world, body }, user) => {
      // The password asked for is that of the person signed in, not of the user who gets the new
      // name.
      if (body?.adminPassword !== currentCustomer(world).password) return refuse(403, 'This is not your password.', 'password.wrong');
      const objection = nameObjection(world, body.newLoginId);
      if (objection) return objection;
      // Reached only without an objection, and effective at once, even where other changes of a
      // user would wait for approval.
      user.loginId = body.newLoginId;
      return new Reply(204);
    }),
    'GET /v4/usermgmt/approvals/stats': ({ world }) => ({ PENDING: usersOf(world).changes.length }),
    'GET /v4/usermgmt/approvals/:id': withChange((_request, waiting) => ({ ...waiting.user, pending: showChange(waiting) })),
    'PUT /v4/usermgmt/approvals/:id/approve': decideChange(true),
    'PUT /v4/usermgmt/approvals/:id/reject': decideChange(false),
    'PUT /v4/usermgmt/approvals/:id/save': withChange(({ world, body }, waiting) => {
      // An unchanged name must skip the check: it stands in this very waiting change, so isTaken
      // would report it as used.
      const isRenamed = body.loginId !== waiting.user.loginId;
      const objection = (isRenamed && nameObjection(world, body.loginId)) || (body.password && refuseCredential(world, 'password', body.password));
      if (objection) return objection;
      // Replaces the waiting user as a whole, so a field missing from the body is gone. Only id
      // and lastChanged are kept.
      waiting.user = { ...withoutPassword(body), id: waiting.user.id, lastChanged: waiting.user.lastChanged };
      // Makes decisions based on the earlier state fail in decideChange. A change without a
      // version counts as 0 and becomes 1.
      waiting.version = (waiting.version ?? 0) + 1;
      return { ...waiting.user, pending: showChange(waiting) };
    }),
    'DELETE /v4/usermgmt/approvals/:id': withChange(({ world }, waiting) => {
      // Withdrawing leaves no trace on the user, unlike a rejection, which is noted in
      // lastChanged.
      removeChange(world, waiting);
      return new Reply(204);
    }),
    'GET /v3/approval/authorizations/consumer/config': ({ world }) => showSettings(world),
    'POST /v3/approval/authorizations/consumer/config': ({ world, body }) => {
      const sent: ApprovalSetting[] = body ?? [];
      for (const setting of approvalSettingsOf(world)) {
        // Goes through the bank's own settings, so an unknown type in the request is ignored and
        // one not sent keeps its value. '??' matters here: a false that was sent is stored, where
        // '||' would fall back to the old true.
        setting.required = sent.find((one) => one.approvalTypeName === setting.approvalTypeName)?.required ?? setting.required;
      }
      return showSettings(world);
    },
  },
});
