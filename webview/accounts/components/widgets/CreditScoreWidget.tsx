/*
 * Shows a partner's credit score page in a frame, within a collapsible widget on wide screens and
 * within a drawer on phones. A setting for each of the two layouts decides whether anything is
 * drawn, and both share one open state.
 */
import { Gauge } from 'lucide-react';
import { useState } from 'react';
import { isEnabled } from '@/core/settings';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { CollapsibleWidget } from '@/ui-kit/widgets/CollapsibleWidget';
import { WidgetCard } from '@/ui-kit/widgets/WidgetCard';
import { loadCreditScoreUrl } from '../../state/redirectRequests';
import { OutsideFrame } from './OutsideFrame';
import { creditScoreErrorMessage, creditScoreWidgetTitle } from './widgetTexts';

/**
 * Used by both layouts, so the address loader, the height and the error text are the same in each.
 */
const CreditScoreFrame = () => (
  <OutsideFrame
    loadUrl={loadCreditScoreUrl}
    frameId="credit-score-frame"
    height={700}
    className="credit-score-iframe"
    loaderClassName="credit-score-loader"
    title={creditScoreWidgetTitle}
    errorMessage={creditScoreErrorMessage}
  />
);

/** Whether the bank offers it on screens of this width. */
export const isCreditScoreEnabled = (isMobile: boolean): boolean =>
  isEnabled(isMobile ? 'financial.wellness.creditscore.mobile.enabled' : 'financial.wellness.creditscore.enabled');

/** The score that a partner works out: in place, or on phones in a drawer. */
export function CreditScoreWidget() {
  // The width picks the setting as well as the layout: with only the mobile setting on, phones get
  // the tile and wide screens get nothing.
  const isMobile = useIsMobile();
  const [isOpen, setOpen] = useState(false);
  // Must stay below the hooks: React needs them called in the same order on every render, also
  // when the result is null.
  if (!isCreditScoreEnabled(isMobile)) return null;
  if (!isMobile) {
    return (
      <CollapsibleWidget
        className="credit-score-widget"
        headerClassName="credit-score-widget-header"
        bodyClassName="credit-score-collapsable"
        icon={<Gauge size="1em" aria-hidden />}
        title={creditScoreWidgetTitle}
        expanded={isOpen}
        onExpand={() => setOpen(!isOpen)}
      >
        <CreditScoreFrame />
      </CollapsibleWidget>
    );
  }
  // The tile only opens; closing is left to the drawer's `onClose`, whereas the header of the wide
  // layout toggles.
  return (
    <>
      <WidgetCard
        className="credit-score-widget-card"
        icon={<Gauge size="1em" aria-hidden />}
        title={creditScoreWidgetTitle}
        hoverable
        onClick={() => setOpen(true)}
      />
      <Drawer isOpen={isOpen} onClose={() => setOpen(false)} className="credit-score-drawer">
        <DrawerHeader className="credit-score-drawer-header" title={creditScoreWidgetTitle} icon={Gauge} />
        <DrawerContent className="credit-score-drawer-content">
          <CreditScoreFrame />
        </DrawerContent>
      </Drawer>
    </>
  );
}
