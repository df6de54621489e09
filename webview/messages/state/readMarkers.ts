import dayjs from 'dayjs';
import { getState } from '@/core/global';
import { getActiveProfileId, getPreferenceGroup, PreferenceGroup, updatePreferenceGroup } from '@/core/session';
import type { MessageCriteria, MessagePage } from './messagePages';

/** The time of the newest message when the list was last opened. */
type ReadMarker = 'lastReadAlerts' | 'lastReadSecureMessages';

export const isSince = (marker: string | undefined, timestamp: dayjs.Dayjs): boolean =>
  !marker || dayjs(marker).isBefore(timestamp);

/**
 * Reads a page and judges its messages by the marker of before; the newest message of the whole list then becomes
 * the marker. A search says nothing about what has been seen, and an older time never replaces a newer one.
 */
export async function readPastMarker<ServerMessage, Message>(
  name: ReadMarker,
  request: { page: number; criteria: MessageCriteria; send: () => Promise<{ data: MessagePage<ServerMessage> }> },
  timeOf: (message: ServerMessage) => string,
  toMessage: (message: ServerMessage, marker?: string) => Message,
): Promise<MessagePage<Message>> {
  const profileId = getActiveProfileId(getState());
  const marker: string | undefined = (await getPreferenceGroup(PreferenceGroup.Messages))[name];
  const { data } = await request.send();
  const newest = data.results[0] ? timeOf(data.results[0]) : new Date().toISOString();
  const isWholeList = request.page === 0 && !Object.values(request.criteria).some(Boolean);
  // Another profile, gone on to meanwhile, has not seen this list.
  const isOwnList = profileId === getActiveProfileId(getState());
  // The list need not wait until the marker is stored.
  if (isWholeList && isOwnList && isSince(marker, dayjs(newest))) {
    void updatePreferenceGroup(PreferenceGroup.Messages, { [name]: newest });
  }
  return { ...data, results: data.results.map((message) => toMessage(message, marker)) };
}
