/** A parameter's values in both encodings of a list: the name repeated, or numbered. */
export const valuesOf = (query: URLSearchParams, name: string): string[] =>
  [...query].flatMap(([key, value]) => (key === name || key.startsWith(`${name}[`) ? value : []));

/** The page of a list that a request asks for, in the form of the newer lists. */
export function contentPage<Item>(found: readonly Item[], query: URLSearchParams, usualSize = 30) {
  const size = Number(query.get('pageSize')) || usualSize;
  const number = Number(query.get('page')) || 0;
  return {
    content: found.slice(number * size, (number + 1) * size),
    page: { number, size, totalElements: found.length, totalPages: Math.ceil(found.length / size) },
  };
}
