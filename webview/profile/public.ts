export { profileContactLabels } from './contacts/profileContactLabels';
export { ControlledDisclosures, type ControlledDisclosuresProps } from './disclosures/ControlledDisclosures';
export { DisclosureAcceptance, type DisclosureAcceptanceProps } from './disclosures/DisclosureAcceptance';
export { DisclosureDrawer } from './disclosures/DisclosureDrawer';
export { DisclosureList, type DisclosureListProps } from './disclosures/DisclosureList';
export { DisclosureService } from './disclosures/DisclosureService';
export { DisclosureToggle, type DisclosureToggleProps } from './disclosures/DisclosureToggle';
export { DisclosureView, type DisclosureViewProps } from './disclosures/DisclosureView';
export {
  DisclosureFormat,
  DisclosureUsageType,
  fetchControlledDisclosure,
  fetchDisclosure,
  type Disclosure,
} from './disclosures/fetchDisclosure';
export { LegalDisclosures, type LegalDisclosuresProps } from './disclosures/LegalDisclosures';
export { legalL10n } from './disclosures/legalL10n';
export { LegalTerms } from './disclosures/LegalTerms';
export { useDisclosureControl, type DisclosureControl } from './disclosures/useDisclosureControl';
export { useLegalTerms, type LegalTermsState } from './disclosures/useLegalTerms';
export { ProfilePaths } from './ProfilePaths';
