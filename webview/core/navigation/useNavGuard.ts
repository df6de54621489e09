import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { addGuard, removeGuards } from './guards';

/** Asks before the customer leaves, as long as there is unsaved work. `removeGuards` lets them go once it is sent. */
export function useNavGuard(isUnsaved: boolean, { title, text }: { title: string; text: string }): void {
  const dispatch = useDispatch();
  useEffect(() => {
    if (!isUnsaved) return undefined;
    dispatch(addGuard({ title, text, preventNavigation: () => true }));
    return () => void dispatch(removeGuards());
  }, [dispatch, isUnsaved, title, text]);
}
