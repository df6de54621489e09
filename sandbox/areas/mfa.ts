/*
 * Manages where one-time codes go, in two separate ways: contacts in the customer's own record,
 * and a list of factors kept in the world's mfa state. Adding to either runs a generator road
 * inside a ChallengeExchange, which is stored in that state so that later requests can answer or
 * cancel it. A GET must therefore come before the POST or cancel that belongs to it; otherwise the
 * reply is ended(). The roads write to the profile or factor objects themselves, so the next read
 * shows the result.
 */
import { randomUUID } from 'node:crypto';
import type { IdpFactor, IdpFactors, MfaDestinations } from '../../webview/api/profile';
import { defineArea, refuse, type World } from '../area';
import { action, ask, ChallengeExchange, hasAction, ITEM_FIELD, responseTo, type Road } from '../challengeExchange';
import { maskEmail } from '../codeSteps';
import type { ContactDestination, CustomerProfile } from '../customers';
import { enrolDestination, KINDS } from '../enrolmentRoads';
import { currentCustomer } from '../session';

/** The bank sends codes to the customer's confirmed contacts; an identity provider keeps factors of its own. */

const MOST = 3;

type Exchange = ChallengeExchange<unknown>;

/** Whoever signs in gets the codes, whichever company they are at work for. */
const ownProfile = (world: World): CustomerProfile => currentCustomer(world).profiles[0]!;

/**
 * Built from the first profile when first needed. Later requests must get the same object back,
 * since factors and running exchanges are changed in place. A contact confirmed later does not
 * alter the factors.
 */
const stateOf = (world: World) =>
  world.part('mfa', () => {
    const { emailAddresses, phoneNumbers } = ownProfile(world);
    const phone = phoneNumbers[0]?.value ?? '';
    const factors: IdpFactor[] = [
      { id: 1, type: 'email', value: maskEmail(emailAddresses[0]?.value ?? ''), enrolled: true },
      { id: 2, type: 'sms', value: `+1${phone}`, enrolled: true },
      { type: 'voice', enrolled: false },
    ];
    return { factors, addition: undefined as Exchange | undefined, enrolment: undefined as Exchange | undefined };
  });

const contactsOf = ({ emailAddresses, phoneNumbers }: CustomerProfile) => [...emailAddresses, ...phoneNumbers];

/**
 * Marks a contact that is already listed as confirmed, or adds it. A new phone is MOBILE; a new
 * email is ALTERNATE if the list has none yet, otherwise ADDITIONAL.
 */
function confirmContact(profile: CustomerProfile, type: 'EMAIL' | 'PHONE', value: string) {
  const list = type === 'EMAIL' ? profile.emailAddresses : profile.phoneNumbers;
  const known = list.find((contact) => contact.value === value);
  if (known) {
    known.verified = true;
    return;
  }
  const isFirst = !list.some(({ subType }) => subType === 'ALTERNATE');
  const subType = type === 'PHONE' ? 'MOBILE' : isFirst ? 'ALTERNATE' : 'ADDITIONAL';
  // Emails and phones share one run of ids, because the DELETE route looks in both: with 1, 2 and
  // 11 in use the next is 12.
  const id = String(Math.max(...contactsOf(profile).map((contact) => Number(contact.id))) + 1);
  const flags = { primary: false, outOfBand: false, defaultDest: false, verified: true };
  list.push({ id, type, subType, label: subType, value, ...flags, ...(type === 'PHONE' && { sms: true }) });
}

function* addDestination(profile: CustomerProfile): Road<void> {
  const choice = yield ask('MFA_ENROLL', [{ id: 0, type: 'OTP', field: ITEM_FIELD.choice }]);
  const isEmail = responseTo(choice, 'OTP') === 'email';
  // Phone numbers are kept as digits only, so (555) 010-0199 becomes 5550100199, and
  // confirmContact compares that form with the stored ones.
  yield* enrolDestination(isEmail ? KINDS.email : KINDS.sms, { profiles: [profile] }, (value) =>
    confirmContact(profile, isEmail ? 'EMAIL' : 'PHONE', isEmail ? value : value.replace(/\D/g, '')),
  );
}

/**
 * Each call starts a new addition and hands out its first token, so an earlier token no longer
 * belongs to the stored exchange. The cancel route uses this to offer a fresh start. With 3
 * confirmed emails allowNewEmail is false; unconfirmed ones do not count.
 */
function destinationsOf(world: World): MfaDestinations {
  const profile = ownProfile(world);
  const list = (wanted: ContactDestination['type']) =>
    contactsOf(profile)
      .filter(({ type, verified }) => type === wanted && verified)
      .map(({ id, type, value }) => ({ id, type, value }));
  const [emails, phones] = [list('EMAIL'), list('PHONE')];
  const addition = new ChallengeExchange<unknown>(addDestination(profile), () => ({}));
  stateOf(world).addition = addition;
  return { emails, phones, allowNewEmail: emails.length < MOST, allowNewPhone: phones.length < MOST, token: addition.firstToken };
}

/**
 * Loops until the customer stops or no factor is left to enrol. Each yield hands out a challenge
 * and waits for the answer to it.
 */
function* enrolFactors(factors: IdpFactor[], profile: CustomerProfile): Road<void> {
  for (;;) {
    const choice = yield ask(
      'MFA_ENROLL',
      factors.map(({ type, enrolled }, index) => ({
        id: index + 1,
        type: 'OTP' as const,
        value: type,
        field: { ...ITEM_FIELD.choice, disabled: enrolled },
      })),
    );
    const factor = factors.find(({ type }) => type === responseTo(choice, 'OTP'))!;
    // The factor is changed in place, and the check further down for factors not yet enrolled
    // relies on that.
    const outcome = yield* enrolDestination(KINDS[factor.type], { profiles: [profile] }, (value) =>
      Object.assign(factor, { id: randomUUID(), value, enrolled: true }),
    );
    if (outcome === 'restart') continue;
    // Once all factors are enrolled there is nothing more to offer, so the question is skipped.
    if (factors.some(({ enrolled }) => !enrolled)) {
      const next = yield ask('MFA_ENROLL_ANOTHER', [action('true'), action('false')]);
      if (hasAction(next, 'true')) continue;
    }
    yield ask('MFA_ENROLL_COMPLETE', [action('continue')]);
    return;
  }
}

const factorsOf = (world: World): IdpFactors => ({ destinations: stateOf(world).factors });

const ended = () => refuse(400, 'This step has ended. Please start again.', 'challenge.ended');

export default defineArea({
  routes: {
    'GET /v4/users/mfa/status': ({ world }) => ({
      mfaEnrolled: contactsOf(ownProfile(world)).some(({ verified }) => verified),
    }),
    'POST /v4/users/mfa/reset': ({ world }) => {
      for (const contact of contactsOf(ownProfile(world))) contact.verified = false;
      return {};
    },
    'GET /v4/users/mfa/destinations': ({ world }) => destinationsOf(world),
    'DELETE /v4/users/mfa/destinations/:id': ({ world, params }) => {
      const confirmed = contactsOf(ownProfile(world)).filter(({ verified }) => verified);
      const contact = confirmed.find(({ id }) => id === params.id);
      if (!contact) return refuse(404, 'We don’t send codes there.');
      // Only confirmed contacts count: with one confirmed and two unconfirmed, the confirmed one
      // must stay.
      if (confirmed.length < 2) return refuse(400, 'We need one way to send you codes.');
      contact.verified = false;
      return {};
    },
    'POST /v4/users/mfa/change': ({ world, body }) => stateOf(world).addition?.answer(body) ?? ended(),
    'POST /v4/users/mfa/change/cancel': ({ world, body }) =>
      stateOf(world).addition?.mayCancel(body?.token) ? destinationsOf(world) : ended(),

    'GET /v4/users/mfa/factors/enroll': ({ world }) => {
      const enrolment = new ChallengeExchange<unknown>(enrolFactors(stateOf(world).factors, ownProfile(world)), () => ({}));
      stateOf(world).enrolment = enrolment;
      return enrolment.envelope;
    },
    'POST /v4/users/mfa/factors/enroll': ({ world, body }) => stateOf(world).enrolment?.answer(body) ?? ended(),
    'POST /v4/users/mfa/factors/enroll/cancel': ({ world, body }) => {
      const state = stateOf(world);
      if (!state.enrolment?.mayCancel(body?.token)) return ended();
      state.enrolment = undefined;
      return {};
    },
    'GET /v4/users/mfa/factors': ({ world }) => factorsOf(world),
    'DELETE /v4/users/mfa/factors/:id': ({ world, params }) => {
      const factor = stateOf(world).factors.find(({ id }) => String(id) === params.id);
      if (!factor) return refuse(404, 'This factor is not set up.');
      // The entry stays in the list without id and value, so enrolFactors can offer it again.
      Object.assign(factor, { id: undefined, value: undefined, enrolled: false });
      return factorsOf(world);
    },
  },
});
