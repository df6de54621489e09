/*
 * Lets a signed-in customer of the sandbox change the login ID, the password and the security
 * questions. Each POST asks for the current password first, through knowsPassword, and writes only
 * after its last check has passed. The changes go into the sign-in memory under the customer's
 * userName, which stays the same, so a new login ID takes neither the password nor the questions
 * away.
 */
import type { LoginIdChange, PasswordChange, SecurityQuestionsChange } from '../../webview/api/profile';
import { defineArea, refuse, type World } from '../area';
import { refuseCredential } from '../credentials';
import { findCustomer } from '../customers';
import { currentCustomer, settle } from '../session';
import { questionsOf, signInMemory } from '../signInRoads';

/** For each question the ones to choose from. */
const CHOICES = [
  ['What was the name of your first pet?', 'What was the first concert you went to?', 'Which was your first car?'],
  ['In which town were you born?', 'What was the first concert you went to?', 'What is the middle name of your oldest cousin?'],
];

const wrongPassword = () => refuse(400, 'Your current password isn’t right.', 'password.wrong');

function knowsPassword(world: World, password: string): boolean {
  const { userName, password: first } = currentCustomer(world);
  // As at the sign-in, the first one goes on to count.
  return [first, signInMemory(world).passwords[userName]].includes(password);
}

/** What is changed here counts from the next sign-in. */
export default defineArea({
  routes: {
    'POST /v3/users/current/login-id': ({ world, body }) => {
      const { password, newLoginId, confirmNewLoginId } = body as LoginIdChange;
      if (!knowsPassword(world, password)) return wrongPassword();
      if (newLoginId !== confirmNewLoginId) return refuse(400, 'The two user names differ.');
      const objection = refuseCredential(world, 'username', newLoginId);
      if (objection) return objection;
      const { userName, profiles } = currentCustomer(world);
      const { names } = signInMemory(world);
      const name = newLoginId.toLowerCase();
      // A name chosen here earlier counts first, then the customer findCustomer knows by it. A
      // name found in neither place falls back to the customer's own userName and so passes as
      // free. A name that already leads to this customer passes too, for example to change its
      // capitals.
      if ((names[name] ?? findCustomer(name)?.userName ?? userName) !== userName) {
        return refuse(400, 'Someone else has this user name. Please choose another.', 'name.taken');
      }
      // The key is in lower case, while the profiles keep the capitals as typed. The entry of an
      // earlier name stays, so that name still belongs to this customer and nobody else can take
      // it.
      names[name] = userName;
      for (const profile of profiles) profile.loginId = newLoginId;
      return {};
    },
    'POST /v3/users/current/password': ({ world, body }) => {
      const { password, newPassword, confirmNewPassword } = body as PasswordChange;
      if (!knowsPassword(world, password)) return wrongPassword();
      if (newPassword !== confirmNewPassword) return refuse(400, 'The two new passwords differ.');
      const objection = refuseCredential(world, 'password', newPassword);
      if (objection) return objection;
      signInMemory(world).passwords[currentCustomer(world).userName] = newPassword;
      return {};
    },
    'GET /v3/users/current/security-questions': ({ world }) =>
      questionsOf(currentCustomer(world), signInMemory(world)).map((question) => ({ question })),
    'GET /v3/users/current/security-questions/choices': () => CHOICES,
    'POST /v3/users/current/security-questions': ({ world, body }) => {
      const { password, questions } = body as SecurityQuestionsChange;
      if (!knowsPassword(world, password)) return wrongPassword();
      // The new list replaces the old one as a whole, and only the texts of the questions are
      // kept, not the answers.
      signInMemory(world).questions[currentCustomer(world).userName] = questions.map(({ question }) => question);
      settle(world, 'setup.security-questions.required');
      return {};
    },
  },
});
