import { useCallback, useMemo, useState } from 'react';
import type { PieSlice } from '@/ui-kit/charts/PieSlice';

export interface ListedItem extends PieSlice {
  /** Stands under the name. */
  subName?: string;
}

export interface CheckableItem extends ListedItem {
  checked: boolean;
}

const byName = (a: ListedItem, b: ListedItem) => (a.name === b.name ? 0 : a.name < b.name ? -1 : 1);

/** The items by name, all of them ticked at first. A new list starts anew: keep yours with `useMemo`. */
export function useCheckboxListData(
  list: readonly ListedItem[],
): readonly [items: CheckableItem[], toggle: (id: string) => void] {
  const [choice, setChoice] = useState<{ of: typeof list; without: readonly string[] }>({ of: list, without: [] });
  const toggle = useCallback(
    (id: string) =>
      setChoice(({ of, without }) => {
        const left = of === list ? without : [];
        return { of: list, without: left.includes(id) ? left.filter((one) => one !== id) : [...left, id] };
      }),
    [list],
  );
  const items = useMemo(() => {
    const without = choice.of === list ? choice.without : [];
    return [...list].sort(byName).map((item) => ({ ...item, checked: !without.includes(item.id) }));
  }, [list, choice]);
  return [items, toggle];
}

/** What isn't ticked keeps its place in the chart, and takes none. */
export const countTicked = (items: readonly CheckableItem[]): PieSlice[] =>
  items.map(({ checked, value, ...item }) => ({ ...item, value: checked ? value : 0 }));
