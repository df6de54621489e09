import type { DisclosureService } from './DisclosureService';
import { DisclosureText } from './DisclosureText';
import { FetchedDisclosure } from './FetchedDisclosure';
import type { Disclosure } from './fetchDisclosure';

export interface DisclosureViewProps {
  service: DisclosureService;
  /** Without it the view fetches the record itself. */
  fetchedDisclosure?: Disclosure;
  /** Gets the record that the view fetched. */
  onSuccess?: (disclosure: Disclosure) => void;
  onError?: (error: unknown) => void;
  ariaLabel?: string;
  className?: string;
}

/** One legal text, without its acceptance. */
export function DisclosureView({ fetchedDisclosure, ...props }: DisclosureViewProps) {
  const { service, ariaLabel, className } = props;
  return fetchedDisclosure ? (
    <DisclosureText disclosure={fetchedDisclosure} {...{ service, ariaLabel, className }} />
  ) : (
    <FetchedDisclosure key={service} {...props} />
  );
}
