/*
 * Shows a tile for card controls that opens them in a drawer on phones and in a collapsible body
 * elsewhere. One `isOpen` state and one `toggle` serve both layouts, and the contents are loaded
 * as separate chunks when they are first rendered.
 */
import { CreditCard } from 'lucide-react';
import { lazy, Suspense, useState } from 'react';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { CollapsibleWidget } from '@/ui-kit/widgets/CollapsibleWidget';
import { WidgetCard } from '@/ui-kit/widgets/WidgetCard';

const CardControlsDrawer = lazy(() => import('../cards/CardControlsDrawer'));
/**
 * `lazy` needs a module with a default export, so the named one is wrapped as `default`.
 */
const CardControlsList = lazy(async () => ({ default: (await import('../cards/CardControlsList')).CardControlsList }));

/** The customer's cards, one press away: in place, or on phones in a drawer. */
export function CardControlsWidget() {
  const isMobile = useIsMobile();
  const [isOpen, setOpen] = useState(false);
  // A drawer stays in the page while it slides out.
  const [wasOpened, setOpened] = useState(false);
  // Opens and closes alike; the drawer and the list get it too. `wasOpened` never goes back to
  // false, so after the first press the drawer stays mounted and only `isOpen` changes.
  const toggle = () => {
    setOpened(true);
    setOpen(!isOpen);
  };
  const header = { icon: <CreditCard size="1em" aria-hidden />, title: 'cards.widget.title' };
  if (isMobile) {
    return (
      <>
        <WidgetCard {...header} className="card-controls-widget" headerClassName="card-controls-widget-header" hoverable onClick={toggle} />
        <Suspense>{wasOpened && <CardControlsDrawer isOpen={isOpen} done={toggle} />}</Suspense>
      </>
    );
  }
  return (
    <CollapsibleWidget
      {...header}
      className="card-controls-widget"
      headerClassName="card-controls-widget-header"
      bodyClassName="card-controls-collapsable"
      expanded={isOpen}
      onExpand={toggle}
    >
      <div className="card-controls-focus">
        <Suspense fallback={<ListPlaceholder />}>
          <CardControlsList toggleOpen={toggle} />
        </Suspense>
      </div>
    </CollapsibleWidget>
  );
}
