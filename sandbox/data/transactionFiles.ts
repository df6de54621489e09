/*
 * Turns transactions into downloadable files and draws the two sides of a check as SVG. An export
 * picks its writer by file type and sends the result as an attachment with the matching content
 * type. The writers build their whole output in memory, in the order of the list, and share one
 * way of writing a signed amount. Nothing here changes a transaction.
 */
import { refuse, Reply } from '../area';
import type { BankTransaction } from './BankTransaction';
import { createPdf } from './pdf';

const sign = ({ type }: BankTransaction) => (type === 'DEBIT' ? '-' : '');
/**
 * Stored amounts carry no sign, the type does: 12 is written as -12.00 for a DEBIT and as 12.00
 * for a CREDIT.
 */
const amount = (transaction: BankTransaction) => sign(transaction) + transaction.amount.toFixed(2);

/**
 * Names are cut or padded to exactly 52 characters and amounts pushed right within 12, so the
 * columns keep their places.
 */
const writePdf = (transactions: BankTransaction[]) =>
  createPdf([
    'Quorvan - Transactions',
    '',
    ...transactions.map((one) => `${one.date}  ${one.name.slice(0, 52).padEnd(52)} ${amount(one).padStart(12)}`),
  ]);

/**
 * Doubles inner quotes, so 5" pipe becomes "5"" pipe". Category names joined with commas need this
 * to stay one field.
 */
const quote = (text: string) => `"${text.replaceAll('"', '""')}"`;

const writeCsv = (transactions: BankTransaction[]) =>
  [
    'Date,Name,Category,Check number,Amount,Balance',
    ...transactions.map((one) =>
      [
        one.date,
        quote(one.name),
        quote(one.categories.map(({ name }) => name).join(', ')),
        one.checkNum ?? '',
        amount(one),
        one.balance ?? '',
      ].join(','),
    ),
  ].join('\r\n');

/**
 * The ampersand goes first; otherwise the one in a fresh &lt; would be escaped again. Quotes stay,
 * so this suits text between tags, not attribute values.
 */
export const escapeMarkup = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

const writeOfx = (transactions: BankTransaction[]) =>
  [
    'OFXHEADER:100\nDATA:OFXSGML\nVERSION:102\n\n<OFX><BANKMSGSRSV1><STMTTRNRS><STMTRS><BANKTRANLIST>',
    ...transactions.map(
      (one) =>
        `<STMTTRN><TRNTYPE>${one.type}<DTPOSTED>${one.date.replaceAll('-', '')}<TRNAMT>${amount(one)}` +
        `<FITID>${one.id}<NAME>${escapeMarkup(one.name)}</STMTTRN>`,
    ),
    '</BANKTRANLIST></STMTRS></STMTTRNRS></BANKMSGSRSV1></OFX>',
  ].join('\n');

const writers: Record<string, { type: string; write: (transactions: BankTransaction[]) => string | Buffer }> = {
  PDF: { type: 'application/pdf', write: writePdf },
  CSV: { type: 'text/csv; charset=utf-8', write: writeCsv },
  OFX: { type: 'application/x-ofx', write: writeOfx },
  QBO: { type: 'application/vnd.intu.qbo', write: writeOfx },
  QFX: { type: 'application/vnd.intu.qfx', write: writeOfx },
};

export function exportFile(transactions: BankTransaction[], fileType: string | null): Reply {
  // A null type becomes the empty key, which has no entry, so the 400 below also covers it. Keys
  // are upper case and matched exactly.
  const writer = writers[fileType ?? ''];
  if (!writer) return refuse(400, 'Choose a file type.');
  return new Reply(200, writer.write(transactions), {
    'content-type': writer.type,
    'content-disposition': `attachment; filename="transactions.${fileType!.toLowerCase()}"`,
  });
}

/** One side of a check, as the bank's scanner saw it. */
export function checkPicture({ checkNum, date, amount: sum, memo = '' }: BankTransaction, side: string): Reply {
  const front = `
    <text x="24" y="42" font-size="18">Maya Lindqvist-Okafor</text><text x="560" y="42" font-size="18">${checkNum}</text>
    <text x="430" y="84" font-size="16">${date}</text><text x="24" y="136" font-size="16">Pay to the order of</text>
    <path d="M180 140H500M24 190H600M360 250H600" stroke="#5b6b7a"/><text x="520" y="136" font-size="20">$${sum.toFixed(2)}</text>
    <text x="24" y="246" font-size="14">${escapeMarkup(memo)}</text><text x="380" y="242" font-size="24" font-style="italic">M. Lindqvist</text>`;
  const back = `<text x="24" y="42" font-size="16">Endorse here</text><path d="M24 80H300M24 120H300M24 160H300" stroke="#5b6b7a"/>`;
  // Every side other than 'front' gets the back.
  return new Reply(
    200,
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 280" width="640" height="280" font-family="serif" fill="#1d2a38">` +
      `<path fill="#e8f0ea" stroke="#9ab3a2" d="M1 1h638v278H1z"/>${side === 'front' ? front : back}</svg>`,
    { 'content-type': 'image/svg+xml' },
  );
}
