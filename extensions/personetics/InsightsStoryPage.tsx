/*
 * Draws the page of insights, whether for the whole list or for a single one. The lazy entry at
 * the end fetches components and texts; then Insights waits for the vendor's kit and gives it an
 * empty element to draw in. `hasKit` goes from undefined to true or false, which chooses between
 * the loader, that element and an apology. A change of id in the address starts the widget again.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { kit, loadKit, translate, velto } from '../host-contract';
import { ensureBankL10nBundle } from '../shared/bankTexts';
import { findInsightsKit, generateInsightsOnce } from './insightsServer';
import { getInsightsWidgetType, readInsightId, startInsightsWidget } from './insightsWidget';

/** Shaped like the stories that take its place: on wide screens with their summary beside them. */
function InsightsLoader() {
  // Read while drawing, not on import, because `kit` is only set once loadKit has resolved.
  const { ContentLoader } = kit;
  const cards = [1, 2, 3].map((card) => <ContentLoader key={card} height={120} margin="0 0 1rem" />);
  return (
    <div className="px-3 px-md-4 py-3" aria-busy>
      <ContentLoader height={24} width="40%" margin="0 0 1rem" />
      {kit.useIsMobile() ? (
        cards
      ) : (
        <div className="row">
          <div className="col-5">{cards}</div>
          <div className="col-7">
            <ContentLoader width="80%" />
            <ContentLoader width="60%" />
            <ContentLoader height={160} margin="1rem 0 0" />
          </div>
        </div>
      )}
    </div>
  );
}

/** All insights, or the one that the address names. */
function Insights() {
  const isMobile = kit.useIsMobile();
  // The id is read afresh at each change of history and compared by value, so moves that leave it
  // the same don't draw the page again.
  const insightId = useSyncExternalStore(velto.history!.listen, readInsightId);
  /** Unknown until the vendor's kit is there, or has been waited for long enough. */
  const [hasKit, setHasKit] = useState<boolean>();

  // Only the kit decides the outcome. generateInsightsOnce swallows a failed request, so a failure
  // there can't keep the loader standing.
  useEffect(
    () => void Promise.all([findInsightsKit(), generateInsightsOnce()]).then(([found]) => setHasKit(Boolean(found))),
    [],
  );

  useEffect(() => {
    // Stops for undefined and false alike: the element named in `el` is only drawn when this is
    // true, and effects run after it has reached the document.
    if (!hasKit) return;
    void startInsightsWidget({ widgetType: getInsightsWidgetType(insightId), insightId, el: '.velto-personetics-story-content' });
  }, [hasKit, insightId]);

  const { PageHeader, PageHeading, SplitLayout } = kit;
  const title = translate('ui-quorvan:personetics.page.title');
  return (
    <SplitLayout className="personetics-insights-story-page" sidebarSize={12} sidebar="left" removeSpacing>
      <SplitLayout.LeftColumn>
        <PageHeader
          desktop={false}
          className="page-header-non-desktop"
          title={title}
          onBack={insightId ? () => (location.hash = '#insights') : undefined}
        />
        <div className={isMobile ? 'velto-personetics-mobile-container' : undefined}>
          <PageHeading text={title} />
          {hasKit && <div className="velto-personetics-story-content px-3 px-md-4 py-3" />}
          {hasKit === undefined && <InsightsLoader />}
          {hasKit === false && (
            <p role="alert" className="p-4">
              {translate('ui-quorvan:personetics.page.unavailable', 'We can’t show your insights right now. Please try again later.')}
            </p>
          )}
          <div id="personetics-story-id" data-test-active-story={insightId} />
        </div>
      </SplitLayout.LeftColumn>
    </SplitLayout>
  );
}

export const InsightsStoryPage = velto.lazyPage!(async () => {
  // Lost texts are tolerated, but lost components are not, since Insights takes them from `kit` as
  // soon as it draws.
  const [hasKit] = await Promise.all([loadKit(), ensureBankL10nBundle().catch(() => {})]);
  if (!hasKit) throw new Error('The page of insights lacks its components.');
  return { default: Insights };
});
