/*
 * Answers the requests about buying, holding and selling bitcoin. The handlers check the request
 * and shape the answer, while prices, quotes, trades and receipts are worked out in the data
 * module. Requests that name an account pass through withAccount first. A trade takes two calls, a
 * quote and then its execution by the quote’s id. Joining needs eligibility, the accepted
 * agreement and a complete tax record, and yields the id of the new account.
 */
import { defineArea, refuse, type Handler, type SandboxRequest } from '../area';
import { bankDateTime } from '../dates';
import { findAccount, openBitcoinAccount, type BankAccount } from '../data/accounts';
import { cryptoDisclosures } from '../data/cryptoDisclosures';
import {
  acceptDisclosure,
  eligibilityOf,
  executeQuote,
  findReceipt,
  fundingAccounts,
  isAcceptanceDue,
  makeQuote,
  priceHistory,
  revalue,
  tradesPage,
} from '../data/crypto';

const withAccount =
  (answer: (account: BankAccount, request: SandboxRequest) => unknown): Handler =>
  (request) => {
    // An account of another source gets the same 404 as an unknown one, so the handlers behind
    // this can count on a CRYPTO account.
    const account = findAccount(request.world, request.params.account);
    return account?.source === 'CRYPTO' ? answer(account, request) : refuse(404, 'There is no such account.');
  };

/** A sentence in place of a record is the reason of a refusal. */
const orRefuse = (outcome: unknown) => (typeof outcome === 'string' ? refuse(400, outcome) : outcome);

/**
 * A missing record fails the first test, because undefined is tested as the text “undefined”,
 * which isn’t nine digits. The fields after it are then never read from nothing.
 */
const isTaxRecord = (w9: any) =>
  /^\d{9}$/.test(w9?.taxIdNumber) && w9.userCertification === true && ['firstName', 'lastName', 'address', 'city', 'state'].every((field) => w9[field]);

const BASE = '/v4/crypto/currency';

export default defineArea({
  routes: {
    [`GET ${BASE}/enroll`]: ({ world }) => eligibilityOf(world),
    [`POST ${BASE}/enroll`]: ({ world, body }) => {
      const { eligibilityStatus, enrollmentStatus } = eligibilityOf(world);
      if (enrollmentStatus === 'ENROLLED') return refuse(400, 'You have joined already.');
      // A missing body already fails at the agreement, before its w9 is read.
      if (eligibilityStatus !== 'ELIGIBLE' || body?.agreementAcknowledgement !== 'ACCEPT' || !isTaxRecord(body.w9)) {
        return refuse(400, 'We can’t open this account for you.');
      }
      return { userAccountId: openBitcoinAccount(world).id };
    },
    [`PUT ${BASE}/w9`]: ({ body }) => (isTaxRecord(body) ? {} : refuse(400, 'Please check your tax information.')),
    [`GET ${BASE}/links`]: () => ({
      callUsNumber: { href: 'tel:+18005550100' },
      supportPage: { href: 'https://example.com/digital-assets' },
      ...Object.fromEntries(
        Object.keys(cryptoDisclosures).map((name) => [name, { href: `${BASE}/disclosures/${name}`, type: 'GET' }]),
      ),
    }),
    [`GET ${BASE}/disclosures/:name`]: ({ world, params: { name = '' } }) => {
      // Looks at own names only, or a name like “toString” would find what objects inherit.
      const content = Object.hasOwn(cryptoDisclosures, name) && cryptoDisclosures[name];
      if (!content) return refuse(404, 'We have no such terms.');
      const disclosureAcceptance = { href: `${BASE}/disclosures/${name}/accept`, type: 'POST' };
      // The link to accept is offered only while acceptance is due.
      return { content, links: isAcceptanceDue(world, name) ? { disclosureAcceptance } : {} };
    },
    [`POST ${BASE}/disclosures/:name/accept`]: ({ world, params: { name = '' } }) => {
      acceptDisclosure(world, name);
      return {};
    },
    [`GET ${BASE}/fundingAccounts`]: ({ world }) => fundingAccounts(world),
    // Where priceHistory returns null or undefined, the period is refused.
    [`GET ${BASE}/history`]: ({ world, query }) =>
      priceHistory(world, query.get('lookback') ?? '') ?? refuse(400, 'There is no such period.'),
    [`GET ${BASE}/accounts/:account/current`]: withAccount((account, { world }) => {
      // Revaluing comes first, since the balance and amount below are read from the same account
      // object.
      revalue(world, account);
      return {
        physicalCurrency: { amount: account.balance, currencyCode: 'USD' },
        cryptoCurrency: { amount: account.cryptoAmount, currencyCode: 'BTC' },
        asOfTimestamp: bankDateTime(world.now()),
      };
    }),
    [`GET ${BASE}/accounts/:account/restrictions`]: withAccount(() => ({
      buy: [{ status: 'RELEASED' }],
      sell: [{ status: 'RELEASED' }],
    })),
    [`POST ${BASE}/account/:account/orders/quote`]: withAccount((account, { world, body }) =>
      orRefuse(makeQuote(world, account, body ?? {})),
    ),
    [`POST ${BASE}/account/:account/orders/execute/:quote`]: withAccount((account, { world, params }) =>
      orRefuse(executeQuote(world, account, params.quote ?? '')),
    ),
    [`GET ${BASE}/account/:account/transactions`]: withAccount((account, { world, query }) =>
      tradesPage(world, account, Number(query.get('page'))),
    ),
    [`GET ${BASE}/account/:account/receipts/:receipt`]: withAccount(
      (_account, { world, params }) => findReceipt(world, params.receipt) ?? refuse(404, 'There is no such receipt.'),
    ),
  },
});
