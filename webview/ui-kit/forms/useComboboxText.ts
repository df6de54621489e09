import { useState } from 'react';
import type { ComboboxProps } from './comboboxProps';
import { sameValue } from './sameProps';
import { useBeforeChange } from './useBeforeChange';

/** The choice of a combobox and the text in its input, which may run ahead of the choice. */
export function useComboboxText<T>(
  {
    value,
    options = [],
    beforeChange,
    onChange,
  }: Pick<ComboboxProps<T>, 'value' | 'options' | 'beforeChange' | 'onChange'>,
  getLabel: (option: T | null | undefined) => string,
) {
  const [current, setCurrent] = useState<T | null>(value ?? null);
  const [text, setText] = useState(() => getLabel(value));
  const [seenValue, setSeenValue] = useState(value);

  if (value !== undefined && !sameValue(value, seenValue)) {
    setSeenValue(value);
    if (!sameValue(value, current)) {
      setCurrent(value);
      setText(getLabel(value));
    }
  }

  const change = useBeforeChange(beforeChange, (option: T | null | undefined) => {
    setCurrent(option ?? null);
    setText(getLabel(option));
    onChange?.(option);
  });

  const choose = (option: T) => {
    // Until the change is allowed, the input goes on naming the old choice.
    setText(getLabel(current));
    if (!sameValue(option, current)) change(option);
  };

  return {
    current,
    text,
    setText,
    choose,
    clear: (reported: null | undefined) => {
      setText('');
      if (current !== null) change(reported);
    },
    /** Makes the text name the choice again: a text that names no option clears it. */
    settle: () => {
      if (text === getLabel(current)) return;
      const named = options.find((option) => getLabel(option) === text);
      if (named !== undefined) choose(named);
      else {
        setText('');
        if (current !== null) change(undefined);
      }
    },
  };
}
