import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { commonTexts } from '@/core/l10n';
import { useLocation, type Location } from '@/core/router';
import { addGuard, removeGuards } from './guards';

/**
 * Asks before the customer leaves, as long as there is unsaved work. `removeGuards` lets them go once it is sent.
 * Where the work goes over several addresses, `isStillHere` knows them.
 */
export function useNavGuard(
  isUnsaved: boolean,
  { title, text }: { title: string; text: string },
  isStillHere: (next: Location) => boolean = () => false,
): void {
  const dispatch = useDispatch();
  // Guards vanish at every change of address.
  const { key } = useLocation();
  const mayPass = useEffectEvent(isStillHere);
  useEffect(() => {
    if (!isUnsaved) return undefined;
    dispatch(addGuard({ title, text, preventNavigation: (next) => !next || !mayPass(next) }));
    return () => void dispatch(removeGuards());
  }, [dispatch, isUnsaved, title, text, key]);
}

/** The same for what was merely typed into a form. */
export const useTypedGuard = (isTyped: boolean): void =>
  useNavGuard(isTyped, { title: commonTexts.navPromptTitle(), text: commonTexts.navPromptText() });
