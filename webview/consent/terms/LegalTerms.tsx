/*
 * Draws the state of `useLegalTerms`: a failure with a retry, the loader, or the legal block once
 * the records are there.
 */
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { DisclosureLoader } from './DisclosureLoader';
import { LegalDisclosures, type LegalDisclosuresProps } from './LegalDisclosures';
import { legalL10n } from './legalL10n';
import type { LegalTermsState } from './useLegalTerms';

/**
 * These come out of `terms`, so a caller can't pass them separately.
 */
type Given = 'services' | 'fetchedDisclosures' | 'setAllowConfirm' | 'hasSubmitted';

interface LegalTermsProps extends Omit<LegalDisclosuresProps, Given> {
  terms: LegalTermsState;
}

/** The block of `useLegalTerms`, from the first moment to the customer's acceptance. */
export function LegalTerms({ terms, ...look }: LegalTermsProps) {
  const { services, disclosures, error, reload, setAllowConfirm, hasSubmitted } = terms;
  // Tested before the records, because they are absent after a failure too; the other way round
  // the loader would stay and no retry be offered.
  if (error) return <FieldLoadFailure text="legal.loading-failed.text" onRetry={reload} />;
  if (!disclosures) return <DisclosureLoader />;
  return (
    <LegalDisclosures
      showDisclosureText={legalL10n.viewDisclosure}
      {...{ ...look, services, setAllowConfirm, hasSubmitted }}
      fetchedDisclosures={disclosures}
    />
  );
}
