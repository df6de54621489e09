/*
 * Asks the server for the data needed to send a customer to a partner's site.
 * `ExternalRedirectApi` uses paths with a literal `v*`, which reaches the adapter unchanged
 * because only `{name}` parts are replaced; `PartnerSitesApi` uses fixed versions. The `visit`
 * methods all resolve to an `ExternalRedirectAnswer`, so one handler can read its status, wait
 * time and form. A transfer visit has a separate check endpoint, and `visitP2PCompany` posts a
 * `companyId` of the kind that `getP2PCompanies` lists.
 */
import type { RedirectForm } from '@/core/rest';
import { answer, body, get, post, query, serviceClass, type ServerValue } from './frame';

// The server picks the version of these endpoints: "v*" is part of their addresses.
export class ExternalRedirectApi extends serviceClass({
  a2aCheckDataNeeded: get('/v*/external/a2a/check'),
  a2aRedirectTo: post('/v*/external/a2a/redirect', body<{ isMobile: boolean }>(), answer<ExternalRedirectAnswer>()),
  getRedirectionToBrokerageAccess: get('/v*/external/brokerageAccess/{accountId}', answer<ExternalRedirectAnswer>()),
  getRedirectionToOrderChecks: get('/v*/external/checkOrder/{accountId}', query(), answer<ExternalRedirectAnswer>()),
  getRedirectionToCreditScore: get('/v*/external/credit-score', answer<ExternalRedirectAnswer>()),
  getRedirectionToCreditCardAccess: get('/v*/external/creditCardAccess/{accountId}', answer<ExternalRedirectAnswer>()),
  getRedirectiontoHsaAccess: get('/v*/external/hsaAccess/{accountId}', answer<ExternalRedirectAnswer>()),
  handleOpenAccountRedirect: post('/v*/external/open-account', query(), answer<ExternalRedirectAnswer>()),
  redirectForOpenAccountUrl: get('/v*/external/open-account', query(), answer<ExternalRedirectAnswer>()),
  p2pCheckDataNeeded: get('/v*/external/p2p/check'),
  p2pRedirectTo: post('/v*/external/p2p/redirect', body<{ isMobile: boolean }>(), answer<ExternalRedirectAnswer>()),
  p2pRedirectOptions$GET$v_external_p2p_redirect_options: get('/v*/external/p2p/redirect/options'),
  p2pRedirectOptions$POST$v_external_p2p_redirect_options: post('/v*/external/p2p/redirect/options', body()),
  getScheduleAppointmentOptions: get('/v*/external/schedule-appointment-options'),
  handleScheduleAppointmentRedirect: get(
    '/v*/external/schedule-appointment/{optionId}',
    answer<ExternalRedirectAnswer>(),
  ),
}) {}

/** The same visits, at the versions that the application itself asks for. */
export class PartnerSitesApi extends serviceClass({
  visitBrokerage: get('/v3/external/brokerageAccess/{accountId}', answer<ExternalRedirectAnswer>()),
  visitCheckOrder: get('/v3/external/checkOrder/{accountId}', answer<ExternalRedirectAnswer>()),
  visitAccountOpening: post('/v3/external/open-account', answer<ExternalRedirectAnswer>()),
  visitCreditCard: get('/v4/external/creditCardAccess/{accountId}', answer<ExternalRedirectAnswer>()),
  visitHsa: get('/v4/external/hsaAccess/{accountId}', answer<ExternalRedirectAnswer>()),
  /** "p2p" or "a2a" */
  visitTransferPartner: post(
    '/v3/external/{transferType}/redirect',
    body<{ isMobile: boolean }>(),
    answer<ExternalRedirectAnswer>(),
  ),
  checkTransferPartner: get('/v3/external/{transferType}/check', answer<ExternalLaunchCheck>()),
  getP2PCompanies: get('/v3/external/p2p/redirect/options', answer<P2PCompany[]>()),
  visitP2PCompany: post(
    '/v3/external/p2p/redirect/options',
    body<Pick<P2PCompany, 'companyId'>>(),
    answer<ExternalRedirectAnswer>(),
  ),
  getAppointmentOptions: get('/v4/external/schedule-appointment-options', answer<AppointmentSchedulingOption[]>()),
  visitAppointmentCalendar: get('/v4/external/schedule-appointment/{companyId}', answer<ExternalRedirectAnswer>()),
}) {}

/** How the sign-on data reaches the partner's site. */
export const ExternalRedirectAuthType = { Cookie: 'COOKIE', Url: 'URL', Ssl: 'SSL' } as const;
/**
 * Open to other texts through `ServerValue`, so a comparison with the three constants can match
 * none of them.
 */
export type ExternalRedirectAuthType = ServerValue<typeof ExternalRedirectAuthType>;

export const ExternalLaunchMode = { Iframe: 'IFRAME', Redirect: 'REDIRECT' } as const;
export type ExternalLaunchMode = ServerValue<typeof ExternalLaunchMode>;

export interface P2PCompany {
  /**
   * Goes into the body of `visitP2PCompany` as it stands: `12` and `'12'` stay different there, so
   * keep the type that the list gave.
   */
  companyId: number | string;
  name: string;
}

export interface ExternalLaunchCheck {
  /**
   * May be absent or hold a text other than `IFRAME` and `REDIRECT`, so neither mode can be
   * assumed.
   */
  target?: ExternalLaunchMode;
  /** Why the partner can't be visited. */
  errorMessage?: string;
}

export interface ExternalRedirectAnswer {
  /** "ready" when the visit can start. */
  status?: string;
  /**
   * Optional independently of `status`: the type does not promise a form even for a ready answer.
   */
  redirect?: RedirectForm;
  /** Seconds to wait before the visit. */
  timer?: number;
}

/** A company of the bank that keeps a calendar of its own. */
export interface AppointmentSchedulingOption {
  /**
   * Serves as the path value of `visitAppointmentCalendar`, where it is turned into text: `12` and
   * `'12'` both end in `/schedule-appointment/12`.
   */
  companyId: number | string;
  name: string;
}
