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

/** How the sign-on data reaches the partner's site. */
export const ExternalRedirectAuthType = { Cookie: 'COOKIE', Url: 'URL', Ssl: 'SSL' } as const;
export type ExternalRedirectAuthType = ServerValue<typeof ExternalRedirectAuthType>;

export const ExternalLaunchMode = { Iframe: 'IFRAME', Redirect: 'REDIRECT' } as const;
export type ExternalLaunchMode = ServerValue<typeof ExternalLaunchMode>;

export interface ExternalRedirectAnswer {
  /** "ready" when the visit can start. */
  status?: string;
  redirect?: { url: string; method?: string; fields?: Record<string, string> };
}
