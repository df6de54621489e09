/*
 * Edits the form's searchTerm and suggests fields in which to look for it. Typing only changes the
 * form value; picking a suggestion hands its type to onChooseType, and the parent starts the
 * search.
 */
import { Autocomplete } from '@/ui-kit/forms/Autocomplete';
import { useFormField } from '@/ui-kit/forms/formState';
import { FormattedSearchTerm } from '@/ui-kit/search/FormattedSearchTerm';
import { readNumericTerm } from '@/ui-kit/search/readNumericTerm';
import { SearchFieldType } from '@/ui-kit/search/searchVocabulary';
import { isCategorizationEnabled } from '../../state/isCategorizationEnabled';
import { transactionListTexts } from '../../transactionTexts';

export interface SearchTermInputProps {
  /** Id of the text input. */
  id: string;
  /** Offers to look in one field only. */
  offersTypes: boolean;
  onChooseType(type: string): void;
}

/**
 * The order here is the order of the list. A term that reads as a number, such as 125, gets amount
 * and check number right after all fields; a word such as rent goes straight on to description.
 * Category appears only while categorization is enabled.
 */
function listTypes(term: string): string[] {
  const { ALL_FIELDS, DESCRIPTION, CATEGORY, MEMO, CHECK_NUMBER, AMOUNT } = SearchFieldType;
  const isNumber = readNumericTerm(term) !== undefined;
  return [
    ALL_FIELDS,
    ...(isNumber ? [AMOUNT, CHECK_NUMBER] : []),
    DESCRIPTION,
    ...(isCategorizationEnabled() ? [CATEGORY] : []),
    MEMO,
  ];
}

/** The search input; while something is typed, a list below it says where that can be looked for. */
export function SearchTermInput({ id, offersTypes, onChooseType }: SearchTermInputProps) {
  // The raw text stays in the form, spaces included. Trimming happens only for the suggestions, so
  // blanks alone open no list.
  const { value, setValue } = useFormField<string>('searchTerm');
  return (
    <Autocomplete
      items={offersTypes && value.trim() ? listTypes(value) : []}
      value={value}
      onChange={(_event, text) => setValue(text)}
      onSelect={(_text, type) => onChooseType(type)}
      placeholder={transactionListTexts.searchPlaceholder}
      inputProps={{ id, name: 'searchTerm', maxLength: 100 }}
      itemRender={(type) => <FormattedSearchTerm term={value.trim()} termType={type} l10n={transactionListTexts} />}
    />
  );
}
