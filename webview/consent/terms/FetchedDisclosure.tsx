import { useEffect, useEffectEvent, useState } from 'react';
import type { DisclosureService } from './DisclosureService';
import { DisclosureLoader } from './DisclosureLoader';
import { DisclosureText } from './DisclosureText';
import { fetchDisclosure, type Disclosure } from './fetchDisclosure';

export interface FetchedDisclosureProps {
  service: DisclosureService;
  /** Gets the record that was fetched. */
  onSuccess?: (disclosure: Disclosure) => void;
  onError?: (error: unknown) => void;
  ariaLabel?: string;
  className?: string;
}

/** Fetches its text itself; another service needs another instance. */
export function FetchedDisclosure({ service, onSuccess, onError, ariaLabel, className }: FetchedDisclosureProps) {
  const [disclosure, setDisclosure] = useState<Disclosure>();
  const [isFetching, setFetching] = useState(true);
  const succeed = useEffectEvent((record: Disclosure) => onSuccess?.(record));
  const fail = useEffectEvent((error: unknown) => onError?.(error));

  useEffect(() => {
    let isShown = true;
    fetchDisclosure(service).then(
      (record) => {
        if (!isShown) return;
        setDisclosure(record);
        setFetching(false);
        succeed(record);
      },
      (error: unknown) => {
        if (!isShown) return;
        setFetching(false);
        fail(error);
      },
    );
    return () => {
      isShown = false;
    };
  }, [service]);

  if (disclosure) return <DisclosureText {...{ service, disclosure, ariaLabel, className }} />;
  return isFetching ? <DisclosureLoader /> : null;
}
