/**
 * What extensions draw with on the application's own pages. It holds no forms: those pages have nearly all of it
 * already, and must not wait for more.
 */
export { isMobileApp, isMobileDevice, requestNative } from '@/core/bridge';
export { openExternalUrl } from '@/core/browser';
export { updateNavBadge } from '@/core/navigation';
export { Button } from '@/ui-kit/buttons/Button';
export { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
export { Badge } from '@/ui-kit/layout/Badge';
export { Card } from '@/ui-kit/layout/Card';
export { Container } from '@/ui-kit/layout/Container';
export { PageHeader } from '@/ui-kit/layout/PageHeader';
export { PageHeading } from '@/ui-kit/layout/PageHeading';
export { SplitLayout } from '@/ui-kit/layout/SplitLayout';
export { destroyNotifications, notifyError, ToastType } from '@/ui-kit/notifications';
export { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
export { openRedirect } from '@/ui-kit/overlays/openRedirect';
export { Heading } from '@/ui-kit/text/Heading';
export { CollapsibleWidget } from '@/ui-kit/widgets/CollapsibleWidget';
export { WidgetCard } from '@/ui-kit/widgets/WidgetCard';
