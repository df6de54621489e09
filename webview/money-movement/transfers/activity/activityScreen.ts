import { TransferType } from '../../model/enumerations';
import { BusinessPaymentPaths, TransferPaths } from '../paths';

/** A company's payments stand on two tabs. */
export const ActivityTab = { DirectDeposit: 'direct-deposit', MyPayments: 'my-payments' } as const;
export type ActivityTab = (typeof ActivityTab)[keyof typeof ActivityTab];

export type ActivityScreen =
  /** One transfer, or one batch of direct deposits. */
  | { name: 'details' | 'batch'; id: string }
  | { name: 'upcoming'; tab?: ActivityTab }
  | { name: 'history'; type: TransferType; tab?: ActivityTab }
  | { name: 'redirect'; to: string };

/** What stands at an address below the lists of payments and transfers. */
export function getActivityScreen(path: string, isBusiness: boolean): ActivityScreen {
  const isPayment = !path.startsWith(TransferPaths.TransfersHistoryHome);
  const [, , list, ...rest] = path.split('/');
  const tab = Object.values(ActivityTab).find((one) => one === rest[0]);
  // An address of a company's tab, as a bookmark, is no payment with the name of the tab.
  const id = rest.at(-1) ?? '';
  const isBatch = tab === ActivityTab.DirectDeposit;
  if (/^\d+$/.test(id) && (isBusiness || !isBatch)) return { name: isBatch ? 'batch' : 'details', id };

  const isUpcoming = isPayment && list === 'transfers';
  if (isBusiness && isPayment && !tab) {
    return { name: 'redirect', to: isUpcoming ? BusinessPaymentPaths.DDPayments : BusinessPaymentPaths.DDPastPayments };
  }
  const shownTab = isBusiness && isPayment ? tab : undefined;
  if (isUpcoming) return { name: 'upcoming', tab: shownTab };
  return { name: 'history', type: isPayment ? TransferType.Payment : TransferType.Transfer, tab: shownTab };
}
