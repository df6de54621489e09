/*
 * Gathers the texts of the preferences, grouped as accounts, categories and rules. The leaves are
 * functions that translate when called, except `preferencesTitle`, which is a bare key. `question`
 * and `confirmation` each expand a key stem into a fixed set of texts, so a new stem needs all of
 * its keys in the translations. The two rule sentences are drawn as markup and therefore treat
 * their parameters differently from the other texts.
 */
import { translate } from '@/core/l10n';
import { htmlParameters } from '@/core/l10n/escape';

/**
 * Returns a function and not a string: `text('rules.title')()` looks up `preferences.rules.title`
 * at that moment. Translating right here would fix the text at module load.
 */
const text = (key: string) => () => translate(`preferences.${key}`);

/** Title and text of the question before a switch is turned on or off. */
const question = (key: string) => ({
  titleConfirm: text(`${key}.confirm.title`),
  textConfirm: text(`${key}.confirm.text`),
  titleUndo: text(`${key}.undo.title`),
  textUndo: text(`${key}.undo.text`),
});

/**
 * Unlike `question`, brings its own button labels and success message. For the stem `rules.delete`
 * the confirm button reads `preferences.rules.delete.btn.confirm`.
 */
const confirmation = (key: string) => ({
  title: text(`${key}.title`),
  text: text(`${key}.text`),
  confirmBtn: text(`${key}.btn.confirm`),
  cancelBtn: text(`${key}.btn.cancel`),
  success: text(`${key}.success`),
});

export const preferencesL10n = {
  preferencesTitle: 'preferences.title',
  accounts: {
    title: text('accounts.title'),
    empty: text('accounts.empty'),
    unavailable: text('accounts.unavailable'),
    noAccountPreferences: text('accounts.no-preferences'),
    preferenceUpdateSuccess: text('accounts.update.success'),
    preferenceUpdateError: text('accounts.update.error'),
    /** Where the customer can see whether a choice was saved. */
    place: () => translate('accounts.add-offline.place'),
    availability: {
      header: text('accounts.availability.header'),
      modalConfirmText: text('accounts.availability.btn.confirm'),
      modalCancelText: text('accounts.availability.btn.cancel'),
      showBankingLabel: text('accounts.availability.banking.label'),
      showBanking: question('accounts.availability.banking'),
      showPlanningLabel: text('accounts.availability.planning.label'),
      showPlanningAsset: question('accounts.availability.planning.asset'),
      showPlanningLiability: question('accounts.availability.planning.liability'),
    },
    snapshot: {
      header: text('accounts.snapshot.header'),
      showAccountSnapshotLabel: text('accounts.snapshot.account.label'),
      showTransactionsSnapshotLabel: text('accounts.snapshot.transactions.label'),
    },
  },
  categories: {
    title: text('categories.title'),
    none: text('categories.none'),
    unavailable: text('categories.unavailable'),
    createMessage: text('categories.create'),
    expense: text('categories.expense'),
    income: text('categories.income'),
    parentLegend: text('categories.parent.legend'),
    parentCannotAlter: text('categories.parent.cannot-alter'),
    // Spells out the whole key because `text` takes no parameters.
    subcategoryLegend: (group: string) => translate('preferences.categories.subcategory.legend', { group }),
    subcategoryTitle: text('categories.subcategory.title'),
    nameTitle: text('categories.name.title'),
    nameRequired: text('categories.name.required'),
    edit: text('categories.btn.edit'),
    delete: text('categories.btn.delete'),
    cancel: text('categories.btn.cancel'),
    save: text('categories.btn.save'),
    updateSuccess: text('categories.update.success'),
    // The name goes in as it is, without the `htmlParameters` step that the rule sentences take.
    updateFailure: (name: string) => translate('preferences.categories.update.failure', { name }),
    // This key lies outside `preferences.`, so `text` cannot build it.
    place: () => translate('category.place'),
    confirmationModal: confirmation('categories.delete'),
  },
  rules: {
    title: text('rules.title'),
    delete: text('rules.btn.delete'),
    confirmationModal: confirmation('rules.delete'),
    category: {
      header: text('rules.category.header'),
      none: text('rules.category.none'),
      deleteSuccess: text('rules.category.delete.success'),
      /** Drawn as markup, as the next one. */
      rule: (ruleName: string, category: string) =>
        translate('preferences.rules.category.rule', htmlParameters({ ruleName, category })),
    },
    renaming: {
      header: text('rules.renaming.header'),
      none: text('rules.renaming.none'),
      deleteSuccess: text('rules.renaming.delete.success'),
      // Both descriptions can hold any characters and the result is drawn as markup, so they go
      // through `htmlParameters` first. Without that, a `<` or `&` in a description would be read
      // as part of the markup.
      rule: (oldDescription: string, newDescription: string) =>
        translate('preferences.rules.renaming.rule', htmlParameters({ oldDescription, newDescription })),
    },
  },
};
