import { translate, translateTextTable } from '@/core/l10n';

const aggregation = 'accounts.add.online.aggregation';

export const aggregationL10n = translateTextTable({
  checkUrl: `${aggregation}.check-url`,
  subtitle: `${aggregation}.subtitle`,
  disclaimerTitle: `${aggregation}.disclaimer.title`,
  disclaimerText: `${aggregation}.disclaimer.text`,
  nextBtn: `${aggregation}.btn.next`,
  backBtn: `${aggregation}.btn.back`,
  wait: `${aggregation}.wait`,
  selectAccounts: `${aggregation}.select-accounts`,
  noAccounts: `${aggregation}.select-accounts.none`,
  /** Where the customer can see whether an account was added. */
  place: `${aggregation}.place`,
  error: {
    auth: `${aggregation}.error.auth`,
    general: `${aggregation}.error.general`,
    refresh: `${aggregation}.error.refresh`,
    save: `${aggregation}.error.save`,
    fetchCredentials: `${aggregation}.error.fetch-credentials`,
  },
  validation: {
    requiredField: (description: string) => translate(`${aggregation}.validation.field`, { description }),
    selectAccount: `${aggregation}.validation.accounts`,
  },
});

export const changeCredentialsL10n = translateTextTable({
  title: (accountName: string) => translate('accounts.change-credentials.title', { accountName }),
  subtitle: 'accounts.change-credentials.subtitle',
  success: 'accounts.change-credentials.success',
});

const request = 'accounts.add.online.request-institution';

export const requestInstitutionL10n = translateTextTable({
  title: `${request}.title`,
  subtitle: `${request}.subtitle`,
  nameLabel: `${request}.label.name`,
  urlLabel: `${request}.label.url`,
  saveBtn: `${request}.btn.save`,
  cancelBtn: `${request}.btn.cancel`,
  validation: { name: `${request}.validate.name`, url: `${request}.validate.url` },
  completed: `${request}.complete`,
});

const institutions = 'accounts.add.online.institutions';

export const institutionSearchL10n = translateTextTable({
  title: `${institutions}.title`,
  subtitle: `${institutions}.subtitle`,
  searchPlaceholder: `${institutions}.search.label`,
  searchResults: (count: number, displayableResults: number) =>
    translate(`${institutions}.search.results`, { count, displayableResults }),
  requestBtn: `${institutions}.request`,
  showAllBtn: `${institutions}.show-all`,
});
