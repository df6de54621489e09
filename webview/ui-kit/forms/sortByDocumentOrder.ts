function compare(a: Node, b: Node): number {
  const position = a.compareDocumentPosition(b);
  if (position & (Node.DOCUMENT_POSITION_DISCONNECTED | Node.DOCUMENT_POSITION_IMPLEMENTATION_SPECIFIC)) {
    throw new Error('Cannot sort the given nodes.');
  }
  if (position & Node.DOCUMENT_POSITION_FOLLOWING) return -1;
  return position & Node.DOCUMENT_POSITION_PRECEDING ? 1 : 0;
}

/** Sorts in place by position in the page; a field comes before the fields inside it. */
export function sortByDocumentOrder<T extends Node>(nodes: T[]): T[] {
  return nodes.sort(compare);
}
