/*
 * Reads alerts, marks them as read and deletes them, and fills the gaps in what the server sends
 * so that a list can show it. Lists and single alerts share one conversion, but only the list goes
 * through readPastMarker. Changes take a choice whose messages are the ones meant, or with
 * selectAll the exceptions, sent together with the search criteria.
 */
import type { Dayjs } from 'dayjs';
import { AlertsApi } from '@/api/alerts';
import { MessagesApi, type ServerAlert } from '@/api/messages';
import { createApiClient } from '@/core/rest';
import { readOncePerProfile } from '@/core/session';
import {
  bulkRequest,
  idsOf,
  pageQuery,
  type Incomplete,
  type ListedMessage,
  type MessageChoice,
  type MessageCriteria,
} from './messagePages';
import { messageSummary } from './messageSummary';
import { isSince, readMoment, readPastMarker } from './readMarkers';

const messagesApi = createApiClient(MessagesApi);
const alertsApi = createApiClient(AlertsApi);

export interface AlertMessage extends ListedMessage {
  type: string;
  timestamp?: Dayjs;
  subject: string;
  /** The beginning of the body, without markup. */
  summary: string;
  body: string;
  campaignId?: string | number;
}

function toAlertMessage(alert: Incomplete<ServerAlert>, marker?: string): AlertMessage {
  // The sourceId is taken out so that it does not travel on in the rest. A missing body becomes an
  // empty text, which messageSummary can work with.
  const { msgType: type = '', sourceId: _, sourceTimestamp, subject = '', body = '', ...rest } = alert;
  const timestamp = readMoment(sourceTimestamp);
  const isRead = alert.status === 'SEEN';
  return {
    ...rest,
    type,
    subject,
    body,
    timestamp,
    summary: messageSummary(body),
    isRead,
    isNew: !isRead && isSince(marker, timestamp),
    campaignId: alert.messageSourceId,
  };
}

export const fetchAlerts = (page = 0, criteria: MessageCriteria = {}) =>
  readPastMarker(
    'lastReadAlerts',
    { page, criteria, send: () => messagesApi.getAlerts(pageQuery(page, criteria)) },
    ({ sourceTimestamp }) => sourceTimestamp,
    toAlertMessage,
  );

export const fetchAlert = async (id: number): Promise<AlertMessage> =>
  toAlertMessage((await messagesApi.getAlert(id)).data);

export async function markAlertsRead({ messages, selectAll }: MessageChoice, criteria: MessageCriteria = {}): Promise<void> {
  const unread = messages.filter(({ isRead }) => !isRead);
  // The whole list goes out here, not just the unread ones: these are the exceptions, and one that
  // is read must stay among them.
  if (selectAll) await messagesApi.markAllSeen(bulkRequest(messages, criteria));
  else if (unread.length) await messagesApi.markSeen(idsOf(unread));
}

export async function deleteAlerts({ messages, selectAll }: MessageChoice, criteria: MessageCriteria = {}): Promise<void> {
  if (selectAll) await messagesApi.deleteAllAlerts({ data: bulkRequest(messages, criteria) });
  else await messagesApi.deleteAlerts({ data: idsOf(messages) });
}

/** The category of what the bank advertises; it has no alert definitions of its own. */
export const CAMPAIGN = 'CAMPAIGN';

/** The categories of alerts. */
export const getAlertDisplayGroups = readOncePerProfile(async () => {
  const { data } = await alertsApi.getAlertDefinitions();
  // Groups B, A, B become CAMPAIGN, A, B: the campaign category is put in front after sorting, so
  // it stays first.
  return [CAMPAIGN, ...[...new Set(data.map(({ displayGroup }) => displayGroup))].sort()];
});
