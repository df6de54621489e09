/*
 * Turns the items of a challenge into radio options for the steps that offer a choice. The items
 * are filtered by type, and the challenge type then picks the function that writes their labels.
 * Option values are item ids as strings, which a step has to match against the ids again after the
 * choice.
 */
import type { ReactNode } from 'react';
import { destinationTypes, filterChallengeItems } from '@/api/challenge-answers';
import type { AuthChallenge, ChallengeItem } from '@/api/challenge-records';
import { AuthChallengeItemType, AuthChallengeType } from '@/api/challenge-values';
import { translate } from '@/core/l10n';
import type { RadioItem } from '@/ui-kit/forms/RadioGroup';
import { Text } from '@/ui-kit/text/Text';

type Label = (item: ChallengeItem) => ReactNode;

/**
 * The fallback for challenge types without an entry in `labels`.
 */
const ownValue: Label = ({ value = '' }) => value;

const codeKinds = ['email', 'sms', 'voice'];

/** The kind of code by name, with a word on what it needs. */
const codeKindLabel: Label = ({ value = '' }) =>
  codeKinds.includes(value) ? (
    <>
      {translate(`credentials.mfa-factor.${value}`)}
      <Text tag="p" size="sm" className="my-1">
        {translate(`credentials.mfa-factor.${value}.help.text`)}
      </Text>
    </>
  ) : (
    value
  );

/**
 * Only an item with a positive id and a value is shown by its value. An id of 0, a negative or
 * missing id, or an empty value gives the text for a new destination.
 */
const newDestinationLabel =
  (kind: string): Label =>
  ({ id, value }) =>
    id && id > 0 && value ? value : translate(`credentials.mfa-${kind}.new`);

const destinationKinds: Partial<Record<string, string>> = {
  [AuthChallengeItemType.Email]: 'email',
  [AuthChallengeItemType.Sms]: 'sms',
  [AuthChallengeItemType.Voice]: 'voice',
};

const destinationLabel: Label = ({ type, value = '' }) => {
  const kind = destinationKinds[type];
  return kind && value ? `${value} ${translate(`login.out-of-band.select.${kind}.label`)}` : value;
};

const labels: Partial<Record<string, Label>> = {
  [AuthChallengeType.MfaEnroll]: codeKindLabel,
  [AuthChallengeType.MfaEnrollEmail]: newDestinationLabel('email'),
  [AuthChallengeType.MfaEnrollSms]: newDestinationLabel('sms'),
  [AuthChallengeType.MfaEnrollVoice]: newDestinationLabel('voice'),
  [AuthChallengeType.SelectMfa]: destinationLabel,
};

/** One radio button for each item of these types, known by the item's id. */
export function buildChallengeOptions(
  challenge: AuthChallenge,
  types: AuthChallengeItemType | readonly AuthChallengeItemType[] = destinationTypes,
): RadioItem[] {
  const label = labels[challenge.type] ?? ownValue;
  // `flat` lets callers pass one type or a list. An item without `field` counts as enabled.
  return filterChallengeItems(challenge, [types].flat()).map((item) => ({
    id: `${challenge.type.toLowerCase()}_radio_${item.id}`,
    value: String(item.id),
    label: label(item),
    disabled: item.field?.disabled ?? false,
    noGutters: true,
    className: 'py-2',
  }));
}

/**
 * Gives an empty string for an empty list or when every option is disabled, so no radio button
 * starts out chosen.
 */
export const firstEnabledOptionValue = (options: readonly RadioItem[] = []): string =>
  options.find(({ disabled }) => !disabled)?.value ?? '';
