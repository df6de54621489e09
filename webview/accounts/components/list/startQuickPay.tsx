/*
 * Opens the transfer drawer for paying a loan, filled in as far as the server knows the payment.
 * It looks up the account as a payment destination, turns the answer into starting values and
 * passes them on. A notice appears instead if there is no destination.
 */
import type { Account } from '@/api/accounts';
import { MoneyMovementApi } from '@/api/money-movement';
import { createApiClient } from '@/core/rest';
import { openTransferDrawer } from '@/money-movement/public';
import { notifyError, notifyInfo } from '@/ui-kit/notifications';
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
  /**
   * Either true or absent, never false.
   */
  minimumPaymentDue?: true;
}

async function findDestination(endpointId: string): Promise<Destination | undefined> {
  try {
    const params = { role: 'DESTINATION', status: 'ACTIVE', details: true, endpointId };
    // Takes the first match; an empty list gives undefined.
    return (await moneyMovementApi.getExternalEndpoints({ params })).data[0];
  } catch (error) {
    notifyError({ message: error });
    return undefined;
  }
}

function toLoanPayment(destination: string, { minimumPaymentDue, paymentDueDate }: Destination): LoanPaymentValues {
  // Amount and date go together: a minimum of 25 with a due date fills in both, while a minimum of
  // 0 or a missing date leaves only the destination.
  return minimumPaymentDue && paymentDueDate
    ? { destination, amount: minimumPaymentDue, scheduleDate: paymentDueDate, minimumPaymentDue: true }
    : { destination };
}

/** `isWanted` tells whether the customer is still where the press was. */
export async function startQuickPay({ source, id }: Account, isWanted: () => boolean): Promise<void> {
  const endpointId = `${source}:${id}`;
  const destination = await findDestination(endpointId);
  // The customer may have moved on during the request; then neither notice nor drawer appears. The
  // same check goes along to the drawer.
  if (!isWanted()) return;
  if (!destination) {
    notifyInfo(accountsListTexts.quickPayToastMessage());
    return;
  }
  const payment = {
    values: toLoanPayment(endpointId, destination),
    isPayLoan: true,
  };
  await openTransferDrawer(payment, isWanted);
}
