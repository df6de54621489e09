/*
 * Shows the transfer wizard in a drawer, with title, icon and footer chosen by the type of
 * transfer. It also tells the caller how the visit ended. Completing the wizard calls onDone and
 * closes the drawer; any other way out is noticed only when the component has gone, and is then
 * reported as a cancellation with the last step reached. Two refs carry that knowledge past the
 * unmounting.
 */
import { ArrowLeftRight, Info, Landmark } from 'lucide-react';
import { useEffect, useEffectEvent, useRef, type ComponentType } from 'react';
import { eventService } from '@/core/events';
import { FieldIdPrefix } from '@/ui-kit/forms/FieldIdPrefix';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { PayTransferIcon } from '@/ui-kit/icons/PayTransferIcon';
import { Card } from '@/ui-kit/layout/Card';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { cx, styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { TransferType } from '../../../model/enumerations';
import { wireTransferWidgetL10n } from '../../../texts/wireTransferWidgetTexts';
import { transferWizardL10n } from '../../../texts/transferWizardTexts';
import type { TransferDrawerOptions } from '../../openTransferWizard';
import { CreateTransferWizard } from '../CreateTransferWizard';
import { TransferWizardStep } from '../rules/steps';

interface TransferDrawerProps extends TransferDrawerOptions {
  /** Closes the drawer. */
  done: () => void;
}

/**
 * Keeps the icon at its full size when the text beside it wraps.
 */
const noticeRow = styleClass({ 'display': 'flex', 'alignItems': 'center', 'gap': '0.75rem', '& svg': { flexShrink: 0 } });

const WireNotice = () => (
  <Card color="primary" className="wire-notification mt-3" contentClass={noticeRow}>
    <Info size="1.5rem" aria-hidden />
    <Text size="sm">{wireTransferWidgetL10n.info}</Text>
  </Card>
);

interface Look {
  title: string;
  icon: ComponentType;
  /** Stands under the wizard. */
  FooterContent?: ComponentType;
}

/**
 * The titles are defaults: a `title` given by the caller takes precedence.
 */
const looks: Record<TransferType, Look> = {
  payment: { title: transferWizardL10n.paymentTitle, icon: PayTransferIcon },
  transfer: { title: transferWizardL10n.title, icon: ArrowLeftRight },
  wire: { title: wireTransferWidgetL10n.title, icon: Landmark, FooterContent: WireNotice },
};

/** Calls back once the drawer is gone, whatever closed it. Development draws everything twice, which is no closing. */
function useWhenGone(callback: () => void) {
  // The cleanup only schedules the call. If the effect runs again at once, as in React's strict
  // mode, it clears the timer before it fires; after a real unmount nothing clears it and the
  // callback runs.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Lets the effect keep its empty dependency list and still reach the callback of the latest
  // render.
  const tell = useEffectEvent(callback);
  useEffect(() => {
    clearTimeout(timer.current);
    return () => {
      timer.current = setTimeout(tell);
    };
  }, []);
}

/** The whole wizard above the page. */
export default function TransferDrawer({
  type = TransferType.Transfer,
  title = looks[type].title,
  values,
  allowClose,
  done,
  onDone,
  onCancel,
  onClose,
  ...wizard
}: TransferDrawerProps) {
  const { icon, FooterContent } = looks[type];
  // Refs rather than state, because both are read after the drawer has gone and a change of them
  // needs no new drawing.
  const activeStep = useRef<TransferWizardStep>(TransferWizardStep.Details);
  const isDone = useRef(false);
  // Runs after a completed wizard too, and must then stay silent, or a finished transfer would
  // also be reported as cancelled.
  useWhenGone(() => {
    if (isDone.current) return;
    onClose?.();
    eventService.dispatchEvent('transfer:step:cancelled', { step: activeStep.current });
    onCancel?.();
  });
  // The mark has to be set before done(), because closing the drawer sets off the callback above.
  const complete = () => {
    isDone.current = true;
    onDone?.();
    done();
  };
  // Gives the fields ids of their own, apart from those of a form on the page beneath.
  const idPrefix = useUniqueId('transfer-drawer-');
  // For a wire, 'transfer-drawer' becomes 'transfer-drawer transfer-drawer-wire', so styles can
  // address all drawers or one type.
  const className = (part: string) => cx(part, `${part}-${type}`);
  return (
    <div className={className('transfer-drawer')}>
      <DrawerHeader className={className('transfer-drawer-header')} title={title} icon={icon} allowClose={allowClose} />
      <DrawerContent className={className('transfer-drawer-content')}>
        <FieldIdPrefix.Provider value={`${idPrefix}-`}>
          <CreateTransferWizard
            {...wizard}
            stepper
            hideCancelOnOtp
            type={type}
            defaultValues={values}
            onComplete={complete}
            onStepChange={(step) => {
              // Remembered for the cancel event, which names the step at which the customer left.
              activeStep.current = step;
            }}
          />
        </FieldIdPrefix.Provider>
        {FooterContent && <FooterContent />}
      </DrawerContent>
    </div>
  );
}
