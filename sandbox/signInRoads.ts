/*
 * Runs the sign-in conversation as generators: each yields the challenge or refusal to send next
 * and is resumed with the items of the visitor's answer. The name and password are checked first,
 * then a further step may follow, chosen by user name. Steps write to a memory kept in the world,
 * which later sign-ins read, so a remembered device or a newly chosen password spares the customer
 * the extra step. The outermost generator returns the customer; marking the world as signed in is
 * left to its caller.
 */
import type { AuthChallenge, ChallengeItem } from '../webview/api/challenge-records';
import { refuse, type World } from './area';
import { ask, error, ITEM_FIELD, responseTo, type Road } from './challengeExchange';
import { askForCode, destinationsOf } from './codeSteps';
import { credentialProblem } from './credentials';
import { findCustomer, type Customer } from './customers';
import { enrolDestinations, enrolQuestions } from './enrolmentRoads';
import { recordOf } from './session';
import type { BankWorld } from './world';

interface SignInMemory {
  /** Customers who asked that this device be remembered. */
  remembered: string[];
  /** Passwords that customers have chosen themselves. */
  passwords: Record<string, string>;
  /** User names that customers have chosen themselves, each with the one it stands for. */
  names: Record<string, string>;
  /** Questions that customers have chosen themselves. */
  questions: Record<string, string[]>;
  /** User names that their company has locked. */
  locked: Record<string, boolean>;
}

/** Read while nobody is signed in, and written by the customers' security pages too: it is no customer's own part. */
export const signInMemory = (world: World): SignInMemory =>
  (world as BankWorld).partOf('', 'sign-in', () => ({ remembered: [], passwords: {}, names: {}, questions: {}, locked: {} }));

/** By the name in use, whatever the customer has changed since the beginning. */
export function findByUserName(world: World, typed = ''): Customer | undefined {
  // Chosen names are looked up first, then the typed name itself. Since " Maya " becomes "maya"
  // here, a key in names must be trimmed and in lower case to be found.
  const name = typed.trim().toLowerCase();
  const customer = findCustomer(signInMemory(world).names[name] ?? name);
  return customer && recordOf(world, customer);
}

const HINT: ChallengeItem = { type: 'HINT', value: 'cancel-confirm' };
const REMEMBER_DEVICE: ChallengeItem = { id: 20, type: 'REMEMBER_DEVICE', field: { type: 'CHECKBOX' } };

const SECRET_QUESTIONS = ['What was the name of your first pet?', 'In which town were you born?'];

/**
 * Chosen questions replace the two standard ones altogether. An empty list counts as chosen, and
 * askQuestions then asks nothing.
 */
export const questionsOf = ({ userName }: Customer, { questions }: SignInMemory): string[] =>
  questions[userName] ?? SECRET_QUESTIONS;

/**
 * The steps share one signature so that signInRoad can call whichever the table holds. Returning
 * means that the customer has passed.
 */
type Step = (customer: Customer, memory: SignInMemory, world: World) => Road<void>;

/**
 * The name is added again at each ticked box; duplicates do not matter to signInRoad, which only
 * asks whether the name is in the list.
 */
function remember(answer: ChallengeItem[], { userName }: Customer, memory: SignInMemory): void {
  if (responseTo(answer, 'REMEMBER_DEVICE') === 'true') memory.remembered.push(userName);
}

function* sendCode(customer: Customer, memory: SignInMemory): Road<void> {
  const destinations = destinationsOf(customer);
  const choice: ChallengeItem[] = yield ask('SELECT_MFA', [...destinations, HINT]);
  // Only the first item of the answer counts. An id that matches nothing falls back to the second
  // destination, so destinationsOf has to give at least two.
  const destination = destinations.find(({ id }) => id === choice[0]?.id) ?? destinations[1]!;
  remember(yield* askForCode({ type: 'MFA', destination, items: [REMEMBER_DEVICE] }), customer, memory);
}

function* askQuestions(customer: Customer, memory: SignInMemory): Road<void> {
  for (const [index, value] of questionsOf(customer, memory).entries()) {
    // Declared anew for each question, so an error about one is not shown with the next.
    let message: AuthChallenge['message'];
    for (;;) {
      const question: ChallengeItem = {
        id: index + 1,
        type: 'SECRET_QUESTION',
        value,
        data: { question: `SQ-${index + 1}` },
        field: ITEM_FIELD.secret,
      };
      const answer: ChallengeItem[] = yield ask('SECRET_QUESTION', [question, REMEMBER_DEVICE, HINT], message);
      remember(answer, customer, memory);
      // Only the response 'wrong' repeats the question; any other, even none, goes on to the next.
      if (responseTo(answer, 'SECRET_QUESTION') !== 'wrong') break;
      message = error('That isn’t the answer we have. Please try again.');
    }
  }
}

function* changePassword({ userName, password }: Customer, memory: SignInMemory, world: World): Road<void> {
  let message: AuthChallenge['message'];
  for (;;) {
    const answer: ChallengeItem[] = yield ask(
      'PASSWORD_CHANGE_REQUIRED',
      [
        { id: 1, type: 'USER_NAME', value: userName, field: { type: 'TEXT' } },
        { id: 2, type: 'PASSWORD', field: ITEM_FIELD.secret },
        { id: 3, type: 'NEW_PASSWORD', field: ITEM_FIELD.secret },
      ],
      message,
    );
    const chosen = responseTo(answer, 'NEW_PASSWORD');
    // Worked out before the checks but reported last: a wrong current password comes first, then a
    // missing or unchanged new one, then whatever this finds.
    const problem = credentialProblem(world, 'password', chosen);
    if (responseTo(answer, 'PASSWORD') !== password) message = error('Your current password isn’t right.');
    else if (!chosen || chosen === password) message = error('Choose a password that you haven’t used before.');
    else if (problem) message = error(problem);
    else {
      // The next sign-in with this password counts as known in signInRoad and does not come back
      // to this step.
      memory.passwords[userName] = chosen;
      return;
    }
  }
}

function* enrol(customer: Customer): Road<void> {
  // Questions follow only when destinations were enrolled. Any other result, as after an abort,
  // ends the step, and the customer is signed in all the same.
  if ((yield* enrolDestinations(customer)) === 'enrolled') yield* enrolQuestions();
}

/** What the bank asks after the password, by user name. */
const STEPS: Record<string, Step> = { code: sendCode, questions: askQuestions, expired: changePassword, enrol };

/** The whole sign-in; its result is the customer who has signed in. */
export function* signInRoad(world: World): Road<Customer> {
  const memory = signInMemory(world);
  const first = (message?: AuthChallenge['message']) =>
    ask(
      'USER_NAME_PASSWORD',
      [
        { id: 1, type: 'USER_NAME', field: ITEM_FIELD.input },
        { id: 2, type: 'PASSWORD', field: ITEM_FIELD.secret },
      ],
      message,
    );
  let answer: ChallengeItem[] = yield first();
  for (;;) {
    const customer = findByUserName(world, responseTo(answer, 'USER_NAME'));
    const password = responseTo(answer, 'PASSWORD');
    const hasOwnPassword = customer !== undefined && memory.passwords[customer.userName] === password;
    // Stands before the password check, so the refusal comes whether the password is right or not.
    // The loop reads the newest answer alone, so the name, password and TOKEN must then arrive
    // together.
    if (customer?.userName === 'captcha' && !responseTo(answer, 'TOKEN')) {
      answer = yield refuse(412, 'Please confirm that you are not a robot, then sign in again.', 'captcha.required');
    } else if (!customer || (password !== customer.password && !hasOwnPassword)) {
      answer = yield first(error('The user name or password isn’t right. Please try again.'));
    } else if (memory.locked[customer.userName]) {
      // Reached only with the right password; a wrong one for a locked name gets the ordinary
      // message above.
      answer = yield first(error('Your company has locked this user name. Ask whoever manages its users.'));
    } else {
      const isKnown = hasOwnPassword || memory.remembered.includes(customer.userName);
      // Most names need no further step: for one that is not in the table the call gives
      // undefined, and the empty array lets yield* pass over it.
      if (!isKnown) yield* STEPS[customer.userName]?.(customer, memory, world) ?? [];
      return customer;
    }
  }
}
