/*
 * Asks the bank where to send the customer for services on other sites, and gives back an address
 * or a form to post. Check orders, brokerage and account opening catch a failure, show a message
 * and resolve to undefined; credit card and HSA reject, so their callers have to handle it. The
 * address of the insights widget is read directly, without that resolving step.
 */
import { PartnerSitesApi, type ExternalRedirectAnswer } from '@/api/external-redirect';
import { MxWidgetApi } from '@/api/mx-widget';
import { translate } from '@/core/l10n';
import { createApiClient, resolveExternalRedirect, type ApiResponse, type RedirectTarget } from '@/core/rest';
import { getErrorMessages } from '@/ui-kit/format';
import { notifyError } from '@/ui-kit/notifications';
import type { AccountId } from './accountRequests';

const partnerSitesApi = createApiClient(PartnerSitesApi);

/**
 * Takes the promise of the answer, so that a failed request and an answer that isn't ready both
 * reject from this one call.
 */
const resolve = async (answer: Promise<ApiResponse<ExternalRedirectAnswer>>) => resolveExternalRedirect((await answer).data);

export async function fetchCheckOrderRedirect(accountId: AccountId): Promise<RedirectTarget | undefined> {
  try {
    // The `await` matters: a promise returned without it would reject after the `try` was left,
    // and no message would be shown.
    return await resolve(partnerSitesApi.visitCheckOrder(accountId));
  } catch {
    notifyError({
      id: 'order-checks-unavailable',
      title: translate('accounts.details.order-checks.error.title'),
      message: translate('accounts.details.order-checks.error.text'),
    });
    return undefined;
  }
}

export async function fetchBrokerageRedirect(accountId: AccountId): Promise<RedirectTarget | undefined> {
  try {
    return await resolve(partnerSitesApi.visitBrokerage(accountId));
  } catch {
    notifyError({
      id: 'brokerage-unavailable',
      title: translate('accounts.details.brokerage.error.title'),
      message: translate('accounts.details.brokerage.error.text'),
    });
    return undefined;
  }
}

export async function fetchOpenAccountRedirect(): Promise<RedirectTarget | undefined> {
  try {
    return await resolve(partnerSitesApi.visitAccountOpening());
  } catch (error) {
    // Only the bank's own words say why; those of a broken connection help nobody.
    const answer = (error as { response?: unknown } | undefined)?.response;
    // The first message found in the answer wins. A failure without a `response`, or one whose
    // answer yields no message, gets the general text.
    notifyError({
      title: translate('accounts.widgets.open-account.error.title'),
      message: (answer && getErrorMessages(answer)[0]) || translate('accounts.widgets.open-account.error.text'),
    });
    return undefined;
  }
}

/**
 * No `catch` here: with an answer of status 'pending' the caller receives the rejection 'pending'.
 */
export const fetchCreditCardRedirect = (accountId: AccountId) => resolve(partnerSitesApi.visitCreditCard(accountId));

export const fetchHsaRedirect = (accountId: AccountId) => resolve(partnerSitesApi.visitHsa(accountId));

const mxWidgetApi = createApiClient(MxWidgetApi);

export const loadInsightsUrl = async (): Promise<string | undefined> =>
  (await mxWidgetApi.requestWidget('mini_pulse_carousel_widget')).data.url;
