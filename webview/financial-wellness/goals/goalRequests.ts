import { GoalsApi, type Goal } from '@/api/goals';
import type { Account } from '@/api/accounts';
import { createApiClient } from '@/core/rest';

const goalsApi = createApiClient(GoalsApi);

export type NewGoal = Omit<Goal, 'id'>;

/** One without a name would keep the others from being sorted. */
export const getGoals = async (): Promise<Goal[]> =>
  (await goalsApi.getGoals()).data.map((goal) => ({ ...goal, name: goal.name ?? '' }));
export const getGoal = async (id: number): Promise<Goal> => (await goalsApi.getGoal(id)).data;
export const getAccountsForGoals = async (): Promise<Account[]> => (await goalsApi.getAccountsForGoals()).data;
export const createGoal = async (goal: NewGoal): Promise<Goal> => (await goalsApi.createGoal(goal)).data;
export const updateGoal = async (goal: Goal): Promise<Goal> => (await goalsApi.updateGoal(goal.id, goal)).data;

/** A goal that is gone already, as after an answer that got lost, is what the customer wanted. */
export async function deleteGoal(id: number): Promise<void> {
  try {
    await goalsApi.deleteGoal(id);
  } catch (failure) {
    if ((failure as { response?: { status?: number } }).response?.status !== 404) throw failure;
  }
}
