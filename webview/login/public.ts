export {
  buildOtpVerification,
  cancelFeatureOtp,
  isOtpDestination,
  startFeatureOtp,
  type OtpDestinationStep,
  type OtpTarget,
  type OtpVerificationStep,
} from './otp/featureOtp';
export { OtpForm, type OtpFormProps } from './otp/OtpForm';
export { OtpModal, type OtpModalProps } from './otp/OtpModal';
export { getOtpValidationSchema } from './otp/getOtpValidationSchema';
export { getOtpTokenHeaders, isOtpRequired } from './otp/otpRequests';
export { useGuardedRequest, type GuardedRequest } from './otp/useGuardedRequest';
export { TokenInput } from './kit/TokenInput';
export * from './protocol';
export { ComplexityRuleTarget, getComplexityRuleTooltip } from './steps/complexityRules';
export { PasswordComplexityField, UsernameComplexityField } from './steps/PasswordComplexityField';
