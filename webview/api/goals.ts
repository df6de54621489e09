import type { Account } from './accounts';
import { answer, body, del, get, model, post, put, serviceClass, type ServerValue } from './frame';

export class GoalsApi extends serviceClass({
  createGoal: post('/v3/goals', body<Omit<Goal, 'id'>>(), answer<Goal>()),
  getGoals: get('/v3/goals', answer<Goal[]>()),
  getAccountsForGoals: get('/v3/goals/accounts', answer<Account[]>()),
  deleteGoal: del('/v3/goals/{goalId}'),
  getGoal: get('/v3/goals/{goalId}', answer<Goal>()),
  updateGoal: put('/v3/goals/{goalId}', body<Goal>(), answer<Goal>()),
}) {}

export const GoalType = {
  Retirement: 'RETIREMENT',
  /** A savings goal. */
  Other: 'OTHER',
} as const;
export type GoalType = ServerValue<typeof GoalType>;

/** An account that counts toward a goal. */
export const GoalAccount = model(class {
  id!: number;
  /** The share of the account's balance, 0 to 100. */
  percentage?: number;
  userAccount?: Account;
});
export type GoalAccount = InstanceType<typeof GoalAccount>;

/** Days are texts such as "2024-03-05". */
export interface Goal {
  id: number;
  type: GoalType;
  name: string;
  targetAmount: number;
  startAmount?: number;
  currentAmount?: number;
  /** A fraction: 0.25 for a quarter. */
  percentComplete?: number;
  startDate?: string;
  targetDate?: string;
  dateOfBirth?: string;
  retirementAge?: number;
  /** In percent. */
  rateOfReturn?: number;
  accounts: GoalAccount[];
}
