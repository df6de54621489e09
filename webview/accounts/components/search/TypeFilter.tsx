/*
 * Draws one group of checkboxes that feed three fields of the search form: status, type and
 * tranCodes. The first two have fixed values, while the boxes for transaction codes come from
 * loaded groups and join the others once the load has given a result.
 */
import { mediaQueries } from '@/core/theme';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { makeStyles } from '@/ui-kit/style';
import { loadTransactionCodeGroups } from '../../state/transactionRequests';
import { transactionListTexts } from '../../transactionTexts';
import { FilterGroup } from './FilterGroup';
import { getFilterLabel, statusOptions, typeOptions } from './transactionFilterOptions';

const useStyles = makeStyles((theme) => ({
  box: {
    marginBottom: theme.spacing(3),
    '& .form-checkbox-group': { marginBottom: 0, breakInside: 'avoid' },
    [mediaQueries.xl.min]: { columns: '2 7rem' },
  },
}));

/** Ticks for the state, the direction and the kind of transactions. */
export function TypeFilter() {
  const classes = useStyles();
  // Without the groups the other boxes are of use all the same.
  const [codes, { isLoading }] = useAsync(loadTransactionCodeGroups);
  const groups: string[] = codes?.groups ?? [];
  // The name is the search field a box belongs to, so several boxes share one name. That is why
  // the key joins name and value, as in "statuspending".
  const boxes = [
    ...statusOptions.map((value) => ({ name: 'status', value })),
    ...typeOptions.map((value) => ({ name: 'type', value })),
    ...groups.map((value) => ({ name: 'tranCodes', value })),
  ];
  return (
    <FilterGroup title={transactionListTexts.searchTypeFilterTitle}>
      <div className={classes.box} aria-busy={isLoading}>
        {boxes.map(({ name, value }) => (
          <CheckboxField key={name + value} id={value} name={name} value={value} label={getFilterLabel(value)} />
        ))}
      </div>
    </FilterGroup>
  );
}
