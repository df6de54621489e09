import { EBillFileReason } from '../../webview/api/money-movement-values';
import { defineArea, refuse, Reply, type Handler } from '../area';
import { ebillsOf, findEbill, type BankEbill } from '../data/ebills';
import { recipientStore, type BankRecipient } from '../data/recipients';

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

/** A request about the payee whose way to be paid the path names. */
const withPayee =
  (act: (payee: BankRecipient, body: any) => unknown): Handler =>
  ({ world, params, body }) => {
    const payee = recipientStore(world).recipients.find(({ providers }) => String(providers[0]?.id) === params.providerId);
    return payee?.eBillActivationStatus === 'ACTIVE' ? act(payee, body) : refuse(404, 'This company sends no e-bills here.', 'ebill.inactive');
  };

const saveAutoPay = withPayee((payee, body) => {
  if (!body?.sourceId || !body.amountType) return refuse(400, 'Choose an account and what to pay.', 'autopay.incomplete');
  payee.autoPayEnabled = true;
  payee.providers[0]!.autoPayDetails = body;
  delete payee.providers[0]!.reminder;
  return body;
});

function stopAutoPay(payee: BankRecipient) {
  payee.autoPayEnabled = false;
  delete payee.providers[0]!.autoPayDetails;
  return new Reply(204);
}

const AUTOPAY = '/v3/mm/ebills/providers/:providerId/autopay';

export default defineArea({
  routes: {
    'GET /v3/mm/ebills': listEbills,
    'GET /v3/mm/ebills/:id': ({ world, params, outside }) => {
      const ebill = findEbill(world, params.id);
      return ebill ? { ...ebill, detailUrl: `${outside}/biller/statement` } : refuse(404, 'We can’t find this bill any more.', 'ebill.unknown');
    },
    'POST /v3/mm/ebills/:id/file': fileEbill,
    [`POST ${AUTOPAY}`]: saveAutoPay,
    [`PUT ${AUTOPAY}`]: saveAutoPay,
    [`DELETE ${AUTOPAY}`]: withPayee(stopAutoPay),
    'DELETE /v3/mm/ebills/providers/:providerId': withPayee((payee) => {
      payee.eBillActivationStatus = 'CAPABLE';
      return stopAutoPay(payee);
    }),
  },
});
