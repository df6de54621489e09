import { useState } from 'react';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { DropdownSelect } from './DropdownSelect';
import { NativeSelect } from './NativeSelect';
import type { SelectProps } from './selectProps';
import { useBeforeChange } from './useBeforeChange';

/**
 * One choice from a list: the phone's own picker on phone widths, a list box on
 * wider screens. Without a `value` prop it remembers the choice itself.
 */
export function Select<T>(props: SelectProps<T>) {
  const isMobile = useIsMobile();
  const [isControlled] = useState(() => 'value' in props);
  const [ownValue, setOwnValue] = useState<T | null>();

  const change = useBeforeChange(props.beforeChange, (option: T | null | undefined) => {
    if (!isControlled) setOwnValue(option);
    props.onChange?.(option);
  });

  const Presentation = isMobile ? NativeSelect : DropdownSelect;
  return <Presentation {...props} value={isControlled ? props.value : ownValue} onChange={change} />;
}
