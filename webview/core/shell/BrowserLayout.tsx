import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { DesktopHeader } from './header/DesktopHeader';
import { MobileHeader } from './header/MobileHeader';
import { SystemNotificationBanner } from './header/SystemNotificationBanner';

/** What the native app otherwise draws around the pages: header, menus and the bank's notice. */
export default function BrowserLayout() {
  const isMobile = useIsMobile();
  return (
    <>
      {isMobile ? <MobileHeader /> : <DesktopHeader />}
      <SystemNotificationBanner />
    </>
  );
}
