/*
 * Answers the Zelle calls for activity, enrolment, tag checks and contact verification out of the
 * visitor's world. The table at the end ties method and path patterns to handlers, which get the
 * world, query, path parameters and body, and return plain data or a refusal. Enrolment and
 * contact calls write to the network and the current profile of that world, so later reads show
 * what was written. A contact has to be in the profile before its code can be verified.
 */
import type { ZelleEnrollmentRequest } from '../../webview/api/zelle';
import { defineArea, refuse, type Handler } from '../area';
import { CODE } from '../codeSteps';
import { actOn, findActivity, findMember, networkOf } from '../data/zelle';
import { currentProfile, settle } from '../session';

const PAGE = 20;

/**
 * With 45 matching entries, start=20 returns entries 20 to 39 and a link with start=40; that last
 * page returns five entries and no link.
 */
const listActivity: Handler = ({ world, query }) => {
  const tab = query.get('tab') ?? 'ALL';
  const isPending = query.get('status') === 'pending';
  // A missing or non-numeric start counts as 0, so the first page is served.
  const start = Number(query.get('start')) || 0;
  // PAYMENTS keeps sent and received payments, ALL keeps everything, and any other tab value gets
  // whatever isn't a payment.
  const isOfTab = (type: string) => {
    const isPayment = type === 'PAYMENT_SENT' || type === 'PAYMENT_RECEIVED';
    return tab === 'ALL' || isPayment === (tab === 'PAYMENTS');
  };
  // Without status=pending the list holds every status except PENDING, so the two lists never
  // overlap.
  const found = networkOf(world).activity.filter(({ type, status }) => isOfTab(type) && isPending === (status === 'PENDING'));
  // The link repeats tab and status, because the next call filters afresh and start only counts
  // within the same filter.
  const next = new URLSearchParams({ tab, status: isPending ? 'pending' : 'complete', start: String(start + PAGE) });
  return {
    // Of a request, less may have been paid than was asked for.
    activities: found.slice(start, start + PAGE).map((one) => ({ ...one, amount: one.updatedState?.amount ?? one.amount })),
    links: found.length > start + PAGE ? { nextPage: { href: `/v4/mm/activity/zelle?${next}`, type: 'GET' } } : {},
  };
};

const unknownActivity = () => refuse(404, 'We can’t find this anymore.', 'activity.unknown');

/**
 * The id alone finds the record; the :type in the path isn't compared with it.
 */
const readActivity: Handler = ({ world, params }) => findActivity(world, params.id) ?? unknownActivity();

const act: Handler = ({ world, params }) => {
  const record = findActivity(world, params.id);
  return record ? actOn(world, record, params.action!) : unknownActivity();
};

/** Contacts of these customers that another bank has brought into the network. */
const ELSEWHERE: Record<string, string> = { 'rosalind@example.com': 'Other Bank' };

/**
 * An email wins over a phone number when both are sent. The check for account and contact comes
 * before the first write, so a refused enrolment leaves the profile as it was.
 */
const enrol: Handler = ({ world, body }) => {
  const { endpointId, email, phoneNumber, recipientExternalId, existingEnrollment } = body as ZelleEnrollmentRequest;
  const { attributes, firstName, lastName } = currentProfile(world);
  const contact = email ?? phoneNumber;
  if (!endpointId || !contact) return refuse(400, 'Please choose a contact and an account.');
  const { profile } = networkOf(world);
  const paymentProfileName = `${firstName} ${lastName}`;
  const contactToken = { tokenType: email ? 'EMAIL' : 'PHONE', token: contact, existingEnrollment, paymentProfileName } as const;
  // With a tag, the tag itself is the token and the email or phone moves to tagContact.
  const tag = { tokenType: 'ZELLETAG', token: recipientExternalId!, tagContact: contact, paymentProfileName } as const;
  // The token list is replaced by this single token, while other fields of the profile stay.
  Object.assign(profile, { endpointId, tokens: [recipientExternalId ? tag : contactToken] });
  attributes.zelleEnrollmentStatus = 'ACTIVE';
  // Drops a leading word and its colon, so "acct:1001" is stored as "1001"; an id without such a
  // prefix is kept whole.
  attributes.zellePaymentUserAccountId = String(endpointId).replace(/^\w+:/, '');
  return { pendingActivity: [] };
};

const TAKEN_TAGS = ['maya-pays', 'cleo-marsh'];

const checkTag: Handler = ({ body }) => {
  const wanted = String(body?.requestedName ?? '').toLowerCase();
  // "Ana" and "O'Neil" become "ana-oneil", which leads to the proposals "ana-oneil-pays" and
  // "ana-oneil-1".
  const name = `${body?.firstName ?? ''}-${body?.lastName ?? ''}`.toLowerCase().replace(/[^a-z0-9-]/g, '');
  return {
    requestedNameAvailable: wanted !== '' && !TAKEN_TAGS.includes(wanted),
    profiles: [`${name}-pays`, `${name}-1`].map((token) => ({ token: token.slice(0, 40) })),
  };
};

/**
 * An @ sign alone decides between the two lists, and the handlers push into or search the list
 * returned here.
 */
const listOf = ({ emailAddresses, phoneNumbers }: ReturnType<typeof currentProfile>, value: string) =>
  value.includes('@') ? emailAddresses : phoneNumbers;

/** A contact for the profile; nobody has proved yet to own it. */
const addContact: Handler = ({ world, params }) => {
  const value = params.contact!;
  const profile = currentProfile(world);
  const list = listOf(profile, value);
  // Adding a contact twice returns the entry already there, whatever its letter case. This runs
  // before the limit, so a full list still answers for an address it holds.
  const known = list.find((contact) => contact.value.toLowerCase() === value.toLowerCase());
  if (known) return known;
  const isEmail = value.includes('@');
  if (isEmail && list.length >= 4) {
    return refuse(400, 'Your profile can’t hold another email address.', 'banking.userProfile.maxEmailDestinationsExceeded');
  }
  // Emails and phones share one run of ids: with 3 and 7 in use, the new contact gets "8".
  const ids = [...profile.emailAddresses, ...profile.phoneNumbers].map(({ id }) => Number(id));
  const type = isEmail ? ('EMAIL' as const) : ('PHONE' as const);
  const marks = { primary: false, outOfBand: false, defaultDest: false, verified: false };
  const contact = { id: String(Math.max(...ids) + 1), type, subType: 'ADDITIONAL', label: 'ADDITIONAL', value, ...marks };
  list.push(contact);
  return contact;
};

const verifyContact: Handler = ({ world, params, body }) => {
  if (params.code !== CODE) return refuse(400, 'This code isn’t right. Please check it, or ask for a new one.');
  const contact = listOf(currentProfile(world), String(body?.value)).find(({ value }) => value === body?.value);
  if (!contact) return refuse(404, 'This contact isn’t in your profile.');
  contact.verified = true;
  // Only the primary contact settles the setup requirement; verifying an additional one leaves it
  // open.
  if (contact.primary) settle(world, 'setup.primary-email-verification.required');
  return {};
};

export default defineArea({
  routes: {
    'GET /v3/mm/activity/zelle/pending': () => [],
    'POST /v3/mm/enrollment/zelle': enrol,
    'GET /v3/mm/enrollment/zelle/verify/:token': ({ params }) => {
      // An unlisted contact yields undefined, so enrolled is false and JSON leaves fiName out.
      const fiName = ELSEWHERE[String(params.token).toLowerCase()];
      return { enrolled: Boolean(fiName), fiName };
    },
    'GET /v3/users/current/zelle': ({ world }) => networkOf(world).profile,
    'PUT /v3/users/current/zelle': ({ world, body }) => {
      const network = networkOf(world);
      // The body replaces the whole profile, unlike enrolment, which merges into it. The account
      // id on the customer's attributes follows only when an endpoint is sent.
      network.profile = body;
      const { attributes } = currentProfile(world);
      if (body.endpointId) attributes.zellePaymentUserAccountId = String(body.endpointId).replace(/^\w+:/, '');
      return body;
    },
    'POST /v3/users/current/zelle/profiles/active': ({ body }) => (body?.tokens ?? []).filter(findMember),
    'POST /v3/users/current/zelle/profiles/available': checkTag,
    'POST /v4/profiles/contacts/additional/:contact': addContact,
    'POST /v3/destination-verification': () => ({}),
    'POST /v3/destination-verification/:code': verifyContact,
    'GET /v4/mm/activity/zelle': listActivity,
    'GET /v4/mm/activity/zelle/detail/SPLIT/:id': ({ world, params }) => {
      // A split id stands for several activities, returned together, where the :type route returns
      // one record.
      const activities = networkOf(world).splits[params.id!];
      return activities ? { activities, links: {} } : unknownActivity();
    },
    'GET /v4/mm/activity/zelle/detail/:type/:id': readActivity,
    'POST /v4/mm/activity/zelle/detail/:type/:id/:action': act,
  },
});
