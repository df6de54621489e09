import { useMemo, useState, type ReactNode } from 'react';
import { AccordionContext } from './AccordionContext';

export interface AccordionGroupProps {
  /** Id of the item that is open at first. */
  selected?: string;
  /** Every item is open and none can be closed. */
  isExpandAll?: boolean;
  children?: ReactNode;
}

/** Keeps at most one of its items open. */
export function AccordionGroup({ selected, isExpandAll = false, children }: AccordionGroupProps) {
  const [selectedItem, setSelectedItem] = useState(selected);
  if (isExpandAll && selectedItem !== undefined) setSelectedItem(undefined);

  const group = useMemo(
    () => ({
      selectedItem,
      isExpandAll,
      toggleItem: (id: string) => {
        if (!isExpandAll) setSelectedItem((open) => (open === id ? undefined : id));
      },
    }),
    [selectedItem, isExpandAll],
  );
  return (
    <AccordionContext value={group}>
      <div className="accordion">{children}</div>
    </AccordionContext>
  );
}
