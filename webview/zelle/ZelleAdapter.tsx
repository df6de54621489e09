import { useLayoutEffect, useState } from 'react';
import { dispatch, getState } from '@/core/global';
import { useLocation } from '@/core/router';
import { useFirstPress } from '@/ui-kit/hooks/useFirstPress';
import { ZelleWorksheetType } from './state/records';
import { ZelleResourcesProvider } from './state/ZelleResources';
import { ZelleSelectors } from './state/zelleSelectors';
import { createDefaultZelleWorksheet, getEnrollment, initialEnrollment, ZelleActions } from './state/zelleSlice';
import { ZelleRootRoutes } from './ZelleRootRoutes';

/** Whatever the area held before, perhaps for another profile, makes room for a fresh start. */
function seedStore(): void {
  const state = getState();
  // Who has joined just now stays so, also where the session couldn't be read again. A switch of profile forgets it.
  const { enrolled: isKnown, enrollmentComplete } = getEnrollment(state);
  const enrolled = isKnown || Boolean(enrollmentComplete) || ZelleSelectors.isActiveProfileZelleEnrolled(state);
  dispatch(ZelleActions.setEnrollment({ ...initialEnrollment, enrolled }));
  const worksheet = createDefaultZelleWorksheet({
    minimum: ZelleSelectors.getP2PMinimumLimit(state),
    maximum: ZelleSelectors.getP2PMaximumLimit(state),
    selectedAccount: ZelleSelectors.getZelleSelectedAccount(state),
  });
  dispatch(ZelleActions.zelleContainerLoaded({ ...worksheet, type: ZelleWorksheetType.Send }));
}

/** The area from the moment when the customer enters it until it is left. */
export default function ZelleAdapter() {
  // The routes lead away from where nothing stands yet: they come after the seeds.
  const [isSeeded, setSeeded] = useState(false);
  const dropSecondHalf = useFirstPress(useLocation().key);
  useLayoutEffect(() => {
    seedStore();
    setSeeded(true);
  }, []);
  if (!isSeeded) return null;
  return (
    <ZelleResourcesProvider>
      <div onClickCapture={dropSecondHalf}>
        <ZelleRootRoutes />
      </div>
    </ZelleResourcesProvider>
  );
}
