import { translate, translateTextTable } from '@/core/l10n';

/** The tools beside the accounts. */
export const accountWidgetTexts = translateTextTable({
  mmTools: 'accounts.widgets.money-tools',
  helpfulTools: 'accounts.widgets.helpful-tools',
  approvals: (count: number) => translate('accounts.widgets.approvals', { count }),
  messages: (count: number) => translate('accounts.widgets.messages', { count }),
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
