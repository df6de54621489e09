import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';

interface SectionTitleProps {
  title?: string;
  subtitle?: string;
}

export const SectionTitle = ({ title, subtitle }: SectionTitleProps) => (
  <div className="section-title text-center mb-4">
    {title && (
      <Heading size="h3" weight="light" className="title" mb={1}>
        {title}
      </Heading>
    )}
    {subtitle && (
      <Text as="p" className="subtitle">
        {subtitle}
      </Text>
    )}
  </div>
);
