import dayjs from 'dayjs';
import { getState } from '@/core/global';
import { getActiveProfileId, getPreferenceGroup, PreferenceGroup, updatePreferenceGroup } from '@/core/session';
import type { MessageCriteria, MessagePage } from './messagePages';

/** The time of the newest message when the list was last opened. */
type ReadMarker = 'lastReadAlerts' | 'lastReadSecureMessages';

/** Absent where the bank names no time; without the test, the library would take that for now. */
export function readMoment(text: string | undefined): dayjs.Dayjs | undefined {
  const moment = text ? dayjs(text) : undefined;
  return moment?.isValid() ? moment : undefined;
}

export const isSince = (marker: string | undefined, moment: dayjs.Dayjs | undefined): boolean =>
  !marker || (moment !== undefined && dayjs(marker).isBefore(moment));

/**
 * Reads a page and judges its messages by the marker of before; the newest message of the whole list then becomes
 * the marker. A search says nothing about what has been seen, and an older time never replaces a newer one. An empty
 * list has none: the device's clock may be a year ahead.
 */
export async function readPastMarker<ServerMessage, Message>(
  name: ReadMarker,
  request: { page: number; criteria: MessageCriteria; send: () => Promise<{ data: Partial<MessagePage<ServerMessage>> }> },
  timeOf: (message: ServerMessage) => string | undefined,
  toMessage: (message: ServerMessage, marker?: string) => Message,
): Promise<MessagePage<Message>> {
  const profileId = getActiveProfileId(getState());
  const marker: string | undefined = (await getPreferenceGroup(PreferenceGroup.Messages))[name];
  const { data } = await request.send();
  const { results = [], page = { number: request.page, size: results.length } } = data;
  const { total = { hits: results.length, pages: page.number + 1 } } = data;
  const newest = results[0] && timeOf(results[0]);
  const isWholeList = request.page === 0 && !Object.values(request.criteria).some(Boolean);
  // Another profile, gone on to meanwhile, has not seen this list.
  const isOwnList = profileId === getActiveProfileId(getState());
  // The list need not wait until the marker is stored.
  if (newest && isWholeList && isOwnList && isSince(marker, readMoment(newest))) {
    void updatePreferenceGroup(PreferenceGroup.Messages, { [name]: newest });
  }
  return { page, total, results: results.map((message) => toMessage(message, marker)) };
}
