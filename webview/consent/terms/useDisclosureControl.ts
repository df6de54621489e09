import { useCallback, useState } from 'react';
import { notifyError } from '@/ui-kit/notifications';
import type { Disclosure } from './fetchDisclosure';

/** What a screen and its `ControlledDisclosures` know together. */
export interface DisclosureControl {
  /** Whether the screen's action may run: not before its terms could be read. */
  allowConfirm: boolean;
  setAllowConfirm(allowed: boolean): void;
  /** The customer has tried to confirm. */
  hasSubmitted: boolean;
  setHasSubmitted(hasSubmitted: boolean): void;
  /** The box is ticked: the acceptance is sent once the action is done. */
  shouldAccept: boolean;
  setShouldAccept(shouldAccept: boolean): void;
  /** Absent until they have been fetched. */
  disclosures?: readonly Disclosure[];
  setDisclosures(disclosures: readonly Disclosure[]): void;
}

/**
 * For a screen that places `ControlledDisclosures` and sends something. `handleSubmit` wraps what the
 * screen does: it is refused until the terms allow it, and they are accepted only after it has worked.
 * So the action must fail by throwing; the customer then reads the reason.
 */
export function useDisclosureControl() {
  const [allowConfirm, setAllowConfirm] = useState(false);
  const [hasSubmitted, setHasSubmitted] = useState(false);
  const [shouldAccept, setShouldAccept] = useState(false);
  const [disclosures, setDisclosures] = useState<readonly Disclosure[]>();

  const handleSubmit = useCallback(
    <Values extends unknown[], Result>(
      action?: (...values: Values) => Result | Promise<Result>,
      onRefused?: (...values: Values) => unknown,
    ) =>
      async (...values: Values): Promise<Result | undefined> => {
        try {
          setHasSubmitted(true);
          if (!allowConfirm) {
            await onRefused?.(...values);
            return undefined;
          }
          const result = await action?.(...values);
          for (const disclosure of shouldAccept ? (disclosures ?? []) : []) {
            // The server asks again next time when this doesn't arrive.
            disclosure.accept?.().catch(() => undefined);
          }
          return result;
        } catch (error) {
          notifyError({ message: error });
          return undefined;
        }
      },
    [allowConfirm, disclosures, shouldAccept],
  );

  const control: DisclosureControl = {
    allowConfirm,
    setAllowConfirm,
    hasSubmitted,
    setHasSubmitted,
    shouldAccept,
    setShouldAccept,
    disclosures,
    setDisclosures,
  };
  return { control, handleSubmit };
}
