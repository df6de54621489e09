export { ComplexityRuleTarget, getComplexityRuleTooltip } from './steps/complexityRules';
export { PasswordComplexityField, UsernameComplexityField } from './steps/PasswordComplexityField';
