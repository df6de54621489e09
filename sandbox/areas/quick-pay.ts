import { defineArea } from '../area';
import { accountsOf } from '../data/accounts';
import { bankDate } from '../dates';

/** Where a loan's payment goes, for the Pay button on the accounts overview. */
export default defineArea({
  routes: {
    'GET /v3/mm/endpoints': ({ world, query }) =>
      accountsOf(world)
        .filter(({ id, source, quickPay }) => quickPay && `${source}:${id}` === query.get('endpointId'))
        .map(({ id, source, name, accountNumber, balance, minimumDue }) => ({
          id: `${source}:${id}`,
          name,
          accountNumber,
          balance,
          minimumPaymentDue: minimumDue,
          paymentDueDate: bankDate(new Date(world.now().getTime() + 9 * 86_400_000)),
        })),
  },
});
