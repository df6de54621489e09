/*
 * Draws the frame that the PDF step and the enrolment form share: a card with the heading and text
 * of the document type, then a divider, then the content of the step itself.
 */
import type { ReactNode } from 'react';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { documentsL10n } from '../documentTexts';
import type { EdocRouteType } from '../documentTypes';

/** Both steps of an enrolment begin with what it is about. */
export function EnrollmentCard({ type, children }: { type: EdocRouteType; children: ReactNode }) {
  const { sectionTitle, sectionText } = documentsL10n[type].enrollment;
  return (
    <Card>
      <Heading size="h3">{sectionTitle()}</Heading>
      <Text as="p" mt={2}>
        {sectionText()}
      </Text>
      <Divider my={4} />
      {children}
    </Card>
  );
}
