import { isMissing } from '@/core/rest';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import type { DisclosureService } from './DisclosureService';
import { DisclosureLoader } from './DisclosureLoader';
import { DisclosureText } from './DisclosureText';
import { fetchDisclosure, type Disclosure } from './fetchDisclosure';

/** Where the bank has no such text, there is none to wait for. */
const fetchIfAny = (service: DisclosureService): Promise<Disclosure> =>
  fetchDisclosure(service).catch((error: unknown) => (isMissing(error) ? {} : Promise.reject(error)));

export interface FetchedDisclosureProps {
  service: DisclosureService;
  /** Gets the record that was fetched. */
  onSuccess?: (disclosure: Disclosure) => void;
  /** In place of the words that the text couldn't be had. */
  onError?: (error: unknown) => void;
  ariaLabel?: string;
  className?: string;
}

/** Fetches its text itself; another service needs another instance. */
export function FetchedDisclosure({ service, onSuccess, onError, ariaLabel, className }: FetchedDisclosureProps) {
  const [disclosure, { error }, reload] = useAsync(() => fetchIfAny(service), { onError }, onSuccess);
  if (disclosure) return <DisclosureText {...{ service, disclosure, ariaLabel, className }} />;
  if (!error) return <DisclosureLoader />;
  return onError ? null : <FieldLoadFailure error={error} onRetry={reload} />;
}
