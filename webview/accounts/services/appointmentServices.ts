import { PartnerSitesApi, type AppointmentSchedulingOption, type ExternalRedirectAnswer } from '@/api/external-redirect';
import { createApiClient } from '@/core/rest';

const partnerSitesApi = createApiClient(PartnerSitesApi);

let knownOptions: AppointmentSchedulingOption[] | undefined;

/** Asks the bank once in the life of the page; a failure is not kept. */
export async function getAppointmentSchedulingOptions(): Promise<AppointmentSchedulingOption[]> {
  return (knownOptions ??= (await partnerSitesApi.getAppointmentOptions()).data);
}

/** `redirect.url` of the answer is the address of the company's calendar. */
export const getAppointmentRedirect = async (
  companyId: AppointmentSchedulingOption['companyId'],
): Promise<ExternalRedirectAnswer> => (await partnerSitesApi.visitAppointmentCalendar(companyId)).data;
