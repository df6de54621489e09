import { DisclosureUsageType } from '@/api/disclosures';
import { EndpointType } from '@/api/money-movement-values';
import { DisclosureService, fetchDisclosure, LegalTerms, useLegalTerms, type LegalTermsState } from '@/consent/public';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { notifyError } from '@/ui-kit/notifications';
import { AchSecCode } from '../../model/enumerations';
import { getAchSecCode, isBusinessProfile } from '../../model/recipient';
import { recipientFieldTexts } from '../../texts/recipientFieldTexts';

const services: Record<AchSecCode, DisclosureService> = {
  [AchSecCode.A2A]: DisclosureService.RecipientA2A,
  [AchSecCode.PPD]: DisclosureService.RecipientPPD,
  [AchSecCode.CCD]: DisclosureService.RecipientCCD,
  [AchSecCode.WEB]: DisclosureService.RecipientWEB,
  [AchSecCode.CIE]: DisclosureService.RecipientCIE,
};

export interface Agreement {
  /** Absent when the bank asks for none. */
  terms?: LegalTermsState;
  /** Its terms stand there, or there are none: before, a press on the save button would do nothing. */
  isReadable: boolean;
  /** Whether the recipient may be saved; what keeps it from that is told already. */
  accept: () => Promise<boolean>;
}

/** The agreement to which the bank binds recipients that it reaches by ACH. */
export function useExternalAccountAgreement(type: EndpointType): Agreement {
  const [ach] = useAsync(() => fetchDisclosure(DisclosureService.Ach));
  const terms = useLegalTerms([services[getAchSecCode(type, isBusinessProfile())]]);
  // Whoever could not learn that there is none to accept has to read it.
  const showAgreement = ach?.usageType !== DisclosureUsageType.Disabled;
  if (!showAgreement) return { isReadable: true, accept: async () => true };
  return {
    terms,
    isReadable: terms.isReadable,
    async accept() {
      try {
        return await terms.acceptFirst();
      } catch (error) {
        notifyError({ message: error });
        return false;
      }
    },
  };
}

export const ExternalAccountAgreement = ({ terms }: Pick<Agreement, 'terms'>) =>
  terms ? (
    <div className="external-account-agreement mb-4">
      <LegalTerms terms={terms} showDisclosureText={recipientFieldTexts.viewAgreement} />
    </div>
  ) : null;
