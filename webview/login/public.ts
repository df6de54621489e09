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
export { getOtpTokenHeaders, isOtpRequired } from './otp/otpRequests';
export { OtpFeatureContext } from './protocol';
export type { ChallengeEnvelope, ChallengeItem } from './protocol/records';
