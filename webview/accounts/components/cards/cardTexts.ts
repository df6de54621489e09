/*
 * Builds two tables of card texts when the module loads, one for switching cards on and off and
 * one for the widget. Almost all entries are message keys, which translateTextTable turns into
 * texts.
 */
import { translate, translateTextTable } from '@/core/l10n';

/** Switching single cards on and off. */
export const cardActivationL10n = translateTextTable({
  // The one entry that is a function: the message needs the account's name, which only the caller
  // has. The activate and deactivate groups below share their field names, so either can stand in
  // for the other.
  accountHeader: (accountName: string) => translate('cards.account', { accountName }),
  additionalCards: 'cards.more',
  noCards: 'cards.none',
  failed: 'cards.failed',
  viewDisclosures: 'cards.terms',
  status: { active: 'cards.status.on', inactive: 'cards.status.off', toggleText: 'cards.status.toggle' },
  activate: { saveSuccess: 'cards.activate.success', saveError: 'cards.activate.error' },
  deactivate: { saveSuccess: 'cards.deactivate.success', saveError: 'cards.deactivate.error' },
});

/** The block that the dashboard and the native app show. */
export const cardControlsWidgetTexts = translateTextTable({
  widgetSubTitle: 'cards.widget.subtitle',
  widgetAdvancedWebText: 'cards.widget.more-on-web',
  managementToolsBtn: 'cards.widget.manage',
  closeBtn: 'cards.widget.close',
  showMoreBtn: 'cards.widget.show-more',
  showMoreBtnDescription: 'cards.widget.show-more.description',
  showLessBtn: 'cards.widget.show-less',
  showLessBtnDescription: 'cards.widget.show-less.description',
});
