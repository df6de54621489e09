/*
 * Lists, counts and decides what waits for approval. Reading goes through `ofTypes` for many
 * approvals and `withApproval` for one, and `show` turns a stored approval into the answer with
 * the links that the current user may follow. Decisions first check the user's right and then go
 * to `decide`, which returns an objection as text if it refuses. The same rights steer the links
 * and the checks, so a change to one needs the other changed too.
 */
import type { Approval } from '../../webview/api/approvals';
import { defineArea, refuse, type Handler, type SandboxRequest, type World } from '../area';
import { approvalsOf, decide, detailsOf, type BankApproval } from '../data/approvals';
import { contentPage } from '../listing';
import { currentProfile, nameOfUser } from '../session';

const PAGE_SIZE = 10;

/**
 * Without any approvals permission the chain ends in `undefined`, which counts as no.
 */
const mayDecide = (world: World) => Boolean(currentProfile(world).servicePermissions.approvals?.access.includes('UPDATE'));

function show(world: World, { obstacle: _obstacle, details, ...approval }: BankApproval): Approval {
  const { id, linkType, linkId, status } = approval;
  const link = (name: string) => ({ [name]: { href: `/v4/approvals/${id}/${name}`, type: 'PUT' } });
  const isPending = status === 'PENDING';
  const hasTransfer = linkType === 'TRANSFER' && linkId !== 0;
  // Both kinds of link use the name `details`, and the later spread wins: an approval with known
  // details points to them even if it also has a transfer. A `linkId` of 0 means that there is no
  // transfer to point to.
  const isKnown = details !== undefined || linkType === 'STOP_PAYMENT';
  return {
    ...approval,
    links: {
      ...(hasTransfer && { details: { href: `/v3/mm/transfers/${linkId}`, type: 'GET' } }),
      ...(isKnown && { details: { href: `/v4/approvals/${id}/details`, type: 'GET' } }),
      ...(isPending && mayDecide(world) && { ...link('approve'), ...link('reject') }),
      ...(isPending && approval.submittedBy === nameOfUser(world) && link('cancel')),
    },
  };
}

const ofTypes = ({ world, query }: SandboxRequest) => {
  const types = query.getAll('type');
  return approvalsOf(world).filter(({ approvalType }) => !types.length || types.includes(approvalType));
};

const countByType: Handler = (request) => {
  const approvalCounts: Record<string, Record<string, number>> = {};
  for (const { approvalType, status } of ofTypes(request)) {
    // The inner record is made when a type first turns up. Two pending and one approved of type X
    // give `{ X: { PENDING: 2, APPROVED: 1 } }`; a status that doesn't occur is left out, not 0.
    const counts = (approvalCounts[approvalType] ??= {});
    counts[status] = (counts[status] ?? 0) + 1;
  }
  return { approvalCounts };
};

const list: Handler = (request) => {
  const { query, world } = request;
  const dateOf = ({ effectiveDate, submissionTime }: BankApproval) => effectiveDate ?? submissionTime ?? '';
  // `filter` gives a new array, so sorting and reversing leave the stored order alone. Equal dates
  // are ordered by id to keep pages stable, and a descending sort turns that around as well.
  // Without a `status` in the query nothing matches.
  const found = ofTypes(request)
    .filter(({ status }) => status === query.get('status'))
    .sort((a, b) => dateOf(a).localeCompare(dateOf(b)) || a.id - b.id);
  if (query.get('sort')?.endsWith('DESC')) found.reverse();
  const { content, page } = contentPage(found, query, PAGE_SIZE);
  return { content: content.map((approval) => show(world, approval)), page };
};

const withApproval =
  (answer: (request: SandboxRequest, approval: BankApproval) => unknown): Handler =>
  (request) => {
    const approval = approvalsOf(request.world).find(({ id }) => String(id) === request.params.id);
    return approval ? answer(request, approval) : refuse(404, 'We can’t find what was to be approved.', 'approval.unknown');
  };

const decideOne = (status: 'APPROVED' | 'REJECTED' | 'CANCELLED') =>
  withApproval(({ world, body }, approval) => {
    // Cancelling belongs to whoever submitted the request, even without the right to decide;
    // approving and rejecting need that right.
    const isAllowed = status === 'CANCELLED' ? approval.submittedBy === nameOfUser(world) : mayDecide(world);
    if (!isAllowed) return refuse(403, 'You can’t decide on this.', 'approval.forbidden');
    const objection = decide(world, approval, status, body?.reason);
    return objection ? refuse(409, objection, 'approval.refused') : show(world, approval);
  });

const decideAll =
  (status: 'APPROVED' | 'REJECTED'): Handler =>
  ({ world, body }) => {
    if (!mayDecide(world)) return refuse(403, 'You can’t decide on this.', 'approval.forbidden');
    const ids: unknown[] = body?.approvalIds ?? [];
    // Each id gets its own result, so one objection doesn't stop the others. The ids must be
    // numbers here, as they are compared strictly, whereas the id from an address is compared as
    // text.
    return {
      results: ids.map((id) => {
        const approval = approvalsOf(world).find((one) => one.id === id);
        return { id, errorMessage: approval ? decide(world, approval, status, body?.reason) : 'This no longer exists.' };
      }),
    };
  };

export default defineArea({
  routes: {
    'GET /v4/approvals/stats-by-type': countByType,
    'GET /v4/approvals': list,
    'PUT /v4/approvals/approve': decideAll('APPROVED'),
    'PUT /v4/approvals/reject': decideAll('REJECTED'),
    'GET /v4/approvals/:id': withApproval(({ world }, approval) => show(world, approval)),
    'GET /v4/approvals/:id/details': withApproval(({ world }, approval) => detailsOf(world, approval)),
    'PUT /v4/approvals/:id/approve': decideOne('APPROVED'),
    'PUT /v4/approvals/:id/reject': decideOne('REJECTED'),
    'PUT /v4/approvals/:id/cancel': decideOne('CANCELLED'),
  },
});
