/*
 * Serves the budgets of a world: creating, deleting, exporting, and reading or changing their
 * periods. Routes with an id go through `withBudget`, which finds the stored budget or answers
 * 404. Figures aren't kept in the answers but described anew from the budget for the month or
 * range asked for.
 */
import { defineArea, refuse, Reply, type Handler, type SandboxRequest } from '../area';
import { budgetFiles, budgetsOf, createBudget, describePeriod, listPeriods, setAmount } from '../data/budgets';
import { monthOf } from '../data/wellness';

type BankBudget = ReturnType<typeof budgetsOf>['list'][number];

const withBudget =
  (answer: (budget: BankBudget, request: SandboxRequest) => unknown): Handler =>
  (request) => {
    // The handler gets the stored object itself, not a copy. Deleting relies on this, since
    // `indexOf` finds an object by identity.
    const budget = budgetsOf(request.world).list.find(({ id }) => String(id) === request.params.id);
    return budget ? answer(budget, request) : refuse(404, 'There is no such budget.');
  };

export default defineArea({
  routes: {
    'GET /v3/budgets': ({ world }) => budgetsOf(world).list.map(({ id }) => ({ id })),
    'POST /v3/budgets': ({ world, body }) => {
      // One kind of budget can be made: monthly, based on the last three months. Anything else, or
      // no body, is refused.
      if (body?.type !== 'MONTHLY' || body.basis !== 'LAST_THREE_MONTHS') return refuse(400, 'What should the budget be?');
      return { id: createBudget(world).id };
    },
    'GET /v3/budgets/export': ({ world, query }) => {
      const file = budgetFiles[query.get('fileType') ?? ''];
      // The address of the export names no budget, so the first in the list is written. With an
      // unknown file type, no budget or a missing date there is nothing to write.
      const budget = budgetsOf(world).list[0];
      const [from, to] = [query.get('fromDate'), query.get('toDate')];
      if (!file || !budget || !from || !to) return refuse(400, 'This budget can’t be exported.');
      return new Reply(200, file.write(listPeriods(world, budget, from, to)), {
        'content-type': file.type,
        'content-disposition': `attachment; filename="budget.${query.get('fileType')!.toLowerCase()}"`,
      });
    },
    'DELETE /v3/budgets/:id': withBudget((budget, { world }) => {
      const { list } = budgetsOf(world);
      list.splice(list.indexOf(budget), 1);
      return new Reply(204);
    }),
    'GET /v3/budgets/:id/periods/current': withBudget((budget, { world }) => describePeriod(world, budget, monthOf(world))),
    'PUT /v3/budgets/:id/periods/current/categories/:line': withBudget((budget, { world, params, body }) => {
      const amount = Number(body?.budgetAmount);
      // Written as a negation so that `NaN` is refused too: "abc" or a missing amount becomes
      // `NaN`, for which `amount < 0` would be false. Zero is allowed.
      if (!(amount >= 0)) return refuse(400, 'Enter an amount.');
      const categoryId = setAmount(budget, params.line!, amount);
      // Described after the amount is set, so the line in the answer already counts it in.
      const { budgetCategories } = describePeriod(world, budget, monthOf(world));
      return budgetCategories.find(({ category }) => category.id === categoryId) ?? refuse(404, 'There is no such line.');
    }),
    'GET /v3/budgets/:id/periods/:from::to': withBudget((budget, { world, params }) =>
      listPeriods(world, budget, params.from!, params.to!),
    ),
  },
});
