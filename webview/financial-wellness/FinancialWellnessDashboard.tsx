import { Redirect, Route, Switch } from '@/core/router';
import { hasPermission } from '@/core/settings';
import { FinancialWellnessAccountsProvider } from './accounts/FinancialWellnessAccounts';
import { FinancialWellnessMain } from './FinancialWellnessMain';
import { GoalProgressPage } from './goals/GoalProgressPage';
import { GoalsListPage } from './goals/GoalsListPage';
import { GoalsProvider } from './goals/GoalsProvider';
import { goalsBasePath } from './goalsBasePath';
import { WellnessTexts } from './WellnessTexts';

function DashboardRoutes() {
  if (!hasPermission('financial.wellness.goals.read')) return <FinancialWellnessMain />;
  const hasOtherPages =
    hasPermission('financial.wellness.insights.read') || hasPermission('financial.wellness.budget.read');
  return (
    <GoalsProvider>
      <Switch>
        <Route path={`${goalsBasePath}/:id`} component={GoalProgressPage} />
        <Route path={goalsBasePath} component={GoalsListPage} />
        {hasOtherPages ? <Route component={FinancialWellnessMain} /> : <Redirect to={goalsBasePath} />}
      </Switch>
    </GoalsProvider>
  );
}

/** Goals, budget and insights. They share the goals and the accounts that count, as long as the customer is here. */
export default function FinancialWellnessDashboard() {
  return (
    <WellnessTexts>
      <FinancialWellnessAccountsProvider>
        <DashboardRoutes />
      </FinancialWellnessAccountsProvider>
    </WellnessTexts>
  );
}
