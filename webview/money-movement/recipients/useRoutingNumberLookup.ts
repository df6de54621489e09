import { createContext, useContext, useMemo, useRef, useState } from 'react';
import type { RoutingNumberInstitution } from '@/api/money-movement';
import { isValidRoutingNumber } from '@/ui-kit/format';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError } from '@/ui-kit/notifications';
import { lookupRoutingNumber } from '../services/routingNumbers';

/** By field: whether a bank has the number, absent until that is known. Rules read it. */
export interface RtnValidation {
  rtnValues: Record<string, boolean | undefined>;
  setIsRtnValid: (fieldName: string, isKnown: boolean | undefined) => void;
}

export const RtnValidationContext = createContext<RtnValidation>({ rtnValues: {}, setIsRtnValid: () => {} });

/** For the form around the fields: `<RtnValidationContext value={useRtnValidation()}>`. */
export function useRtnValidation(): RtnValidation {
  const [rtnValues, setRtnValues] = useState<RtnValidation['rtnValues']>({});
  return useMemo(
    () => ({
      rtnValues,
      setIsRtnValid: (fieldName, isKnown) => setRtnValues((values) => ({ ...values, [fieldName]: isKnown })),
    }),
    [rtnValues],
  );
}

/**
 * Finds the bank of a routing number. Call `lookUp` with each change of the field, and when it is
 * left: what could not be learned is asked for again, what is known is not. `onFound` gets the bank,
 * or nothing once it is sure that there is none.
 */
export function useRoutingNumberLookup(
  fieldName: string,
  onFound: (institution: RoutingNumberInstitution | undefined) => void,
) {
  const { setIsRtnValid } = useContext(RtnValidationContext);
  const [institution, setInstitution] = useState<RoutingNumberInstitution>();
  const [isLookingUp, setIsLookingUp] = useState(false);
  /** The number that was last asked for; an answer for any other comes too late. */
  const asked = useRef<string>(undefined);
  // A field that was taken out of its form must not fill in another one.
  const isShown = useIsShown();

  async function lookUp(routingNumber: string): Promise<void> {
    if (asked.current === routingNumber) return;
    asked.current = routingNumber;
    setInstitution(undefined);
    setIsRtnValid(fieldName, undefined);
    const isComplete = isValidRoutingNumber(routingNumber);
    setIsLookingUp(isComplete);
    if (!isComplete) return;
    try {
      const found = await lookupRoutingNumber(routingNumber);
      if (asked.current !== routingNumber || !isShown()) return;
      setInstitution(found);
      setIsRtnValid(fieldName, Boolean(found));
      onFound(found);
    } catch (error) {
      if (asked.current !== routingNumber) return;
      asked.current = undefined;
      notifyError({ id: 'routing-number', message: error });
    }
    setIsLookingUp(false);
  }

  return { institution, isLookingUp, lookUp };
}
