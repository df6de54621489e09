/*
 * Maps the names used by payee search to message keys in one table, with the result count filled
 * in when asked.
 */
import { translate, translateTextTable } from '@/core/l10n';

export const payeeSearchL10n = translateTextTable({
  title: 'payee-search.title',
  description: 'payee-search.description',
  placeholder: 'payee-search.placeholder',
  search: 'payee-search.btn.search',
  tooShort: 'payee-search.validate.term',
  noResults: 'payee-search.no-results',
  results: 'payee-search.results',
  // A function, since the count is known only after a search.
  counter: (count: number) => translate('payee-search.results.count', { count }),
  enterByHand: 'payee-search.btn.manual',
  searchAgain: 'payee-search.btn.again',
});
