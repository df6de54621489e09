/*
 * Gives a function that turns the codes of a stop into the name of its state or country. States
 * come from the store, while countries are fetched, so a stop abroad has no name until they
 * arrive.
 */
import { useSelector } from 'react-redux';
import { TripType } from '@/api/card-accounts';
import { getStates } from '@/core/store/selectors';
import { CountryFilter } from '@/ui-kit/forms/CountryFilter';
import { fetchCountries } from '@/ui-kit/forms/fetchCountries';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import type { TripStop } from './travelNoticeValues';

/** What a destination is called; an empty text while that is not known. */
export function useStopNames(): (stop: TripStop) => string {
  const states = useSelector(getStates);
  const [countries] = useAsync(() => fetchCountries(CountryFilter.CardControlsEnabled));
  return ({ destination, state, country }) => {
    const place =
      destination === TripType.Domestic
        ? states.find(({ abbreviation }) => abbreviation === state)
        : countries?.find(({ alphaTwoCode }) => alphaTwoCode === country);
    // A code that is not in the list also gives an empty text.
    return place?.name ?? '';
  };
}
