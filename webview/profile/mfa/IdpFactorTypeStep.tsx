/*
 * Lets the customer choose the type of factor to set up, from the challenge's items of type OTP,
 * with the enrollment disclosure below the choices.
 */
import { DisclosureService, DisclosureView } from '@/consent/public';
import { Text } from '@/ui-kit/text/Text';
import { IdpChoiceForm } from './IdpChoiceForm';
import { useIdpChallenge, type IdpEnrollStep } from './idpWizard';
import { mfaEnrollL10n } from './mfaL10n';

const { factorType: texts } = mfaEnrollL10n;

/**
 * Looks names up in lower case, so 'SMS' is sought as 'sms'. For a name that the texts lack, the
 * result is undefined: the choice then shows the raw value and no description.
 */
const factorOf = (value = '') => texts.factors.byName[value.toLowerCase() as keyof typeof texts.factors.byName];

export function IdpFactorTypeStep(_props: { id: IdpEnrollStep }) {
  const { challenge } = useIdpChallenge();
  return (
    <IdpChoiceForm
      name="factorItemId"
      label={texts.factors.label()}
      texts={texts}
      choices={challenge.items.filter(({ type }) => type === 'OTP')}
      toLabel={({ value }) => (
        <>
          {factorOf(value)?.label() ?? value}
          <Text display="block" size="sm">
            {factorOf(value)?.description()}
          </Text>
        </>
      )}
    >
      <DisclosureView service={DisclosureService.MfaEnroll} />
    </IdpChoiceForm>
  );
}
