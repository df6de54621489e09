import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { removeGuards } from '@/core/navigation';
import { useHistory } from '@/core/router';
import { getActiveProfile } from '@/core/session';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { DesktopHeader } from './header/DesktopHeader';
import { MobileHeader } from './header/MobileHeader';
import { SystemNotificationBanner } from './header/SystemNotificationBanner';
import { HOME } from './home';

/** A page that was opened while the bank was still switching profiles shows what belongs to the old one. */
function useOwnPages(): void {
  const dispatch = useDispatch();
  const history = useHistory();
  const profileId = useSelector(getActiveProfile)?.id;
  const lastProfileId = useRef(profileId);
  useEffect(() => {
    if (lastProfileId.current === profileId) return;
    lastProfileId.current = profileId;
    if (history.location.pathname === HOME) return;
    dispatch(removeGuards());
    history.replace(HOME);
  }, [profileId, dispatch, history]);
}

/** What the native app otherwise draws around the pages: header, menus and the bank's notice. */
export default function BrowserLayout() {
  useOwnPages();
  const isMobile = useIsMobile();
  return (
    <>
      {isMobile ? <MobileHeader /> : <DesktopHeader />}
      <SystemNotificationBanner />
    </>
  );
}
