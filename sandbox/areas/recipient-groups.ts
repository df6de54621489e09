/*
 * Lets a customer sort recipients into named groups, which live in the recipient store of the
 * sandbox world beside the recipients themselves. Creating and renaming share one test for a taken
 * name, while renaming and deleting first pass through a wrapper that finds the group or answers
 * 404. A recipient points to its group by id, so deleting a group has to clear those pointers too.
 */
import type { RecipientGroup } from '../../webview/api/money-movement';
import { defineArea, refuse, type Handler, type SandboxRequest } from '../area';
import { nextRecipientId, recipientStore } from '../data/recipients';

/** Names are told apart by their letters alone. */
const isNameTaken = (groups: RecipientGroup[], { id, name = '' }: Partial<RecipientGroup>) =>
  groups.some((group) => group.id !== id && group.name.toLowerCase() === name.trim().toLowerCase());

const nameTaken = () => refuse(400, 'You have a group of that name already.', 'group.name.taken');

const createGroup: Handler = ({ world, body }) => {
  const store = recipientStore(world);
  const name = String(body?.name ?? '').trim();
  if (!name) return refuse(400, 'Please enter a name for the group.');
  if (isNameTaken(store.groups, { name })) return nameTaken();
  // Groups draw their ids from the same source as recipients.
  const group = { id: nextRecipientId(store), name, hidden: false };
  store.groups.push(group);
  return group;
};

const withGroup =
  (answer: (request: SandboxRequest, group: RecipientGroup) => unknown): Handler =>
  (request) => {
    const group = recipientStore(request.world).groups.find(({ id }) => String(id) === request.params.groupId);
    return group ? answer(request, group) : refuse(404, 'This group no longer exists.', 'group.unknown');
  };

const updateGroup = withGroup(({ world, body: { name, hidden } }, group) => {
  // Passing the group's own id keeps it from clashing with itself, so hiding a group without
  // renaming it goes through.
  if (isNameTaken(recipientStore(world).groups, { id: group.id, name })) return nameTaken();
  return Object.assign(group, { name, hidden: Boolean(hidden) });
});

const deleteGroup = withGroup(({ world }, group) => {
  const store = recipientStore(world);
  store.groups = store.groups.filter((one) => one !== group);
  // The members stay in the list and lose just their pointer to the group.
  for (const recipient of store.recipients) if (recipient.groupId === group.id) delete recipient.groupId;
  return {};
});

export default defineArea({
  routes: {
    'GET /v3/mm/endpoints/groups': ({ world }) => ({ groups: recipientStore(world).groups }),
    'POST /v3/mm/endpoints/groups': createGroup,
    'PUT /v3/mm/endpoints/groups/:groupId': updateGroup,
    'DELETE /v3/mm/endpoints/groups/:groupId': deleteGroup,
  },
});
