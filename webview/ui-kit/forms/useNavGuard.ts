import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/global';
import { commonTexts } from '@/core/l10n';
import { addGuard, getNavGuards, removeGuards, type NavGuard } from '@/core/navigation/guards';
import { useLocation, type Location } from '@/core/router';
import { useDrawerContext } from '@/ui-kit/overlays/DrawerContext';

/** Of all that is in view: a drawer may stand above a page that has unsaved work, too. */
const shown = new Set<NavGuard>();

/**
 * Asks before the customer leaves, as long as there is unsaved work. `removeGuards` lets them go once it is sent.
 * Where the work goes over several addresses, `isStillHere` knows them.
 */
export function useNavGuard(
  isUnsaved: boolean,
  { title, text }: { title: string; text: string },
  isStillHere: (next: Location) => boolean = () => false,
): void {
  const { dispatch, getState } = useStore<RootState>();
  // Guards vanish at every change of address.
  const { key } = useLocation();
  const mayPass = useEffectEvent(isStillHere);
  const { isOpen } = useDrawerContext();
  const isHeld = isUnsaved && isOpen;
  useEffect(() => {
    if (!isHeld) return undefined;
    const guard: NavGuard = { title, text, preventNavigation: (next) => !next || !mayPass(next) };
    shown.add(guard);
    dispatch(addGuard(guard));
    return () => {
      shown.delete(guard);
      // Where somebody has let the customer go, nothing holds them back again.
      if (!getNavGuards(getState()).includes(guard)) return;
      dispatch(removeGuards());
      shown.forEach((other) => dispatch(addGuard(other)));
    };
  }, [dispatch, getState, isHeld, title, text, key]);
}

/** The same for what was merely typed into a form, and before the drawer around it closes. */
export function useTypedGuard(isTyped: boolean, texts?: { title: string; text: string }): void {
  const { hold } = useDrawerContext();
  useNavGuard(isTyped, texts ?? { title: commonTexts.navPromptTitle(), text: commonTexts.navPromptText() });
  useEffect(() => (isTyped ? hold() : undefined), [hold, isTyped]);
}
