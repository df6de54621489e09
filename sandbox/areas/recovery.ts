/*
 * Plays the ways back in for someone who can't sign in, and the enrolment of a new user. Each way
 * has several steps: the first leaves its state in a record kept for the sandbox world, and later
 * steps look there and answer that time has run out if they find nothing or the token differs.
 * Password resets hand their steps to a ChallengeExchange, while the user name lookup and the
 * enrolment go by random tokens. Enrolment ends by writing to the sign-in memory.
 */
import { randomUUID } from 'node:crypto';
import { defineArea, refuse, type SandboxRequest, type World } from '../area';
import { ChallengeExchange } from '../challengeExchange';
import { refuseCredential } from '../credentials';
import { customers, type Customer } from '../customers';
import { csrResetRoad, RECOVERY_QUESTION, resetPasswordRoad } from '../recoveryRoads';
import { readSettings } from '../settings';
import { findByUserName, signInMemory } from '../signInRoads';

/**
 * There is room for one flow of each kind in a world, so starting again replaces the earlier one
 * and its token.
 */
interface Flows {
  reset?: ChallengeExchange<void>;
  csrReset?: ChallengeExchange<void>;
  lookup?: { token: string; customer: Customer };
  enrolment?: { token: string; loginId?: string };
}

/**
 * Keyed weakly, so the flows don't keep a world in memory once nothing else does.
 */
const flows = new WeakMap<World, Flows>();

function flowsOf(world: World): Flows {
  const own = flows.get(world) ?? {};
  // Stores the record on first use; callers change that same object, and later steps see it.
  flows.set(world, own);
  return own;
}

/**
 * One answer for whatever fails to match, be it the user name, a date or the digits.
 */
const unknown = () =>
  refuse(400, 'We can’t match this with our records. Please check what you have entered.', 'identity.unknown');

const expired = () => refuse(400, 'This has taken too long. Please start again.', 'challenge.expired');

/**
 * Blanks are trimmed from the first text only, which is the one the user typed. Missing texts
 * count as empty.
 */
const sameText = (one = '', other = '') => one.trim().toLowerCase() === other.toLowerCase();

/** Five zeros are nobody's; any other digits will do. */
const isNobody = (digits = '') => /^0*$/.test(digits);

/** Every step after the first has to name the enrolment by the latest token. */
function enrolmentStep(step: (request: SandboxRequest, enrolment: { loginId?: string }) => unknown) {
  // Hands the step the stored enrolment itself, so that what one step writes to it is there for
  // the next.
  return (request: SandboxRequest) => {
    const { enrolment } = flowsOf(request.world);
    if (!enrolment || request.headers['x-velto-selfenrollment'] !== enrolment.token) return expired();
    return step(request, enrolment);
  };
}

export default defineArea({
  open: [
    '/v3/forgot-password/:step',
    '/v3/forgot-username/:step',
    '/v3/forgot-username/recovery-question/verify',
    '/v3/self-enrollment/:step',
    '/v4/auth/csr-password-reset',
    '/v4/auth/csr-password-reset/cancel',
  ],
  routes: {
    'POST /v3/forgot-password/verify': ({ world, body }) => {
      const customer = findByUserName(world, body.loginId);
      const person = customer?.profiles[0];
      const isRight =
        sameText(body.firstName, person?.firstName) &&
        sameText(body.lastName, person?.lastName) &&
        body.dateOfBirth === person?.dateOfBirth &&
        !isNobody(body.ssnLast5);
      // The test for a customer is needed besides isRight, because without one a missing date of
      // birth would equal a missing date of birth.
      if (!customer || !isRight) return unknown();
      const reset = new ChallengeExchange(resetPasswordRoad(world, customer), () => ({}));
      flowsOf(world).reset = reset;
      return reset.envelope;
    },
    'POST /v3/forgot-password/challenge': ({ world, body }) => flowsOf(world).reset?.answer(body) ?? expired(),

    'POST /v3/forgot-username/verify': ({ world, body }) => {
      const customer = customers.find(({ profiles: [person] }) => {
        const numbers = person?.phoneNumbers.map(({ value }) => value) ?? [];
        // The phone number must match exactly as it is stored, and together with the date of
        // birth.
        return numbers.includes(body.phone) && body.dateOfBirth === person?.dateOfBirth;
      });
      // The account number is used if it was sent, the other number otherwise. If neither was, the
      // default empty text counts as nobody's.
      if (!customer || isNobody(body.account ?? body.fullSSN)) return unknown();
      const token = randomUUID();
      flowsOf(world).lookup = { token, customer };
      return { recoveryQuestion: RECOVERY_QUESTION, token };
    },
    'POST /v3/forgot-username/recovery-question/verify': ({ world, body }) => {
      const { lookup } = flowsOf(world);
      if (!lookup || body.token !== lookup.token) return expired();
      // This one word plays the wrong answer; other answers lead to the user name. The lookup
      // stays, so another try needs no new start.
      if (body.answer === 'wrong') {
        return refuse(400, 'That isn’t the answer we have. Please try again.', 'answer.wrong');
      }
      return { username: lookup.customer.userName };
    },

    'POST /v3/self-enrollment/verify': ({ world, body }) => {
      if (isNobody(body.ssnLast5)) return unknown();
      const token = randomUUID();
      flowsOf(world).enrolment = { token };
      return { csrfToken: token };
    },
    'GET /v3/self-enrollment/login-id': enrolmentStep((_request, { loginId }) => ({ loginId })),
    'POST /v3/self-enrollment/login-id': enrolmentStep(({ world, body }, enrolment) => {
      // Comes before the rules for user names, so a name in use is reported as taken even if it
      // would break a rule as well.
      if (findByUserName(world, body.loginId)) {
        return refuse(400, 'Someone else has this user name. Please choose another.', 'name.taken');
      }
      const objection = refuseCredential(world, 'username', body.loginId);
      if (objection) return objection;
      enrolment.loginId = body.loginId;
      return {};
    }),
    // The new user name opens the accounts of the first customer: the bank has no others to give.
    'POST /v3/self-enrollment/password': enrolmentStep(({ world, body }, { loginId }) => {
      // The user name has to be chosen before the password.
      if (!loginId) return expired();
      const objection = refuseCredential(world, 'password', body.password);
      if (objection) return objection;
      const { userName } = customers[0]!;
      const memory = signInMemory(world);
      // Names are filed in lower case and lead to the customer's own user name, under which the
      // password is then filed. A new name Robin would be stored as robin.
      memory.names[loginId.toLowerCase()] = userName;
      memory.passwords[userName] = body.password;
      return {};
    }),

    'GET /v4/auth/csr-password-reset': ({ world }) => {
      const reset = new ChallengeExchange(csrResetRoad(world), () => ({ isAuthenticated: true }));
      // The POST below answers to this exchange, so asking for the page again starts over.
      flowsOf(world).csrReset = reset;
      return reset.envelope;
    },
    'POST /v4/auth/csr-password-reset': (request) => {
      const { world, body, headers } = request;
      const needsProof = readSettings(request)['consumerAuthentication.recaptcha.enabled'] === true;
      // The proof is asked for at the CSR_PASSWORD_RESET challenge alone, and only if the setting
      // is exactly true.
      if (needsProof && body.challenge?.type === 'CSR_PASSWORD_RESET' && !headers['recaptcha-response']) {
        return refuse(412, 'Please confirm that you are not a robot, then try again.', 'captcha.required');
      }
      return flowsOf(world).csrReset?.answer(body) ?? expired();
    },
    'POST /v4/auth/csr-password-reset/cancel': ({ world }) => {
      // An answer sent after this is told that it has taken too long.
      delete flowsOf(world).csrReset;
      return '';
    },
  },
});
