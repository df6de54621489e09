/*
 * Judges a new password or user name by the length limits and the pattern in the world's settings,
 * and turns a problem into a 400 reply.
 */
import { refuse, type Reply, type World } from './area';
import { readSettings } from './settings';
import { readBundle } from './texts';

const rules = {
  password: { settings: 'consumerAuthentication.password', text: 'password.validate.pattern' },
  username: { settings: 'consumerAuthentication.change.username', text: 'pattern.user' },
};

/** What speaks against a new password or user name; the pages know the rules from the same settings. */
export function credentialProblem(world: World, kind: keyof typeof rules, chosen = ''): string | undefined {
  const all = readSettings({ world, bank: '', outside: '' });
  const { settings, text } = rules[kind];
  // For a password these are consumerAuthentication.password.length.min, length.max and pattern. A
  // missing length becomes NaN, which fails both comparisons, so the choice is refused.
  const [min, max, pattern] = ['length.min', 'length.max', 'pattern'].map((name) => all[`${settings}.${name}`]);
  const isRight = chosen.length >= Number(min) && chosen.length <= Number(max) && new RegExp(String(pattern)).test(chosen);
  // Without a text in the bundle the bare key is returned, so a problem is still reported.
  return isRight ? undefined : (readBundle('ui')?.[text] ?? text);
}

export function refuseCredential(...chosen: Parameters<typeof credentialProblem>): Reply | undefined {
  const problem = credentialProblem(...chosen);
  return problem ? refuse(400, problem, `${chosen[1]}.rules`) : undefined;
}
