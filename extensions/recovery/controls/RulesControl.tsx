/*
 * Renders the field for a new user name or password and shows its complexity rules, inline on
 * phones. The item type decides the rule set, the input type and the autocomplete hint.
 */
import { useState } from 'react';
import { host } from '../../host-contract';
import { complexityRules } from '../complexityRules';
import { StepItemType } from '../steps';
import { useFieldProps, type ControlProps } from './useFieldProps';

/** A new user name or password, with the bank's rules for it beside it. */
export function RulesControl(props: ControlProps) {
  const { type, maxLength } = props.item;
  const isPassword = type === StepItemType.Password;
  // Settings and texts are read once, at mount; a later change of item type would not swap the
  // rules.
  const [ruleTooltipProps] = useState(() => complexityRules(isPassword ? 'password' : 'username'));
  const isMobile = host.useIsMobile();
  return (
    <host.RuleTooltipField
      {...useFieldProps(props)}
      {...{ ruleTooltipProps, maxLength }}
      inlineView={isMobile}
      type={isPassword ? 'password' : 'text'}
      autoComplete={isPassword ? 'new-password' : 'username'}
    />
  );
}
