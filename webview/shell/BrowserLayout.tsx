import { POST_AUTH } from '@/core/navigation/home';
import { useLocation } from '@/core/router';
import { SystemNotificationBanner } from '@/ui-kit/header/SystemNotificationBanner';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { DesktopHeader } from './header/DesktopHeader';
import { MobileHeader } from './header/MobileHeader';
import { PostAuthHeader } from './header/PostAuthHeader';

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
