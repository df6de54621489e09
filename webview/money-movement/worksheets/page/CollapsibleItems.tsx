import { useState, type ReactNode } from 'react';
import { CollapsibleGroup } from '@/ui-kit/lists/CollapsibleGroup';

interface CollapsibleItemsProps {
  title?: string;
  startsClosed?: boolean;
  children: ReactNode;
}

export function CollapsibleItems({ title, startsClosed = false, children }: CollapsibleItemsProps) {
  const [isOpen, setOpen] = useState(!startsClosed);
  if (!title) return children;
  return (
    <CollapsibleGroup title={title} toggleLabel={title} isOpen={isOpen} onToggle={() => setOpen(!isOpen)}>
      {children}
    </CollapsibleGroup>
  );
}
