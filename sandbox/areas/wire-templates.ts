/*
 * Lists, creates, shows, changes and deletes the wire templates that wireTemplatesOf keeps for the
 * world. The store holds what was sent, while names with masked numbers and the links are worked
 * out by showTemplate for each answer. Routes for a single template go through withTemplate, which
 * finds it by the id in the path or answers 404. Creating and changing share one check for names
 * that are taken.
 */
import type { WireTemplate } from '../../webview/api/money-movement';
import { defineArea, refuse, Reply, type Handler, type SandboxRequest, type World } from '../area';
import { destinationsOf, maskParty } from '../data/recipients';
import { findParty } from '../data/transfers';
import { wireTemplatesOf } from '../data/wireTemplates';

const showTemplate = (world: World, template: WireTemplate): WireTemplate => {
  // The name is looked up by id each time, so a renamed party shows its new name in old templates.
  // A party that is no longer found keeps the displayName it was saved with.
  const nameById = (party: WireTemplate['endpoint']) => {
    const known = maskParty(findParty(world, party?.id));
    return party && { ...party, displayName: known ? `${known.nickname || known.name} (${known.accountNumber})` : party.displayName };
  };
  const href = `/v4/mm/wire-templates/${template.id}`;
  return {
    ...template,
    sourceAccount: nameById(template.sourceAccount),
    endpoint: nameById(template.endpoint),
    links: { update: { href, type: 'PUT' }, delete: { href, type: 'DELETE' } },
  };
};

/**
 * When a template is changed, its own id is skipped, so it may keep its name. On creating there is
 * no id in the path, so each stored name is compared. Capitals and outer blanks don't count: “
 * Rent ” and “rent” are the same name.
 */
const templateObjection = ({ world, params, body }: SandboxRequest) =>
  wireTemplatesOf(world).list.some(({ id, name }) => String(id) !== params.id && name?.trim().toLowerCase() === body?.name?.trim().toLowerCase())
    ? refuse(409, 'You already have a template with this name.', 'template.name')
    : undefined;

const withTemplate =
  (answer: (request: SandboxRequest, template: WireTemplate) => unknown): Handler =>
  (request) => {
    const template = wireTemplatesOf(request.world).list.find(({ id }) => String(id) === request.params.id);
    return template ? answer(request, template) : refuse(404, 'This template no longer exists.', 'template.unknown');
  };

const createTemplate: Handler = (request) => {
  const store = wireTemplatesOf(request.world);
  const refusal = templateObjection(request);
  if (refusal) return refusal;
  // The id comes after the body, so an id that was sent along can't win over the counter.
  const template: WireTemplate = { ...request.body, id: store.nextId++ };
  store.list.push(template);
  return showTemplate(request.world, template);
};

export default defineArea({
  routes: {
    'GET /v4/mm/wire-templates': ({ world }) => ({
      wireTemplates: wireTemplatesOf(world).list.map((template) => showTemplate(world, template)),
      meta: { hasWireRecipients: destinationsOf(world).some(({ providers }) => providers[0]?.transferMethod === 'FEDWIRE') },
    }),
    'POST /v4/mm/wire-templates': createTemplate,
    'GET /v4/mm/wire-templates/:id': withTemplate(({ world }, template) => showTemplate(world, template)),
    'PUT /v4/mm/wire-templates/:id': withTemplate((request, template) => {
      const { links: _links, ...changes } = request.body;
      // The stored template is changed in place, so the list needs no update, and fields missing
      // from the body stay as they were. The id is put back last for the same reason as on
      // creating.
      return templateObjection(request) ?? showTemplate(request.world, Object.assign(template, changes, { id: template.id }));
    }),
    'DELETE /v4/mm/wire-templates/:id': withTemplate(({ world }, template) => {
      const store = wireTemplatesOf(world);
      store.list = store.list.filter((one) => one !== template);
      return new Reply(204);
    }),
  },
});
