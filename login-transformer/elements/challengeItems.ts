import type { ChallengeItem } from '../challenge';
import type { TransformerContext } from '../context';
import type { NativeScreenItem } from '../screen';
import {
  getNewPasswordChallenge,
  getNewQuestionChallengeItem,
  getOOBChallengeItem,
  getPasswordChallenge,
  getSecretQuestionChallengeItem,
  getUsernameChallenge,
} from './inputs';
import { getRememberDeviceChallengeItem } from './switches';

/** Null for an item that is no element of the screen. */
export function getChallengeItem(
  item: ChallengeItem,
  context: TransformerContext,
): NativeScreenItem | NativeScreenItem[] | null {
  switch (item.type) {
    case 'USER_NAME':
      return getUsernameChallenge(context);
    case 'PASSWORD':
      return getPasswordChallenge(context);
    case 'NEW_PASSWORD':
      return getNewPasswordChallenge(context);
    case 'SECRET_QUESTION':
      return getSecretQuestionChallengeItem(item, context);
    case 'OOB':
      return getOOBChallengeItem(item, context);
    case 'REMEMBER_DEVICE':
      return getRememberDeviceChallengeItem(context);
    case 'NEW_QUESTION':
      return getNewQuestionChallengeItem(item, context);
    case 'DEVICE_TOKEN':
      return { type: 'DEVICE_TOKEN', data: { token: item.value } };
    case 'ACTION':
    case 'HINT':
      return null;
    default:
      throw new Error('error');
  }
}

type ScreenItems = (NativeScreenItem | null)[];

/** The null of an action stays in the list: the app counts on the places. */
export const getChallengeItems = (items: ChallengeItem[], context: TransformerContext): ScreenItems =>
  items
    .filter(({ type }) => type !== 'HINT')
    .reduce<ScreenItems>((all, item) => all.concat(getChallengeItem(item, context)), []);

/** What stands below a list of choices: the items that are no choice themselves. */
export const getItemsBesideChoices = (items: ChallengeItem[], context: TransformerContext): ScreenItems =>
  getChallengeItems(
    items.filter(({ field }) => !field),
    context,
  ).filter((item) => item);
