/*
 * Shows the notification from the store as a bar with a close button, and remembers in local
 * storage which one was closed. The id ties it together: it forms the storage key and is kept in
 * the component's state. A notification with another id therefore appears even after an earlier
 * one was closed.
 */
import { X } from 'lucide-react';
import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { getLocalStorageItem, setLocalStorageItem } from '@/core/browser';
import type { RootState } from '@/core/global';
import { systemAlertTexts } from '@/core/l10n';
import { Icon } from '@/ui-kit/icons/Icon';
import { cx, makeStyles } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';

interface SystemNotification {
  id?: string | number;
  message?: string;
}

const useStyles = makeStyles((theme) => ({
  alert: {
    display: 'flex',
    alignItems: 'center',
    minHeight: '2.188rem',
    padding: theme.spacing(1, 3),
    background: theme.palette.primary.main,
    color: theme.palette.primary.contrastText,
  },
  text: { 'flex': '1 1 0', 'minWidth': 0, 'textAlign': 'center', '& a, & a:hover': { color: 'inherit' } },
  close: {
    display: 'inline-flex',
    alignItems: 'center',
    justifyContent: 'center',
    width: theme.pxToRem(44),
    height: theme.pxToRem(44),
    padding: 0,
    border: 0,
    background: 'transparent',
    color: 'inherit',
    cursor: 'pointer',
  },
}));

/**
 * One entry for each notification: id 7 gives `hideSystemNotification.7`.
 */
const keyOf = (id: SystemNotification['id']) => `hideSystemNotification.${id}`;

/** A notice of the bank to all its customers, shown until the user closes it. */
export function SystemNotificationBanner() {
  const classes = useStyles();
  const { id, message } = useSelector((state: RootState) => state.systemNotification as SystemNotification);
  // Storage is read again only when the id changes, so `close` can't rely on this value to hide
  // the bar. Any stored value counts as closed, whatever its text.
  const wasClosed = useMemo(() => getLocalStorageItem(keyOf(id)) != null, [id]);
  const [closedId, setClosedId] = useState<SystemNotification['id']>();
  // Nothing is drawn without an id, since its closing couldn't be remembered.
  if (id === undefined || !message || wasClosed || closedId === id) return null;

  // Storage hides the bar at later mounts, the state hides it now.
  const close = () => {
    setLocalStorageItem(keyOf(id), 'true');
    setClosedId(id);
  };
  return (
    <aside className="system-alert-container">
      <div className={cx('system-alert', classes.alert)} role="alert">
        <L10n name={message} defaultValue={message} className={cx('system-alert-text', classes.text)} />
        <button
          type="button"
          className={cx('close-icon', classes.close)}
          aria-label={systemAlertTexts.close()}
          onClick={close}
        >
          <Icon icon={X} size="1.5rem" />
        </button>
      </div>
    </aside>
  );
}
