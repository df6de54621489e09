import type { AuthChallenge, ChallengeItem } from './challenge-records';
import { AuthChallengeItemType, AuthChallengeType, ChallengeAction, ChallengeHint } from './challenge-values';

export const destinationTypes: readonly AuthChallengeItemType[] = [
  AuthChallengeItemType.Email,
  AuthChallengeItemType.Sms,
  AuthChallengeItemType.Voice,
];

/** Enrolments that the user may skip when the challenge offers it. */
export const abortableEnrollTypes: readonly AuthChallenge['type'][] = [
  AuthChallengeType.MfaEnroll,
  AuthChallengeType.MfaEnrollEmail,
  AuthChallengeType.MfaEnrollSms,
  AuthChallengeType.MfaEnrollVoice,
  AuthChallengeType.MfaEnrollCode,
];

/** Steps whose cancelling is confirmed first when the challenge hints at it. */
export const cancelConfirmTypes: readonly AuthChallenge['type'][] = [
  AuthChallengeType.SelectMfa,
  AuthChallengeType.Mfa,
  AuthChallengeType.SecretQuestion,
  AuthChallengeType.PasswordChangeRequired,
];

export const filterChallengeItems = (
  challenge: AuthChallenge,
  types: readonly AuthChallengeItemType[] = [],
): ChallengeItem[] => (challenge.items ?? []).filter(({ type }) => types.includes(type));

export const findChallengeItem = (challenge: AuthChallenge, type: AuthChallengeItemType): ChallengeItem | undefined =>
  filterChallengeItems(challenge, [type])[0];

export const findDestinationItem = (
  challenge: AuthChallenge,
  types: readonly AuthChallengeItemType[] = destinationTypes,
): ChallengeItem | undefined => filterChallengeItems(challenge, types)[0];

/** Items that are sent back leave out how they were to be shown. */
export function withoutField({ field: _field, ...item }: ChallengeItem): ChallengeItem {
  return item;
}

export function toAnswerItem(item: ChallengeItem, response: string | undefined): ChallengeItem {
  const { value: _value, ...rest } = withoutField(item);
  return { ...rest, response };
}

export const buildItemAnswer = (
  challenge: AuthChallenge,
  item: ChallengeItem | undefined,
  response: string | undefined,
): AuthChallenge => ({ ...challenge, items: item ? [toAnswerItem(item, response)] : [] });

/** The server wants to see again where the code went, so the destination keeps its value. */
export function buildCodeAnswer(
  code: string,
  challenge: AuthChallenge,
  destination: ChallengeItem | undefined,
): AuthChallenge {
  const tokenItem = findChallengeItem(challenge, AuthChallengeItemType.Token);
  if (!tokenItem) return { ...challenge, items: [] };
  // Messages often show the code in groups.
  const answered = { ...withoutField(tokenItem), response: code.replace(/\s/g, '') };
  return { ...challenge, items: destination ? [withoutField(destination), answered] : [answered] };
}

/** Without items when the challenge doesn't offer the action: such an answer is not to be sent. */
export function buildActionAnswer(challenge: AuthChallenge, action: ChallengeAction): AuthChallenge {
  const actionItem = filterChallengeItems(challenge, [AuthChallengeItemType.Action]).find(
    ({ value }) => value === action,
  );
  if (!actionItem) return { ...challenge, items: [] };
  const answered = toAnswerItem(actionItem, action);
  if (action !== ChallengeAction.Resend) return { ...challenge, items: [answered] };
  const echoed = [findDestinationItem(challenge), findChallengeItem(challenge, AuthChallengeItemType.Token)];
  return { ...challenge, items: [...echoed.filter((item) => item !== undefined).map(withoutField), answered] };
}

const hasItem = (challenge: AuthChallenge, type: AuthChallengeItemType, word: string) =>
  filterChallengeItems(challenge, [type]).some(({ value }) => value === word);

export const hasAbortAction = (challenge: AuthChallenge): boolean =>
  abortableEnrollTypes.includes(challenge.type) &&
  hasItem(challenge, AuthChallengeItemType.Action, ChallengeAction.Abort);

export const hasCancelConfirmHint = (challenge: AuthChallenge): boolean =>
  cancelConfirmTypes.includes(challenge.type) &&
  hasItem(challenge, AuthChallengeItemType.Hint, ChallengeHint.CancelConfirm);
