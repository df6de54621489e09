import { PartnerSitesApi, type ExternalRedirectAnswer, type P2PCompany, type RedirectForm } from '@/api/external-redirect';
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
function toVisit(data: ExternalRedirectAnswer): Promise<ExternalTransferVisit> {
  const redirectUrl = linkToGetUrl(data.redirect) as string | RedirectForm | undefined;
  return redirectUrl && data.status === 'ready'
    ? Promise.resolve({ redirect: data, redirectUrl })
    : Promise.reject(data.status);
}

export const requestExternalRedirect = async (type: ExternalTransferType) =>
  toVisit((await partnerApi.visitTransferPartner(type, { isMobile: isMobileApp() })).data);

/** The companies that the customer may pay people from; with one partner, each has its own way in. */
export const fetchP2PCompanies = async () => (await partnerApi.getP2PCompanies()).data;

export const requestCharterRedirect = async (companyId: P2PCompany['companyId']) =>
  toVisit((await partnerApi.visitP2PCompany({ companyId })).data);

export const checkExternalRedirect = async (type: ExternalTransferType) =>
  (await partnerApi.checkTransferPartner(type)).data;
