/**
 * Holds the fixed legal wording of the digital-asset screens as ready HTML fragments, looked up by
 * key. RISK is plain text without tags, so each entry that uses it supplies its own paragraph
 * around it; four do, and a change to the sentence reaches them all. Those entries have to stay
 * template strings in backticks, since in ordinary quotes the placeholder would be shown as
 * written. The keys are typed as plain strings, so the compiler doesn't notice a renamed key, and
 * looking up the old one gives undefined.
 */
const RISK = 'Digital assets are not deposits, are not insured by the FDIC and may lose all of their value.';

/** What the bank's lawyers say on each screen of the area, as HTML. */
export const cryptoDisclosures: Record<string, string> = {
  termsAndConditions: `<p>Bitcoin is bought, sold and kept by our partner, Larch Digital Trust. ${RISK}</p>`,
  drawerLearnInfo:
    '<p>This is general information, not investment advice. Please talk to a financial advisor before you invest.</p>',
  drawerEnrollTosInfo:
    '<h3>Terms of service</h3><p>You open an account for digital assets with our partner, Larch Digital Trust. We share your name, address and tax identification number with it.</p>' +
    '<p>Trades can’t be canceled once they are confirmed. You can close the account at any time after selling what it holds.</p>',
  drawerEnrollInfo: `<p>${RISK}</p>`,
  drawerTaxUpdateInfo:
    '<p>The Internal Revenue Service does not require your consent to any provision of this document other than the certifications required to avoid backup withholding.</p>',
  drawerTaxUpdateCertificationStatement: '<p>By checking the box above you sign this form electronically.</p>',
  tradeReceiptInfo: `<p>Keep this receipt for your tax return. ${RISK}</p>`,
  tradeReviewBuyInfo: '<p>By confirming you authorize us to take the total from the account shown above. A trade can’t be canceled.</p>',
  tradeReviewSellInfo: '<p>By confirming you sell at the price shown above. A trade can’t be canceled.</p>',
  tradeInfo: `<p>${RISK}</p>`,
  tradeInfoBuy: '<p>The price may change until you confirm the trade. A fee of 2% applies.</p>',
  signUpIncentiveDisclaimer:
    '<p>The bonus is paid within 30 days after your first purchase of $50 or more, once for each customer.</p>',
};
