import { getSetting, host, isEnabled } from '../host-contract';

const ruleNames = ['rule1', 'rule2', 'rule3', 'rule4', 'rule5'];

/** The bank's rules for a user name or a password, each a regular expression with its text. */
export function complexityRules(kind: 'username' | 'password') {
  const widget = `consumerAuthentication.security.${kind}.complexity.widget`;
  const names = isEnabled(`${widget}.enabled`) ? ruleNames : [];
  return {
    title: host.translate(`pattern.${kind}.complexity.title`),
    rules: names.flatMap((name) => {
      const rule = getSetting(`${widget}.${name}`);
      return rule ? [{ rule, text: host.translate(`pattern.${kind}.complexity.${name}`) }] : [];
    }),
  };
}
