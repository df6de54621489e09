import { useLocation } from '@/core/router';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { DesktopHeader } from './header/DesktopHeader';
import { MobileHeader } from './header/MobileHeader';
import { SetupHeader } from './header/SetupHeader';
import { SystemNotificationBanner } from './header/SystemNotificationBanner';
import { SETUP } from './home';

/** What the native app otherwise draws around the pages: header, menus and the bank's notice. */
export default function BrowserLayout() {
  const isMobile = useIsMobile();
  const { pathname } = useLocation();
  return (
    <>
      {pathname === SETUP ? <SetupHeader /> : isMobile ? <MobileHeader /> : <DesktopHeader />}
      <SystemNotificationBanner />
    </>
  );
}
