import type { AuthChallenge, ChallengeItem } from '../webview/api/challenge-records';
import { action, ask, error, hasAction, ITEM_FIELD, responseTo, type ChallengeType, type Road } from './challengeExchange';
import type { Customer } from './customers';

export const CODE = '123456';

const WRONG_CODE = 'That code isn’t right. Check the newest message from us and try again.';

const hidden = '•';

export const maskEmail = (address: string): string => address.replace(/^(.).*(?=@)/, `$1${hidden.repeat(4)}`);

export const maskPhone = (number: string): string => `(${hidden.repeat(3)}) ${hidden.repeat(3)}-${number.slice(-4)}`;

/** Where the bank can send this customer a code; the e-mail address is known but not confirmed yet. */
export function destinationsOf({ profiles }: Customer): ChallengeItem[] {
  const { emailAddresses = [], phoneNumbers = [] } = profiles[0] ?? {};
  const email = maskEmail(emailAddresses[0]?.value ?? '');
  const confirmed = phoneNumbers.findLast(({ verified }) => verified) ?? phoneNumbers[0];
  const phone = maskPhone(confirmed?.value ?? '');
  return [
    { id: 1, type: 'EMAIL', value: email, field: { ...ITEM_FIELD.choice, disabled: true } },
    { id: 2, type: 'SMS', value: phone, field: ITEM_FIELD.choice },
    { id: 3, type: 'VOICE', value: phone, field: ITEM_FIELD.choice },
  ];
}

interface CodeStep {
  type: ChallengeType;
  destination: ChallengeItem;
  /** Offered beside the code. */
  items?: ChallengeItem[];
}

/** Asks for the code until it is right or another action than "resend" is taken; returns the answered items. */
export function* askForCode({ type, destination, items = [] }: CodeStep): Road<ChallengeItem[]> {
  const { field: _field, ...sentTo } = destination;
  let message: AuthChallenge['message'];
  for (;;) {
    const answer: ChallengeItem[] = yield ask(
      type,
      [sentTo, { id: 10, type: 'TOKEN', field: ITEM_FIELD.input }, action('resend'), ...items],
      message,
    );
    if (hasAction(answer, 'resend')) {
      message = undefined;
      continue;
    }
    if (responseTo(answer, 'ACTION') || responseTo(answer, 'TOKEN') === CODE) return answer;
    message = error(WRONG_CODE);
  }
}
