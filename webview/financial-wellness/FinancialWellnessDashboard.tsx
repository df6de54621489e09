/*
 * Frames the whole area: providers for accounts and goals outside, then the texts, then the
 * routes. `WellnessTexts` renders the routes only when the texts are loaded, so the main page
 * can't send its own requests before that. To save this wait, an effect here starts them as soon
 * as the area opens on the main page. Permissions decide on the routes, the goals provider and the
 * early requests.
 */
import { Fragment, useEffect, useEffectEvent } from 'react';
import { Redirect, Route, Switch, useRouteMatch } from '@/core/router';
import { hasPermission } from '@/core/settings';
import { FinancialWellnessAccountsProvider } from './accounts/FinancialWellnessAccounts';
import { listBudgets } from './budget/budgetRequests';
import { FinancialWellnessMain } from './FinancialWellnessMain';
import { GoalProgressPage } from './goals/GoalProgressPage';
import { GoalsListPage } from './goals/GoalsListPage';
import { GoalsProvider } from './goals/GoalsProvider';
import { goalsBasePath } from './goalsBasePath';
import { hasMainPage } from './hasMainPage';
import { loadAnalysis, loadCashFlow, loadNetWorth } from './insights/insightRequests';
import { thisMonth } from './period/viewedPeriod';
import { readWellnessPreferences } from './readWellnessPreferences';
import { WellnessTexts } from './WellnessTexts';

const hasGoals = () => hasPermission('financial.wellness.goals.read');
const hasInsights = () => hasPermission('financial.wellness.insights.read');

/** Asks for what the main page shows first, which doesn't depend on its texts. */
function startMainPage(): () => void {
  // `ahead` takes the same period here that the requests are begun for, this month. Each call
  // returns a function to give the request up, and these are collected for the cleanup.
  const { periodStartDate, periodEndDate } = thisMonth();
  const begun = [readWellnessPreferences.ahead(), listBudgets.ahead()];
  if (hasInsights()) begun.push(loadAnalysis.ahead(periodStartDate, periodEndDate), loadCashFlow.ahead(), loadNetWorth.ahead());
  return () => begun.forEach((giveUp) => giveUp());
}

/**
 * The order counts, as the first match wins: the single goal stands before the list, and the route
 * without a path comes last and takes the rest. Without a main page that rest goes to the goals.
 */
const DashboardRoutes = () => (
  <Switch>
    {hasGoals() && <Route path={`${goalsBasePath}/:id`} component={GoalProgressPage} />}
    {hasGoals() && <Route path={goalsBasePath} component={GoalsListPage} />}
    {hasMainPage() ? <Route component={FinancialWellnessMain} /> : <Redirect to={goalsBasePath} />}
  </Switch>
);

/** Goals, budget and insights. They share the goals and the accounts that count, as long as the customer is here. */
export default function FinancialWellnessDashboard() {
  const isMainPage = useRouteMatch(goalsBasePath) === null && hasMainPage();
  // Reads `isMainPage` without making it a dependency. The effect below thus decides once, on
  // mounting: who enters by a goal and goes to the main page later starts nothing here.
  const start = useEffectEvent(() => (isMainPage ? startMainPage() : undefined));
  useEffect(() => start(), []);
  // A `Fragment` takes the provider's place for customers without the permission, so nothing of
  // the provider runs for them.
  const SharedGoals = hasGoals() ? GoalsProvider : Fragment;
  return (
    <FinancialWellnessAccountsProvider>
      <SharedGoals>
        <WellnessTexts>
          <DashboardRoutes />
        </WellnessTexts>
      </SharedGoals>
    </FinancialWellnessAccountsProvider>
  );
}
