// oxlint-disable jsx-a11y/no-noninteractive-element-to-interactive-role -- lists of choices are lists
// oxlint-disable jsx-a11y/click-events-have-key-events -- the keys go to the control that has the focus
import { Check } from 'lucide-react';
import { useMemo } from 'react';
import { translateWithDefault } from '@/core/l10n';
import { cx } from '@/ui-kit/style';
import { useOptionStyles } from './menuStyles';
import type { OptionGroup } from './optionReaders';
import type { Listbox } from './useListbox';
import { useRowsInView } from './useRowsInView';

interface SelectOptionsProps<T> {
  listbox: Listbox;
  /** In the order of the groups. */
  options: readonly T[];
  /**
   * Only names and lengths are read for the rows, so together the groups must hold exactly the
   * entries of `options`. The names serve as React keys and must differ.
   */
  groups?: OptionGroup<T>[];
  getLabel(option: T): string;
  isDisabled?(option: T): boolean;
  /**
   * Compared by identity: an equal copy of an option gets no check mark.
   */
  selected?: T | null;
  color?: string;
  onChoose(index: number): void;
}

/**
 * A row is a place in the drawn list, an `index` is a place in `options`. The two drift apart once
 * section names stand in between.
 */
type Row = { section: string } | { index: number };

/** The names of the groups stand in rows of their own, before their options. */
function toRows<T>(options: readonly T[], groups: OptionGroup<T>[] | undefined): Row[] {
  if (!groups) return options.map((_option, index) => ({ index }));
  let next = 0;
  // The count runs on from group to group. Groups A with two options and B with one give the rows
  // A, 0, 1, B, 2.
  return groups.flatMap<Row>((group) => [{ section: group.name }, ...group.options.map(() => ({ index: next++ }))]);
}

/** The items of a `SelectMenu`. */
export function SelectOptions<T>(props: SelectOptionsProps<T>) {
  const { listbox, options, groups, getLabel, isDisabled = () => false, selected, color, onChoose } = props;
  const classes = useOptionStyles(color);
  const rows = useMemo(() => toRows(options, groups), [options, groups]);
  // Turns the highlighted option into its row. In a list with rows A, 0, 1, B, 2, option 2 lies in
  // row 4. With nothing highlighted this is -1.
  const inUse = rows.findIndex((row) => 'index' in row && row.index === listbox.highlighted);
  const shown = useRowsInView(listbox.menuRef, rows.length, inUse);

  // Stands after the hooks, which React needs to run in the same order on every render, also when
  // the list becomes empty.
  if (options.length === 0) {
    return (
      <li
        role="option"
        id={listbox.getItemId(0)}
        aria-disabled="true"
        aria-selected="false"
        className={cx('no-options', classes.option)}
      >
        {translateWithDefault('common.select.empty', 'No Options')}
      </li>
    );
  }

  const renderOption = (index: number, row: number) => {
    const option = options[index] as T;
    // A disabled option stays in the list, but moving over it clears the highlight and a click on
    // it chooses nothing.
    const disabled = isDisabled(option);
    const isHighlighted = index === listbox.highlighted;
    const isSelected = option === selected;
    return (
      <li
        key={listbox.getItemId(index)}
        id={listbox.getItemId(index)}
        role="option"
        data-row={row}
        // Of a long list, only the part in view is there to be counted.
        aria-setsize={options.length}
        aria-posinset={index + 1}
        aria-selected={isHighlighted}
        aria-disabled={disabled || undefined}
        {...(disabled ? { disabled: true } : undefined)}
        className={cx(
          'option',
          groups && 'grouped',
          isSelected && 'selected',
          isHighlighted && 'highlighted',
          classes.option,
        )}
        onMouseMove={() => listbox.highlight(disabled ? -1 : index)}
        onClick={() => !disabled && onChoose(index)}
      >
        <span style={{ flexGrow: 1 }}>{getLabel(option)}</span>
        {isSelected && <Check aria-hidden="true" size="1rem" />}
      </li>
    );
  };

  return shown.map((part, place) => {
    // An empty item of the given height keeps the place of rows that are not drawn, so the list
    // does not shrink to its visible part.
    if ('room' in part) return <li key={`room-${place}`} aria-hidden="true" style={{ height: part.room }} />;
    const row = rows[part.row]!;
    if ('index' in row) return renderOption(row.index, part.row);
    return (
      <li
        key={`section-${row.section}`}
        data-row={part.row}
        aria-hidden="true"
        className={cx('dropdown-section-name', classes.section)}
      >
        {row.section}
      </li>
    );
  });
}
