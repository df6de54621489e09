import type { KeyboardEvent, MouseEvent, SyntheticEvent } from 'react';
import { onActivationKey } from '@/core/browser';

export type PressEvent = MouseEvent<HTMLElement> | KeyboardEvent<HTMLElement>;

const controls = 'a[href], button, input, select, textarea, label, [role="button"], [tabindex]';

/** A button or link inside a pressable box answers for itself. */
function comesFromInnerControl({ target, currentTarget }: SyntheticEvent): boolean {
  const control = (target as Element).closest(controls);
  return control !== null && control !== currentTarget && currentTarget.contains(control);
}

/** Lets a box take a click, Enter and Space as a button does. */
export function pressable(onPress: (event: any) => void) {
  return {
    onClick: (event: MouseEvent<HTMLElement>) => {
      if (!comesFromInnerControl(event)) onPress(event);
    },
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
      // A key held down is one press.
      if (!event.repeat && !comesFromInnerControl(event)) onActivationKey(event, onPress);
    },
  };
}
