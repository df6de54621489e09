/*
 * Serves the alerts of a customer, the quiet time and the global destinations, all kept in the one
 * settings object that `alertSettingsOf` gives for a world. Handlers change the stored objects in
 * place and build the answer from them afterwards, adding links that tell the client what it may
 * do next. Those links are worked out for each answer and taken off what a client sends for a new
 * alert or the quiet time. Saving an alert, the quiet time or the global choice needs at least one
 * selected destination, and this is checked before anything is changed.
 */
import type { AlertSetting, AlertSettingDestination, QuietTime } from '../../webview/api/alerts';
import { defineArea, refuse, Reply, type World } from '../area';
import { alertSettingsOf, destinationsOf, templates, withNamedRecords, type StoredAlert } from '../data/alertSettings';
import { seenAccounts } from '../data/userRights';

const TIME_ZONES = ['Eastern Time', 'Central Time', 'Mountain Time', 'Pacific Time', 'Alaska Time', 'Hawaii Time'];

const link = (href: string, type = 'GET') => ({ href, type });

/** A limit is for what has money in it: the same accounts are offered for a new alert and for its change. */
const accountsLink = (alertType: string) =>
  alertType === 'BALANCE_THRESHOLD' && { accounts: link('/v4/alerts/types/BALANCE_THRESHOLD/accounts') };

/**
 * `key`, `switches` and `original` stay behind, as they serve the sandbox alone and show up just
 * through the links. Conditions that fail spread `false` or `undefined`, which adds nothing, so a
 * link that is absent means that the action isn't offered. An alert with an `original` gets a
 * delete link even if its class isn't USER, because deleting then means resetting.
 */
function toRecord(world: World, { key, switches, original, ...alert }: StoredAlert): AlertSetting {
  const href = `/v4/alerts/${key}`;
  return withNamedRecords(world, {
    ...alert,
    links: {
      details: link(href),
      save: link(href, 'PUT'),
      ...(switches === 'enable and disable' && { enable: link(`${href}/enable`, 'PUT'), disable: link(`${href}/disable`, 'PUT') }),
      ...((alert.alertClass === 'USER' || original) && { delete: link(href, 'DELETE') }),
      ...accountsLink(alert.alertType),
    },
  });
}

/**
 * The list leaves out the two parts that are shown with a single alert; clients get them by
 * following `details`.
 */
const toListed = ({ properties: _properties, destinations: _destinations, ...listed }: AlertSetting) => listed;

/**
 * Keys are compared strictly as strings, which fits the text taken from an address. A new alert
 * therefore gets its number as text in `key`, too.
 */
const find = (world: World, key: unknown) => alertSettingsOf(world).alerts.find((alert) => alert.key === key);
const gone = () => refuse(404, 'This alert was deleted.');

/**
 * No list, an empty list and a list with nothing selected all count as having no destination.
 */
const hasDestination = (destinations?: AlertSettingDestination[]) => destinations?.some(({ selected }) => selected);
const needsDestination = () => refuse(400, 'Please choose at least one way to reach you.');

function toggle(world: World, key: unknown, enabled: boolean) {
  // `Object.assign` changes the stored alert and returns that same object, so the answer shows the
  // new state.
  const alert = find(world, key);
  return alert ? toRecord(world, Object.assign(alert, { enabled })) : gone();
}

/**
 * Makes a copy with links, so that they don't end up in the stored quiet time.
 */
const toQuietTime = (quietTime: Omit<QuietTime, 'links'>): QuietTime => ({
  ...quietTime,
  links: {
    update: link('/v4/alerts/quiettime', 'PUT'),
    enable: link('/v4/alerts/quiettime/enable', 'PUT'),
    disable: link('/v4/alerts/quiettime/disable', 'PUT'),
    meta: link('/v4/alerts/quiettime/meta'),
  },
});

const switchQuietTime = (world: World, enabled: boolean) =>
  toQuietTime(Object.assign(alertSettingsOf(world).quietTime, { enabled }));

export default defineArea({
  routes: {
    'GET /v4/alerts': ({ world, query }) => {
      const classes = query.getAll('alertClass');
      // Without any `alertClass` all alerts are listed; with several, those of any of the named
      // classes.
      const alerts = alertSettingsOf(world).alerts.filter(({ alertClass }) => !classes.length || classes.includes(alertClass));
      return { alerts: alerts.map((alert) => toListed(toRecord(world, alert))) };
    },
    'POST /v4/alerts': ({ world, body }) => {
      const settings = alertSettingsOf(world);
      if (!hasDestination(body.destinations)) return needsDestination();
      // The number is taken after the check, so a refused request uses none up.
      const id = settings.nextId++;
      const { links: _links, ...values } = body;
      // The values set here come after the sent ones and win over them: a client can't choose the
      // key or number of its new alert. The alert then goes to the front of the list.
      const alert: StoredAlert = { ...values, key: String(id), id, switches: 'enable and disable' };
      settings.alerts.unshift(alert);
      return toRecord(world, alert);
    },
    'GET /v4/alerts/creatable': () => ({
      // Also one that this application doesn't know yet.
      types: [...Object.keys(templates), 'CREDIT_SCORE_CHANGED'].map((alertType) => ({
        alertType,
        links: { meta: link(`/v4/alerts/types/${alertType}`) },
      })),
    }),
    'GET /v4/alerts/types/:type': ({ world, params }) => {
      const template = templates[params.type ?? ''];
      if (!template) return refuse(404, 'There is no such alert.');
      // This is a draft that isn't stored: it has no key, starts disabled, and its `save` link
      // posts it as a new alert.
      return {
        alertType: params.type,
        alertClass: 'USER',
        ...template,
        properties: template.properties(),
        destinations: destinationsOf(world),
        enabled: false,
        links: { save: link('/v4/alerts', 'POST'), ...accountsLink(params.type!) },
      };
    },
    'GET /v4/alerts/types/:type/accounts': ({ world, params }) => {
      // What is watched already stays a choice: a loan, or what was hidden since.
      const watched = alertSettingsOf(world).alerts.filter(({ alertType }) => alertType === params.type).map((alert) => withNamedRecords(world, alert).account?.id);
      // An account that is already watched passes whatever its group and even if hidden; otherwise
      // it must be visible and in a group with Checking or Savings in its name. Without the first
      // part, changing an alert on a loan would lack its own account among the choices.
      return {
        accounts: seenAccounts(world).filter(
          ({ id, defaultGroup, hidden }) => watched.includes(id) || (!hidden && /Checking|Savings/.test(defaultGroup)),
        ),
      };
    },
    'GET /v4/alerts/quiettime': ({ world }) => toQuietTime(alertSettingsOf(world).quietTime),
    'PUT /v4/alerts/quiettime': ({ world, body }) => {
      if (!hasDestination(body.destinations)) return needsDestination();
      // Unlike the change of an alert below, this merges: fields that weren't sent keep their
      // stored values.
      const { links: _links, ...values } = body;
      return toQuietTime(Object.assign(alertSettingsOf(world).quietTime, values));
    },
    'PUT /v4/alerts/quiettime/enable': ({ world }) => switchQuietTime(world, true),
    'PUT /v4/alerts/quiettime/disable': ({ world }) => switchQuietTime(world, false),
    'GET /v4/alerts/quiettime/meta': () => ({ timeInterval: 30, timeZones: TIME_ZONES }),
    'GET /v4/alerts/global': ({ world }) => ({ destinations: alertSettingsOf(world).global }),
    'PUT /v4/alerts/global': ({ world, body }) => {
      if (!hasDestination(body.destinations)) return needsDestination();
      const settings = alertSettingsOf(world);
      settings.global = body.destinations;
      // Ids are compared as text, so 2 and "2" are the same destination.
      const chosen = settings.global.filter(({ selected }) => selected).map(({ id }) => String(id));
      for (const { destinations } of settings.alerts) {
        // The global choice overwrites that of every alert in both directions. With 1 chosen and 2
        // not, each alert ends up with 1 selected and 2 unselected, whatever it had before. Alerts
        // without destinations are passed over.
        for (const destination of destinations ?? []) destination.selected = chosen.includes(String(destination.id));
      }
      return { destinations: settings.global };
    },
    'GET /v4/alerts/:id': ({ world, params }) => {
      const alert = find(world, params.id);
      return alert ? toRecord(world, alert) : gone();
    },
    'PUT /v4/alerts/:id': ({ world, params, body }) => {
      const alert = find(world, params.id);
      if (!alert) return gone();
      if (!hasDestination(body.destinations)) return needsDestination();
      // As it was sent: what is missing is lost.
      const { enabled, properties, destinations } = body;
      // Just these three fields are taken from the body, so the key, class and type of an alert
      // can't be changed here. One that wasn't sent is set to `undefined`.
      return toRecord(world, Object.assign(alert, { enabled, properties, destinations }));
    },
    'PUT /v4/alerts/:id/enable': ({ world, params }) => toggle(world, params.id, true),
    'PUT /v4/alerts/:id/disable': ({ world, params }) => toggle(world, params.id, false),
    'DELETE /v4/alerts/:id': ({ world, params }) => {
      const { alerts } = alertSettingsOf(world);
      const alert = find(world, params.id);
      if (!alert) return gone();
      // An alert with an original goes back to it and stays in the list, which is why this is
      // asked before the class. The clone keeps later changes to the alert from reaching into the
      // original, which would spoil the next reset.
      if (alert.original) Object.assign(alert, structuredClone(alert.original));
      else if (alert.alertClass === 'USER') alerts.splice(alerts.indexOf(alert), 1);
      else return refuse(403, 'This alert can’t be deleted.');
      return new Reply(204);
    },
  },
});
