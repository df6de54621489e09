import { useRef, useState } from 'react';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import type { DisclosureService } from './DisclosureService';
import { fetchDisclosure, type Disclosure } from './fetchDisclosure';

export interface LegalTermsState {
  services: readonly DisclosureService[];
  /** Absent while they load, and after a failure. */
  disclosures?: readonly Disclosure[];
  /** They stand there: before, a press on the confirm button would do nothing. */
  isReadable: boolean;
  error?: unknown;
  reload: () => void;
  setAllowConfirm: (allowed: boolean) => void;
  hasSubmitted: boolean;
  /**
   * For the press on the confirm button: true when the operation may go ahead, and
   * the acceptance is then on its way; otherwise `LegalTerms` says what is missing.
   */
  accept: () => boolean;
  /** As `accept`, but waits until the acceptance has arrived; rejects when it did not. */
  acceptFirst: () => Promise<boolean>;
}

/** The terms that a screen shows, by `LegalTerms`, above its confirm button. */
export function useLegalTerms(services: readonly DisclosureService[]): LegalTermsState {
  const [fetched, { error, isLoading }, reload] = useAsync(
    () => Promise.all(services.map(fetchDisclosure)),
    [services.join()],
  );
  const disclosures = isLoading || error ? undefined : fetched;
  // Told by the terms once they are drawn.
  const [allowConfirm, setAllowConfirm] = useState<boolean>();
  const isReadable = disclosures !== undefined && allowConfirm !== undefined;
  const [hasSubmitted, setHasSubmitted] = useState(false);
  const accepted = useRef(new Set<Disclosure>());

  const acceptAll = () => {
    setHasSubmitted(true);
    // Nothing is confirmed before its terms could be read.
    if (!disclosures || !allowConfirm) return undefined;
    return disclosures.map(async (disclosure) => {
      // What was refused may be tried again; its terms are accepted by then.
      if (accepted.current.has(disclosure)) return;
      await disclosure.accept?.();
      accepted.current.add(disclosure);
    });
  };
  const accept = () => {
    const acceptances = acceptAll();
    // The operation doesn't wait: the server asks again next time when one didn't arrive.
    for (const acceptance of acceptances ?? []) acceptance.catch(() => undefined);
    return Boolean(acceptances);
  };
  const acceptFirst = async () => {
    const acceptances = acceptAll();
    await Promise.all(acceptances ?? []);
    return Boolean(acceptances);
  };

  return { services, disclosures, isReadable, error, reload: () => void reload(), setAllowConfirm, hasSubmitted, accept, acceptFirst };
}
