import { translate } from '@/core/l10n';

const text = (key: string) => () => translate(`preferences.${key}`);

/** Title and text of the question before a switch is turned on or off. */
const question = (key: string) => ({
  titleConfirm: text(`${key}.confirm.title`),
  textConfirm: text(`${key}.confirm.text`),
  titleUndo: text(`${key}.undo.title`),
  textUndo: text(`${key}.undo.text`),
});

export const preferencesL10n = {
  preferencesTitle: 'preferences.title',
  accounts: {
    title: text('accounts.title'),
    empty: text('accounts.empty'),
    unavailable: text('accounts.unavailable'),
    retry: text('accounts.retry'),
    noAccountPreferences: text('accounts.no-preferences'),
    preferenceUpdateSuccess: text('accounts.update.success'),
    preferenceUpdateError: text('accounts.update.error'),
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
  categories: { title: text('categories.title') },
  rules: { title: text('rules.title') },
};
