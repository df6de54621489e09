export { PasswordComplexityField, UsernameComplexityField } from './steps/PasswordComplexityField';
