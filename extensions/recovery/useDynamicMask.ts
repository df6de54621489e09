import { useLayoutEffect, useState } from 'react';
import { host } from '../host-contract';

/** The picker draws its own input, so the mask goes straight onto the element, once the picker is done with it. */
function dateHandler(name: string, isUsable: boolean): void {
  setTimeout(() => {
    const input = document.querySelector<HTMLInputElement>(`input[name="${name}"]`);
    // What can't be used stays readable, for its writer to mend.
    if (input) input.type = isUsable ? 'password' : 'text';
  });
}

/** Hides what was entered from onlookers as soon as it is valid and left. */
export function useDynamicMask(name: string) {
  const { value, error } = host.useFormField<string | null>(name);
  const [masked, setMasked] = useState(false);
  const [focused, setFocused] = useState(false);

  useLayoutEffect(() => {
    if (!error && (value?.length ?? 0) > 1 && !focused) setMasked(true);
    else if (masked && (!value || error)) setMasked(false);
  }, [masked, value, error, focused]);

  const inputHandlers = {
    onFocus() {
      setFocused(true);
      if (error && !value) setMasked(false);
    },
    onBlur() {
      setFocused(false);
      if (value && !error) setMasked(true);
    },
  };
  return { masked, inputHandlers, dateHandler };
}
