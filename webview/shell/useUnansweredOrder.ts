import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getState, type RootState } from '@/core/global';
import { takeUnanswered } from '@/core/orders';
import { getActiveProfile, getNameAmongSeveral } from '@/core/session';

/** Whoever has left a page while money was on its way reads in the next one that it may have gone out. */
export function useUnansweredOrder(): void {
  const profileId = useSelector((state: RootState) => getActiveProfile(state)?.id);
  useEffect(() => {
    const places = profileId === undefined ? [] : takeUnanswered();
    if (!places.length) return;
    const sender = getNameAmongSeveral(getState());
    void import('@/ui-kit/notifications/tellOutcome').then(({ tellLeftOrder }) => {
      for (const place of places) tellLeftOrder(place, sender);
    });
  }, [profileId]);
}
