/*
 * Holds the texts of the search panel as functions, so that they are translated when used and not
 * when the module loads.
 */
import { translate } from '@/core/l10n';

export const advancedSearchTexts = {
  drawerLabel: () => translate('search.advanced.drawer.descriptive'),
  title: () => translate('search.advanced.title'),
  sortLabel: () => translate('search.advanced.sort.label'),
  resetBtn: () => translate('search.advanced.btn.reset'),
  applyBtn: () => translate('search.advanced.btn.apply'),
  closeBtn: () => translate('search.advanced.btn.close'),
  // Handed to `periodSchema` uncalled, as the message of its order test.
  wrongOrder: () => translate('transaction.search.date-range.validate.order'),
};
