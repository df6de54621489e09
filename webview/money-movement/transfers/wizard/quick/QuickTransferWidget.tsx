/*
 * Draws a card that expands into a short transfer wizard on the page, or opens the transfer drawer
 * on a phone. Both ways get the same type, recipient and permission to change that recipient.
 * Whether the card is open is kept here, and the wizard gets `close` to fold it again.
 */
import { ArrowLeftRight } from 'lucide-react';
import { lazy, Suspense, useState } from 'react';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { PayTransferIcon } from '@/ui-kit/icons/PayTransferIcon';
import { ExpandableCard } from '@/ui-kit/lists/ExpandableCard';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { ErrorBoundary } from '@/ui-kit/overlays/ErrorBoundary';
import { cx } from '@/ui-kit/style';
import { ExpandableCardBody } from '@/ui-kit/widgets/ExpandableCardBody';
import { ExpandableCardHeader } from '@/ui-kit/widgets/ExpandableCardHeader';
import { WidgetHeader } from '@/ui-kit/widgets/WidgetHeader';
import { TransferType } from '../../../model/enumerations';
import { canCreateTransferOfType } from '../../../model/transferDisplay';
import { quickTransferTitle } from '../../../texts/transferNames';
import { openTransferDrawer } from '../../openTransferWizard';

/**
 * Created once, outside the component: a lazy component made while drawing would be a new one each
 * time and lose what was typed.
 */
const QuickTransferWizard = lazy(() => import('./QuickTransferWizard'));

export interface QuickTransferWidgetProps {
  type: typeof TransferType.Payment | typeof TransferType.Transfer;
  disabled?: boolean;
  /**
   * Called when the card itself opens or closes, not when a phone opens the drawer.
   */
  onToggle?: (isOpen: boolean) => void;
  /** The recipient, who then stays: "EXTERNAL:7". */
  destination?: string;
  enableScrollToTop?: boolean;
  scrollToElement?: string;
  className?: string;
}

/** A card that pays without leaving the page. Phones have no room for that: there it opens the whole wizard. */
export function QuickTransferWidget(props: QuickTransferWidgetProps) {
  // Whatever is not named here goes on to the wizard, so a new prop of the card reaches it too
  // unless it is taken out.
  const { type, disabled = false, onToggle, destination, className, ...scrolling } = props;
  const isMobile = useIsMobile();
  const [isOpen, setOpen] = useState(false);
  // Stands after the hooks, which must run in the same order on every drawing.
  if (!canCreateTransferOfType(type)) return null;

  // With "EXTERNAL:7" the recipient is filled in and fixed; without one, `values` is undefined and
  // the customer may choose.
  const start = { type, allowDestinationChange: !destination };
  const values = destination ? { destination } : undefined;
  const close = () => {
    setOpen(false);
    onToggle?.(false);
  };
  const open = () => {
    if (isMobile) {
      void openTransferDrawer({ ...start, values });
      return;
    }
    setOpen(true);
    onToggle?.(true);
  };
  const Icon = type === TransferType.Transfer ? ArrowLeftRight : PayTransferIcon;

  // The boundary lies outside `Suspense`, so it also catches a wizard whose code could not be
  // loaded.
  return (
    <ExpandableCard
      expanded={isOpen}
      disabled={disabled}
      color={isOpen ? undefined : 'callToAction'}
      className={cx('widget', !isOpen && 'on-color', 'quick-transfer-widget', `quick-${type}-widget`, className)}
      onExpand={open}
    >
      <ExpandableCardHeader disabled={disabled || isOpen} removeArrow={isOpen}>
        <WidgetHeader icon={<Icon />} title={quickTransferTitle(type)} />
      </ExpandableCardHeader>
      <ExpandableCardBody>
        <ErrorBoundary>
          <Suspense fallback={<CircularProgress />}>
            <QuickTransferWizard {...start} {...scrolling} defaultValues={values} close={close} />
          </Suspense>
        </ErrorBoundary>
      </ExpandableCardBody>
    </ExpandableCard>
  );
}
