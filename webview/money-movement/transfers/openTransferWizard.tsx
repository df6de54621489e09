import type { WireTemplate } from '@/api/money-movement';
import { openDrawerThrottled, rememberPlace, type DrawerItem } from '@/core/drawer';
import { notifyError } from '@/ui-kit/notifications';
import { TransferType } from '../model/enumerations';
import type { TransferFormValues } from '../model/transferValues';
import { recurringPaymentTitle } from '../texts/transferNames';

export interface TransferDrawerOptions {
  type?: TransferType;
  /** What the form begins with: a recipient, an amount, a saved transfer that is changed. */
  values?: Partial<TransferFormValues>;
  /** Laid over them for once: what the customer has typed elsewhere already. */
  typed?: Partial<TransferFormValues>;
  /** A text, or its key. */
  title?: string;
  /** False keeps the recipient of `values`. */
  allowDestinationChange?: boolean;
  /** The recipient is a loan, and stays whatever account pays. */
  isPayLoan?: boolean;
  /** False offers no close button. */
  allowClose?: boolean;
  /** The customer has finished, and the drawer closes. */
  onDone?: () => void;
  /** The drawer was closed before that. */
  onClose?: () => void;
  onCancel?: () => void;
  /** Offers to keep a wire that was sent as a template. */
  onCreateWireTemplate?: (template: WireTemplate) => void;
}

/** Fetches the wizard: it is too large for the pages that only open it. */
export async function createTransferWizardDrawer(options: TransferDrawerOptions): Promise<DrawerItem['component']> {
  const { default: TransferDrawer } = await import('./wizard/drawers/TransferDrawer');
  return function TransferDrawerItem({ done }) {
    return <TransferDrawer {...options} done={done} />;
  };
}

/** Opens the wizard for a transfer, a payment or a wire above the page, if it `isWanted` there once it has arrived. */
export async function openTransferDrawer(options: TransferDrawerOptions = {}, isWanted = rememberPlace()): Promise<void> {
  try {
    const drawer = await createTransferWizardDrawer(options);
    if (isWanted()) openDrawerThrottled(drawer);
  } catch (error) {
    notifyError({ message: error });
  }
}

export const openPaymentDrawer = (options: Omit<TransferDrawerOptions, 'type'> = {}): Promise<void> =>
  openTransferDrawer({ ...options, type: TransferType.Payment });

export const openRecurringPaymentDrawer = (): Promise<void> =>
  openPaymentDrawer({ values: { recurring: true }, title: recurringPaymentTitle() });

export const openWireTransferDrawer = (options: Omit<TransferDrawerOptions, 'type'> = {}): Promise<void> =>
  openTransferDrawer({ ...options, type: TransferType.Wire });
