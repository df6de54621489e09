import type { AuthChallenge, ChallengeItem } from '../webview/api/challenge-records';
import { refuse, Reply } from './area';
import { ask, error, ITEM_FIELD, type Message, type Road } from './challengeExchange';
import { CODE, destinationsOf } from './codeSteps';
import type { Customer } from './customers';
import type { signInMemory } from './signInRoads';

type Memory = ReturnType<typeof signInMemory>;

export const RECOVERY_QUESTION = 'What was the name of your first pet?';

/** Asks until the answer is right. Answers come back inside the item that was asked. */
function* askUntil(
  challenge: (message?: Message) => AuthChallenge,
  problemOf: (response: string, item: ChallengeItem) => string | undefined,
): Road<string> {
  let answer: ChallengeItem[] = yield challenge();
  for (;;) {
    const [item] = answer;
    if (item?.type === 'OOB_RESEND') {
      // The first code's challenge stands.
      answer = yield new Reply(200, {});
      continue;
    }
    const response = item?.response ?? '';
    const problem = item && problemOf(response, item);
    if (!problem) return response;
    answer = yield challenge(error(problem));
  }
}

const newPasswordProblem = ({ userName, password }: Customer) => (chosen: string) => {
  if (chosen === password) return 'Choose a password that you haven’t used before.';
  return chosen.toLowerCase().includes(userName) ? 'Your password must not hold your user name.' : undefined;
};

/** From the code to the new password, for a customer who has said who they are. */
export function* resetPasswordRoad(customer: Customer, memory: Memory): Road<void> {
  const destinations = destinationsOf(customer);
  const [choice]: ChallengeItem[] = yield ask('SELECT_MFA_FORGOT_PASSWORD', destinations);
  const sentTo = destinations.find(({ id }) => id === choice?.id) ?? destinations[1]!;
  yield* askUntil(
    (message) => ask('MFA_FORGOT_PASSWORD', [sentTo], message),
    (code) => (code === CODE ? undefined : 'That code isn’t right. Check the newest message from us.'),
  );
  const question = { id: 1, type: 'SECRET_QUESTION', value: RECOVERY_QUESTION, field: ITEM_FIELD.secret } as const;
  yield* askUntil(
    (message) => ask('SECRET_QUESTION', [question], message),
    (answer) => (answer === 'wrong' ? 'That isn’t the answer we have. Please try again.' : undefined),
  );
  memory.passwords[customer.userName] = yield* askUntil(
    (message) => ask('CREATE_PASSWORD', [{ id: 1, type: 'NEW_PASSWORD', field: ITEM_FIELD.secret }], message),
    newPasswordProblem(customer),
  );
}

/** A reset that a representative has begun: the customer brings the link, their user name and a code. */
export function* csrResetRoad(findByName: (name: string) => Customer | undefined, memory: Memory): Road<void> {
  let answer: ChallengeItem[] = yield ask('CSR_PASSWORD_RESET', [
    { id: 1, type: 'USER_NAME', field: ITEM_FIELD.input },
    { id: 2, type: 'TOKEN', field: ITEM_FIELD.secret },
  ]);
  for (;;) {
    const [name, code] = answer;
    const customer = findByName(name?.response ?? '');
    const link = (code?.data as { resetLinkToken?: string } | undefined)?.resetLinkToken;
    if (customer && link && code?.response === CODE) {
      const { userName } = customer;
      memory.passwords[userName] = yield* askUntil(
        (message) =>
          ask(
            'CSR_CREATE_PASSWORD',
            [
              { id: 1, type: 'USER_NAME', value: userName },
              { id: 2, type: 'NEW_PASSWORD', field: ITEM_FIELD.secret },
            ],
            message,
          ),
        newPasswordProblem(customer),
      );
      return;
    }
    answer = yield refuse(400, 'The user name, the code or the link isn’t right. Please try again.', 'reset.refused');
  }
}
