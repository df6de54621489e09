import type { Action } from 'redux';
import { dispatch, getState } from '@/core/global';
import { getMoneyMovementState } from './moneyMovementSlice';

const countSwitches = () => getMoneyMovementState(getState()).profileSwitches;

/**
 * Sends a change and tells the store what was answered. After a switch of profile the store
 * belongs to the next one: the answer is then left aside.
 */
export async function storeAnswer<Answer>(
  request: Promise<Answer>,
  toActions: (answer: Answer) => Action[],
): Promise<Answer> {
  const switches = countSwitches();
  const answer = await request;
  if (switches === countSwitches()) for (const action of toActions(answer)) dispatch(action);
  return answer;
}
