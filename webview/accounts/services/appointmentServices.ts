import type { ExternalRedirectAnswer } from '@/api/external-redirect';
import { httpClient } from '@/core/rest';

/** A company of the bank that keeps a calendar of its own. */
export interface AppointmentSchedulingOption {
  companyId: number | string;
  name: string;
}

let knownOptions: AppointmentSchedulingOption[] | undefined;

/** Asks the bank once in the life of the page; a failure is not kept. */
export async function getAppointmentSchedulingOptions(): Promise<AppointmentSchedulingOption[]> {
  return (knownOptions ??= (
    await httpClient.get<AppointmentSchedulingOption[]>('/v4/external/schedule-appointment-options')
  ).data);
}

/** `redirect.url` of the answer is the address of the company's calendar. */
export const getAppointmentRedirect = async (
  companyId: AppointmentSchedulingOption['companyId'],
): Promise<ExternalRedirectAnswer> =>
  (await httpClient.get(`/v4/external/schedule-appointment/${encodeURIComponent(companyId)}`)).data;
