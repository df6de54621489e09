import { translate } from '@/core/l10n';
import { buildUrl, httpClient, HttpMethod } from '@/core/rest';
import { getErrorMessages } from '@/ui-kit/format';
import { notifyError } from '@/ui-kit/notifications';
import type { AccountId } from './accountRequests';

/** A form that the caller posts to the other site. */
export interface RedirectForm {
  method: string;
  url: string;
  fields?: Record<string, string>;
}

export interface ExternalRedirectAnswer {
  /** "ready" when the redirect can be used. */
  status: string;
  redirect?: RedirectForm;
}

/** An address to open, or a form to post. */
export type RedirectTarget = string | RedirectForm;

export function resolveExternalRedirect({ status, redirect }: ExternalRedirectAnswer): RedirectTarget {
  if (!redirect || status !== 'ready') throw status;
  return redirect.method.toUpperCase() === HttpMethod.Get ? buildUrl(redirect.url, redirect.fields) : redirect;
}

const read = async (path: string, accountId: AccountId) =>
  resolveExternalRedirect((await httpClient.get(`${path}/${encodeURIComponent(accountId)}`)).data);

export async function fetchCheckOrderRedirect(accountId: AccountId): Promise<RedirectTarget | undefined> {
  try {
    return await read('/v3/external/checkOrder', accountId);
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
    return await read('/v3/external/brokerageAccess', accountId);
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
    return resolveExternalRedirect((await httpClient.post('/v3/external/open-account')).data);
  } catch (error) {
    // Only the bank's own words say why; those of a broken connection help nobody.
    const answer = (error as { response?: unknown } | undefined)?.response;
    notifyError({
      title: translate('accounts.widgets.open-account.error.title'),
      message: (answer && getErrorMessages(answer)[0]) || translate('accounts.widgets.open-account.error.text'),
    });
    return undefined;
  }
}

export const fetchCreditCardRedirect = (accountId: AccountId) => read('/v4/external/creditCardAccess', accountId);

export const fetchHsaRedirect = (accountId: AccountId) => read('/v4/external/hsaAccess', accountId);
