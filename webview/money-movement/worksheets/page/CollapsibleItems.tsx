/*
 * Wraps its children in a group that a title folds and unfolds, with the open state kept here;
 * without a title they are returned bare and stay in view.
 */
import { useState, type ReactNode } from 'react';
import { CollapsibleGroup } from '@/ui-kit/lists/CollapsibleGroup';

interface CollapsibleItemsProps {
  title?: string;
  startsClosed?: boolean;
  /** Opens whenever it changes: the customer is led to something in here. */
  sought?: object;
  children: ReactNode;
}

export function CollapsibleItems({ title, startsClosed = false, sought, children }: CollapsibleItemsProps) {
  const [isOpen, setOpen] = useState(!startsClosed);
  const [found, setFound] = useState(sought);
  // Compared by identity during render: a new object opens a closed group at once, and storing it
  // first ends the repeat. One present at mount opens nothing.
  if (sought !== found) {
    setFound(sought);
    if (sought) setOpen(true);
  }
  if (!title) return children;
  return (
    <CollapsibleGroup title={title} toggleLabel={title} isOpen={isOpen} onToggle={() => setOpen(!isOpen)}>
      {children}
    </CollapsibleGroup>
  );
}
