/*
 * Gives the transfer lists, the payment history, the upcoming transfers widget and the search
 * their display texts. Fixed texts are tables that pair a member with a message key and go through
 * translateTextTable; texts that need a value are functions that call the translator when they are
 * used. Status names come in as codes, go through dashed to become part of a key, and are handed
 * to translateCode unchanged as well. The search texts are functions throughout and most carry
 * their English wording with them.
 */
import { translate, translateCode, translateTextTable, translateWithDefault } from '@/core/l10n';
import { formatCurrency } from '@/ui-kit/format';
import { dashed } from './recipientNames';

/** Of a transfer or of a batch of payments. */
const status = (name: string): string => translateCode(`transfers.status.${dashed(name)}`, name);

/**
 * Picks the message by count: 1 takes the "one" key, while 0 and 2 both take "other". Only these
 * two forms exist here, so finer plural rules of a language would need more keys. The amount is
 * inserted as given, so the caller formats it.
 */
const totalSummary = ({ number, amount }: { number: number; amount: string }): string =>
  translate(number === 1 ? 'transfers.total.one' : 'transfers.total.other', { number, amount });

export const transfersL10n = {
  ...translateTextTable({
    heading: 'transfers.heading',
    transfersTitle: 'transfers.title',
    navTitle: 'transfers.detail.title',
    backBtn: 'transfers.detail.back',
    upcomingWidgetsTitle: 'transfers.upcoming.tools',
    transferFromLabel: 'transfers.from',
    recurringTag: 'transfers.tag.recurring',
    oneTimeTag: 'transfers.tag.one-time',
    eBillTag: 'transfers.tag.ebill',
    escrowOnlyTag: 'transfers.tag.escrow-only',
    principalOnlyTag: 'transfers.tag.principal-only',
    interestOnlyTag: 'transfers.tag.interest-only',
    upcomingEmpty: 'transfers.upcoming.empty',
    transfersEmpty: 'transfers.empty',
    noSearchResults: 'transfers.no-results',
    searchValidDate: 'transfers.search.date.valid',
    recurringTransferWidget: 'transfers.recurring.widget',
  }),
  status,
  totalSummary,
  transferHeader: (date: string) => translate('transfers.group', { date }),
  // Takes the bare number and formats it here, unlike the fee texts of the wizard and the
  // worksheets, which expect a string. A caller that passes an already formatted fee would not
  // compile.
  expeditedFeeTag: (fee: number) => translate('transfers.tag.expedited-fee', { fee: formatCurrency(fee) }),
};

export const transferHistoryL10n = translateTextTable({
  paymentHistoryPageHeading: 'transfers.history.payments.heading',
  transferHistoryPageHeading: 'transfers.history.transfers.heading',
  paymentToolsTitle: 'transfers.history.payments.tools',
  transferToolsTitle: 'transfers.history.transfers.tools',
  noResultsTitle: 'transfers.history.no-results',
  paymentHistoryNoResults: 'transfers.history.payments.no-results',
  paymentsListEmpty: 'transfers.history.payments.empty',
  directDepositNoResults: 'transfers.history.direct-deposit.no-results',
});

export const paymentHistoryTabsL10n = translateTextTable({
  directDeposit: 'transfers.tab.direct-deposit',
  payments: 'transfers.tab.payments',
});

export const upcomingTransfersWidgetL10n = {
  ...translateTextTable({
    widgetTitle: 'transfers.upcoming.widget.title',
    dueLabel: 'transfers.upcoming.widget.due.label',
    editSingle: 'transfers.upcoming.widget.edit-single.btn',
    editSeries: 'transfers.upcoming.widget.edit-series.btn',
    noneFound: 'transfers.upcoming.widget.none-found',
    loadMore: 'transfers.upcoming.widget.load-more.btn',
    transferDetail: 'transfers.upcoming.widget.transfer-detail.btn',
    principalOnly: 'transfers.upcoming.widget.principal-only',
    escrowOnly: 'transfers.upcoming.widget.escrowOnly',
    interestOnly: 'transfers.upcoming.widget.interestOnly',
    paginationLabel: 'transfers.upcoming.widget.pagination.label',
  }),
  // The code stands in the middle of the key, before ".status", so the shared status function
  // above, which puts it at the end, can't be used for the widget.
  status: (name: string) => translateCode(`transfers.upcoming.widget.${dashed(name)}.status`, name),
};

/**
 * Each member is called, not read, so the lookup runs at the time of use. The second argument is
 * the English default that belongs to the key; keep the two together when a key is renamed.
 */
export const transferSearchTexts = {
  advancedBtn: () => translateWithDefault('transfers.search.advanced.btn', 'ADVANCED'),
  placeholder: () => translateWithDefault('transfers.search.placeholder', 'Search by Destination, Source, or Keyword'),
  directPlaceholder: () => translateWithDefault('transfers.search.direct.placeholder', 'Search by Source'),
  dateTitle: () => translateWithDefault('transfers.search.date.title', 'Search by Date Range'),
  startDate: () => translateWithDefault('transfers.search.date.startDate', 'Start Date'),
  endDate: () => translateWithDefault('transfers.search.date.endDate', 'End Date'),
  statusTitle: () => translateWithDefault('transfers.search.status.title', 'Filter by Status'),
  // The placeholder {{status}} in the default and the parameter name must match, or the name would
  // not be filled in. The name is inserted as passed, so a caller that has a code translates it
  // first.
  statusTag: (name: string) => translateWithDefault('transfers.search.tag.status', 'Status: {{status}}', { status: name }),
  /** The name of a field, as in "in the destination". */
  searchTypeDisplayText: (field: string) => translate(`transfers.search.field.${field}`),
};
