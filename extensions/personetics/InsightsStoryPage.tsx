import { useEffect, useState } from 'react';
import { kit, loadKit, translate } from '../host-contract';
import { ensureBankL10nBundle } from '../shared/bankTexts';
import { generateInsightsOnce } from './insightsServer';
import { getInsightsWidgetType, readInsightId, startInsightsWidget } from './insightsWidget';

/** All insights, or the one that the address names. */
export function InsightsStoryPage() {
  const [insightId, setInsightId] = useState(readInsightId);
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    const follow = () => setInsightId(readInsightId());
    window.addEventListener('hashchange', follow);
    return () => window.removeEventListener('hashchange', follow);
  }, []);

  useEffect(() => {
    let isLeft = false;
    void Promise.all([loadKit(), generateInsightsOnce(), ensureBankL10nBundle().catch(() => {})]).then(() => {
      if (!isLeft) setReady(true);
    });
    return () => {
      isLeft = true;
    };
  }, []);

  useEffect(() => {
    if (!isReady) return;
    void startInsightsWidget({ widgetType: getInsightsWidgetType(insightId), insightId, el: '.velto-personetics-story-content' });
  }, [isReady, insightId]);

  if (!isReady) return <p className="p-4">…</p>;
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
        <PageHeading text={title} />
        <div className="velto-personetics-story-content px-3 px-md-4 py-3" />
        <div id="personetics-story-id" data-test-active-story={insightId} />
      </SplitLayout.LeftColumn>
    </SplitLayout>
  );
}
