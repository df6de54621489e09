import { useEffect, useState } from 'react';
import { kit, loadKit, translate } from '../host-contract';
import { ensureBankL10nBundle } from '../shared/bankTexts';
import { generateInsightsOnce } from './insightsServer';
import { getInsightsWidgetType, readInsightId, startInsightsWidget } from './insightsWidget';

/** All insights, or the one that the address names. */
function Insights() {
  const isMobile = kit.useIsMobile();
  const [insightId, setInsightId] = useState(readInsightId);
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    const follow = () => setInsightId(readInsightId());
    window.addEventListener('hashchange', follow);
    return () => window.removeEventListener('hashchange', follow);
  }, []);

  useEffect(() => void generateInsightsOnce().then(() => setReady(true)), []);

  useEffect(() => {
    if (!isReady) return;
    void startInsightsWidget({ widgetType: getInsightsWidgetType(insightId), insightId, el: '.velto-personetics-story-content' });
  }, [isReady, insightId]);

  const { ContentLoader, PageHeader, PageHeading, SplitLayout } = kit;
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
          {isReady ? (
            <div className="velto-personetics-story-content px-3 px-md-4 py-3" />
          ) : (
            <div className="px-3 px-md-4 py-3" aria-busy>
              {[1, 2, 3].map((card) => (
                <ContentLoader key={card} height={120} margin="0 0 1rem" />
              ))}
            </div>
          )}
          <div id="personetics-story-id" data-test-active-story={insightId} />
        </div>
      </SplitLayout.LeftColumn>
    </SplitLayout>
  );
}

export function InsightsStoryPage() {
  const [hasKit, setHasKit] = useState(false);
  useEffect(() => void Promise.all([loadKit(), ensureBankL10nBundle().catch(() => {})]).then(() => setHasKit(true)), []);
  return hasKit ? <Insights /> : <p className="p-4">…</p>;
}
