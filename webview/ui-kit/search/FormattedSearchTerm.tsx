import { translate } from '@/core/l10n';
import { formatCurrency } from '@/ui-kit/format';

export interface SearchTermTexts {
  /** The name of a kind of term, such as "check-number". */
  searchTypeDisplayText?(termType: string): string;
}

export interface FormattedSearchTermProps {
  term?: string | null;
  termType?: string | null;
  l10n?: SearchTermTexts;
}

/** Kinds that are looked up as a whole; every other term may be a part of its field. */
const exactMatchTypes = ['check-number', 'amount'];

const dasherize = (text: string) =>
  text
    .replace(/([a-z0-9])([A-Z])/g, '$1-$2')
    .replace(/[\s_]+/g, '-')
    .toLowerCase();

/** The term as shown, and the phrase that tells where it is searched. */
export function describeSearchTerm({ term, termType, l10n }: FormattedSearchTermProps) {
  const kind = termType ? dasherize(termType) : 'all-fields';
  const field = l10n?.searchTypeDisplayText?.(kind) ?? kind;
  return {
    value: kind === 'amount' ? formatCurrency(term) || term : term,
    phrase: translate(exactMatchTypes.includes(kind) ? 'search.number' : 'search.string', { field }),
  };
}

export function FormattedSearchTerm(props: FormattedSearchTermProps) {
  if (!props.term) return null;
  const { value, phrase } = describeSearchTerm(props);
  return (
    <span className="formatted-search-term">
      <span className="search-term-value">{value} </span>
      <strong className="search-term-text">{phrase}</strong>
    </span>
  );
}
