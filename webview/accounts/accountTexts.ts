/*
 * Gathers the texts of the account screens, one object for each area. Most entries are functions
 * that look up their key when called, so a component calls them while it renders. Entries that
 * depend on a value take it as an argument and either build the key from it or hand it to the
 * translation. A few are bare key strings for components that translate for themselves, as
 * PageHeader does with the title of the details. Small helpers build sets of entries from a shared
 * key prefix.
 */
import { escapeHtml, translate, translateCode } from '@/core/l10n';

/** The text of the key; a function, since texts may arrive after this module. */
const text = (key: string) => () => translate(key);

/**
 * Not tied to one screen: the offline form, for one, takes the title of its failure notice from
 * saveError. `status` appends the code it gets to its prefix and passes the bare code along as
 * well.
 */
export const accountCommonTexts = {
  heading: text('accounts.heading'),
  accountOptionsBtn: text('accounts.options'),
  /** What the bank says about an account's connection or state. */
  status: (status: string) => translateCode(`accounts.status.${status}`, status),
  cancelBtn: text('accounts.btn.cancel'),
  confirmBtn: text('accounts.btn.confirm'),
  saveBtn: text('accounts.btn.save'),
  editBtn: text('accounts.btn.edit'),
  backBtn: text('accounts.btn.back'),
  updateSuccess: text('accounts.update.success'),
  saveError: text('accounts.update.error'),
  // The date arrives as a string and gets no formatting here, so the caller decides how it reads.
  asOf: (date: string) => translate('accounts.as-of', { date }),
};

/**
 * The balance entries append the kind to their prefix: available('savings') asks for
 * accounts.balance.available.savings. A new kind of account therefore needs a key under each of
 * the three balance prefixes.
 */
export const accountsListTexts = {
  syncPending: text('accounts.sync.pending'),
  syncError: text('accounts.sync.error'),
  /** By kind of balance, then by kind of account. */
  available: (kind: string) => translate(`accounts.balance.available.${kind}`),
  // Takes the same kinds as `available`; for one account the two keys differ only in the middle
  // part.
  ledger: (kind: string) => translate(`accounts.balance.ledger.${kind}`),
  additional: (kind: string) => translate(`accounts.balance.additional.${kind}`),
  bitcoinLabel: text('accounts.bitcoin.label'),
  bitcoinTooltipTitle: text('accounts.bitcoin.tooltip.title'),
  bitcoinTooltipText: text('accounts.bitcoin.tooltip.text'),
  pay: text('accounts.pay'),
  // `pay` takes no argument and reads the same on each button; the account goes in here so that a
  // screen reader can tell the buttons apart.
  payAriaLabel: (account: string) => translate('accounts.pay.aria-label', { account }),
  quickPayToastMessage: text('accounts.pay.not-possible'),
  /** Group names are drawn as markup. */
  accountGroup: (group: string) => translate(`accounts.group.${group}`, { defaultValue: escapeHtml(group) }),
  // A prefix of its own lets the same group name read differently among the other accounts. As
  // above, the name itself is the default for a group without a text. It is escaped since the
  // result is drawn as markup: the ampersand in "Home & Car" would otherwise be read as the start
  // of an entity.
  otherAccountGroup: (group: string) => translate(`accounts.other-group.${group}`, { defaultValue: escapeHtml(group) }),
  // The text receives the number under the name `count`; renaming the option here would cut the
  // text off from it.
  numOfAccounts: (count: number) => translate('accounts.hidden', { count }),
  empty: text('accounts.empty'),
  unavailableTitle: text('accounts.unavailable.title'),
  unavailableText: text('accounts.unavailable.text'),
  outdated: text('accounts.outdated'),
  missingTitle: text('accounts.missing.title'),
  missingText: text('accounts.missing.text'),
  toAccounts: text('accounts.missing.to-accounts'),
  addAccount: text('accounts.add.title'),
  editAccountsList: text('accounts.edit-list'),
};

/**
 * Serves the drawer for adding accounts, the offline form and its schema. The schema calls
 * productRequired while it is being built, so that message is fixed from then on, whereas labels
 * are looked up again at each render.
 */
export const accountFormTexts = {
  subtitle: text('accounts.add.subtitle'),
  addOnlineAccountBtn: text('accounts.add.online'),
  addOfflineAccountBtn: text('accounts.add.offline'),
  nameLabel: text('accounts.form.name'),
  offline: {
    title: text('accounts.add-offline.title'),
    typeLabel: text('accounts.add-offline.type'),
    typePlaceholder: text('accounts.add-offline.type.placeholder'),
    balanceLabel: text('accounts.form.balance'),
    saveBtn: text('accounts.add-offline.save'),
    saveSuccess: text('accounts.add-offline.success'),
    failed: text('accounts.add-offline.failed'),
    /** Where the customer can see whether the account was added. */
    place: text('accounts.add-offline.place'),
  },
  validation: {
    productRequired: text('accounts.add-offline.type.required'),
    nicknameRequired: text('accounts.form.name.required'),
    balanceRequired: text('accounts.form.balance.required'),
    balanceRangeMax: text('accounts.form.balance.max'),
  },
  completedText: text('accounts.add.completed'),
  completedSubtext: text('accounts.add.completed.more'),
};

/**
 * `title` and `subtitle` are strings and the rest are functions: calling title() would throw, and
 * drawing it untranslated would show the key.
 */
export const editAccountsListTexts = {
  title: 'accounts.edit-list.title',
  subtitle: 'accounts.edit-list.subtitle',
  toggleText: text('accounts.edit-list.show-all'),
  // Can be called without an account; the placeholder then gets an empty string and not undefined.
  addToFavorites: (account = '') => translate('accounts.edit-list.favorite', { account }),
  showToggle: text('accounts.edit-list.show'),
  discardBtn: text('accounts.edit-list.discard'),
  saveBtn: text('accounts.edit-list.save'),
};

/** By the flag and the change: "accounts.details.hidden.undo.title". */
const settingTexts = (key: string) => ({
  confirmTitle: `${key}.confirm.title`,
  confirmText: `${key}.confirm.text`,
  undoTitle: `${key}.undo.title`,
  undoText: `${key}.undo.text`,
});

/**
 * Gives functions, unlike settingTexts, whose results are bare keys. With "accounts.details.hsa"
 * redirectTitle looks up "accounts.details.hsa.redirect.title".
 */
const redirectTexts = (key: string) => ({
  redirectTitle: text(`${key}.redirect.title`),
  redirectText: text(`${key}.redirect.text`),
});

/**
 * Spreading sets the helpers' entries beside an action's own, so orderChecks holds buttonLabel,
 * redirectTitle and redirectText on one level. `hsa` and `creditCard` are single functions with no
 * room for more, so their redirect texts stand apart in hsaAccess and creditCardAccess. `hidden`
 * has one set of confirm and undo keys, while `excluded` has two: the caller first picks asset or
 * liability and then the text.
 */
export const accountDetailsTexts = {
  pageHeader: 'accounts.details.title',
  manageBtn: text('accounts.details.manage'),
  finishedBtn: text('accounts.details.finished'),
  showUnmaskedNumber: text('accounts.details.number.show'),
  hideUnmaskedNumber: text('accounts.details.number.hide'),
  eDocsEnrollmentBtn: text('accounts.details.edocs.enroll'),
  eDocsViewBtn: text('accounts.details.edocs.view'),
  eDocsEnrollAndViewBtn: text('accounts.details.edocs.enroll-and-view'),
  viewEstatementsBtn: text('accounts.details.estatements.view'),
  enrollInEstatementsBtn: text('accounts.details.estatements.enroll'),
  goPaperlessBtn: text('accounts.details.go-paperless'),
  statusLabel: text('accounts.details.status'),
  product: text('accounts.details.product'),
  balanceAsOfLabel: text('accounts.details.balance-as-of'),
  lastUpdatedLabel: text('accounts.details.last-updated'),
  actions: {
    cardControls: text('accounts.details.card-controls'),
    overdraftProtection: text('accounts.details.overdraft-protection'),
    overdraftUnenroll: text('accounts.details.overdraft-protection.change'),
    stopPayment: text('accounts.details.stop-payment'),
    refreshAccount: text('accounts.details.refresh'),
    changeCredentials: text('accounts.details.change-credentials'),
    hsa: text('accounts.details.hsa'),
    creditCard: text('accounts.details.credit-card'),
    orderChecks: { buttonLabel: text('accounts.details.order-checks'), ...redirectTexts('accounts.details.order-checks') },
    brokerageAccess: { buttonLabel: text('accounts.details.brokerage'), ...redirectTexts('accounts.details.brokerage') },
    hsaAccess: redirectTexts('accounts.details.hsa'),
    creditCardAccess: redirectTexts('accounts.details.credit-card'),
    hidden: {
      text: text('accounts.details.hidden'),
      saveErrorText: text('accounts.details.hidden.error'),
      ...settingTexts('accounts.details.hidden'),
    },
    excluded: {
      text: text('accounts.details.excluded'),
      saveErrorText: text('accounts.details.excluded.error'),
      asset: settingTexts('accounts.details.excluded.asset'),
      liability: settingTexts('accounts.details.excluded.liability'),
    },
  },
};

/**
 * The dialog's title and text are bare keys, to be translated where they are drawn; the buttons
 * and messages are called.
 */
export const deleteAccountTexts = {
  buttonText: text('accounts.delete'),
  modalTitle: 'accounts.delete.title',
  modalText: 'accounts.delete.text',
  modalConfirmBtn: text('accounts.delete.confirm'),
  modalCancelBtn: text('accounts.delete.cancel'),
  successMsg: text('accounts.delete.success'),
  errorText: text('accounts.delete.error'),
};

/**
 * Kept apart from deleteAccountTexts, with other names for the dialog's title and text. A
 * component written for one of the two objects therefore can't simply be handed the other.
 */
export const deleteAggregatedAccountL10n = {
  buttonText: text('accounts.delete-linked'),
  modalMxTitle: 'accounts.delete-linked.title',
  /** Stands above the list of the accounts that go together. */
  modalMxText: 'accounts.delete-linked.text',
  modalConfirmBtn: text('accounts.delete-linked.confirm'),
  modalCancelBtn: text('accounts.delete-linked.cancel'),
  successMsg: text('accounts.delete-linked.success'),
  errorText: text('accounts.delete-linked.error'),
};
