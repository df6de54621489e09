import { useLayoutEffect, useState } from 'react';
import type { RefObject } from 'react';

/** Lists up to this length are drawn whole. */
const SHORT_LIST = 60;
/** Drawn beyond both edges of the view, and around the row in use. */
const MORE_ROWS = 8;
const USUAL_HEIGHT = 44;

/** A row by its place, or the room of rows that are not drawn. */
export type RowInView = { row: number } | { room: number };

interface View {
  top: number;
  height: number;
}

function selectRows(count: number, heights: ReadonlyMap<number, number>, { top, height }: View, inUse: number) {
  const more = MORE_ROWS * USUAL_HEIGHT;
  const parts: RowInView[] = [];
  let offset = 0;
  for (let row = 0; row < count; row += 1) {
    const own = heights.get(row) ?? USUAL_HEIGHT;
    const isNear = offset + own > top - more && offset < top + height + more;
    const last = parts.at(-1);
    if (isNear || (inUse >= 0 && Math.abs(row - inUse) <= MORE_ROWS)) parts.push({ row });
    else if (last && 'room' in last) last.room += own;
    else parts.push({ room: own });
    offset += own;
  }
  return parts;
}

/**
 * The rows of a list that are worth drawing: those in view and those around the one in
 * use, which keyboard and screen reader find by its id. Drawn rows carry `data-row`.
 */
export function useRowsInView(list: RefObject<HTMLElement | null>, count: number, inUse: number): RowInView[] {
  const isLong = count > SHORT_LIST;
  const [heights] = useState(() => new Map<number, number>());
  const [view, setView] = useState<View>(() => ({ top: 0, height: window.innerHeight / 2 }));

  useLayoutEffect(() => {
    const element = list.current;
    if (!element || !isLong) return undefined;
    const look = () => setView({ top: element.scrollTop, height: element.clientHeight });
    element.addEventListener('scroll', look, { passive: true });
    return () => element.removeEventListener('scroll', look);
  }, [list, isLong]);

  useLayoutEffect(() => {
    if (!isLong) return;
    for (const row of list.current?.querySelectorAll<HTMLElement>('[data-row]') ?? []) {
      if (row.offsetHeight) heights.set(Number(row.dataset.row), row.offsetHeight);
    }
  });

  if (!isLong) return Array.from({ length: count }, (_, row) => ({ row }));
  return selectRows(count, heights, view, inUse);
}
