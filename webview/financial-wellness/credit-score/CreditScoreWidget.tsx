/*
 * Embeds a partner's credit score page in a frame whose address is fetched from the redirect API.
 * `CreditScoreWidget` picks the surroundings: a collapsible widget on wide screens, a card that
 * opens a drawer on phones. Both use the same `CreditScoreFrame` and the same `isOpen`, so a
 * widget left open stays open when the window crosses the mobile width.
 */
import { Gauge } from 'lucide-react';
import { useState } from 'react';
import { ExternalRedirectApi } from '@/api/external-redirect';
import { translateWithDefault } from '@/core/l10n';
import { createApiClient } from '@/core/rest';
import { isEnabled } from '@/core/settings';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { OutsideFrame } from '@/ui-kit/overlays/OutsideFrame';
import { CollapsibleWidget } from '@/ui-kit/widgets/CollapsibleWidget';
import { WidgetCard } from '@/ui-kit/widgets/WidgetCard';

/**
 * Created once for the module, as is `loadUrl` below it, so the frame gets the same function at
 * every render. A failed request isn't caught in `loadUrl`; the rejection reaches `OutsideFrame`,
 * which also holds the error message.
 */
const redirectApi = createApiClient(ExternalRedirectApi);

/** Where the customer's credit score stands; nothing when the partner names no address. */
const loadUrl = async () => (await redirectApi.getRedirectionToCreditScore()).data.redirect?.url;

/**
 * A function rather than a constant, so that the text is looked up at render and not when the
 * module loads.
 */
const readTitle = () => translateWithDefault('creditScore.widget.title', 'See your Credit Score');
const readErrorMessage = () =>
  translateWithDefault(
    'creditScore.widget.errorMessage',
    'We are unable to display Credit Score at this time. Please try again later and contact Customer Service if this issue continues.',
  );

const CreditScoreFrame = () => (
  <OutsideFrame
    loadUrl={loadUrl}
    frameId="credit-score-frame"
    height={700}
    className="credit-score-iframe"
    loaderClassName="credit-score-loader"
    title={readTitle()}
    errorMessage={readErrorMessage()}
  />
);

/** Whether the bank offers it on screens of this width. */
export const isCreditScoreEnabled = (isMobile: boolean): boolean =>
  isEnabled(isMobile ? 'financial.wellness.creditscore.mobile.enabled' : 'financial.wellness.creditscore.enabled');

/** The score that a partner works out: in place, or on phones in a drawer. */
export function CreditScoreWidget() {
  // The hooks stand before the early return because React needs them in the same order at every
  // render, and the setting can differ between the two widths: with just the desktop one enabled,
  // narrowing the window makes the widget disappear.
  const isMobile = useIsMobile();
  const [isOpen, setOpen] = useState(false);
  const title = readTitle();
  if (!isCreditScoreEnabled(isMobile)) return null;
  // Here one handler opens and closes. On phones the card can only open, and closing is left to
  // the drawer's `onClose`.
  if (!isMobile) {
    return (
      <CollapsibleWidget
        className="credit-score-widget"
        headerClassName="credit-score-widget-header"
        bodyClassName="credit-score-collapsable"
        icon={<Gauge size="1em" aria-hidden />}
        title={title}
        expanded={isOpen}
        onExpand={() => setOpen(!isOpen)}
      >
        <CreditScoreFrame />
      </CollapsibleWidget>
    );
  }
  return (
    <>
      <WidgetCard
        className="credit-score-widget-card"
        icon={<Gauge size="1em" aria-hidden />}
        title={title}
        hoverable
        onClick={() => setOpen(true)}
      />
      <Drawer isOpen={isOpen} onClose={() => setOpen(false)} className="credit-score-drawer">
        <DrawerHeader className="credit-score-drawer-header" title={title} icon={Gauge} />
        <DrawerContent className="credit-score-drawer-content">
          <CreditScoreFrame />
        </DrawerContent>
      </Drawer>
    </>
  );
}
