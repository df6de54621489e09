/*
 * Lists, counts, marks and deletes a world's alerts. The message routes work on the array from
 * alertsOf, so a status set or an alert removed shows in the next list and count. The bulk routes
 * pass matches to namedInBulk, the same test that filters the list, so a bulk action and the page
 * agree on what a filter covers.
 */
import { defineArea, refuse, Reply } from '../area';
import { alertDefinitions, alertsOf, type BankAlert } from '../data/alerts';
import { isFound, namedInBulk, pageOf, readCriteria, removeFrom, type MessageCriteria } from '../messagePages';

/**
 * A missing displayGroup or source lets any alert pass; one that is given must match exactly.
 */
const matches = (alert: BankAlert, criteria: MessageCriteria): boolean =>
  isFound(criteria, alert.sourceTimestamp, [alert.subject, alert.body]) &&
  (!criteria.displayGroup || alert.displayGroup === criteria.displayGroup) &&
  (!criteria.source || alert.source === criteria.source);

const done = () => new Reply(204);

export default defineArea({
  routes: {
    'GET /v3/messages/stats': ({ world }) => {
      const alerts = alertsOf(world);
      // Whatever is not NEW counts as seen: 5 alerts with 2 NEW give SEEN 3.
      const unread = alerts.filter(({ status }) => status === 'NEW').length;
      return { NEW: unread, SEEN: alerts.length - unread };
    },
    'GET /v3/messages': ({ world, query }) => {
      const criteria = readCriteria(query);
      return pageOf(
        alertsOf(world).filter((alert) => matches(alert, criteria)),
        query.get('p'),
      );
    },
    'GET /v3/messages/:id': ({ world, params }) =>
      alertsOf(world).find(({ id }) => String(id) === params.id) ?? refuse(404, 'This alert was deleted.'),
    'PUT /v3/messages/status/SEEN': ({ world, body }) => {
      for (const alert of alertsOf(world)) if (body.includes(alert.id)) alert.status = 'SEEN';
      return done();
    },
    'PUT /v3/messages/bulk-status/SEEN': ({ world, body }) => {
      for (const alert of namedInBulk(alertsOf(world), body, matches)) alert.status = 'SEEN';
      return done();
    },
    'DELETE /v3/messages': ({ world, body }) => {
      if (!Array.isArray(body)) return refuse(400, 'Please choose the alerts to delete.');
      const alerts = alertsOf(world);
      // The alerts to go are picked into a new array first, so removing them cannot upset the
      // search.
      removeFrom(alerts, alerts.filter(({ id }) => body.includes(id)));
      return done();
    },
    'DELETE /v3/messages/bulk-delete': ({ world, body }) => {
      // Without selectAll nothing is deleted, so a request with no body cannot empty the list.
      if (!body?.selectAll) return refuse(400, 'Please choose the alerts to delete.');
      const alerts = alertsOf(world);
      removeFrom(alerts, namedInBulk(alerts, body, matches));
      return done();
    },
    'GET /v3/alerts/definitions': () =>
      Object.entries(alertDefinitions).map(([alertType, displayGroup]) => ({ alertType, displayGroup })),
  },
});
