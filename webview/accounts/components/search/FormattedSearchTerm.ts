export { FormattedSearchTerm } from '@/ui-kit/lists/FormattedSearchTerm';
