import { PartnerSitesApi, type ExternalRedirectAnswer, type P2PCompany } from '@/api/external-redirect';
import { isMobileApp } from '@/core/bridge';
import { createApiClient, resolveExternalRedirect, type RedirectTarget } from '@/core/rest';

/** What a partner of the bank does on its own pages: payments to people, or between accounts. */
export const ExternalTransferType = { P2P: 'p2p', A2A: 'a2a' } as const;
export type ExternalTransferType = (typeof ExternalTransferType)[keyof typeof ExternalTransferType];

const partnerApi = createApiClient(PartnerSitesApi);

export interface ExternalTransferVisit {
  redirect: ExternalRedirectAnswer;
  redirectUrl: RedirectTarget;
}

const toVisit = (redirect: ExternalRedirectAnswer): ExternalTransferVisit => ({ redirect, redirectUrl: resolveExternalRedirect(redirect) });

export const requestExternalRedirect = async (type: ExternalTransferType) =>
  toVisit((await partnerApi.visitTransferPartner(type, { isMobile: isMobileApp() })).data);

/** The companies that the customer may pay people from; with one partner, each has its own way in. */
export const fetchP2PCompanies = async () => (await partnerApi.getP2PCompanies()).data;

export const requestCharterRedirect = async (companyId: P2PCompany['companyId']) =>
  toVisit((await partnerApi.visitP2PCompany({ companyId })).data);

export const checkExternalRedirect = async (type: ExternalTransferType) =>
  (await partnerApi.checkTransferPartner(type)).data;
