import { Lightbulb } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { kit, translate } from '../host-contract';
import { executePersoneticsRequest, insightsRequest, refreshInsightsBadge } from './insightsServer';
import { startInsightsWidget } from './insightsWidget';

function openInsights(): void {
  if (kit.isMobileApp()) void kit.requestNative('openPersoneticsInsights');
  else location.hash = '#insights';
}

/** Among the quick actions of phones. */
export function InsightsQuickActionWidget() {
  const [count, setCount] = useState(0);
  useEffect(() => void refreshInsightsBadge().then(setCount), []);
  const { Badge, WidgetCard } = kit;
  const icon = (
    <Badge dot badgeCount={count}>
      <Lightbulb size="1em" aria-hidden />
    </Badge>
  );
  return <WidgetCard className="personetics-insights-widget" icon={icon} title="personetics.nav.insights" onClick={openInsights} />;
}

/** The place that the vendor's kit draws in; it is another one each time the card opens. */
function InsightsTeaser({ answer }: { answer: { payload?: unknown } | undefined }) {
  const content = useRef<HTMLDivElement>(null);
  useEffect(() => {
    // The page may have dropped this card for another profile's, which the kit would find in its place.
    if (answer && content.current?.isConnected) void startInsightsWidget({ widgetType: 'teaser-widget-carousel', ...answer });
  }, [answer]);
  const { Button, ContentLoader } = kit;
  return (
    <>
      <div ref={content} className="velto-personetics-content" style={{ overflowWrap: 'anywhere' }} />
      {!answer && [1, 2, 3, 4, 5].map((line) => <ContentLoader key={line} />)}
      <Button text className="velto-personetics-view-all-button px-0" onClick={openInsights}>
        {translate('ui-quorvan:personetics.widget.button')}
      </Button>
    </>
  );
}

/** What the vendor has noticed, in the overview. */
export function InsightsTeaserCard() {
  const [isOpen, setOpen] = useState(true);
  const [answer, setAnswer] = useState<{ payload?: unknown }>();
  useEffect(() => {
    const request = insightsRequest('getInsights', 'sampleTopRelevant');
    void executePersoneticsRequest({}, request).then((payload) => setAnswer({ payload }));
  }, []);
  const { CollapsibleWidget } = kit;
  return (
    <CollapsibleWidget
      icon={<Lightbulb size="1em" aria-hidden />}
      title={translate('ui-quorvan:personetics.widget.title')}
      expanded={isOpen}
      onExpand={() => setOpen(!isOpen)}
    >
      <InsightsTeaser answer={answer} />
    </CollapsibleWidget>
  );
}
