/*
 * Answers the requests about a customer's conversations with the bank: counting, searching,
 * reading, answering, deleting and attaching files. Each handler takes the mailbox from the world
 * and changes its threads in place, so the next request sees the change. A single thread is looked
 * up by its id, and a missing one ends in the same 404. The list and the bulk actions share one
 * test for what belongs to a search.
 */
import { defineArea, refuse, Reply, type World } from '../area';
import { UploadedFile } from '../body';
import { addCustomerEntry, mailboxOf, startThread, uploadFile, type BankThread } from '../data/secureMessages';
import { isFound, namedInBulk, pageOf, readCriteria, removeFrom, type MessageCriteria } from '../messagePages';

/**
 * Searches the subject, topic, issue and the body of each message. It also goes to namedInBulk, so
 * that a bulk action judges threads by the same test as the list.
 */
const matches = (thread: BankThread, criteria: MessageCriteria): boolean =>
  isFound(criteria, thread.updatedIsoTimestamp, [
    thread.subject,
    thread.topic ?? '',
    thread.issue ?? '',
    ...thread.messageDetails.map(({ body }) => body),
  ]);

/**
 * The id from the path is text, so the thread's own id is turned into text before the strict
 * comparison.
 */
const findThread = (world: World, id: unknown) => mailboxOf(world).threads.find((one) => String(one.id) === id);

const done = () => new Reply(204);
const gone = () => refuse(404, 'This conversation was deleted.');

function markRead(thread: BankThread): void {
  // Any other status stays as it is, so marking a thread twice does no harm.
  if (thread.status === 'REPLIED') thread.status = 'READ';
}

/** What is missing in a message, for which the bank refuses it. */
const findGap = ({ subject, topic, issue }: Partial<BankThread>, text: string | undefined): string | undefined => {
  // Only the first gap is reported, and a subject or message of nothing but spaces counts as
  // missing.
  if (!subject?.trim()) return 'Please enter a subject.';
  if (!topic || !issue) return 'Please choose a topic and an issue.';
  return text?.trim() ? undefined : 'Please write a message.';
};

export default defineArea({
  routes: {
    'GET /v3/messages/secure/stats': ({ world }) => {
      const { threads } = mailboxOf(world);
      // Marking a thread as read lowers REPLIED by one and leaves TOTAL alone.
      return { REPLIED: threads.filter(({ status }) => status === 'REPLIED').length, TOTAL: threads.length };
    },
    'GET /v4/messages/secure': ({ world, query }) => {
      const criteria = readCriteria(query);
      const found = mailboxOf(world).threads.filter((thread) => matches(thread, criteria));
      // The filter has already made a new array, so sorting it leaves the order in the mailbox
      // untouched.
      const newestFirst = found.sort((a, b) => Date.parse(b.updatedIsoTimestamp) - Date.parse(a.updatedIsoTimestamp));
      return pageOf(newestFirst, query.get('p'));
    },
    'GET /v4/messages/secure/:id': ({ world, params }) => findThread(world, params.id) ?? gone(),
    'PUT /v3/messages/secure/:id/read': ({ world, params }) => {
      const thread = findThread(world, params.id);
      if (!thread) return gone();
      markRead(thread);
      return done();
    },
    'PUT /v4/messages/secure/bulk-status/read': ({ world, body }) => {
      namedInBulk(mailboxOf(world).threads, body, matches).forEach(markRead);
      return done();
    },
    'DELETE /v3/messages/secure/:id': ({ world, params }) => {
      const thread = findThread(world, params.id);
      if (!thread) return gone();
      removeFrom(mailboxOf(world).threads, [thread]);
      return done();
    },
    'DELETE /v4/messages/secure/bulk-delete': ({ world, body }) => {
      // Without selectAll nothing is deleted.
      if (!body?.selectAll) return refuse(400, 'Please choose the messages to delete.');
      const { threads } = mailboxOf(world);
      removeFrom(threads, namedInBulk(threads, body, matches));
      return done();
    },
    'POST /v4/messages/secure': ({ world, body }) => {
      // Only the first entry is used. If there is none, findGap gets undefined as its text and
      // asks for a message.
      const [entry] = body.messageDetails ?? [];
      const gap = findGap(body, entry?.body);
      // This comes before startThread, so a refused message leaves no empty thread behind.
      if (gap) return refuse(400, gap);
      const { subject, topic, issue } = body;
      return addCustomerEntry(world, startThread(world, { subject, topic, issue }), entry);
    },
    'PUT /v4/messages/secure/:id': ({ world, params, body }) => {
      const thread = findThread(world, params.id);
      if (!thread) return gone();
      // The outer body is the request's, the inner one the text of the message.
      return body?.body?.trim() ? addCustomerEntry(world, thread, body) : refuse(400, 'Please write a message.');
    },
    'POST /v4/messages/secure/attachment': ({ world, body }) => {
      // A missing file and a plain text field both fail here.
      if (!(body?.file instanceof UploadedFile)) return refuse(400, 'The file did not arrive.');
      const { fileId, statusCode } = uploadFile(world, body.file);
      return { fileId, statusCode };
    },
    'GET /v4/messages/secure/attachment/:fileId/content': ({ world, params }) => {
      const file = mailboxOf(world).files.find(({ fileId }) => fileId === params.fileId);
      if (!file) return refuse(404, 'This file is no longer there.');
      return new Reply(200, file.content, {
        'content-type': file.type || 'application/octet-stream',
        // Opened as a page, it would act for whoever is signed in.
        'content-disposition': 'attachment',
      });
    },
  },
});
