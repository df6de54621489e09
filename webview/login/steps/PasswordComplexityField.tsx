import { useState } from 'react';
import { RuleTooltipField } from '@/ui-kit/forms/RuleTooltipField';
import type { TextFieldProps } from '@/ui-kit/forms/TextField';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { ComplexityRuleTarget, getComplexityRuleTooltip } from './complexityRules';

/** A new password, with the bank's rules beside it while it is typed. */
export function PasswordComplexityField(props: TextFieldProps) {
  const [ruleTooltipProps] = useState(() => getComplexityRuleTooltip(ComplexityRuleTarget.Password));
  const isMobile = useIsMobile();
  return <RuleTooltipField type="password" {...props} ruleTooltipProps={ruleTooltipProps} inlineView={isMobile} />;
}
