import { useCallback } from 'react';
import type { RefCallback } from 'react';
import { useFieldRegistry } from './FieldRegistryProvider';

/** A ref for a field's outermost element that keeps the element in the form's registry. */
export function useRegisterField(name: string): RefCallback<HTMLElement> {
  const { register, unregister } = useFieldRegistry();
  return useCallback(
    (node: HTMLElement | null) => {
      if (node) register(name, node);
      else unregister(name);
    },
    [name, register, unregister],
  );
}
