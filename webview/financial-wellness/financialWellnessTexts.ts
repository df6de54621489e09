/*
 * Turns a table of English default texts into descriptors for the localisation layer, and offers
 * `wellnessText` to read one as a plain string. Each key of the table serves three ends: it is a
 * member of `TextName`, the key in `financialWellnessTexts` and the last part of the text's name.
 * So `accountPreferencesTitle` becomes a descriptor with the name
 * `financial-wellness.accountPreferencesTitle`, the value 'Included accounts' and the area's
 * bundle. The descriptors are built once at load, but a text is rendered at each call of
 * `wellnessText`, which is why callers ask for it while rendering.
 */
import { L10nBundle, type L10nText } from '@/core/l10n';
import { renderL10nText } from '@/ui-kit/text/renderL10nText';

/** Shown until the bank has written its own. */
const defaultTexts = {
  accountPreferencesTitle: 'Included accounts',
  accountPreferencesDescription: 'Choose what counts in your goals, your budget and your insights.',
  accountPreferencesInclude: 'Include',
  accountPreferencesViewAll: 'All accounts',
  accountPreferencesEnabled: 'This account is included from now on.',
  accountPreferencesDisabled: 'This account is no longer included.',

  budgetStartPeriodLabel: 'From',
  budgetEndPeriodLabel: 'To',
  budgetStartPeriodErrorLabel: 'Choose a month from {{min}} to {{max}}.',
  budgetEndPeriodErrorLabel: 'Choose a month from {{min}} to {{max}}, and not before the first one.',

  createBudgetTitle: 'Plan your month',
  createBudgetDescription: 'See what you expect to spend, what you’ve spent and what is left.',
  createBudgetButton: 'Create my budget',
  budgetViewOnly: 'There is no budget yet. You can look at one here, but not create it.',
  budgetOverviewToRead: 'Each category is planned with the average of three months.',
  budgetExpensesToRead: 'Open a group to see the amounts of its categories.',
  budgetGetStartedText: 'Know what is left before the month is over.',
  budgetGetStartedButton: 'Start a budget',

  budgetOverviewTitle: 'Your budget',
  budgetChartLabel: 'Budget',
  actualChartLabel: 'Spent',
  budgetChartSubLabel: 'left',
  deleteBudgetButton: 'Delete budget',
  budgetDeleteTitle: 'Delete your budget?',
  budgetDeleteText: 'All the amounts you planned will be lost. Your transactions stay as they are.',
  budgetDeleteConfirm: 'Delete',
  budgetDeleteCancel: 'Keep it',
  budgetDeleteSuccess: 'Your budget was deleted.',
  resetBudgetButton: 'Start over',
  budgetResetTitle: 'Start over?',
  budgetResetText: 'Every category gets the average of your last three months. The amounts you planned will be lost.',
  budgetResetConfirm: 'Start over',
  budgetResetCancel: 'Keep my amounts',
  budgetResetSuccess: 'Your new budget is ready.',
  downloadBudgetButton: 'Export budget',
  budgetCategoriesTitle: 'Categories',
  budgetCategoriesShowUnused: 'Show unused categories',
  budgetCategoriesShowUnusedOn: 'Unused categories are shown.',
  budgetCategoriesShowUnusedOff: 'Unused categories are hidden.',
  budgetCategoriesShowUnusedFailed: 'Your choice wasn’t saved. Please try again.',
  budgetCategoryAmountUpdateSuccess: '{{category}}: {{value}} a month.',
  budgetAmountNotSaved: 'This amount isn’t saved yet.',
  budgetIncomeCategoryTitle: 'Income',
  budgetIncomeCategoryExpectedTitle: 'Expected',
  budgetIncomeCategoryActualTitle: 'Received',
  budgetCategoryIncomeChartDescription: 'Income received',
  budgetCategoryIncomeChartActualLabel: 'Received',
  budgetCategoryIncomeChartRemainingLabel: 'Still to come',
  budgetCategoryIncomeAmountErrorLabel: 'Enter an amount of zero or more.',
  budgetExpenseCategoryTitle: 'Expenses',
  budgetExpenseCategoryExpectedTitle: 'Budget',
  budgetExpenseCategoryActualTitle: 'Spent',
  budgetCategoryExpenseChartDescription: 'Budget spent',
  budgetCategoryExpenseChartActualLabel: 'Spent',
  budgetCategoryExpenseChartRemainingLabel: 'Left',
  budgetCategoryExpenseAmountErrorLabel: 'Enter an amount of zero or more.',

  noCategory: 'Without a category',
  spendingAnalysisSummaryTitle: 'Spending and income',
  spendingAnalysisSpendingChartCenter: 'Spent',
  spendingAnalysisEarnedChartCenter: 'Earned',
  spendingAnalysisSpendingChartLabel: 'Total spent',
  spendingAnalysisEarnedChartLabel: 'Total earned',
  spendingAnalysisSpendingDescription: 'What you spent, by category',
  spendingAnalysisEarnedDescription: 'What you earned, by category',
  netWorthSummaryAssetsChartCenter: 'Owned',
  netWorthSummaryLiabilitiesChartCenter: 'Owed',

  mxMoneyMapTitle: 'Money map',
  mxPulseTitle: 'Pulse',
  mxWidgetError: 'We can’t show this page right now. Please try again later.',

  /** Where a change shows, for who is sent there to look. */
  accountsPlace: 'your included accounts',
  goalsPlace: 'your goals',
  budgetPlace: 'your budget',
  goalsFailed: 'We couldn’t load your goals.',
  goalFailed: 'We couldn’t load this goal.',
  goalNotFound: 'We can’t find this goal.',
  goalAccountsFailed: 'We couldn’t load your accounts, and a goal needs one.',
  goalAccountsNone: 'A goal needs an account. Include one under “Included accounts”.',
  accountsFailed: 'We couldn’t load your accounts.',
  budgetFailed: 'We couldn’t load your budget.',
  insightsFailed: 'We couldn’t load these figures.',
};

/**
 * A new entry in the table is enough to add a text, and a misspelt name fails to compile. Renaming
 * a key also renames the text for the localisation layer, so wording stored under the old name no
 * longer applies. `Object.fromEntries` loses the exact keys; the cast to `Record<TextName,
 * L10nText>` restores them and holds because every entry comes from this same table. Placeholders
 * are not checked by the types: whoever asks for `budgetStartPeriodErrorLabel` must pass `min` and
 * `max`, and `budgetCategoryAmountUpdateSuccess` needs `category` and `value`.
 */
type TextName = keyof typeof defaultTexts;

/** Texts of the area that have a default, unlike those of `financialWellnessL10n`. */
export const financialWellnessTexts = Object.fromEntries(
  Object.entries(defaultTexts).map(([name, value]): [string, L10nText] => [
    name,
    { name: `financial-wellness.${name}`, value, bundle: L10nBundle.FinancialWellness },
  ]),
) as Record<TextName, L10nText>;

/** One of them as it reads now; none of them holds markup. */
export const wellnessText = (name: TextName, params?: Record<string, unknown>): string =>
  renderL10nText(financialWellnessTexts[name], params) as string;
