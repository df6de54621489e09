/*
 * Keeps goals in the list from goalsOf, which the handlers change in place, and answers with
 * describeGoal’s view of a goal, not the stored record. What comes in passes through readGoal,
 * which stores only the id and percentage of each account. The path /v3/goals/accounts also fits
 * the pattern with :id and is listed before it.
 */
import { defineArea, refuse, Reply, type Handler, type SandboxRequest } from '../area';
import { accountsForGoals, describeGoal, goalsOf, type BankGoal } from '../data/goals';

const withGoal =
  (answer: (goal: BankGoal, request: SandboxRequest) => unknown): Handler =>
  (request) => {
    const goal = goalsOf(request.world).find(({ id }) => String(id) === request.params.id);
    return goal ? answer(goal, request) : refuse(404, 'There is no such goal.');
  };

/** What is kept of a goal that the application sends. */
const readGoal = ({ accounts = [], ...values }: any): Omit<BankGoal, 'id'> => ({
  ...values,
  accounts: accounts.map(({ id, percentage }: BankGoal['accounts'][number]) => ({ id, percentage })),
});

export default defineArea({
  routes: {
    'GET /v3/goals': ({ world }) => goalsOf(world).map((goal) => describeGoal(world, goal)),
    'POST /v3/goals': ({ world, body }) => {
      const goals = goalsOf(world);
      if (!body?.name || !body.accounts?.length) return refuse(400, 'A goal needs a name and an account.');
      // The 0 gives the first goal of an empty list the id 1; with ids 1 and 4 the next is 5.
      const goal = { ...readGoal(body), id: Math.max(0, ...goals.map(({ id }) => id)) + 1 };
      goals.push(goal);
      return describeGoal(world, goal);
    },
    'GET /v3/goals/accounts': ({ world }) => accountsForGoals(world),
    'GET /v3/goals/:id': withGoal((goal, { world }) => describeGoal(world, goal)),
    'PUT /v3/goals/:id': withGoal((goal, { world, body }) =>
      describeGoal(world, Object.assign(goal, readGoal(body), { id: goal.id })),
    ),
    'DELETE /v3/goals/:id': withGoal((goal, { world }) => {
      goalsOf(world).splice(goalsOf(world).indexOf(goal), 1);
      return new Reply(204);
    }),
  },
});
