/*
 * Renders one `Radio` per item and derives from `selected` which one is checked. The group stores
 * nothing, so a click shows only after the caller passes the new value back.
 */
import type { ComponentProps } from 'react';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { cx, styleClass } from '@/ui-kit/style';
import { Radio } from './Radio';
import type { RadioProps } from './Radio';
import { sameId } from './sameId';

/**
 * Name, validity and colour are missing on purpose of the type: they belong to the group and are
 * spread after the item.
 */
export type RadioItem = Pick<RadioProps, 'id' | 'value' | 'label' | 'disabled' | 'noGutters' | 'className'>;

/**
 * The `onChange` and `color` of a div are left out because the group defines its own; here
 * `onChange` receives a value, not an event.
 */
export interface RadioGroupProps extends Omit<ComponentProps<'div'>, 'onChange' | 'color'> {
  /**
   * Values serve as React keys and must differ within the group.
   */
  items: readonly RadioItem[];
  selected?: string | null;
  name?: string;
  onChange(value: string): void;
  /** Side by side in place of one below the other. */
  inline?: boolean;
  labelPosition?: RadioProps['labelPosition'];
  valid?: boolean;
  color?: string;
}

const inlineClass = styleClass({ display: 'flex', flexWrap: 'wrap', columnGap: '1rem' });

export function RadioGroup({
  items,
  selected,
  name,
  onChange,
  inline = false,
  labelPosition,
  valid,
  color,
  className,
  ...props
}: RadioGroupProps) {
  // A page may hold the same choice for several records: the arrow keys stay within each.
  const group = useUniqueId(name);
  return (
    <div role="radiogroup" {...props} className={cx('radio-group', inline && inlineClass, className)}>
      {items.map((item) => (
        <Radio
          key={item.value}
          {...item}
          {...{ name: group, onChange, labelPosition, valid, color }}
          checked={item.value === selected || sameId(item.value, selected)}
        />
      ))}
    </div>
  );
}
