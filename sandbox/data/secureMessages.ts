/*
 * Plays both sides of a profile's secure mailbox: the customer's threads, the bank's answers and
 * the files attached. No timer is involved; a customer's entry only notes when an answer is due,
 * and mailboxOf writes it when the mailbox is next read after that moment. Threads, entries and
 * files take their ids from one counter in the mailbox. A new conversation needs startThread
 * first, which leaves it empty, and then addCustomerEntry; files have to be uploaded before the
 * entry that refers to them.
 */
import type {
  AttachmentScanStatus,
  SentAttachment,
  ServerMessageDetail,
  ServerSecureMessage,
} from '../../webview/api/messages';
import type { World } from '../area';
import { bankDateTime } from '../dates';
import { currentCustomer, currentProfile, profilePart } from '../session';
import { createPdf } from './pdf';

export interface BankThread extends ServerSecureMessage {
  /** When the bank will have written back. */
  answerDue?: number;
}

interface StoredFile extends SentAttachment {
  type: string;
  content: Buffer;
}

interface Mailbox {
  threads: BankThread[];
  files: StoredFile[];
  nextId: number;
}

const HOUR = 3_600_000;
const ANSWER_DELAY = 60_000;

/** "03/05/2026 02:03 PM", at the bank. */
function bankText(moment: Date): string {
  // The first 16 characters hold date, hour and minute, which the split turns into five numbers.
  // `hour % 12 || 12` shows hours 0 and 12 as 12: 00:05 becomes 12:05 AM, and 14:03 becomes 02:03
  // PM.
  const [year, month, day, hour = 0, minute] = bankDateTime(moment).slice(0, 16).split(/\D/).map(Number);
  const two = (value?: number) => String(value).padStart(2, '0');
  return `${two(month)}/${two(day)}/${year} ${two(hour % 12 || 12)}:${two(minute)} ${hour < 12 ? 'AM' : 'PM'}`;
}

const authorOf = (world: World) => {
  const { firstName, lastName } = currentProfile(world);
  return `${firstName} ${lastName}`;
};

const BANK = { createdBy: 'Dana Whitlock', createdByType: 'Member Services' };

const writerOf = (world: World, fromBank = false) =>
  fromBank ? BANK : { createdBy: authorOf(world), createdByType: 'CONSUMER' };

/**
 * Both fields tell the same moment, so they are set together.
 */
const touch = (thread: BankThread, moment: Date) =>
  Object.assign(thread, { updatedTimestamp: bankText(moment), updatedIsoTimestamp: bankDateTime(moment) });

/**
 * Calls for one thread must come in order of time, since each puts its entry in front and sets the
 * thread's update time to its own `sent`.
 */
function writeEntry(
  world: World,
  mailbox: Mailbox,
  thread: BankThread,
  entry: { body: string; fromBank?: boolean; sent: Date; fileAttachments?: SentAttachment[] },
): void {
  const { body, fromBank, sent, fileAttachments = [] } = entry;
  const detail: ServerMessageDetail = {
    id: mailbox.nextId++,
    ...writerOf(world, fromBank),
    createdTimestamp: bankText(sent),
    body,
    fileAttachments,
  };
  // The newest stands first.
  thread.messageDetails.unshift(detail);
  touch(thread, sent);
}

function openThread(
  world: World,
  mailbox: Mailbox,
  start: Pick<BankThread, 'subject' | 'topic' | 'issue'>,
  sent: Date,
  fromBank?: boolean,
): BankThread {
  // The thread has no update time until its first entry, when writeEntry calls touch.
  const thread: BankThread = {
    ...start,
    id: mailbox.nextId++,
    status: 'NEW',
    ...writerOf(world, fromBank),
    createdTimestamp: bankText(sent),
    updatedIsoTimestamp: '',
    messageDetails: [],
  };
  mailbox.threads.push(thread);
  return thread;
}

/** Without a question, it was the bank that began. */
type Seed = [hoursAgo: number, subject: string, topic: string, issue: string, question?: string, answer?: string];

/** The first answer is still unread. */
const seeds: Seed[] = [
  [5, 'Fee on my checking account', 'Accounts', 'Fees', 'I see a fee of $12.00 that I can’t place. What is it for?', '<p>Thank you for writing.</p><p>The fee was charged by mistake. We have <b>refunded $12.00</b> to your account.</p>'],
  [49, 'Documents for my loan', 'Loans', 'Documents', 'Here are the papers that you asked for.'],
  [260, 'Change of my last name', 'Profile', 'Personal details', 'I got married. How do I change my last name?', 'Congratulations! Please bring your marriage certificate to any branch.'],
  [330, 'Your new card is on its way', 'Cards', 'Question', undefined, 'Your card expires soon. A new one comes by mail within ten days. Your PIN stays the same.'],
  [400, 'Payee with a new account', 'Payments and transfers', 'Question', 'My landlord has a new account. Where do I change it?', 'On the payee’s own page. From then on, payments go to the new account.'],
  [700, 'Interest on my savings', 'Accounts', 'Interest', 'When is the interest paid?', 'Once a month. You’ll find it among the transactions of the account.'],
  [1100, 'New checks', 'Accounts', 'Checks', 'How long does it take until new checks arrive?', 'Five to seven business days.'],
  [1150, 'Travel to Portugal', 'Cards', 'Travel', 'I will be in Portugal for a week. Will my card work?', 'Yes. Please add your trip in card controls, and your card will work everywhere.'],
  [1500, 'Wire to Canada', 'Payments and transfers', 'Question', 'How long does a wire to Canada take?', 'One to two business days.'],
  [1900, 'Card left at a restaurant', 'Cards', 'Lost or stolen card', 'I left my card at a restaurant. Can I lock it?', 'Yes, with card controls. You can unlock it at any time.'],
  [2300, 'Statements on paper', 'Accounts', 'Documents', 'I would like to get my statements on paper again.', 'We have changed it. The next one comes by mail.'],
  [9600, 'Tax form for last year', 'Accounts', 'Documents', 'Where do I find the tax form for my savings?', 'Under “Documents”, in the “Taxes” tab.'],
];

/**
 * One file for each scan result in use here. They all go to the one seed without an answer, the
 * documents for a loan.
 */
const sampleFiles: [name: string, statusCode: AttachmentScanStatus][] = [
  ['pay-stub.pdf', 'SCAN_SUCCESS'],
  ['lease.pdf', 'SCAN_DISABLED'],
  ['insurance.pdf', 'SCAN_PENDING'],
  ['invoice.pdf', 'SCAN_FAILED'],
  ['letter.pdf', 'SCAN_ERROR'],
];

function storeFile(mailbox: Mailbox, file: Omit<StoredFile, 'fileId' | 'size'>): StoredFile {
  const stored = { ...file, fileId: `F-${mailbox.nextId++}`, size: file.content.length };
  mailbox.files.push(stored);
  return stored;
}

/**
 * Picks the fields by name, so that the content of a file stays in the mailbox and doesn't end up
 * in a message.
 */
const describe = ({ fileId, fileName, size, statusCode }: StoredFile): SentAttachment => ({ fileId, fileName, size, statusCode });

function seedMailbox(world: World): Mailbox {
  const mailbox: Mailbox = { threads: [], files: [], nextId: 7001 };
  if (currentCustomer(world).userName === 'enrol') return mailbox;
  seeds.forEach(([hoursAgo, subject, topic, issue, question, answer], place) => {
    // `hoursAgo` is the time of the answer, counted back from the world's first day; the question
    // came three hours earlier. In the first seed, they are 5 and 8 hours back.
    const at = (hours: number) => new Date(world.firstDay().getTime() - hours * HOUR);
    const thread = openThread(world, mailbox, { subject, topic, issue }, at(hoursAgo + 3), !question);
    const fileAttachments = answer
      ? []
      : sampleFiles.map(([fileName, statusCode]) =>
          describe(storeFile(mailbox, { fileName, statusCode, type: 'application/pdf', content: createPdf([fileName]) })),
        );
    if (question) writeEntry(world, mailbox, thread, { body: question, sent: at(hoursAgo + 3), fileAttachments });
    // The thread without an answer keeps the status NEW from openThread.
    if (!answer) return;
    writeEntry(world, mailbox, thread, { body: answer, fromBank: true, sent: at(hoursAgo) });
    thread.status = place === 0 ? 'REPLIED' : 'READ';
  });
  return mailbox;
}

/** The customer's conversations with the bank, with the answers that have come by now. */
export function mailboxOf(world: World): Mailbox {
  const mailbox = profilePart(world, 'secureMessages', seedMailbox);
  for (const thread of mailbox.threads) {
    if (!thread.answerDue || thread.answerDue > world.now().getTime()) continue;
    // The entry is dated when it was due, not when the mailbox is read: an answer due at 10:01
    // says so even if nobody looks before noon.
    writeEntry(world, mailbox, thread, {
      body: 'Thank you for your message. We are looking into it and will get back to you within one business day.',
      fromBank: true,
      sent: new Date(thread.answerDue),
    });
    thread.status = 'REPLIED';
    // Without this, each later read would add the same answer again.
    delete thread.answerDue;
  }
  return mailbox;
}

/**
 * Lets the file name choose the scan result: 'lease-failed.pdf' fails. The match is
 * case-sensitive, and 'pending' wins if a name has both words.
 */
const scanOf = (name: string): AttachmentScanStatus =>
  name.includes('pending') ? 'SCAN_PENDING' : name.includes('failed') ? 'SCAN_FAILED' : 'SCAN_SUCCESS';

export const uploadFile = (world: World, file: { name: string; type: string; content: Buffer }): StoredFile =>
  storeFile(mailboxOf(world), { fileName: file.name, type: file.type, content: file.content, statusCode: scanOf(file.name) });

interface CustomerEntry {
  body: string;
  fileAttachments?: { fileId: string }[];
}

/** Adds what the customer wrote; the bank writes back a minute later. */
export function addCustomerEntry(world: World, thread: BankThread, { body, fileAttachments = [] }: CustomerEntry): BankThread {
  // This read also writes an answer that is already due in the thread, so it lands before the new
  // entry, and its due time isn't overwritten below.
  const mailbox = mailboxOf(world);
  // An id that matches no stored file is dropped without an error.
  const files = fileAttachments.flatMap(({ fileId }) => mailbox.files.find((file) => file.fileId === fileId) ?? []);
  // The ampersand has to be replaced first, or the one in '&lt;' would be escaped again. 'a < b &
  // c' becomes 'a &lt; b &amp; c'. Only the customer's text goes through this; the bank's answers
  // may contain markup.
  const escaped = body.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
  writeEntry(world, mailbox, thread, { body: escaped, sent: world.now(), fileAttachments: files.map(describe) });
  // A further entry before the answer moves the due time: after entries at 0 and 40 seconds, a
  // single answer comes at 100 seconds.
  return Object.assign(thread, { status: 'NEW', answerDue: world.now().getTime() + ANSWER_DELAY });
}

export const startThread = (world: World, start: Pick<BankThread, 'subject' | 'topic' | 'issue'>): BankThread =>
  openThread(world, mailboxOf(world), start, world.now());
