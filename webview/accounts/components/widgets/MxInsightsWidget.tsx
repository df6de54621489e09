/*
 * Shows a partner's insights in a frame that starts unfolded, or on phones just a tile that links
 * to the insights page.
 */
import { ChartPie } from 'lucide-react';
import { useState } from 'react';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { OutsideFrame } from '@/ui-kit/overlays/OutsideFrame';
import { CollapsibleWidget } from '@/ui-kit/widgets/CollapsibleWidget';
import { WidgetCard } from '@/ui-kit/widgets/WidgetCard';
import { loadInsightsUrl } from '../../state/redirectRequests';
import { mxWidgetTexts } from './widgetTexts';

/**
 * The texts are spread into the frame as props, so every key in `mxWidgetTexts` reaches it,
 * `title` among them.
 */
const MxPulseMiniWidget = () => (
  <OutsideFrame loadUrl={loadInsightsUrl} frameId="mx-frame" height={300} className="mx-iframe" {...mxWidgetTexts} />
);

/** What the partner has noticed about the customer's money; phones have a page for it. */
export function MxInsightsWidget() {
  const isMobile = useIsMobile();
  // Only the collapsible layout uses this, but the hook has to run before the early return for
  // phones.
  const [isOpen, setOpen] = useState(true);
  const { title } = mxWidgetTexts;
  const icon = <ChartPie size="1em" aria-hidden />;
  if (isMobile) return <WidgetCard to="/financial-wellness/pulse" icon={icon} title={title} />;
  return (
    <CollapsibleWidget icon={icon} title={title} expanded={isOpen} onExpand={() => setOpen(!isOpen)}>
      <MxPulseMiniWidget />
    </CollapsibleWidget>
  );
}
