import { AuthChallengeType, type ChallengeItem } from '@/api/challenges';
import { isOtpDestination } from '@/consent/public';
import { IdpChoiceForm } from './IdpChoiceForm';
import { useIdpChallenge, type IdpEnrollStep } from './idpWizard';
import { mfaEnrollL10n } from './mfaL10n';

const { pickDestination: texts } = mfaEnrollL10n;

const kinds: Record<string, 'email' | 'voice' | undefined> = {
  [AuthChallengeType.MfaEnrollEmail]: 'email',
  [AuthChallengeType.MfaEnrollVoice]: 'voice',
};

/** A contact that the bank knows; the field for a new one has no value of its own, and no place here. */
const isKnownDestination = (item: ChallengeItem) =>
  Boolean(item.value) && (isOtpDestination(item) || item.type.startsWith('NEW_'));

export function IdpPickDestinationStep(_props: { id: IdpEnrollStep }) {
  const { challenge } = useIdpChallenge();
  return (
    <IdpChoiceForm
      name="destinationItemId"
      label={texts.fieldLabel()}
      texts={texts[kinds[challenge.type] ?? 'sms']}
      choices={challenge.items.filter(isKnownDestination)}
      toLabel={({ value }) => value}
    />
  );
}
