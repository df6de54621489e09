interface Movement {
  count: number;
  /** -1 stands before the first item. */
  from: number;
  step: number;
  wraps?: boolean;
  isDisabled?(index: number): boolean;
}

/** The enabled item that lies `step` away, or -1 when the list has none. */
export function getNextIndex({ count, from, step, wraps = false, isDisabled = () => false }: Movement): number {
  if (count === 0) return -1;
  const direction = step > 0 ? 1 : -1;
  const start = from < 0 && direction < 0 ? count : from;
  const last = count - 1;
  let target = start + step;
  if (target > last) target = wraps && start === last ? 0 : last;
  if (target < 0) target = wraps && start === 0 ? last : 0;

  for (let tries = 0, index = target; tries < count; tries += 1) {
    if (!isDisabled(index)) return index;
    index += direction;
    if (index < 0 || index > last) {
      if (!wraps) break;
      index = index < 0 ? last : 0;
    }
  }
  // Nothing further on: the nearest enabled item on the way there.
  for (let index = target; index >= 0 && index <= last; index -= direction) {
    if (!isDisabled(index)) return index;
  }
  return -1;
}

interface Typing {
  labels: readonly string[];
  typed: string;
  after: number;
  isDisabled?(index: number): boolean;
}

/** Searches round the list for a label that begins with the typed characters; -1 when there is none. */
export function getTypedIndex({ labels, typed, after, isDisabled = () => false }: Typing): number {
  const text = typed.toLowerCase();
  // While a word is being typed, the item already found may stay.
  const start = typed.length > 1 ? Math.max(after, 0) : after + 1;
  for (let offset = 0; offset < labels.length; offset += 1) {
    const index = (start + offset) % labels.length;
    if (!isDisabled(index) && labels[index]?.toLowerCase().startsWith(text)) return index;
  }
  return -1;
}
