import { useLocation } from '@/core/router';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { DesktopHeader } from './header/DesktopHeader';
import { MobileHeader } from './header/MobileHeader';
import { PostAuthHeader } from './header/PostAuthHeader';
import { SystemNotificationBanner } from './header/SystemNotificationBanner';
import { POST_AUTH } from './home';

/** What the native app otherwise draws around the pages: header, menus and the bank's notice. */
export default function BrowserLayout() {
  const isMobile = useIsMobile();
  const { pathname } = useLocation();
  return (
    <>
      {pathname === POST_AUTH ? <PostAuthHeader /> : isMobile ? <MobileHeader /> : <DesktopHeader />}
      <SystemNotificationBanner />
    </>
  );
}
