import { createChange } from '@/ui-kit/hooks/createChange';

/** An order has gone out after its page was left: balances that were read since may be from before it. */
export const [announceLateOrder, useLateOrders] = createChange('orders:late');
