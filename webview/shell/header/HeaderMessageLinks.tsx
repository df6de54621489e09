/*
 * Draws up to two links, each shown only with its own permission, and reads permissions and counts
 * from the Redux store. Each link says its content twice: once as hidden text for screen readers,
 * once as an icon with a badge and perhaps a label for the eye.
 */
import { Bell, Mail } from 'lucide-react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { headerTexts } from '@/core/l10n';
import { getAlertsBadgeCount, getMessagesBadgeCount } from '@/core/navigation';
import { hasPermission } from '@/core/settings';
import { boxCorner } from '@/core/theme';
import { Link } from '@/ui-kit/buttons/Link';
import { Icon } from '@/ui-kit/icons/Icon';
import { Badge } from '@/ui-kit/layout/Badge';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { cx, styleClass } from '@/ui-kit/style';

const plain = { color: 'inherit', textDecoration: 'none', fontWeight: 'inherit' };
/**
 * The plain look is repeated for hover, focus and active, so that general link styles for those
 * states do not bring back a colour or an underline.
 */
const plainLink = styleClass({ ...plain, 'flexShrink': 0, '&:hover, &:focus, &:active': plain });
/**
 * The tint follows the hover of the surrounding link, not of this span alone, and is limited to
 * devices that can hover. Mixed from currentColor, it suits any header colour.
 */
const look = styleClass({
  'display': 'inline-flex',
  'alignItems': 'center',
  'justifyContent': 'center',
  'gap': '0.5rem',
  'minWidth': '2.75rem',
  'minHeight': '2.75rem',
  'padding': '0 0.5rem',
  'borderRadius': boxCorner,
  '@media (hover: hover)': { ':hover > &': { background: 'color-mix(in srgb, currentColor 8%, transparent)' } },
});

/** The ways to the secure messages and the alerts, with the number of new ones, whose place is kept: it comes later. */
export function HeaderMessageLinks({ hideLabels = false }: { hideLabels?: boolean }) {
  // Undefined means the count is not known yet, and the hidden text is then the bare label. A
  // count of 0 is put into the hidden text but gives no badge number, since 0 || undefined is
  // undefined; 3 appears in both.
  const messageCount = useSelector(getMessagesBadgeCount);
  const alertCount = useSelector(getAlertsBadgeCount);
  const hasMessages = useSelector((state: RootState) => hasPermission('messages.secure.read', state));
  const hasAlerts = useSelector((state: RootState) => hasPermission('messages.notices.read', state));
  return (
    <>
      {hasMessages && (
        <Link to="/messages" className={cx('messages-link mr-2', plainLink)} title={headerTexts.messagesTitle()}>
          <VisuallyHiddenText>
            {messageCount === undefined ? headerTexts.messagesLabel() : headerTexts.messagesDescription(messageCount)}
          </VisuallyHiddenText>
          <span aria-hidden="true" className={look}>
            <Badge badgeCount={messageCount || undefined}>
              <Icon icon={Mail} />
            </Badge>
            {!hideLabels && headerTexts.messagesLabel()}
          </span>
        </Link>
      )}
      {hasAlerts && (
        <Link to="/alerts" className={cx('alerts-link', plainLink)} title={headerTexts.alertsTitle()}>
          <VisuallyHiddenText>
            {alertCount === undefined ? headerTexts.alertsLabel() : headerTexts.alertsDescription(alertCount)}
          </VisuallyHiddenText>
          <span aria-hidden="true" className={look}>
            <Badge badgeCount={alertCount || undefined}>
              <Icon icon={Bell} />
            </Badge>
            {!hideLabels && headerTexts.alertsLabel()}
          </span>
        </Link>
      )}
    </>
  );
}
