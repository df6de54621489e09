import { useState } from 'react';

let count = 0;

/** An id for the component's life: the caller's own, or the prefix with the page's next number. */
export function useUniqueId(prefix = '', id?: string): string {
  const [fixed] = useState(() => {
    if (id) return id;
    count += 1;
    return `${prefix}${count}`;
  });
  return fixed;
}
