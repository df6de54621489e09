/*
 * Maps an enrolment challenge to the item type it expects and to the translated texts of its
 * screen. The challenge type picks a name, and that name forms the translation keys.
 */
import { AuthChallengeItemType, AuthChallengeType, type AuthChallenge } from '@/api/challenges';
import { translate } from '@/core/l10n';

const kinds: Partial<Record<AuthChallenge['type'], { name: string; itemType: AuthChallengeItemType }>> = {
  [AuthChallengeType.MfaEnrollEmail]: { name: 'email', itemType: AuthChallengeItemType.NewEmail },
  [AuthChallengeType.MfaEnrollSms]: { name: 'sms', itemType: AuthChallengeItemType.NewSms },
  [AuthChallengeType.MfaEnrollVoice]: { name: 'voice', itemType: AuthChallengeItemType.NewVoice },
};

/** The texts and items of the kind of destination that a challenge enrols. */
export function destinationKindOf({ type }: AuthChallenge) {
  // Types without an entry are treated as SMS, whose entry is in the table above, so the assertion
  // holds. A voice challenge has the name 'voice' and reads its heading from
  // `credentials.mfa-voice.heading`.
  const { name, itemType } = kinds[type] ?? kinds[AuthChallengeType.MfaEnrollSms]!;
  const text = (member: string) => translate(`credentials.mfa-${name}.${member}`);
  return {
    itemType,
    isEmail: itemType === AuthChallengeItemType.NewEmail,
    heading: text('heading'),
    description: text('description'),
    inputLabel: text('input-label'),
    inputPlaceholder: text('input-placeholder'),
    inputInfo: text('input-info'),
    inputHelp: text('input-help'),
    inputError: text('input-error'),
    next: text('btn.next'),
    cancel: text('btn.cancel'),
    error: text('error'),
  };
}

export type DestinationKind = ReturnType<typeof destinationKindOf>;
