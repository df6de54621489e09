/*
 * Handles electronic bills and the payees that send them: searching and dismissing bills,
 * switching a payee to e-bills, ending its paper bills and paying automatically. Requests about a
 * payee go through withPayee, which finds it, and those that need e-bills switched on go through
 * withEbills as well. The payee’s eBillActivationStatus decides what is open to it: activate sets
 * it to ACTIVE, and ending e-bills sets it back to CAPABLE and stops automatic payment too.
 */
import type { EBillActivation, EBillEnrollment } from '../../webview/api/money-movement';
import { EBillFileReason } from '../../webview/api/money-movement-values';
import { defineArea, refuse, Reply, type Handler, type SandboxRequest } from '../area';
import { activatedPage, activationPage, paperPage } from '../data/billerPages';
import { activationQuestions, enrollmentQuestions } from '../data/ebillActivation';
import { ebillsOf, findEbill, type BankEbill } from '../data/ebills';
import { recipientStore, sendingEbills, trialEnd, type BankRecipient } from '../data/recipients';
import { readBundle } from '../texts';

const texts = readBundle('ui');
/** As customers read it. */
const wordsOf = (status: string) => texts?.[`ebills.status.${status.toLowerCase()}`];

/** Which bills a search leaves; each test is passed when its parameter is missing. */
const tests: Record<string, (ebill: BankEbill, value: string) => boolean> = {
  endpointId: ({ endpointProvider }, value) => endpointProvider?.endpointId === value,
  // Takes several at once: “UNPAID,FILED” leaves the bills of either status.
  status: ({ status }, value) => value.split(',').includes(status),
  // Both end dates count as inside. They are compared as text, which follows the order of time
  // only when the year comes first, as in 2026-03-05.
  startDate: ({ dueDate }, value) => dueDate >= value,
  endDate: ({ dueDate }, value) => dueDate <= value,
  // The amount is searched as text with two decimals, so “5.0” finds 45, written 45.00. A missing
  // nickname or amount just doesn’t match.
  term: ({ billerName, nickname, status, amountDue }, value) =>
    [billerName, nickname, wordsOf(status), amountDue?.toFixed(2)].some((text) => text?.toLowerCase().includes(value.trim().toLowerCase())),
};

/**
 * A bill must pass all the tests, and an empty parameter counts as a missing one.
 */
const listEbills: Handler = ({ world, query }) =>
  ebillsOf(world).filter((ebill) =>
    Object.entries(tests).every(([name, passes]) => !query.get(name) || passes(ebill, query.get(name)!)),
  );

const isAnyReason = (reason: unknown): reason is EBillFileReason => Object.values<unknown>(EBillFileReason).includes(reason);

const fileEbill: Handler = ({ world, params, body }) => {
  const ebill = findEbill(world, params.id);
  if (!ebill) return refuse(404, 'We can’t find this bill anymore.', 'ebill.unknown');
  if (!isAnyReason(body?.reason)) return refuse(400, 'Tell us why you’re dismissing this bill.', 'ebill.reason');
  // Whoever got no answer asks again.
  if (ebill.status !== 'UNPAID' && ebill.status !== 'FILED') {
    return refuse(409, 'This bill is already being paid.', 'ebill.settled');
  }
  // Dismissing a bill again replaces the reason, and an empty note clears the earlier one.
  Object.assign(ebill, { status: 'FILED', filedReason: body.reason, filedNote: body.note || undefined });
  return new Reply(204);
};

/** A request about a payee that could send e-bills, named by its id or by its way to be paid. */
const withPayee =
  (act: (payee: BankRecipient, request: SandboxRequest) => unknown): Handler =>
  (request) => {
    // Paths call their parameter either providerId or id, and that alone chooses how the payee is
    // looked up. Only a payee’s first provider is compared.
    const { id, providerId } = request.params;
    const payee = recipientStore(request.world).recipients.find((one) =>
      providerId ? String(one.providers[0]?.id) === providerId : one.id === id,
    );
    // Any status will do here, CAPABLE as well as ACTIVE; a payee without one is refused like an
    // unknown payee.
    return payee?.eBillActivationStatus ? act(payee, request) : refuse(404, 'This company sends no e-bills.', 'ebill.unavailable');
  };

/**
 * Unlike withPayee, this hands on the body alone, not the whole request.
 */
const withEbills = (act: (payee: BankRecipient, body: any) => unknown): Handler =>
  withPayee((payee, { body }) =>
    payee.eBillActivationStatus === 'ACTIVE' ? act(payee, body) : refuse(404, 'This company sends no e-bills here.', 'ebill.inactive'),
  );

/** From now on the payee sends its bills here, and for a while on paper too. */
function activate(payee: BankRecipient, { world, outside }: SandboxRequest): void {
  const trial = {
    trialPeriodEnd: trialEnd(world.now()),
    sampleBillUrl: `${outside}/biller/sample-bill`,
    paperSuppressionTermsUrl: `${outside}/biller/terms`,
  };
  // Needs a payee with at least one provider, even when it was found by its own id.
  Object.assign(payee.providers[0]!, sendingEbills(trial));
  payee.eBillActivationStatus = 'ACTIVE';
}

const isFilled = (value: unknown) => typeof value === 'string' && value.trim() !== '';

const incomplete = () => refuse(400, 'Some of what this company asks for is missing.', 'ebill.incomplete');

const sendActivationPage = withPayee((payee, request) => {
  const tokens = request.body?.tokens ?? {};
  // The tokens share a prefix, so Name is sent as FisvEbillName. One blank or missing field is
  // enough to refuse, and then nothing is activated.
  if (!['CardNumber', 'Name', 'Statement'].every((name) => isFilled(tokens[`FisvEbill${name}`]))) return incomplete();
  activate(payee, request);
  return { content: activatedPage(payee.name!) };
});

const sendActivation = withPayee((payee, request) => {
  const { activationFields, selectedSuppressionOption } = (request.body ?? {}) as EBillActivation;
  // A missing list is refused, but an empty one passes, since “every” is true for it; the
  // suppression option is needed in either case.
  if (!activationFields?.every(({ value }) => isFilled(value)) || !selectedSuppressionOption) return incomplete();
  activate(payee, request);
  return new Reply(204);
});

const enroll = withPayee((payee, request) => {
  const { tokens } = (request.body ?? {}) as Partial<EBillEnrollment>;
  // Only fields marked valueRequired have to be filled; the others may stay blank.
  if (!tokens?.every(({ value, valueRequired }) => !valueRequired || isFilled(value))) return incomplete();
  activate(payee, request);
  return new Reply(204);
});

const stopPaper = withEbills((payee, body) => {
  if (body?.tokens?.FisvEbillPaperless !== 'YES') return refuse(400, 'Tick that bills by mail are to stop.', 'ebill.paper');
  delete payee.providers[0]!.attributes;
  return {};
});

/**
 * Serves both starting and changing. The body replaces the earlier details as a whole, so a change
 * has to send them all again, and a reminder on the provider is dropped.
 */
function saveAutoPay(payee: BankRecipient, body: any) {
  if (!body?.sourceId || !body.amountType) return refuse(400, 'Choose an account and what to pay.', 'autopay.incomplete');
  payee.autoPayEnabled = true;
  payee.providers[0]!.autoPayDetails = body;
  delete payee.providers[0]!.reminder;
  return body;
}

/** What was stopped elsewhere doesn’t start again by a change. */
const changeAutoPay = (payee: BankRecipient, body: any) =>
  payee.autoPayEnabled ? saveAutoPay(payee, body) : refuse(404, 'It was stopped on another device.', 'autopay.off');

/**
 * Works without automatic payment set up too: there is nothing to delete, and the answer is still
 * 204.
 */
function stopAutoPay(payee: BankRecipient) {
  payee.autoPayEnabled = false;
  delete payee.providers[0]!.autoPayDetails;
  return new Reply(204);
}

/**
 * The parameter names in these two paths matter, because withPayee reads them to choose its
 * lookup.
 */
const PROVIDER = '/v3/mm/ebills/providers/:providerId';
const ENDPOINT = '/v4/mm/ebills/endpoints/:id';

export default defineArea({
  routes: {
    'GET /v3/mm/ebills': listEbills,
    'GET /v3/mm/ebills/:id': ({ world, params, outside }) => {
      const ebill = findEbill(world, params.id);
      return ebill ? { ...ebill, detailUrl: `${outside}/biller/statement` } : refuse(404, 'We can’t find this bill anymore.', 'ebill.unknown');
    },
    'POST /v3/mm/ebills/:id/file': fileEbill,
    [`GET ${PROVIDER}/activation-form`]: withPayee(({ name }) => ({ content: activationPage(name!) })),
    [`PUT ${PROVIDER}/activation-form`]: sendActivationPage,
    [`GET ${ENDPOINT}/activation`]: withPayee((_payee, { outside }) => activationQuestions(outside)),
    [`POST ${ENDPOINT}/activation`]: sendActivation,
    [`GET ${ENDPOINT}/enroll`]: withPayee(() => enrollmentQuestions),
    [`POST ${ENDPOINT}/enroll`]: enroll,
    [`GET ${PROVIDER}/paper-suppression-form`]: withEbills(({ name }) => ({ content: paperPage(name!) })),
    [`PUT ${PROVIDER}/paper-suppression-form`]: stopPaper,
    [`POST ${PROVIDER}/autopay`]: withEbills(saveAutoPay),
    [`PUT ${PROVIDER}/autopay`]: withEbills(changeAutoPay),
    [`DELETE ${PROVIDER}/autopay`]: withEbills(stopAutoPay),
    [`DELETE ${PROVIDER}`]: withEbills((payee) => {
      // CAPABLE instead of no status, so that withPayee still lets the payee through to activate
      // e-bills again.
      payee.eBillActivationStatus = 'CAPABLE';
      return stopAutoPay(payee);
    }),
  },
});
