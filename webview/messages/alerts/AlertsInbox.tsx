/*
 * Puts the alerts inbox together: a header with the search, the feed on the left and the open
 * alert on the right, all handed to one `MessageScreen`. The `kind` object tells that shared
 * screen how alerts are read, marked and deleted. Feed and details take their data from the list
 * context and throw without it, so they belong inside the screen. The feed also reports campaigns
 * that were seen or opened.
 */
import { Bell, BellRing } from 'lucide-react';
import { useL10nBundle } from '@/core/l10n';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { ActiveMessagePane } from '../list/ActiveMessagePane';
import { MessageFeed } from '../list/MessageFeed';
import { useMessageList } from '../list/MessageListContext';
import { MessageListItem } from '../list/MessageListItem';
import { MessageScreen } from '../list/MessageScreen';
import { MessagesHeader } from '../list/MessagesHeader';
import type { MessageKind } from '../list/useMessageScreen';
import { CAMPAIGN, deleteAlerts, fetchAlert, fetchAlerts, markAlertsRead, type AlertMessage } from '../state/alertRequests';
import { updateAlertsCount } from '../state/badges';
import type { MessageCriteria } from '../state/messagePages';
import { alertsInboxL10n as texts } from './alertsInboxL10n';
import { AlertsSearch } from './AlertsSearch';
import { InboxAlertDetails } from './InboxAlertDetails';
import { useCampaignTracking } from './useCampaignTracking';

/** To the customer campaigns are one more category; the bank knows them by where they come from. */
const toBankCriteria = ({ displayGroup, ...criteria }: MessageCriteria): MessageCriteria =>
  displayGroup === CAMPAIGN ? { ...criteria, source: CAMPAIGN } : { ...criteria, displayGroup };

const kind: MessageKind<AlertMessage> = {
  isAlerts: true,
  baseRoute: '/alerts',
  texts,
  // With CAMPAIGN chosen as the group, the request carries `source` CAMPAIGN and no
  // `displayGroup`; other groups go out unchanged.
  readPage: (page, criteria) => fetchAlerts(page, toBankCriteria(criteria)),
  // Marking and deleting translate the criteria just as reading does, so that all three speak of
  // the same set of alerts.
  markRead: (choice, criteria) => markAlertsRead(choice, toBankCriteria(criteria)),
  remove: (choice, criteria) => deleteAlerts(choice, toBankCriteria(criteria)),
  updateCount: updateAlertsCount,
};

function AlertsFeed() {
  const { pages } = useMessageList<AlertMessage>();
  // Undefined until a page is there. The returned function sends nothing for alerts without a
  // campaign.
  const reportOpened = useCampaignTracking(pages.page?.results);
  return (
    <MessageFeed<AlertMessage>
      className="alerts-feed"
      icon={Bell}
      emptyAction={
        <LinkButton raised to="/alert-management" stateProps={{ returnToAlerts: true }}>
          {texts.details.manageBtn}
        </LinkButton>
      }
    >
      {(alert) => (
        <MessageListItem
          key={alert.id}
          message={alert}
          title={alert.subject}
          content={alert.summary}
          timestamp={alert.timestamp}
          onOpen={() => reportOpened(alert)}
        />
      )}
    </MessageFeed>
  );
}

function InboxDetailsPane() {
  // Deleting only puts a question, with this one alert as its choice, so whatever is ticked in the
  // list is left out of it. The key on the details mounts them anew for each alert, which their
  // focus handling relies on.
  const { ask } = useMessageList<AlertMessage>();
  return (
    <ActiveMessagePane<AlertMessage> title={texts.details.title} fetchMessage={fetchAlert}>
      {(alert) => (
        <InboxAlertDetails
          key={alert.id}
          alert={alert}
          onDelete={() => ask({ action: 'delete', choice: { messages: [alert], selectAll: false } })}
        />
      )}
    </ActiveMessagePane>
  );
}

const AlertsHeader = () => (
  <MessagesHeader
    titleClassName="alerts-title-focus"
    action={
      <LinkButton
        text
        color="callToAction"
        className="manage-alerts-btn"
        to="/alert-management"
        stateProps={{ returnToAlerts: true }}
      >
        <Icon icon={BellRing} className="mr-2" />
        {texts.details.manageBtn}
      </LinkButton>
    }
  >
    <AlertsSearch />
  </MessagesHeader>
);

/** What the bank has told the customer. */
export default function AlertsInbox() {
  useL10nBundle('ui-alerts');
  return (
    <MessageScreen
      kind={kind}
      className="alerts"
      Header={<AlertsHeader />}
      LeftColumn={<AlertsFeed />}
      RightColumn={<InboxDetailsPane />}
    />
  );
}
