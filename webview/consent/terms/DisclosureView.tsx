import { DisclosureText } from './DisclosureText';
import { FetchedDisclosure, type FetchedDisclosureProps } from './FetchedDisclosure';
import type { Disclosure } from './fetchDisclosure';

export interface DisclosureViewProps extends FetchedDisclosureProps {
  /** Without it the view fetches the record itself. */
  fetchedDisclosure?: Disclosure;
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
