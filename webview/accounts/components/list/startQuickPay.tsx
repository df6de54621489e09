import type { Account } from '@/api/accounts';
import { MoneyMovementApi } from '@/api/money-movement';
import { openDrawerThrottled } from '@/core/drawer';
import { createApiClient } from '@/core/rest';
import { notifyError, notifyInfo } from '@/ui-kit/notifications';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { accountsListTexts } from '../../accountTexts';

const moneyMovementApi = createApiClient(MoneyMovementApi);

interface Destination {
  minimumPaymentDue?: number;
  /** "YYYY-MM-DD". */
  paymentDueDate?: string;
}

/** What a loan payment begins with. */
export interface LoanPaymentValues {
  destination: string;
  amount?: number;
  scheduleDate?: string;
  minimumPaymentDue?: true;
}

async function findDestination(endpointId: string): Promise<Destination | undefined> {
  try {
    const params = { role: 'DESTINATION', status: 'ACTIVE', details: true, endpointId };
    return (await moneyMovementApi.getExternalEndpoints({ params })).data[0];
  } catch (error) {
    notifyError({ message: error });
    return undefined;
  }
}

export function toLoanPayment(destination: string, { minimumPaymentDue, paymentDueDate }: Destination): LoanPaymentValues {
  return minimumPaymentDue && paymentDueDate
    ? { destination, amount: minimumPaymentDue, scheduleDate: paymentDueDate, minimumPaymentDue: true }
    : { destination };
}

/** The transfer wizard takes these values here as soon as there is one. */
const createPaymentDrawer = (_values: LoanPaymentValues) =>
  function PaymentDrawer() {
    return (
      <>
        <DrawerHeader title="accounts.pay" />
        <DrawerContent>
          <MessagePanel text="common.not-available-yet" />
        </DrawerContent>
      </>
    );
  };

export async function startQuickPay({ source, id }: Account): Promise<void> {
  const endpointId = `${source}:${id}`;
  const destination = await findDestination(endpointId);
  if (!destination) {
    notifyInfo(accountsListTexts.quickPayToastMessage());
    return;
  }
  openDrawerThrottled(createPaymentDrawer(toLoanPayment(endpointId, destination)));
}
