/** What may be asked before something is sent: a one-time code, or consent to terms. */
export {
  buildOtpVerification,
  cancelFeatureOtp,
  createAnswering,
  isOtpDestination,
  type OtpVerificationStep,
} from './codes/featureOtp';
export { getOtpValidationSchema } from './codes/getOtpValidationSchema';
export { OtpFeatureContext } from './codes/otpFeatureContext';
export { OtpForm } from './codes/OtpForm';
export { OtpModal } from './codes/OtpModal';
export { getOtpTokenHeaders, isOtpRequired } from './codes/otpRequests';
export { TokenInput } from './codes/TokenInput';
export { useGuardedRequest } from './codes/useGuardedRequest';
export { ControlledDisclosures } from './terms/ControlledDisclosures';
export { DisclosureService } from './terms/DisclosureService';
export { DisclosureView } from './terms/DisclosureView';
export { fetchControlledDisclosure, fetchDisclosure } from './terms/fetchDisclosure';
export { LegalDisclosures } from './terms/LegalDisclosures';
export { LegalTerms } from './terms/LegalTerms';
export { useDisclosureControl } from './terms/useDisclosureControl';
export { useLegalTerms, type LegalTermsState } from './terms/useLegalTerms';
