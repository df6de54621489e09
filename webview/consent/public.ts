/** What may be asked before something is sent: a one-time code, or consent to terms. */
export {
  buildOtpVerification,
  cancelFeatureOtp,
  isOtpDestination,
  startFeatureOtp,
  type OtpDestinationStep,
  type OtpTarget,
  type OtpVerificationStep,
} from './codes/featureOtp';
export { getOtpValidationSchema } from './codes/getOtpValidationSchema';
export { OtpFeatureContext } from './codes/otpFeatureContext';
export { OtpForm, type OtpFormProps } from './codes/OtpForm';
export { OtpModal, type OtpModalProps } from './codes/OtpModal';
export { getOtpTokenHeaders, isOtpRequired } from './codes/otpRequests';
export { TokenInput } from './codes/TokenInput';
export { useGuardedRequest, type GuardedRequest } from './codes/useGuardedRequest';
export { ControlledDisclosures, type ControlledDisclosuresProps } from './terms/ControlledDisclosures';
export { DisclosureAcceptance, type DisclosureAcceptanceProps } from './terms/DisclosureAcceptance';
export { DisclosureDrawer } from './terms/DisclosureDrawer';
export { DisclosureList, type DisclosureListProps } from './terms/DisclosureList';
export { DisclosureService } from './terms/DisclosureService';
export { DisclosureToggle, type DisclosureToggleProps } from './terms/DisclosureToggle';
export { DisclosureView, type DisclosureViewProps } from './terms/DisclosureView';
export { fetchControlledDisclosure, fetchDisclosure, type Disclosure } from './terms/fetchDisclosure';
export { LegalDisclosures, type LegalDisclosuresProps } from './terms/LegalDisclosures';
export { legalL10n } from './terms/legalL10n';
export { LegalTerms } from './terms/LegalTerms';
export { useDisclosureControl, type DisclosureControl } from './terms/useDisclosureControl';
export { useLegalTerms, type LegalTermsState } from './terms/useLegalTerms';
