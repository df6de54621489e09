import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { Text } from '@/ui-kit/text/Text';

interface StepHeadingProps {
  title: string;
  subtitle?: string;
  className?: string;
}

/** Takes the focus with each new step, since the button that led there is gone. */
export const StepHeading = ({ title, subtitle, className }: StepHeadingProps) => (
  <AutoFocusElement className={className}>
    <Text tag="h2" size="h3" weight="bold" mb={subtitle ? 1 : 4}>
      {title}
    </Text>
    {subtitle && (
      <Text tag="p" mb={4}>
        {subtitle}
      </Text>
    )}
  </AutoFocusElement>
);
