import { useEffect, useState } from 'react';
import { useFieldRegistry } from './FieldRegistryProvider';
import { useFormState } from './formState';
import { sortByDocumentOrder } from './sortByDocumentOrder';

/** The elements of the fields that hold an error, in the order of the page. */
export function useSortedFieldNodes(sort: (nodes: HTMLElement[]) => HTMLElement[] = sortByDocumentOrder) {
  const { errors } = useFormState();
  const { nodes } = useFieldRegistry();
  const [sorted, setSorted] = useState<HTMLElement[]>([]);
  // Fields come and go from the registry as their errors do, while the page is being drawn.
  useEffect(() => setSorted(sort([...nodes.values()])), [errors, nodes, sort]);
  return sorted;
}
