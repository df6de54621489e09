/*
 * Holds the parts of 'personetics' that are loaded on demand: the page, the teasers, and the
 * answers to the vendor's kit. For the teasers, injectInsightsTeasers waits for the kit and the
 * components, then watches the document and lets `place` put each one at its landmark or take it
 * away. The login id kept on each container tells whether it still belongs to the active profile.
 */
import { createElement, type ComponentType } from 'react';
import { hasPermission, loadKit, velto, type ExtensionContext } from '../host-contract';
import { ensureBankL10nBundle } from '../shared/bankTexts';
import { providePage } from '../shared/later';
import { getActiveProfile } from '../shared/pageState';
import { currentRoute, isOverview } from '../shared/routes';
import { InsightsQuickActionWidget, InsightsTeaserCard } from './InsightsCards';
import { findInsightsKit, generateInsightsOnce, sendPersoneticsRequest } from './insightsServer';
import { handleInsightsWidgetEvent } from './insightsWidget';
import { InsightsStoryPage } from './InsightsStoryPage';
import { INSIGHTS_PERMISSION } from './permission';

type Render = ExtensionContext['render'];

interface Teaser {
  id: string;
  Card: ComponentType;
  landmark: string;
  /**
   * These are the names of DOM methods, which `place` calls on the landmark.
   */
  insert: 'append' | 'after';
}

/** Told apart by what the page has: a window on a desk can be as narrow as a phone. */
const TEASERS: readonly Teaser[] = [
  { id: 'velto-personetics-desktop-teaser-container', Card: InsightsTeaserCard, landmark: '.helpful-tools-section', insert: 'append' },
  {
    id: 'velto-personetics-insights-widget-button-container',
    Card: InsightsQuickActionWidget,
    landmark: '.quick-actions-container',
    insert: 'append',
  },
  {
    id: 'velto-personetics-mobile-teaser-container',
    Card: InsightsTeaserCard,
    landmark: '.accounts-dashboard:has(.quick-actions-container) .other-account-groups',
    insert: 'after',
  },
];

function place({ id, Card, landmark, insert }: Teaser, render: Render): void {
  // Undefined means no permission and so no teaser, while an empty string is a profile without an
  // id, which still gets one.
  const profile = hasPermission(INSIGHTS_PERMISSION) ? (getActiveProfile()?.loginId ?? '') : undefined;
  const present = document.getElementById(id);
  const neighbour = document.querySelector(landmark);
  // This also brings the observer to rest: inserting a container is a change itself, so `look`
  // runs again and must find nothing to do.
  if (present && neighbour && present.dataset.profile === profile) return;
  // Insights of one profile are none of the next one's business.
  present?.remove();
  if (!neighbour || profile === undefined) return;
  const container = document.createElement('div');
  container.id = id;
  container.dataset.profile = profile;
  neighbour[insert](container);
  render(createElement(Card), container);
}

/**
 * Keeps a second call from adding another observer while the overview is still being watched.
 */
let isWatching = false;

/** The overview draws its columns anew when the profile or the window changes, and the teasers go with them. */
async function injectInsightsTeasers(render: Render): Promise<void> {
  document.body.classList.add('has-personetics');
  const [found, hasKit] = await Promise.all([findInsightsKit(), loadKit(), generateInsightsOnce(), ensureBankL10nBundle().catch(() => {})]);
  // Checked after the wait, since the customer may have left by then. No wait separates this from
  // setting `isWatching`, so two calls that waited together can't both go on.
  if (!found || !hasKit || isWatching || !isOverview(currentRoute())) return;
  isWatching = true;
  const look = () => TEASERS.forEach((teaser) => place(teaser, render));
  const observer = new MutationObserver(look);
  const leave = () => {
    // Moves within the overview keep the observer; leaving it clears everything, so the next visit
    // can start anew.
    if (isOverview(currentRoute())) return;
    isWatching = false;
    observer.disconnect();
    velto.eventService?.removeEventListener('navigation', leave);
  };
  velto.eventService?.addEventListener('navigation', leave);
  observer.observe(document.body, { childList: true, subtree: true });
  // The observer reports only later changes, and the landmarks may already be there.
  look();
}

providePage('personetics', {
  Page: InsightsStoryPage,
  inject: injectInsightsTeasers,
  send: sendPersoneticsRequest,
  async handleEvent(...event: Parameters<typeof handleInsightsWidgetEvent>) {
    // Following a target needs `kit`, so an event is dropped when the components can't be had.
    if (await loadKit()) handleInsightsWidgetEvent(...event);
  },
});
