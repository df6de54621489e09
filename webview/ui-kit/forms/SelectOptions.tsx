// oxlint-disable jsx-a11y/no-noninteractive-element-to-interactive-role -- lists of choices are lists
// oxlint-disable jsx-a11y/click-events-have-key-events -- the keys go to the control that has the focus
import { Check } from 'lucide-react';
import { translateWithDefault } from '@/core/l10n';
import { cx } from '@/ui-kit/style';
import { useOptionStyles } from './menuStyles';
import type { OptionGroup } from './optionReaders';
import type { Listbox } from './useListbox';

interface SelectOptionsProps<T> {
  listbox: Listbox;
  /** In the order of the groups. */
  options: readonly T[];
  groups?: OptionGroup<T>[];
  getLabel(option: T): string;
  isDisabled?(option: T): boolean;
  selected?: T | null;
  color?: string;
  onChoose(index: number): void;
}

/** The items of a `SelectMenu`. */
export function SelectOptions<T>(props: SelectOptionsProps<T>) {
  const { listbox, options, groups, getLabel, isDisabled = () => false, selected, color, onChoose } = props;
  const classes = useOptionStyles(color);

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

  const renderOption = (option: T, index: number) => {
    const disabled = isDisabled(option);
    const isHighlighted = index === listbox.highlighted;
    const isSelected = option === selected;
    return (
      <li
        key={listbox.getItemId(index)}
        id={listbox.getItemId(index)}
        role="option"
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
        {isSelected && <Check aria-hidden="true" size={16} />}
      </li>
    );
  };

  if (!groups) return options.map(renderOption);

  const firstIndexOf = (place: number) => groups.slice(0, place).reduce((sum, group) => sum + group.options.length, 0);
  return groups.flatMap((group, place) => [
    <li key={`section-${group.name}`} aria-hidden="true" className={cx('dropdown-section-name', classes.section)}>
      {group.name}
    </li>,
    ...group.options.map((option, index) => renderOption(option, firstIndexOf(place) + index)),
  ]);
}
