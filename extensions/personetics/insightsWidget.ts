/*
 * Connects the address with the vendor's widgets, in both directions. The id in the hash decides
 * which widget is started, and a click on a teaser writes a new id there, encoded on the way out
 * and decoded when it is read. Each start ends by refreshing the count on the menu.
 */
import { getSetting, kit, velto } from '../host-contract';
import { insightsKit, refreshInsightsBadge } from './insightsServer';

/** The insight that the address names. */
export function readInsightId(): string | undefined {
  // '#insights/a%20b' and '#/insights/a%20b' both give 'a b'; a bare '#insights' gives undefined.
  const id = /^#\/?insights\/(.+)/.exec(location.hash)?.[1];
  try {
    return id && decodeURIComponent(id);
  } catch {
    // A broken escape such as '50%' makes decodeURIComponent throw; the raw text then serves as
    // the id.
    return id;
  }
}

export function getInsightsWidgetType(insightId?: string): string {
  if (!kit.isMobileDevice()) return 'inbox-story-widget';
  return insightId ? 'story-widget' : 'teaser-widget';
}

const ASSETS = '/assets/personetics-quorvan/resources/assets';

/** Draws one of the vendor's widgets; the kit looks for its own files where it is told before each start. */
export async function startInsightsWidget(fields: object): Promise<void> {
  const page = window as { Personetics?: { projectConfiguration: { config: { localBaseUrl?: string } } } };
  if (page.Personetics) {
    page.Personetics.projectConfiguration.config.localBaseUrl = `${velto.extensionUrlConfig?.personetics ?? ''}${ASSETS}`;
  }
  // The caller's fields are spread last and win, so the story page can replace `el` and
  // `widgetType`. Without the kit nothing is drawn, but the count is still refreshed.
  insightsKit()?.startWidget({
    el: '.velto-personetics-content',
    widgetType: getInsightsWidgetType(readInsightId()),
    deviceType: 'web',
    useRemoteAssets: true,
    baseUrl: getSetting('financial.wellness.personetics.insights.assets.url'),
    ctxId: 'dashboard',
    theme: {},
    darkMode: false,
    lang: navigator.language?.slice(0, 2) || 'en',
    autoGenerate: false,
    ...fields,
  });
  await refreshInsightsBadge();
}

interface InsightsWidgetEvent {
  eventType?: string;
  insightId?: string;
  requestString?: string;
  data?: { actionType?: string; payload?: { URL?: string }; navigateTarget?: string };
}

/** The target comes from a vendor: only addresses of this application are followed in this window. */
function openTarget(target: string): void {
  let address: URL;
  try {
    address = new URL(target, location.href);
  } catch {
    return;
  }
  // Only the hash is taken over, so the page isn't loaded again. An address of the same origin
  // without a hash goes the other way.
  if (address.origin === location.origin && address.hash) location.hash = address.hash;
  else kit.openExternalUrl(address.href, '_blank');
}

export function handleInsightsWidgetEvent(_widget: unknown, event: InsightsWidgetEvent): void {
  const { eventType, insightId, requestString, data } = event;
  // Without an id this gives '#insights/', which readInsightId takes for the whole list.
  if (eventType === 'teaserClick') location.hash = `#insights/${encodeURIComponent(insightId ?? '')}`;
  if (requestString !== 'navigateToPage' || data?.actionType !== 'externalNavigation') return;
  const target = data.payload?.URL ?? data.navigateTarget;
  if (target) openTarget(target);
}
