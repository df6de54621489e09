import { DisclosureService, fetchDisclosure, LegalDisclosures } from '@/consent/public';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { worksheetL10n } from '../../texts/worksheetTexts';

/** The terms under which the payments went out, to read again; nothing when they can't be had. */
export function WorksheetTerms({ service }: { service: DisclosureService }) {
  const [disclosure, { error }] = useAsync(() => fetchDisclosure(service), [service]);
  if (!disclosure || error !== undefined) return null;
  return (
    <LegalDisclosures
      hideCheckbox
      className="mt-3"
      services={[service]}
      fetchedDisclosures={[disclosure]}
      showDisclosureText={worksheetL10n.worksheet.details.viewDisclosure}
      color="callToAction"
      contrast={false}
    />
  );
}

export { DisclosureService };
