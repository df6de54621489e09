/*
 * Turns options into `option` elements for a select, in one of three shapes: a disabled notice for
 * an empty list, a flat list, or groups.
 */
import { translateWithDefault } from '@/core/l10n';
import type { OptionGroup } from './optionReaders';

interface NativeOptionsProps<T> {
  options: readonly T[];
  groups?: OptionGroup<T>[];
  getLabel(option: T): string;
  getPageValue(option: T): string | undefined;
  isDisabled(option: T): boolean;
}

export function NativeOptions<T>({ options, groups, getLabel, getPageValue, isDisabled }: NativeOptionsProps<T>) {
  if (options.length === 0) {
    return (
      <option className="no-options" value="" disabled>
        {translateWithDefault('common.select.empty', 'No Options')}
      </option>
    );
  }
  // The page value is both React key and submitted value, so it should differ between options.
  const renderOption = (option: T) => (
    <option key={getPageValue(option)} value={getPageValue(option)} disabled={isDisabled(option)}>
      {getLabel(option)}
    </option>
  );
  // Without groups the options keep their given order.
  if (!groups) return options.map(renderOption);
  // Options of a group without a name stand directly in the select, since an `optgroup` needs a
  // label.
  return groups.map((group) =>
    group.name ? (
      <optgroup key={group.name} label={group.name}>
        {group.options.map(renderOption)}
      </optgroup>
    ) : (
      group.options.map(renderOption)
    ),
  );
}
