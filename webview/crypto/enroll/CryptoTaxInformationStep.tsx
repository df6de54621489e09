/*
 * Takes the tax form's values through to an account. Submitting needs the sign-up answers that the
 * wizard already holds and freshly read disclosure links; enroll gets both along with the
 * converted tax values. Its account number goes back into the wizard, which ends the step. Both
 * error paths read the links again, so the next press works with the current ones.
 */
import { writeFailureMessage } from '@/core/rest';
import { useWizard } from '@/ui-kit/flows/useWizard';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { isUnread, useCryptoLinks } from '../cryptoLinks';
import { cryptoText } from '../cryptoText';
import { CryptoTaxInformationForm } from './CryptoTaxInformationForm';
import { enroll, type EnrollData } from './enrollment';
import { toTaxInformation, type TaxFormValues } from './taxForm';

interface CryptoTaxInformationStepProps {
  id: string;
  onCancel?: (hasChanged: boolean) => void;
}

/** The last step: accepts the terms and joins. */
export function CryptoTaxInformationStep({ onCancel }: CryptoTaxInformationStepProps) {
  const { data, done } = useWizard<EnrollData>();
  const links = useCryptoLinks();
  const { cryptoDisclosureLinks, reloadCryptoLinks } = links;
  const isShown = useIsShown();
  const submit = async (values: TaxFormValues) => {
    // Without the answers of the step before there is nothing to enroll with, so the press does
    // nothing.
    const signUpData = data?.signUpData;
    if (!signUpData) return;
    // enroll accepts only what is in the links it is handed, so it must not run on links that are
    // missing or unread. The customer gets a message, the links are read again, and another press
    // is needed.
    if (!cryptoDisclosureLinks || isUnread(links)) {
      notifyError({ message: cryptoText('drawerEnrollLinksFailed') });
      await reloadCryptoLinks?.();
      return;
    }
    try {
      const userAccountId = await enroll(signUpData, toTaxInformation(values), cryptoDisclosureLinks);
      // Whoever has gone elsewhere hears of it there.
      if (isShown()) done({ signUpData, userAccountId });
      else notifySuccess({ message: cryptoText('drawerEnrollSuccessModalText') });
    } catch (failure) {
      notifyError({ message: writeFailureMessage(failure, cryptoText('drawerEnrollPlace')) });
      // What was accepted by this try must not be accepted again by the next.
      await reloadCryptoLinks?.();
    }
  };
  return (
    <CryptoTaxInformationForm
      isGuarded={!data?.userAccountId}
      onCancel={onCancel}
      onSubmit={submit}
      cancelText={cryptoText('drawerEnrollTaxInfoCancelButton')}
      confirmText={cryptoText('drawerEnrollTaxInfoSubmitButton')}
    />
  );
}
