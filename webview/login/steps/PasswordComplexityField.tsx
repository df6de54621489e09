import { useState } from 'react';
import { RuleTooltipField } from '@/ui-kit/forms/RuleTooltipField';
import type { TextFieldProps } from '@/ui-kit/forms/TextField';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { ComplexityRuleTarget, getComplexityRuleTooltip } from './complexityRules';

interface ComplexityFieldProps extends TextFieldProps {
  target: ComplexityRuleTarget;
}

function ComplexityField({ target, ...props }: ComplexityFieldProps) {
  const [ruleTooltipProps] = useState(() => getComplexityRuleTooltip(target));
  const isMobile = useIsMobile();
  return <RuleTooltipField {...props} ruleTooltipProps={ruleTooltipProps} inlineView={isMobile} />;
}

/** A new password, with the bank's rules beside it while it is typed. */
export const PasswordComplexityField = (props: TextFieldProps) => (
  <ComplexityField type="password" {...props} target={ComplexityRuleTarget.Password} />
);

/** A new user name, with the bank's rules beside it. */
export const UsernameComplexityField = (props: TextFieldProps) => (
  <ComplexityField {...props} target={ComplexityRuleTarget.Username} />
);
