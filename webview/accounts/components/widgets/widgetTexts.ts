import { translate, translateTextTable } from '@/core/l10n';

/** The tools beside the accounts. */
export const accountWidgetTexts = translateTextTable({
  mmTools: 'accounts.widgets.money-tools',
  helpfulTools: 'accounts.widgets.helpful-tools',
  // Until the bank has told how many, and in the native app, which keeps that to itself, the name alone.
  approvals: (count?: number) => (count === undefined ? translate('nav.approvals') : translate('accounts.widgets.approvals', { count })),
  messages: (count?: number) => (count === undefined ? translate('header.messages.label') : translate('accounts.widgets.messages', { count })),
  openAccount: {
    widgetTitle: 'accounts.widgets.open-account',
    mobileDescriptionText: 'accounts.widgets.open-account.description',
  },
  noCalendar: 'accounts.widgets.appointment.error',
});

export const mxWidgetTexts = translateTextTable({
  title: 'accounts.widgets.insights',
  errorMessage: 'accounts.widgets.insights.error',
});
