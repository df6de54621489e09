import { useRef, useState } from 'react';
import type { MouseEvent } from 'react';
import { Button, type ButtonProps } from '@/ui-kit/buttons/Button';
import { cx, makeStyles } from '@/ui-kit/style';
import { AdvancedSearchForm, type AdvancedSearchFormProps } from './AdvancedSearchForm';
import { AdvancedSearchPanel } from './AdvancedSearchPanel';
import type { SearchValues } from './searchVocabulary';

type FormProps = Pick<
  AdvancedSearchFormProps,
  'SearchColumns' | 'searchParams' | 'searchValidation' | 'sortOptions' | 'initialValues'
>;

export interface AdvancedSearchProps extends FormProps, ButtonProps {
  onSearch(values: SearchValues): void;
  /** For a search that also has a word beside the button: it goes with the filters. */
  onReset?(values: SearchValues): void;
}

const useStyles = makeStyles((theme) => ({
  button: {
    position: 'relative',
    minHeight: theme.pxToRem(34),
    maxHeight: theme.pxToRem(34),
    paddingTop: 0,
    paddingBottom: 0,
    // The button is lower than a finger, the place to press is not.
    '&::after': { content: '""', position: 'absolute', inset: `${theme.pxToRem(-5)} 0` },
  },
}));

/** A button that opens the filters and the order of a list. */
export function AdvancedSearch({ onSearch, onReset = onSearch, onClick, className, ...props }: AdvancedSearchProps) {
  const { SearchColumns, searchParams, searchValidation, sortOptions, initialValues, ...buttonProps } = props;
  const classes = useStyles();
  const [isOpen, setOpen] = useState(false);
  // Searching draws the page anew, which waits until the panel is out of the way.
  const applied = useRef<SearchValues>(undefined);
  const close = () => setOpen(false);

  return (
    <>
      <Button
        outlined
        block
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        {...buttonProps}
        className={cx('advanced-search-btn', classes.button, className)}
        onClick={(event: MouseEvent<HTMLButtonElement>) => {
          onClick?.(event);
          setOpen(true);
        }}
      />
      <AdvancedSearchPanel
        isOpen={isOpen}
        onClose={close}
        onClosed={() => {
          const values = applied.current;
          applied.current = undefined;
          if (values) onSearch(values);
        }}
      >
        <AdvancedSearchForm
          {...{ SearchColumns, searchParams, searchValidation, sortOptions, initialValues }}
          onApply={(values) => {
            applied.current = values;
            close();
          }}
          onReset={onReset}
          onClose={close}
        />
      </AdvancedSearchPanel>
    </>
  );
}
