/**
 * Holds the legal texts as ready-made HTML in a record keyed by service code, together with how
 * each is presented. The entries are built once, when the module loads, by small functions that
 * wrap one another: text makes the HTML, shown adds the default presentation, and required and
 * opened each return a copy with one property changed. Wording used in several entries sits in
 * constants and in two templates, so one edit there reaches every entry that uses it. The helpers
 * have to stay above the record, because they run while it is being built and a const can't be
 * used before its line.
 */
interface LegalText {
  /** D: not shown, V: shown, R: to be accepted, B: may be acknowledged. */
  usageType: 'D' | 'V' | 'R' | 'B';
  /** LINK: opened by a button. */
  format: 'TEXT' | 'LINK';
  /**
   * HTML, not plain text: a heading followed by blocks, as text builds it. Nothing is escaped on
   * the way, so a literal "<" or "&" in the wording has to be written as an entity.
   */
  content: string;
}

/**
 * A paragraph that starts with "<" counts as a finished block and goes in as it is; the others get
 * a <p> around them. So text('A', 'b', '<ul>…</ul>') gives '<h3>A</h3><p>b</p><ul>…</ul>'. Just
 * the first character is tested: wording that opens with an inline tag such as <strong> would end
 * up without its <p>, and a list or table with a space in front would be wrapped in one. Begin
 * such wording with a plain word.
 */
const text = (title: string, ...paragraphs: string[]): string =>
  `<h3>${title}</h3>${paragraphs.map((one) => (one.startsWith('<') ? one : `<p>${one}</p>`)).join('')}`;

/**
 * The base of the other builders: visible, in place, with nothing to accept. Taking its parameters
 * from text keeps the two signatures the same, so a title is needed and the number of paragraphs
 * is free.
 */
const shown = (...content: Parameters<typeof text>): LegalText => ({ usageType: 'V', format: 'TEXT', content: text(...content) });
/**
 * The spread has to come first: usageType 'R' then replaces the 'V' that shown has set, while the
 * other order would leave the text merely shown.
 */
const required = (...content: Parameters<typeof text>): LegalText => ({ ...shown(...content), usageType: 'R' });
/**
 * Takes a finished text rather than a title and paragraphs, and changes the format alone. Whether
 * it must be accepted is therefore kept: around shown, as in MM_BILLPAY, the usage stays 'V';
 * around required, as in externalAccount, it stays 'R'. The text passed in is not altered.
 */
const opened = (legal: LegalText): LegalText => ({ ...legal, format: 'LINK' });

/**
 * Starts with a plain word, so text wraps it in a <p> like any other paragraph, link included. It
 * is passed as the last paragraph wherever it is used.
 */
const QUESTIONS = 'Questions? Call us at <a href="tel:+18005550100">1-800-555-0100</a>, day or night.';

/**
 * The menu path is written with &gt; because the string goes into the HTML unescaped. Three
 * entries share it, all about electronic delivery, so the wording has to suit statements as well
 * as notices.
 */
const CHANGE_OF_MIND =
  'You can change your mind at any time under <strong>Accounts &gt; Documents &gt; Delivery preferences</strong>, free of charge.';

/**
 * One paragraph in spite of its two pieces; the space at the end of the first keeps the sentences
 * apart. It is the whole body of the three entries that check whether documents can be read, and
 * one paragraph among others in ACCTS_ESTATEMENTS_GO_PAPERLESS. The link opens in a new tab, which
 * leaves the page with the agreement in place.
 */
const READABLE =
  'To read and keep your documents you need a device that opens PDF files, an up-to-date browser and an email address that works. ' +
  '<a href="https://example.com/pdf-check" target="_blank">Open a test document</a> to make sure.';

/**
 * Has to begin with the table tag itself, so that text inserts it without a <p>, which may not
 * contain a table. Each row needs three cells to match the head.
 */
const FEES =
  '<table><thead><tr><th>Delivery</th><th>Arrives</th><th>Fee</th></tr></thead><tbody>' +
  '<tr><td>Next-day, electronic</td><td>1 business day</td><td>$9.95</td></tr>' +
  '<tr><td>Overnight check</td><td>2 business days</td><td>$14.95</td></tr></tbody></table>';

/**
 * The entry is put in front of the word "entries", so it has to read well there: 'WEB' gives "as
 * WEB entries through", and 'PPD or CCD' gives "as PPD or CCD entries through". Six codes share
 * this wording and differ in nothing else; each call makes its own object. The result is shown in
 * place, with nothing to accept.
 */
const achTransfer = (entry: string): LegalText =>
  shown(
    'Electronic transfers',
    `By confirming, you authorize Quorvan to send the entries shown above as ${entry} entries through the Automated Clearing House network and, if one is wrong, to correct it.`,
    'Transfers confirmed before 4:30 p.m. Eastern Time on a business day are sent the same day. You can cancel a transfer until it is being processed.',
  );

/**
 * The holder fills "that … has agreed", so it must be a singular phrase: 'its owner' gives "that
 * its owner has agreed to receive or send transfers". The inner call makes the text one that must
 * be accepted, the outer one puts it behind a button, so the result carries both 'R' and 'LINK'.
 * The five RECIPIENT entries use it, and a change of the wording reaches them all.
 */
const externalAccount = (holder: string): LegalText =>
  opened(
    required(
      'External account agreement',
      `You confirm that the account details are correct and that ${holder} has agreed to receive or send transfers through this account.`,
      'Quorvan relies on the routing and account numbers alone, even if they belong to someone other than the person or company you named.',
      'This authorization stays in force until you remove the account. Please allow us two business days to act on it.',
      QUESTIONS,
    ),
  );

/** What the bank's lawyers have to say, by service code. */
export const legalTexts: Record<string, LegalText> = {
  TERMS_OF_SERVICE: required(
    'Online and mobile banking agreement',
    'This agreement covers what you do with us online and in our app. Keep your user name and password to yourself, and call us right away if someone else may know them.',
    'You are not liable for payments that you did not authorize if you tell us within 60 days of the statement that shows them.',
    QUESTIONS,
  ),
  MM_BILLPAY_ENR: shown(
    'Bill pay service agreement',
    'Bill pay lets you pay people and companies in the United States from your Quorvan checking account. There is no monthly fee.',
    'Electronic payments usually arrive in 1 to 3 business days, paper checks in 5 to 7. Schedule a payment early enough to arrive by its due date.',
    'If a payment you scheduled in time arrives late through our fault, we refund late charges of up to $50.',
    QUESTIONS,
  ),
  MM_TRANSFERNOW_ENR: shown(
    'Transfers to other banks',
    'You may move money between your Quorvan accounts and accounts you own elsewhere. We verify each account before its first use.',
    'Limits depend on your account history and are shown before you confirm.',
  ),
  ACCTS_ESTATEMENTS_PDF: shown('Check that you can read statements', READABLE),
  ACCTS_NOTICES_PDF: shown('Check that you can read notices', READABLE),
  TAX_DOCUMENTS_PDF: shown('Check that you can read tax documents', READABLE),
  ACCTS_ESTATEMENTS_EMAIL: shown(
    'Electronic statements',
    'You agree to receive the statements of the accounts you choose electronically. We’ll email you when a new one is ready; it stays available for seven years.',
    CHANGE_OF_MIND,
  ),
  ACCTS_ESTATEMENTS_BACK_TO_PAPER: required(
    'Back to paper statements',
    'From the next statement period on, we mail statements to the address in your profile. A fee of $3 per statement may apply to some accounts.',
  ),
  ACCTS_ESTATEMENTS_GO_PAPERLESS: required(
    'Going paperless',
    'You agree to receive statements, notices and changes of terms electronically in place of paper. Your consent covers the accounts you select here.',
    READABLE,
    CHANGE_OF_MIND,
  ),
  E_ACCOUNT_NOTICE: shown(
    'Electronic notices',
    'You agree to receive notices about your accounts, such as overdraft and maturity notices, electronically in place of by mail.',
    CHANGE_OF_MIND,
  ),
  E_TAX_DOCUMENTS: shown(
    'Electronic tax documents',
    'You agree to receive Forms 1098, 1099-INT and 5498 electronically. They are ready by January 31 and can be printed for your return.',
    'Your consent applies to this and all later tax years until you withdraw it. After a withdrawal we send paper forms.',
  ),
  MM_TRANSFER: { ...shown('Transfers between your accounts', 'Transfers between your own accounts are made at once.'), usageType: 'D' },
  MM_BILLPAY: opened(
    shown(
      'About your payment',
      'The money leaves your account on the day we send the payment. If there isn’t enough, we try once more on the next business day.',
      'To stop a payment that has been sent by check, use <strong>Stop payment</strong> in the account’s menu. A fee applies.',
    ),
  ),
  MM_TRANSFER_NOW: shown(
    'About transfers to other banks',
    'Standard transfers take 1 to 3 business days. The other bank decides when the money can be used.',
  ),
  MM_ACH: achTransfer('PPD or CCD'),
  MM_P2P: shown(
    'Sending money to people',
    'Only send money to people you know and trust. A payment that was accepted can’t be taken back, and isn’t protected like a card purchase.',
  ),
  MM_A2A: shown('Transfers between your accounts', 'You confirm that you own both accounts and may move money between them.'),
  MM_ACH_A2A: achTransfer('account-to-account'),
  MM_ACH_WEB: achTransfer('WEB'),
  MM_ACH_CIE: achTransfer('CIE'),
  MM_ACH_CCD: achTransfer('CCD'),
  MM_ACH_PPD: achTransfer('PPD'),
  RECIPIENT_A2A: externalAccount('its owner'),
  MM_EXPEDITED: required(
    'Expedited payment',
    'You asked us to deliver this payment faster than usual. The fee is taken from the same account as the payment and is not refunded once it was sent.',
    FEES,
    'Payments confirmed after 3 p.m. Eastern Time, on weekends or on holidays count from the next business day.',
  ),
  CARD_CONTROLS: shown(
    'About card controls',
    'A locked card refuses new purchases and cash withdrawals. Recurring payments, refunds and credits still go through.',
    'Locking a card doesn’t report it lost or stolen. If it is gone, order a new one or call us right away.',
  ),
  ACCTS_STOP_PAYMENT: shown(
    'Stop payment order',
    'The order takes effect once we have had a reasonable time to act on it, and lasts six months. The check number and the amount must match exactly.',
    'We charge <strong>$30</strong> for each order. A check that was already paid can’t be stopped.',
  ),
  OVERDRAFT_PROTECTION: required(
    'What you need to know about overdrafts',
    'An overdraft occurs when you don’t have enough money in your account to cover a transaction, but we pay it anyway.',
    '<ul><li>We don’t pay overdrafts for ATM withdrawals and everyday card purchases unless you ask us to.</li>' +
      '<li>We charge $25 for each overdraft we pay, at most three a day, and nothing when you are overdrawn by $50 or less.</li></ul>',
    'We pay overdrafts at our discretion, which means that we don’t promise to always authorize and pay any kind of transaction.',
  ),
  ZELLE_TERMS_CONDITIONS: shown(
    'Terms for sending and receiving money',
    'You may send money to, receive it from and request it from people who have enrolled with a U.S. mobile number or email address.',
    'Payments to enrolled people usually arrive within minutes and can’t be canceled. We may hold or refuse a payment to protect you from fraud.',
    'You agree that we share your name and your enrolled number or address with the people you exchange money with.',
    QUESTIONS,
  ),
  ACCTS_TRANSACTION_DISPUTE: shown(
    'Disputing a transaction',
    'Tell us within 60 days after the first statement that shows the transaction. We look into it within 10 business days; if we need longer, we credit the amount meanwhile.',
    'Everything you tell us must be true to the best of your knowledge.',
  ),
  MOBILE_SNAPSHOT: shown(
    'About Snapshot',
    'Snapshot shows the balances of the accounts you choose before you sign in. Anyone who holds your unlocked device can see them.',
  ),
  BIOMETRIC_AUTHENTICATION: required(
    'Signing in with your fingerprint or face',
    'Every fingerprint and face stored on this device will be able to sign in to your accounts. Turn this on only if all of them are yours.',
    'Your fingerprint and face never leave the device. Quorvan doesn’t see or store them.',
  ),
  MFA_ENROLL: shown(
    'About one-time codes',
    'We use the number or address you choose to send you security codes. Message and data rates may apply.',
    'Quorvan never calls to ask for a code. Don’t give one to anyone.',
  ),
  RECIPIENT_PPD: externalAccount('the person you add'),
  RECIPIENT_CCD: externalAccount('the company you add'),
  RECIPIENT_CIE: externalAccount('the company you pay'),
  RECIPIENT_WEB: externalAccount('the person you add'),
  CRYPTO_ENTER_PLATFORM: required(
    'Digital assets carry risk',
    'Digital assets are not deposits, are not insured by the FDIC or by any government agency, and may lose all of their value.',
    'Trades are carried out by a partner company. Quorvan doesn’t hold digital assets and gives no investment advice.',
  ),
};
