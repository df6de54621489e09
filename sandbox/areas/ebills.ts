import { EBillFileReason } from '../../webview/api/money-movement-values';
import { defineArea, refuse, Reply, type Handler } from '../area';
import { ebillsOf, findEbill, type BankEbill } from '../data/ebills';

/** Which bills a search leaves; each test is passed when its parameter is missing. */
const tests: Record<string, (ebill: BankEbill, value: string) => boolean> = {
  endpointId: ({ endpointProvider }, value) => endpointProvider?.endpointId === value,
  status: ({ status }, value) => value.split(',').includes(status),
  startDate: ({ dueDate }, value) => dueDate >= value,
  endDate: ({ dueDate }, value) => dueDate <= value,
  term: ({ billerName, nickname, status, amountDue }, value) =>
    [billerName, nickname, status, amountDue?.toFixed(2)].some((text) => text?.toLowerCase().includes(value.trim().toLowerCase())),
};

const listEbills: Handler = ({ world, query }) =>
  ebillsOf(world).filter((ebill) =>
    Object.entries(tests).every(([name, passes]) => !query.get(name) || passes(ebill, query.get(name)!)),
  );

const isAnyReason = (reason: unknown): reason is EBillFileReason => Object.values<unknown>(EBillFileReason).includes(reason);

const fileEbill: Handler = ({ world, params, body }) => {
  const ebill = findEbill(world, params.id);
  if (!ebill) return refuse(404, 'We can’t find this bill any more.', 'ebill.unknown');
  if (!isAnyReason(body?.reason)) return refuse(400, 'Tell us how this bill was handled.', 'ebill.reason');
  // Whoever got no answer asks again.
  if (ebill.status !== 'UNPAID' && ebill.status !== 'FILED') {
    return refuse(409, 'This bill is already being paid.', 'ebill.settled');
  }
  Object.assign(ebill, { status: 'FILED', filedReason: body.reason, filedNote: body.note || undefined });
  return new Reply(204);
};

export default defineArea({
  routes: {
    'GET /v3/mm/ebills': listEbills,
    'GET /v3/mm/ebills/:id': ({ world, params, outside }) => {
      const ebill = findEbill(world, params.id);
      return ebill ? { ...ebill, detailUrl: `${outside}/biller/statement` } : refuse(404, 'We can’t find this bill any more.', 'ebill.unknown');
    },
    'POST /v3/mm/ebills/:id/file': fileEbill,
  },
});
