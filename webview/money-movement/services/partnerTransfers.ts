import { PartnerSitesApi, type ExternalRedirectAnswer, type RedirectForm } from '@/api/external-redirect';
import { isMobileApp } from '@/core/bridge';
import { createApiClient } from '@/core/rest';
import { linkToGetUrl } from '../model/links';

/** What a partner of the bank does on its own pages: payments to people, or between accounts. */
export const ExternalTransferType = { P2P: 'p2p', A2A: 'a2a' } as const;
export type ExternalTransferType = (typeof ExternalTransferType)[keyof typeof ExternalTransferType];

const partnerApi = createApiClient(PartnerSitesApi);

export interface ExternalTransferVisit {
  redirect: ExternalRedirectAnswer;
  /** An address to open, or a form to post. */
  redirectUrl: string | RedirectForm;
}

/** Rejects with the answer's status when the partner is not ready. */
export async function requestExternalRedirect(type: ExternalTransferType): Promise<ExternalTransferVisit> {
  const { data } = await partnerApi.visitTransferPartner(type, { isMobile: isMobileApp() });
  const redirectUrl = linkToGetUrl(data.redirect) as string | RedirectForm | undefined;
  return redirectUrl && data.status === 'ready' ? { redirect: data, redirectUrl } : Promise.reject(data.status);
}

export const checkExternalRedirect = async (type: ExternalTransferType) =>
  (await partnerApi.checkTransferPartner(type)).data;
