import { DisclosuresApi, DisclosureUsageType, type DisclosureAnswer } from '@/api/disclosures';
import { loadSanitizer } from '@/core/l10n/sanitize';
import { createApiClient, followLink } from '@/core/rest';
import { DisclosureService } from './DisclosureService';

const api = createApiClient(DisclosuresApi);

/** Milliseconds. */
const PATIENCE = 5000;

export interface Disclosure extends Pick<DisclosureAnswer, 'content' | 'format' | 'usageType'> {
  /** Present only while the customer's acceptance is due. */
  accept?: () => Promise<unknown>;
}

function toDisclosure(answer: DisclosureAnswer, acceptable: readonly unknown[]): Disclosure {
  const { content, format, usageType, links } = answer;
  const link = links?.disclosureAcceptance;
  const disclosure: Disclosure = { content, format, usageType };
  if (link && acceptable.includes(usageType)) disclosure.accept = () => followLink(link);
  return disclosure;
}

/** Reads disclosures and keeps them; those that `isAskedAgain` names only while no acceptance is due. */
function createDisclosureSource(
  acceptable: readonly DisclosureUsageType[],
  isAskedAgain: (service: DisclosureService) => boolean,
) {
  let known = new Map<DisclosureService, Disclosure>();
  return {
    async fetch(service: DisclosureService): Promise<Disclosure> {
      // An answer that arrives after `forget` belongs to the former profile.
      const records = known;
      const record = records.get(service);
      if (record && !(record.accept && isAskedAgain(service))) return record;
      // What draws the text comes along: it has its height at once. After a while it is shown without.
      const patience = new Promise((resolve) => setTimeout(resolve, PATIENCE));
      const [{ data }] = await Promise.all([api.getDisclosure(service), Promise.race([loadSanitizer().catch(() => {}), patience])]);
      const disclosure = toDisclosure(data, acceptable);
      records.set(service, disclosure);
      return disclosure;
    },
    forget() {
      known = new Map();
    },
  };
}

/** Whether their acceptance is still due, the server decides anew at each use. */
const alwaysCurrent: DisclosureService[] = [
  DisclosureService.RecipientA2A,
  DisclosureService.BiometricAuthentication,
  DisclosureService.BillPay,
  DisclosureService.Expedited,
];

const standard = createDisclosureSource([DisclosureUsageType.Required], (service) => alwaysCurrent.includes(service));
const controlled = createDisclosureSource([DisclosureUsageType.Required, DisclosureUsageType.Dismissible], () => true);

export const fetchDisclosure = standard.fetch;

/** For blocks that also let the customer acknowledge a text of their own accord. */
export const fetchControlledDisclosure = controlled.fetch;

/** Another profile has terms, and acceptances, of its own. */
export function forgetDisclosures(): void {
  standard.forget();
  controlled.forget();
}
