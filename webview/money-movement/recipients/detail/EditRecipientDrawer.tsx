/*
 * Lays out a drawer with a titled header and one card, in which the optional heading and subtitle
 * stand above the children. It holds no state and saves nothing: loading, checking and submitting
 * are up to the form passed in as children.
 */
import type { ReactNode } from 'react';
import { Card } from '@/ui-kit/layout/Card';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { Text } from '@/ui-kit/text/Text';

interface EditRecipientDrawerProps {
  title: string;
  /** Stands above the form, with a line below it. */
  heading?: string;
  /**
   * Missing or empty, it draws no paragraph, so its margin goes too.
   */
  subtitle?: string;
  children: ReactNode;
}

/** Around every form that changes a recipient. */
export const EditRecipientDrawer = ({ title, heading, subtitle, children }: EditRecipientDrawerProps) => (
  <>
    <DrawerHeader title={title} />
    <DrawerContent>
      <Card>
        {heading && (
          <Text tag="h2" size="h3" weight="bold">
            {heading}
          </Text>
        )}
        {subtitle && (
          <Text tag="p" mb={4}>
            {subtitle}
          </Text>
        )}
        {children}
      </Card>
    </DrawerContent>
  </>
);
