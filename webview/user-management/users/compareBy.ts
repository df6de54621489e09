type Key<Item> = (item: Item) => string | number | undefined;

/** Sorts by the first key, then by the next where two are alike. */
export function compareBy<Item>(...keys: Key<Item>[]) {
  return (a: Item, b: Item): number => {
    for (const key of keys) {
      const [left, right] = [key(a) ?? '', key(b) ?? ''];
      if (left !== right) return left < right ? -1 : 1;
    }
    return 0;
  };
}
