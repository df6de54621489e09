/** A new list without that element; the list itself when there is none. */
export const removeAtIndex = <Item>(list: Item[], index: number): Item[] =>
  index in list ? list.filter((_, position) => position !== index) : list;
