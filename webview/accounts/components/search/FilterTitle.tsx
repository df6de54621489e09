/*
 * Renders its children as a bold heading with some space below.
 */
import type { ReactNode } from 'react';
import { Text } from '@/ui-kit/text/Text';

export const FilterTitle = ({ children }: { children: ReactNode }) => (
  <Text as="h3" size="lg" weight="bold" mb={2} display="block">
    {children}
  </Text>
);
