import { translate, translateTextTable, translateWithDefault } from '@/core/l10n';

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

export const creditScoreWidgetTitle = translateWithDefault('creditScore.widget.title', 'See your Credit Score');
export const creditScoreErrorMessage = translateWithDefault(
  'creditScore.widget.errorMessage',
  'We are unable to display Credit Score at this time. Please try again later and contact Customer Service if this issue continues.',
);
