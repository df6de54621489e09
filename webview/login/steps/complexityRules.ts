import { translate } from '@/core/l10n';
import { getCompanyAttribute, isEnabled } from '@/core/settings';

/** Credentials that the bank may set rules for. */
export const ComplexityRuleTarget = { Username: 'username', Password: 'password' } as const;
export type ComplexityRuleTarget = (typeof ComplexityRuleTarget)[keyof typeof ComplexityRuleTarget];

const ruleNames = ['rule1', 'rule2', 'rule3', 'rule4', 'rule5'];

/** The bank's rules for a credential, as regular expressions with a text for each. */
export function getComplexityRuleTooltip(target: ComplexityRuleTarget) {
  const settings = `consumerAuthentication.security.${target}.complexity.widget`;
  const names = isEnabled(`${settings}.enabled`) ? ruleNames : [];
  return {
    title: translate(`pattern.${target}.complexity.title`),
    rules: names.flatMap((name) => {
      const rule = getCompanyAttribute(`${settings}.${name}`);
      return rule ? [{ rule, text: translate(`pattern.${target}.complexity.${name}`) }] : [];
    }),
  };
}
