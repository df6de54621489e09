import { initTranslations } from '@/core/l10n';
import search from '../../sandbox/texts/ui/search.json';
import transactions from '../../sandbox/texts/ui/transactions.json';

// Import this first: the text tables are filled while their module loads.
initTranslations({ ...search, ...transactions });
