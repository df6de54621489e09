import { PartnerSitesApi, type AppointmentSchedulingOption, type ExternalRedirectAnswer } from '@/api/external-redirect';
import { createApiClient } from '@/core/rest';
import { readOncePerProfile } from '@/core/session';

const partnerSitesApi = createApiClient(PartnerSitesApi);

/** Asked for once; a failure is not kept. */
export const getAppointmentSchedulingOptions = readOncePerProfile<AppointmentSchedulingOption[]>(
  async () => (await partnerSitesApi.getAppointmentOptions()).data,
);

/** `redirect.url` of the answer is the address of the company's calendar. */
export const getAppointmentRedirect = async (
  companyId: AppointmentSchedulingOption['companyId'],
): Promise<ExternalRedirectAnswer> => (await partnerSitesApi.visitAppointmentCalendar(companyId)).data;
