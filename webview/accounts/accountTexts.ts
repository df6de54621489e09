import { escapeHtml, translate } from '@/core/l10n';

/** The text of the key; a function, since texts may arrive after this module. */
const text = (key: string) => () => translate(key);

export const accountCommonTexts = {
  heading: text('accounts.heading'),
  accountOptionsBtn: text('accounts.options'),
  /** What the bank says about an account's connection or state. */
  status: (status: string) => translate(`accounts.status.${status}`),
  asOf: (date: string) => translate('accounts.as-of', { date }),
};

export const accountsListTexts = {
  syncPending: text('accounts.sync.pending'),
  syncError: text('accounts.sync.error'),
  /** By kind of balance, then by kind of account. */
  available: (kind: string) => translate(`accounts.balance.available.${kind}`),
  ledger: (kind: string) => translate(`accounts.balance.ledger.${kind}`),
  additional: (kind: string) => translate(`accounts.balance.additional.${kind}`),
  bitcoinLabel: text('accounts.bitcoin.label'),
  bitcoinTooltipTitle: text('accounts.bitcoin.tooltip.title'),
  bitcoinTooltipText: text('accounts.bitcoin.tooltip.text'),
  pay: text('accounts.pay'),
  payAriaLabel: (account: string) => translate('accounts.pay.aria-label', { account }),
  quickPayToastMessage: text('accounts.pay.not-possible'),
  /** Group names are drawn as markup. */
  accountGroup: (group: string) => translate(`accounts.group.${group}`, { defaultValue: escapeHtml(group) }),
  otherAccountGroup: (group: string) => translate(`accounts.other-group.${group}`, { defaultValue: escapeHtml(group) }),
  total: text('accounts.group.total'),
  numOfAccounts: (count: number) => translate('accounts.hidden', { count }),
  empty: text('accounts.empty'),
  unavailableTitle: text('accounts.unavailable.title'),
  unavailableText: text('accounts.unavailable.text'),
  tryAgain: text('accounts.unavailable.retry'),
  editAccountsList: text('accounts.edit-list'),
};

export const accountFormTexts = {
  completedText: text('accounts.add.completed'),
  completedSubtext: text('accounts.add.completed.more'),
};

export const editAccountsListTexts = {
  title: 'accounts.edit-list.title',
  subtitle: 'accounts.edit-list.subtitle',
  toggleText: text('accounts.edit-list.show-all'),
  addToFavorites: (account = '') => translate('accounts.edit-list.favorite', { account }),
  showToggle: text('accounts.edit-list.show'),
  discardBtn: text('accounts.edit-list.discard'),
  saveBtn: text('accounts.edit-list.save'),
};
