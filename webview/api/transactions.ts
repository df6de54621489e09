/*
 * Declares the requests that list, create and change an account's transactions, manage the rules
 * that categorize and rename them, and fetch summaries such as cash flow and net worth. Exports
 * stand apart from the request class: they are functions that return a path instead of declaring a
 * call. The record types below describe the bodies and answers, and a listed transaction grows
 * into a `TransactionDetail` when it is requested by its id.
 */
import type { LinkRecord } from '@/core/rest';
import type { AccountKind } from './accounts';
import {
  answer,
  apiPath,
  body,
  del,
  get,
  model,
  post,
  put,
  query,
  serviceClass,
  type PathValue,
  type ServerValue,
} from './frame';

/**
 * Names with `$POST$` or `$GET$` carry the verb and path because category rules and renaming rules
 * would otherwise both claim `applyRule` and `getMatchingTransactions`, and one object can't hold
 * a key twice.
 */
export class TransactionsApi extends serviceClass({
  getUserCategorizationRules: get('/v3/transactions/rules/category', answer<CategoryRule[]>()),
  deleteUserCategorizationRule: del('/v3/transactions/rules/category/{ruleId}'),
  getUserRenamingRules: get('/v3/transactions/rules/rename', answer<RenamingRule[]>()),
  deleteUserRenamingRule: del('/v3/transactions/rules/rename/{ruleId}'),
  getSpendingSummaryForMonths: get('/v3/transactions/spending/months/{months}'),
  getNetworth: get('/v3/users/current/networth', query<{ includeAccounts?: boolean }>(), answer<Networth>()),
  createTransaction: post('/v4/accounts/{accountId}/transactions', body()),
  getUserAccountTransactionList: get('/v4/accounts/{accountId}/transactions', query(), answer<TransactionList>()),
  getPostedUserAccountTransactionList: get('/v4/accounts/{accountId}/transactions/posted/bulk', query()),
  getUserTransaction: get('/v4/accounts/{accountId}/transactions/{transactionId}', answer<TransactionDetail>()),
  updateTransaction: put(
    '/v4/accounts/{accountId}/transactions/{transactionId}',
    body(),
    answer<TransactionDetail>(),
  ),
  getTransactionImages: get(
    '/v4/accounts/{accountId}/transactions/{transactionId}/images',
    answer<{ links?: LinkRecord[] }>(),
  ),
  getSummaryForDateRange: get('/v4/transactions/analysis', query<DateRange>(), answer<CategoryAnalysis>()),
  getCashFlowForCurrentMonth: get('/v4/transactions/cashflow/current-month'),
  getCashFlowForPrecedingMonths: get('/v4/transactions/cashflow/months/{months}', answer<MonthlyCashFlow[]>()),
  getTransactionCodeGroups: get('/v4/transactions/codes/groups', answer<{ groups: string[] }>()),
  getIncomeSummaryForMonths: get('/v4/transactions/income/months/{months}'),
  applyRule$POST$v4_transactions_rules_category_ruleId_apply: post(
    '/v4/transactions/rules/category/{ruleId}/apply',
    body(),
  ),
  getMatchingTransactions$GET$v4_transactions_rules_category_ruleId_match: get(
    '/v4/transactions/rules/category/{ruleId}/match',
    query(),
  ),
  applyRule$POST$v4_transactions_rules_rename_ruleId_apply: post(
    '/v4/transactions/rules/rename/{ruleId}/apply',
    body(),
  ),
  getMatchingTransactions$GET$v4_transactions_rules_rename_ruleId_match: get(
    '/v4/transactions/rules/rename/{ruleId}/match',
    query(),
  ),
}) {}

/** Files are fetched by the browser or the phone, which take an address. */
export const transactionFiles = {
  // The array carries no names, so its order is all that ties each id to its placeholder. Both ids
  // have the same type, so the compiler won't notice a swap.
  transactionPdfExportPath: (accountId: PathValue, transactionId: PathValue) =>
    apiPath('/v4/accounts/{accountId}/transactions/{transactionId}/export/pdf', [accountId, transactionId]),
  accountExport: (accountId: PathValue) => apiPath('/v4/accounts/{accountId}/transactions/export', [accountId]),
  // The path has no placeholder; it is a function so that callers can call all three members
  // alike.
  exportOfSeveralAccounts: () => '/v4/accounts/transactions/export/multiple',
};

/**
 * `as const` keeps the literal texts; without it the values would widen to `string` and the type
 * below could not tell them apart.
 */
export const TransactionStatus = { Pending: 'PENDING', Posted: 'POSTED' } as const;
export type TransactionStatus = ServerValue<typeof TransactionStatus>;

export const TransactionType = { Credit: 'CREDIT', Debit: 'DEBIT' } as const;
export type TransactionType = ServerValue<typeof TransactionType>;

/** The parts of a loan payment. */
export const PaymentComponentType = {
  Principle: 'PRINCIPLE',
  Interest: 'INTEREST',
  Escrow: 'ESCROW',
  Fee: 'FEE',
  Other: 'OTHER',
} as const;
export type PaymentComponentType = ServerValue<typeof PaymentComponentType>;

export const CashFlowBasis = {
  DepositWithdrawal: 'DEPOSIT_WITHDRAWAL',
  IncomeExpense: 'INCOME_EXPENSE',
} as const;
export type CashFlowBasis = ServerValue<typeof CashFlowBasis>;

export const PromotionEligibility = { Eligible: 'ELIGIBLE', Ineligible: 'INELIGIBLE', Promoted: 'PROMOTED' } as const;
export type PromotionEligibility = ServerValue<typeof PromotionEligibility>;

/** Transactions whose description matches get the category. */
export interface CategoryRule {
  /**
   * Belongs in the category paths. Renaming rules have numeric ids too, so the compiler can't tell
   * when one is passed for the other.
   */
  id: number;
  ruleName: string;
  category: { group: string; name: string };
}

/** Shows a description under another name. */
export interface RenamingRule {
  id: number;
  oldDescription: string;
  newDescription: string;
}

/**
 * Income and expenses each have an uncategorized kind, so a test for income has to cover two
 * values and one for expenses three.
 */
export const BudgetCategoryType = {
  Income: 'INCOME',
  IncomeUncategorized: 'INCOME_UNCATEGORIZED',
  ExpenseDiscretionary: 'EXPENSE_DISCRETIONARY',
  ExpenseFixed: 'EXPENSE_FIXED',
  ExpenseUncategorized: 'EXPENSE_UNCATEGORIZED',
  Transfer: 'TRANSFER',
  Savings: 'SAVINGS',
} as const;
export type BudgetCategoryType = ServerValue<typeof BudgetCategoryType>;

/**
 * The same class types the body of a new offline transaction and the rows of a list, so no field
 * is required, and a reader has to allow for a missing `amount` or `status`.
 */
export const Transaction = model(class {
  accountName?: string;
  accountNickname?: string;
  amount?: number;
  /** A new transaction names its category by the id alone. */
  categories?: TransactionCategory[];
  checkNum?: string;
  currencyCode?: string;
  /** "YYYY-MM-DD". */
  date?: string;
  /**
   * Bring both ids to one type before comparing them: `7 === '7'` is false.
   */
  id?: number | string;
  imagesExist?: boolean;
  memo?: string;
  name?: string;
  /** The name as it was first received. */
  originalName?: string;
  status?: TransactionStatus;
  type?: TransactionType;
});
export type Transaction = InstanceType<typeof Transaction>;

export interface TransactionCategory {
  id: number | string;
  name?: string;
  group?: string;
  /** The share of a split transaction. */
  amount?: number;
}

export interface TransactionDetail extends Transaction {
  /** The name that the customer gave it. */
  renamed?: string;
  /**
   * The types don't tie the sum of these amounts to the transaction's own `amount`.
   */
  lineItems?: { type: PaymentComponentType; amount: number }[];
  merchantLogo?: string;
  merchantCategoryDescription?: string;
  originationDate?: string;
  location?: { city?: string; state?: string; postalCode?: string };
  /**
   * A list, unlike the named links of a user change, so a link has to be searched for.
   */
  links?: LinkRecord[];
}

export interface TransactionList {
  results: Transaction[];
  /** One of them has the `rel` "next" while there are more pages. */
  links?: LinkRecord[];
  /**
   * May be absent, so take the missing "next" link as the sign of the last page.
   */
  total?: number;
}

/** Both days as "YYYY-MM-DD". */
export interface DateRange {
  /**
   * With the year first and zeros filled in, comparing the two days as text gives their order in
   * time.
   */
  startDate: string;
  endDate: string;
}

export interface CategoryTotal {
  /**
   * `amount` is required but the category is not, so a total without a category can still be
   * summed.
   */
  categoryAmount: { category?: { group?: string; name?: string }; amount: number };
}

/** What was spent and what was earned. */
export interface CategoryAnalysis {
  /**
   * Either side may be missing; fall back to an empty list before adding up.
   */
  spending?: CategoryTotal[];
  income?: CategoryTotal[];
}

export interface MonthlyCashFlow {
  startDate: string;
  inflow: number;
  outflow: number;
  /**
   * Arrives with the other two figures, so a caller need not derive it.
   */
  net: number;
}

export interface Networth {
  assets: number;
  liabilities: number;
  net: number;
  /**
   * Optional, like the `includeAccounts` flag of the request, so a reader can't count on the list.
   */
  accounts?: {
    accountId: number;
    nickname?: string;
    name: string;
    maskedAccountNumber?: string;
    accountingClass: AccountKind;
    balance: { preferredBalance: number };
  }[];
}
