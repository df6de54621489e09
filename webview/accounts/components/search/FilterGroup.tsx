import type { ReactNode } from 'react';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { Text } from '@/ui-kit/text/Text';

interface FilterGroupProps {
  title: string;
  children: ReactNode;
}

/** Filters under a title. Read aloud, it tells the first and last day from the lowest and highest amount. */
export function FilterGroup({ title, children }: FilterGroupProps) {
  const titleId = useUniqueId('filters');
  return (
    <div role="group" aria-labelledby={titleId}>
      <Text as="h3" size="lg" weight="bold" mb={2} display="block" id={titleId}>
        {title}
      </Text>
      {children}
    </div>
  );
}
