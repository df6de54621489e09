/*
 * Draws the top of the search form: the title, a close button and, if orders are offered, a select
 * for them. The select is a field of the surrounding form, so the chosen order travels with the
 * filters when they are applied, and nothing is kept here.
 */
import { CloseButton } from '@/ui-kit/buttons/CloseButton';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { advancedSearchTexts } from './advancedSearchTexts';

export interface SortOption {
  /** Kept in the form's field "sort". */
  id: string;
  /** The label. */
  value: string;
}

export interface AdvancedSearchHeaderProps {
  /**
   * Only a missing list hides the select; an empty one still draws it, with nothing to choose.
   */
  sortOptions?: readonly SortOption[];
  onClose(): void;
}

/**
 * The outer columns are equally wide, which keeps the title centred although only the right one
 * holds a button. The empty span fills the left one.
 */
const useStyles = makeStyles((theme) => ({
  title: {
    display: 'grid',
    gridTemplateColumns: '1fr auto 1fr',
    alignItems: 'center',
    minHeight: theme.pxToRem(56),
    '& > .close-btn': { gridColumn: 3, justifySelf: 'end' },
  },
  sort: { maxWidth: theme.pxToRem(320), margin: `0 auto ${theme.spacing(3)}` },
}));

export function AdvancedSearchHeader({ sortOptions, onClose }: AdvancedSearchHeaderProps) {
  const classes = useStyles();
  return (
    <div className="search-header">
      <div className={classes.title}>
        <span />
        <Text as="h2" size="h3" weight="bold">
          {advancedSearchTexts.title()}
        </Text>
        <CloseButton aria-label={advancedSearchTexts.closeBtn()} onClick={onClose} />
      </div>
      {sortOptions && (
        <SelectField
          name="sort"
          className={cx('sort-method-selector', classes.sort)}
          label={advancedSearchTexts.sortLabel()}
          options={sortOptions}
          optionLabel="value"
          fieldValue="id"
        />
      )}
    </div>
  );
}
