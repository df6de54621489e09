/*
 * Lays out the form of the search panel: a header, the caller's filters in a part that scrolls,
 * and the two buttons. Applying goes through validation to `onApply`, while a reset skips
 * validation, hands its values to `onReset` and then puts them in the fields. The form is filled
 * once, from the first `searchParams`. It does not close the panel by itself after either action;
 * that is left to its owner.
 */
import { useState } from 'react';
import type { ComponentType } from 'react';
import { mediaQueries } from '@/core/theme';
import { Button } from '@/ui-kit/buttons/Button';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import type { FormState } from '@/ui-kit/forms/formState';
import { Divider } from '@/ui-kit/layout/Divider';
import { unsettled } from '@/ui-kit/layout/unsettled';
import { cx, makeStyles } from '@/ui-kit/style';
import { AdvancedSearchHeader, type SortOption } from './AdvancedSearchHeader';
import { advancedSearchTexts } from './advancedSearchTexts';
import { periodSchema } from './periodSchema';
import type { SearchValues } from './searchVocabulary';

export interface AdvancedSearchFormProps {
  /** The filters, each in a `SearchColumn`. */
  SearchColumns: ComponentType;
  /** The search of the moment. */
  searchParams?: SearchValues;
  /** A validation schema; without one, only the order of the dates is checked. */
  searchValidation?: unknown;
  /**
   * Left out, the header offers no order to choose.
   */
  sortOptions?: readonly SortOption[];
  /** What a reset searches by; without it, by nothing at all. */
  initialValues?: SearchValues;
  /**
   * Gets the form's values after they have passed the schema.
   */
  onApply(values: SearchValues): void;
  /**
   * Gets the values that the fields are reset to, not what was typed.
   */
  onReset(values: SearchValues): void;
  /**
   * Called by the header's close button.
   */
  onClose(): void;
}

/**
 * The form is a column no higher than the window. The filters take the space between header and
 * buttons, and `minHeight: 0` lets them shrink below their content. Without it they would not
 * scroll but push the buttons out of view.
 */
const useStyles = makeStyles((theme) => ({
  form: {
    display: 'flex',
    flexDirection: 'column',
    maxHeight: '100dvh',
    padding: theme.spacing(0, 3),
    [mediaQueries.md.max]: { height: '100dvh' },
    // Filters that the bank still has to name would push down what stands below them.
    '& :has(div[aria-busy="true"]) ~ *': unsettled,
  },
  columns: {
    flex: '1 1 auto',
    minHeight: 0,
    overflowY: 'auto',
    overscrollBehavior: 'contain',
    padding: theme.spacing(3, 0),
  },
  row: { display: 'flex', flexWrap: 'wrap', justifyContent: 'center', margin: 0 },
  actions: {
    display: 'flex',
    flexDirection: 'column',
    gap: theme.spacing(2),
    padding: theme.spacing(3, 0),
    [mediaQueries.md.min]: {
      flexDirection: 'row',
      justifyContent: 'center',
      '& > button': { minWidth: `min(${theme.pxToRem(180)}, 40%)` },
    },
  },
}));

/**
 * Keeps the keys and empties the values: `{ city: 'Boston' }` becomes `{ city: undefined }`.
 * Spread over an older search, this overwrites the old city, where an empty object would leave it
 * in place.
 */
const withoutValues = (values: SearchValues): SearchValues =>
  Object.fromEntries(Object.keys(values).map((name) => [name, undefined]));

export function AdvancedSearchForm(props: AdvancedSearchFormProps) {
  // The default applies only when no schema is given, so a caller's own schema has to check the
  // order of the dates itself if it needs that.
  const { SearchColumns, searchParams = {}, searchValidation = periodSchema, sortOptions, initialValues } = props;
  // The search may change behind the panel; what is being typed stays.
  const [startValues] = useState(searchParams);
  const classes = useStyles();

  const reset = ({ resetForm }: FormState<SearchValues>) => {
    // An empty `initialValues` object counts as given. Otherwise the keys come from the search of
    // the moment and not from `startValues`, so a filter that was applied since the form was
    // mounted is emptied too.
    const values = initialValues ?? withoutValues(searchParams);
    props.onReset(values);
    resetForm({ values });
  };

  return (
    <FormContainer<SearchValues>
      initialValues={startValues}
      enableReinitialize={false}
      validationSchema={searchValidation}
      onSubmit={(values) => props.onApply(values)}
      render={(form) => (
        <Form className={cx('advanced-search-form', classes.form)}>
          <AdvancedSearchHeader sortOptions={sortOptions} onClose={props.onClose} />
          <Divider />
          <div className={classes.columns}>
            <div className={cx('row', classes.row)}>
              <SearchColumns />
            </div>
          </div>
          <Divider />
          <div className={classes.actions}>
            <Button outlined className="reset-btn" onClick={() => reset(form)}>
              {advancedSearchTexts.resetBtn()}
            </Button>
            <Button type="submit" color="callToAction" className="apply-btn">
              {advancedSearchTexts.applyBtn()}
            </Button>
          </div>
        </Form>
      )}
    />
  );
}
