/*
 * Generators that lead a customer through setting up where codes are sent and which security
 * questions to use. Each yield hands out a challenge and resumes with the customer's answer.
 * enrolDestinations repeats enrolDestination, which in turn hands over to askForCode, and an
 * Outcome comes back through the return values to tell the caller whether to go on, start over or
 * stop.
 */
import type { AuthChallenge, ChallengeItem } from '../webview/api/challenge-records';
import { action, ask, error, hasAction, ITEM_FIELD, responseTo, type Road } from './challengeExchange';
import { askForCode, maskEmail, maskPhone } from './codeSteps';
import type { Customer } from './customers';

/**
 * Keys follow the position, Q1 to Q6, so inserting a question in the middle shifts the keys after
 * it.
 */
const QUESTIONS = [
  'What was the name of your first pet?',
  'In which town did you spend your childhood summers?',
  'What was the first concert you went to?',
  'What is the middle name of your oldest cousin?',
  'What did you want to be as a child?',
  'Which was your first car?',
].map((value, index) => ({ key: `Q${index + 1}`, value }));

/**
 * The property names double as the values offered in enrolDestinations, and their order gives the
 * ids 1 to 3.
 */
export const KINDS = {
  email: { type: 'MFA_ENROLL_EMAIL', item: 'NEW_EMAIL', destination: 'EMAIL', mask: maskEmail },
  sms: { type: 'MFA_ENROLL_SMS', item: 'NEW_SMS', destination: 'SMS', mask: maskPhone },
  voice: { type: 'MFA_ENROLL_VOICE', item: 'NEW_VOICE', destination: 'VOICE', mask: maskPhone },
} as const;

type Kind = (typeof KINDS)[keyof typeof KINDS];
type Outcome = 'enrolled' | 'restart' | 'abort';

/**
 * Abort wins if both actions are present; undefined means the customer went on.
 */
const outcomeOf = (answer: ChallengeItem[]): Outcome | undefined =>
  (['abort', 'restart'] as const).find((word) => hasAction(answer, word));

/** `keep` gets what the customer has entered and confirmed. */
export function* enrolDestination(
  { type, item, destination, mask }: Kind,
  customer: Pick<Customer, 'profiles'>,
  keep: (value: string) => void = () => {},
): Road<Outcome> {
  const { emailAddresses = [], phoneNumbers = [] } = customer.profiles[0] ?? {};
  // The first address or number of the first profile; without one, the mask gets an empty string.
  const known = (destination === 'EMAIL' ? emailAddresses : phoneNumbers)[0]?.value ?? '';
  // Both items share a type, so the id tells them apart: 3 is the known destination, 0 a newly
  // typed one.
  const answer: ChallengeItem[] = yield ask(type, [
    { id: 3, type: item, value: mask(known), field: ITEM_FIELD.choice },
    { id: 0, type: item, field: ITEM_FIELD.input },
    action('restart'),
    action('abort'),
  ]);
  const left = outcomeOf(answer);
  if (left) return left;
  const { id, response = '' } = answer[0] ?? {};
  // A typed phone number loses all but its digits before it is masked: "(212) 555-0100" goes in as
  // "2125550100". For a known destination the response is passed on unchanged.
  const value = id === 0 ? mask(destination === 'EMAIL' ? response : response.replace(/\D/g, '')) : response;
  const confirmed = yield* askForCode({
    type: 'MFA_ENROLL_CODE',
    destination: { id: 3, type: destination, value },
    items: [action('restart'), action('abort')],
  });
  const outcome = outcomeOf(confirmed) ?? 'enrolled';
  // Runs after the code step, so nothing is kept on restart or abort. It passes the response as it
  // came, not the masked value.
  if (outcome === 'enrolled') keep(response);
  return outcome;
}

/** Sets up where codes go, one destination after another, until the customer has enough or skips it. */
export function* enrolDestinations(customer: Customer): Road<Outcome> {
  for (;;) {
    const answer: ChallengeItem[] = yield ask('MFA_ENROLL', [
      ...Object.keys(KINDS).map((value, index): ChallengeItem => ({ id: index + 1, type: 'OTP', value, field: ITEM_FIELD.choice })),
      action('abort'),
    ]);
    if (hasAction(answer, 'abort')) return 'abort';
    // A missing or unknown choice falls back to text messages.
    const outcome = yield* enrolDestination(KINDS[responseTo(answer, 'OTP') as keyof typeof KINDS] ?? KINDS.sms, customer);
    if (outcome === 'abort') return outcome;
    // Back to the choice of a kind, not to the entry of the same one.
    if (outcome === 'restart') continue;
    const next: ChallengeItem[] = yield ask('MFA_ENROLL_ANOTHER', [action('true'), action('false')]);
    if (hasAction(next, 'true')) continue;
    yield ask('MFA_ENROLL_COMPLETE', [{ type: 'ACTION', value: 'continue' }]);
    return outcome;
  }
}

/**
 * Asks for two questions until the two chosen keys differ. The message is undefined in the first
 * round and carries the error in later ones; Q1 with Q1 makes a set of size 1, so the customer is
 * asked again.
 */
export function* enrolQuestions(): Road<void> {
  let message: AuthChallenge['message'];
  for (;;) {
    const answer: ChallengeItem[] = yield ask(
      'MFA_ENROLL_QUESTION',
      [1, 2].map((id) => ({ id, type: 'NEW_QUESTION', field: ITEM_FIELD.input, options: QUESTIONS })),
      message,
    );
    const chosen = answer.map(({ value }) => value);
    if (new Set(chosen).size === 2) return;
    message = error('Please choose two different questions.');
  }
}
