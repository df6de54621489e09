/*
 * Edits a list of values through checkboxes, optionally under one that switches all of them. The
 * bound `field` is the only store: each box derives its state from `field.value`, and each change
 * writes a complete new list with `field.setValue`. Values are compared through `sameId` for
 * display and removal alike, so both agree on what counts as equal. Focus leaving the whole group,
 * not a single box, calls `field.leave`.
 */
import type { ReactNode } from 'react';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { cx, styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { bindField } from './bindField';
import type { BoundProps } from './bindField';
import { Checkbox } from './Checkbox';
import { FieldError } from './FieldError';
import { fieldMessageId, fieldSpacing } from './FieldFrame';
import { sameId } from './sameId';

export interface MultiselectItem {
  label: ReactNode;
  /**
   * Also serves as the React key, so it must be unique among the items of a column.
   */
  value: string | number;
  disabled?: boolean;
  /** Whether a disabled item counts as chosen; the user cannot change that. */
  selected?: boolean;
  className?: string;
}

export interface MultiselectCheckboxFieldsetProps {
  /** The form holds a list of values. */
  name: string;
  items: readonly MultiselectItem[];
  groupLabel?: ReactNode;
  selectAllLabel?: ReactNode;
  selectAllClassName?: string;
  className?: string;
  color?: string;
}

const fieldsetClass = styleClass({ border: 0, margin: 0, padding: 0, minWidth: 0 });
const columnsClass = styleClass({
  'display': 'flex',
  'flexWrap': 'wrap',
  'columnGap': '1.5rem',
  // With large text one stands below the other.
  '& > *': { flex: '1 1 0', minWidth: 'min(100%, 11rem)' },
});

const valuesOf = (items: readonly MultiselectItem[]) => items.map((item) => item.value);

function BoundMultiselect({ field, ...props }: MultiselectCheckboxFieldsetProps & BoundProps<(string | number)[]>) {
  const { name, items, groupLabel, selectAllLabel, selectAllClassName, className, color } = props;
  const isMobile = useIsMobile();
  const checkAllId = useUniqueId('checkAllItems_');
  // A field without a value behaves like an empty list.
  const chosen = field.value ?? [];
  const isChosen = ({ value }: MultiselectItem) => chosen.some((entry) => sameId(entry, value));
  // Select all is judged by and acts on these alone, so a disabled, unchosen item does not keep it
  // from being checked.
  const enabled = items.filter((item) => !item.disabled);
  // A single item gets no select-all box, as it would only repeat that item.
  const showsCheckAll = Boolean(selectAllLabel) && items.length > 1;
  // Rounds up, so the first column takes the odd item: 5 items give 3 and 2.
  const half = Math.floor((items.length + 1) / 2);
  // Items run down the first column and then the second. On a phone, or with fewer than two items,
  // there is just one column.
  const columns = isMobile || items.length < 2 ? [items] : [items.slice(0, half), items.slice(half)];

  const toggleAll = (checked: boolean) => {
    // Disabled items are kept by their `selected` flag, not by what the field holds, and they stay
    // in the list whether everything is switched on or off.
    const kept = valuesOf(items.filter((item) => item.disabled && item.selected));
    // Replaces the whole list, so held values that match no item are dropped. With A and B enabled
    // and C disabled but selected, checking gives C, A, B and unchecking leaves C.
    field.setValue(checked ? [...kept, ...valuesOf(enabled)] : kept);
  };
  // Works from the held list instead, so other values keep their place. A new value goes to the
  // end, which makes the order that of clicking, not of the items.
  const toggle = (value: string | number, checked: boolean) =>
    field.setValue(checked ? [...chosen, value] : chosen.filter((entry) => !sameId(entry, value)));

  return (
    <fieldset
      aria-invalid={!field.valid}
      aria-describedby={fieldMessageId(name)}
      className={cx('multiselect-check-fieldset', fieldsetClass, fieldSpacing, className)}
      ref={field.nodeRef}
      data-field=""
    >
      <legend>
        <Text display="block" className="checkbox-group-label mt-4">
          {groupLabel}
        </Text>
      </legend>
      <div
        onBlur={(event) => {
          // Focus moving between boxes stays inside the container and is ignored. When focus goes
          // nowhere, `relatedTarget` is null, `contains` returns false, and the field counts as
          // left.
          if (!event.currentTarget.contains(event.relatedTarget)) field.leave();
        }}
      >
        {showsCheckAll && (
          <Checkbox
            id={checkAllId}
            className={cx('check-all my-2', selectAllClassName)}
            label={<Text weight="bold">{selectAllLabel}</Text>}
            checked={enabled.every(isChosen)}
            disabled={enabled.length === 0}
            color={color}
            onChange={(_event, checked) => toggleAll(checked)}
          />
        )}
        <div className={columnsClass}>
          {columns.map((column, columnIndex) => (
            <div key={columnIndex}>
              {column.map((item, rowIndex) => (
                <Checkbox
                  key={item.value}
                  id={`${name}.${columnIndex}.${rowIndex}`}
                  className={cx('item-check-field mt-3', item.className)}
                  label={item.label}
                  disabled={item.disabled}
                  child={showsCheckAll}
                  checked={isChosen(item)}
                  valid={field.valid}
                  color={color}
                  onChange={(_event, checked) => toggle(item.value, checked)}
                />
              ))}
            </div>
          ))}
        </div>
      </div>
      {!field.valid && (
        <FieldError id={fieldMessageId(name)} color={color} className={showsCheckAll ? 'ml-5' : undefined}>
          {field.error as ReactNode}
        </FieldError>
      )}
    </fieldset>
  );
}

export const MultiselectCheckboxFieldset = bindField<(string | number)[], MultiselectCheckboxFieldsetProps>(
  'MultiselectCheckboxFieldset',
  BoundMultiselect,
);
