/*
 * Loads the countries for a purpose and offers them in a form-bound combobox. While nothing has
 * arrived the list is empty, and a failed load adds a message whose retry runs the fetch again.
 */
import type { Country } from '@/api/countries';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { FieldLoadFailure } from './FieldLoadFailure';
import { ComboboxField } from './ComboboxField';
import type { ComboboxFieldProps } from './ComboboxField';
import type { CountryFilter } from './CountryFilter';
import { fetchCountries } from './fetchCountries';

/**
 * The field sets these itself, so callers can't pass them; `name` returns below as optional.
 */
type OwnFields = 'name' | 'options' | 'optionLabel' | 'fieldValue' | 'loading';

export interface CountryFieldProps extends Omit<ComboboxFieldProps<Country>, OwnFields> {
  name?: string;
  /** What the country is for. */
  filterBy: CountryFilter;
  forceFetch?: boolean;
}

/**
 * Shared between renders, so that waiting for the countries doesn't hand the combobox a new array
 * each time.
 */
const none: Country[] = [];

export function CountryField({ name = 'country', className, filterBy, forceFetch, ...props }: CountryFieldProps) {
  // A change of either dependency fetches again.
  const [countries, { error, isLoading }, reload] = useAsync(
    () => fetchCountries(filterBy, forceFetch),
    [filterBy, forceFetch],
  );
  return (
    <div className={className}>
      <ComboboxField
        {...props}
        name={name}
        className="country-field"
        options={countries ?? none}
        optionLabel="name"
        fieldValue="alphaTwoCode"
        loading={isLoading}
      />
      {error !== undefined && <FieldLoadFailure onRetry={reload} />}
    </div>
  );
}
