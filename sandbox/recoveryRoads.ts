/*
 * Leads a customer through getting a new password, either alone or with a link from a
 * representative. Each road is a generator: it yields a challenge or a reply and is resumed with
 * the items the customer sends back. `askUntil` repeats a single step until its check finds no
 * problem, and the roads string such steps together with `yield*`. The only thing they change is
 * the password in the world's sign-in memory, as the last step.
 */
import type { AuthChallenge, ChallengeItem } from '../webview/api/challenge-records';
import { refuse, Reply, type World } from './area';
import { ask, error, ITEM_FIELD, type Message, type Road } from './challengeExchange';
import { CODE, destinationsOf } from './codeSteps';
import { credentialProblem } from './credentials';
import type { Customer } from './customers';
import { findByUserName, signInMemory } from './signInRoads';

export const RECOVERY_QUESTION = 'What was the name of your first pet?';

/** Asks until the answer is right. Answers come back inside the item that was asked. */
function* askUntil(
  challenge: (message?: Message) => AuthChallenge,
  problemOf: (response: string, item: ChallengeItem) => string | undefined,
): Road<string> {
  let answer: ChallengeItem[] = yield challenge();
  for (;;) {
    const [item] = answer;
    // A request to send the code again is no attempt: it gets an empty 200, and the next answer is
    // checked against the same challenge.
    if (item?.type === 'OOB_RESEND') {
      // The first code's challenge stands.
      answer = yield new Reply(200, {});
      continue;
    }
    const response = item?.response ?? '';
    const problem = item && problemOf(response, item);
    if (!problem) return response;
    // The same challenge again, now with the reason, so the customer stays on this step.
    answer = yield challenge(error(problem));
  }
}

/**
 * Takes the customer first and returns the check that `askUntil` needs. The two rules that depend
 * on the customer come before the general ones, so their messages win.
 */
const newPasswordProblem = (world: World, { userName, password }: Customer) => (chosen: string) => {
  if (chosen === password) return 'Choose a password that you haven’t used before.';
  if (chosen.toLowerCase().includes(userName)) return 'Your password must not hold your user name.';
  return credentialProblem(world, 'password', chosen);
};

/** From the code to the new password, for a customer who has said who they are. */
export function* resetPasswordRoad(world: World, customer: Customer): Road<void> {
  const destinations = destinationsOf(customer);
  const [choice]: ChallengeItem[] = yield ask('SELECT_MFA_FORGOT_PASSWORD', destinations);
  // An id that matches no destination falls back to the second one, so the list must hold at least
  // two.
  const sentTo = destinations.find(({ id }) => id === choice?.id) ?? destinations[1]!;
  yield* askUntil(
    (message) => ask('MFA_FORGOT_PASSWORD', [sentTo], message),
    (code) => (code === CODE ? undefined : 'That code isn’t right. Check the newest message from us.'),
  );
  const question = { id: 1, type: 'SECRET_QUESTION', value: RECOVERY_QUESTION, field: ITEM_FIELD.secret } as const;
  // Every answer but the word "wrong" passes, so tests can take both ways without knowing a pet's
  // name.
  yield* askUntil(
    (message) => ask('SECRET_QUESTION', [question], message),
    (answer) => (answer === 'wrong' ? 'That isn’t the answer we have. Please try again.' : undefined),
  );
  // Stored only when `askUntil` returns; a customer who gives up before that keeps the old
  // password.
  signInMemory(world).passwords[customer.userName] = yield* askUntil(
    (message) => ask('CREATE_PASSWORD', [{ id: 1, type: 'NEW_PASSWORD', field: ITEM_FIELD.secret }], message),
    newPasswordProblem(world, customer),
  );
}

/** A reset that a representative has begun: the customer brings the link, their user name and a code. */
export function* csrResetRoad(world: World): Road<void> {
  let answer: ChallengeItem[] = yield ask('CSR_PASSWORD_RESET', [
    { id: 1, type: 'USER_NAME', field: ITEM_FIELD.input },
    { id: 2, type: 'TOKEN', field: ITEM_FIELD.secret },
  ]);
  for (;;) {
    const [name, code] = answer;
    const customer = findByUserName(world, name?.response);
    // The link's token travels in the code item's `data`, not as an item of its own. Any token
    // that isn't empty will do.
    const link = (code?.data as { resetLinkToken?: string } | undefined)?.resetLinkToken;
    if (customer && link && code?.response === CODE) {
      const { userName } = customer;
      signInMemory(world).passwords[userName] = yield* askUntil(
        (message) =>
          ask(
            'CSR_CREATE_PASSWORD',
            [
              { id: 1, type: 'USER_NAME', value: userName },
              { id: 2, type: 'NEW_PASSWORD', field: ITEM_FIELD.secret },
            ],
            message,
          ),
        newPasswordProblem(world, customer),
      );
      return;
    }
    // One message for all three causes, so it doesn't tell which was wrong. The road stays here,
    // and the next answer must bring name, code and link again.
    answer = yield refuse(400, 'The user name, the code or the link isn’t right. Please try again.', 'reset.refused');
  }
}
