/*
 * Holds the content that goes into the application's pages by default, as a table from text keys
 * to rules. A rule names a pattern for the route, a selector and a position there, and may be
 * limited to accounts of certain products. The account disclosures come from `forProducts`, which
 * puts them beside the transactions; the one for loans spreads that result and then replaces path
 * and position, so these two keys have to stay after the spread. The patterns are strings, not
 * regular expression literals, so their backslashes are doubled.
 */
import { products } from '../shared/products';
import type { ContentSettings } from './ContentSettings';

/**
 * Ends with the number, so `accounts/1001` matches while `accounts/1001/manage` does not. Without
 * the `$` the disclosures would also apply to the manage page, which has a rule with a longer
 * pattern of its own.
 */
const ACCOUNT = 'accounts/\\d+$';
/**
 * Markup, not plain text, so it belongs only in content that is inserted as HTML. The number
 * stands here twice, once to be dialed and once to be read, and both have to change together.
 */
const CARE = '<a href="tel:+18005550100">1-800-555-0100</a>';

/**
 * Nothing is escaped: `text` may bring markup along, such as the link in `CARE` or a whole list,
 * so a literal `<` or `&` has to be written as an entity.
 */
const disclosure = (text: string) => `<div class="disclosure mt-3">${text}</div>`;
/**
 * Shared by the rules for other debts and other assets on the overview, so a change of the wording
 * shows in both.
 */
const notOnTime = '<p class="mx-message">May not reflect latest transactions</p>';

/** For accounts of these kinds, beside their transactions. */
const forProducts = (sourceProductIds: string[], text: string): ContentSettings => ({
  page: ACCOUNT,
  path: '.transaction-search-container',
  position: 'beforeEnd',
  filter: { sourceProductIds },
  content: disclosure(text),
});

/** What shows unless the bank's texts say otherwise. */
export const defaultRules: Record<string, ContentSettings> = {
  'ext.content.secure-message': {
    page: 'messages/new',
    path: '.new-message-form .main-content',
    position: 'afterBegin',
    // The notice and the form need more room than the panes have, which phones don't show side by side.
    content: `<style>
.secure-message-notice p { margin: 0 0 0.75rem; }
.scrollable-container:has(> .left-pane, > .right-pane) { height: 650px; min-height: 0 !important; }
</style>
<div class="secure-message-notice">
<p><b>Has your card been lost or stolen, or do you suspect fraud?</b> Please call customer care right away: ${CARE}.</p>
<p>For faster service, tell us the date, the amount and the last four digits of the account. Please leave out passwords and whole account numbers.</p>
<p>We reply within one business day.</p>
</div>`,
  },
  'ext.content.delete-transfer': {
    page: 'transfers/',
    path: '.delete-transfer',
    position: 'beforeEnd',
    content: disclosure(
      'Payments and transfers can be canceled until the cutoff time of the day they’re sent: 11 p.m. Eastern Time between your accounts here, and as early as 3:30 p.m. for all others.',
    ),
  },
  'ext.content.account-disclosure.investment.settings': forProducts(
    products.securities,
    'Investment products are not insured, are not deposits, are not guaranteed by the bank, and may lose value.',
  ),
  'ext.content.account-disclosure.mortgage.settings': forProducts(
    products.mortgages,
    'Statements, escrow and payoff amounts are in the <a href="https://example.com/mortgage" target="_blank" rel="noopener noreferrer">mortgage portal</a>.',
  ),
  'ext.content.account-disclosure.loan.settings': {
    ...forProducts(products.loans, 'The current balance may differ from the amount needed to pay off the loan.'),
    path: '.transaction-lists-container',
    position: 'afterbegin',
  },
  'ext.content.account-disclosure.SBLOC.settings': forProducts(
    products.securitiesBackedLines,
    `<ul class="SBLOC-points">
<li>Advances are sent to your checking account on the same day when you ask for them before 3 p.m. Eastern Time.</li>
<li>An advance may not be used to buy securities.</li>
</ul>
<p>For the amount needed to pay off the line, please call ${CARE}.</p>`,
  ),
  'ext.content.cardview.settings': {
    page: 'accounts/\\d+/manage$',
    path: '.standard-actions.col-12',
    position: 'beforeEnd',
    filter: { sourceProductIds: products.cards },
    content:
      '<div class="cardview"><a href="https://example.com/cardview" target="_blank" rel="noopener noreferrer">Access CardView</a></div>',
  },
  'ext.content.updatecontactinfo.settings': {
    page: 'profile(/personal)?$',
    path: '.profile-edit',
    position: 'afterEnd',
    content: disclosure(
      `We warn you about unusual card activity by phone and email. Please call ${CARE} to confirm the number and the address we use for it.`,
    ),
  },
  'ext.content.delay-zelle.settings': {
    page: '.*',
    path: '.a2a-transfer-drawer .done-btn, .p2p-transfer-drawer .done-btn',
    position: 'beforeBegin',
    content: `<div class="delay-zelle">
<style>
.velto-iframe-container { display: none; }
.delay-zelle p { animation: delay-zelle 2s; }
@keyframes delay-zelle { from { opacity: 0; } }
</style>
<p>Person-to-person payments with Zelle<sup>1</sup> are coming, but they are not ready yet.<sup>2</sup></p>
<p><sup>1</sup> Zelle is offered to customers with a checking account.</p>
<p><sup>2</sup> We will tell you here as soon as you can use it.</p>
</div>`,
  },
  'ext.content.mxmessage-other-debts.settings': {
    page: 'accounts/overview',
    path: '.other-debts .title',
    position: 'beforeEnd',
    content: notOnTime,
  },
  'ext.content.mxmessage-other-assets.settings': {
    page: 'accounts/overview',
    path: '.other-assets .title',
    position: 'beforeEnd',
    content: notOnTime,
  },
  'ext.content.account-disclosure.loan-loc.settings': forProducts(
    products.creditLines,
    `For the amount needed to pay off this account, please call ${CARE}.`,
  ),
};
