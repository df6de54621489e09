import { useEffect } from 'react';
import { takeUnanswered } from '@/core/orders';

/** Whoever has reloaded the page while money was on its way reads that it may have gone out. */
export function useUnansweredOrder(isSignedIn: boolean): void {
  useEffect(() => {
    const place = isSignedIn && takeUnanswered();
    if (place) void import('@/ui-kit/notifications/tellOutcome').then(({ tellUnanswered }) => tellUnanswered(place));
  }, [isSignedIn]);
}
