/*
 * Keeps payment reminders for payees, one on an account, stored on the account itself and not in a
 * list of their own. Requests that change, skip or delete one name it by id, so a wrapper searches
 * the accounts of all stored recipients for it. Skipping works out the next date from the stored
 * reminder and ignores the body.
 */
import type { PayeeReminder, RecipientProvider } from '../../webview/api/money-movement';
import { defineArea, refuse, type Handler, type SandboxRequest, type World } from '../area';
import { findRecipient, nextRecipientId, recipientStore } from '../data/recipients';
import { showProvider } from '../data/shownRecipients';

const DAYS: Record<string, number | undefined> = { EVERY_WEEK: 7, EVERY_TWO_WEEKS: 14 };
const MONTHS: Record<string, number | undefined> = { EVERY_THREE_MONTHS: 3, EVERY_YEAR: 12 };

/**
 * Steps counted in days keep the month and let Date.UTC carry the surplus: a week after 2027-01-28
 * is January 35, hence February 4. A frequency in neither table moves on by one month.
 */
function dateAfter({ frequency = '', nextReminderDate = '' }: PayeeReminder): string {
  const [year = 0, month = 1, day = 1] = nextReminderDate.split('-').map(Number);
  const days = DAYS[frequency];
  const inMonth = month - 1 + (days ? 0 : (MONTHS[frequency] ?? 1));
  // Day 0 of the following month is the last day of the wanted one. From 2027-01-31 that gives 28,
  // and Math.min then picks February 28.
  const lastDay = new Date(Date.UTC(year, inMonth + 1, 0)).getUTCDate();
  return new Date(Date.UTC(year, inMonth, days ? day + days : Math.min(day, lastDay))).toISOString().slice(0, 10);
}

const storeReminder = (world: World, provider: RecipientProvider, reminder: PayeeReminder) => {
  provider.reminder = reminder;
  return showProvider(world, provider, true).reminder;
};

const createReminder: Handler = ({ world, body }) => {
  const provider = findRecipient(world, body?.endpointId)?.providers[0];
  if (!provider?.reminderAvailable) return refuse(400, 'This payee can’t have a reminder.');
  // The id is set after the body is spread, so a request can't choose it.
  return storeReminder(world, provider, { ...body, id: nextRecipientId(recipientStore(world)) });
};

const withReminder =
  (answer: (request: SandboxRequest, provider: RecipientProvider, reminder: PayeeReminder) => unknown): Handler =>
  (request) => {
    const provider = recipientStore(request.world)
      .recipients.flatMap(({ providers }) => providers)
      .find(({ reminder }) => String(reminder?.id) === request.params.reminderId);
    // Checks the reminder too, since an id of "undefined" would match an account that has none.
    return provider?.reminder ? answer(request, provider, provider.reminder) : refuse(404, 'This reminder no longer exists.', 'reminder.unknown');
  };

export default defineArea({
  routes: {
    'POST /v4/mm/endpoints/reminders': createReminder,
    'PUT /v4/mm/endpoints/reminders/:reminderId': withReminder(({ world, body }, provider, { id }) =>
      storeReminder(world, provider, { ...body, id }),
    ),
    'PUT /v4/mm/endpoints/reminders/:reminderId/skip': withReminder(({ world }, provider, reminder) =>
      storeReminder(world, provider, { ...reminder, nextReminderDate: dateAfter(reminder) }),
    ),
    'DELETE /v4/mm/endpoints/reminders/:reminderId': withReminder((_request, provider) => {
      delete provider.reminder;
      return {};
    }),
  },
});
