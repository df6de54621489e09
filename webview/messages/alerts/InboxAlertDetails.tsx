/*
 * Draws one alert with its type, time and body, and the buttons to delete it or manage alerts. The
 * focus goes to the header once, on mounting, so the parent has to give each alert its own key.
 * Deleting is left to `onDelete`.
 */
import { useEffect, useRef } from 'react';
import { uiDateTimeFormat } from '@/core/rest';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { makeStyles } from '@/ui-kit/style';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { Text } from '@/ui-kit/text/Text';
import { MessageContent } from '../list/MessageContent';
import type { AlertMessage } from '../state/alertRequests';
import { alertTypeText } from '../state/alertTypeText';
import { alertsInboxL10n } from './alertsInboxL10n';

const { details } = alertsInboxL10n;

/**
 * `pre-line` keeps the line breaks of the body, and `anywhere` breaks words too long for the pane.
 */
const useStyles = makeStyles(({ spacing }) => ({
  body: { display: 'block', marginTop: spacing(3), whiteSpace: 'pre-line', overflowWrap: 'anywhere' },
  actions: { display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', gap: spacing(2), padding: spacing(4) },
}));

/** One alert in full. Drawn anew for each one. */
export function InboxAlertDetails({ alert, onDelete }: { alert: AlertMessage; onDelete(): void }) {
  const styles = useStyles();
  const header = useRef<HTMLDivElement>(null);
  // The empty list makes this run on mounting only; with a reused component the focus would stay
  // behind on the next alert. The header accepts it because `MessageContent` sets a `tabIndex` of
  // -1.
  useEffect(() => header.current?.focus(), []);
  return (
    <div className="alert-details">
      <MessageContent ref={header} title={alert.subject}>
        <Text as="p" weight="bold" className="alert-type">
          {alertTypeText(alert.type)}
        </Text>
        {alert.timestamp && (
          <Text as="p" weight="bold" className="alert-timestamp">
            {details.timestamp}: {alert.timestamp.format(uiDateTimeFormat)}
          </Text>
        )}
        <HtmlL10n l10n={alert.body} className={`alert-body ${styles.body}`} />
      </MessageContent>
      <div className={styles.actions}>
        <DangerButton outlined className="delete-alert-btn" onClick={onDelete}>
          {details.deleteBtn}
        </DangerButton>
        <LinkButton outlined color="callToAction" className="manage-alert-btn" to="/alert-management">
          {details.manageBtn}
        </LinkButton>
      </div>
    </div>
  );
}
