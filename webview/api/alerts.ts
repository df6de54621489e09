import type { LinkRecord } from '@/core/l10n';
import { answer, body, del, get, post, put, query, serviceClass, type ServerValue } from './frame';

export class AlertsApi extends serviceClass({
  getAlertDefinitions: get('/v3/alerts/definitions', answer<{ displayGroup: string }[]>()),
  createAlert: post('/v4/alerts', body()),
  getAllAlerts: get('/v4/alerts', query<{ alertClass?: AlertClass[] }>(), answer<{ alerts: any[] }>()),
  getCreatableUserTypes: get(
    '/v4/alerts/creatable',
    answer<{ types: { alertType: string; links: { meta: LinkRecord } }[] }>(),
  ),
  getGlobalDestinations: get('/v4/alerts/global', answer<{ destinations?: any[] }>()),
  updateGlobalDestinations: put('/v4/alerts/global', body()),
  getQuietTime: get('/v4/alerts/quiettime', answer<any>()),
  updateQuietTime: put('/v4/alerts/quiettime', body()),
  disableQuietTime: put('/v4/alerts/quiettime/disable'),
  enableQuietTime: put('/v4/alerts/quiettime/enable'),
  getQuietTimeMetadata: get('/v4/alerts/quiettime/meta'),
  getAlertTypeMeta: get('/v4/alerts/types/{alertType}'),
  deleteUserAlert: del('/v4/alerts/{alertId}'),
  getAlertDetails: get('/v4/alerts/{alertId}'),
  updateAlert: put('/v4/alerts/{alertId}', body()),
  disableAlert: put('/v4/alerts/{alertId}/disable'),
  enableAlert: put('/v4/alerts/{alertId}/enable'),
}) {}

/** Who owns an alert. */
export const AlertClass = {
  User: 'USER',
  Mandatory: 'MANDATORY',
  Recommended: 'RECOMMENDED',
  Optional: 'OPTIONAL',
  Compliance: 'COMPLIANCE',
  System: 'SYSTEM',
} as const;
export type AlertClass = ServerValue<typeof AlertClass>;

export const AlertGroup = {
  Accounts: 'ACCOUNTS',
  Planning: 'PLANNING',
  Transactions: 'TRANSACTIONS',
  Security: 'SECURITY',
  MoneyMovement: 'MONEY_MOVEMENT',
} as const;
export type AlertGroup = ServerValue<typeof AlertGroup>;
