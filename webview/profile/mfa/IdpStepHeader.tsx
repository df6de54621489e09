/*
 * Shows a step's title and description inside AutoFocusElement, calling both text functions only
 * when it renders.
 */
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { Text } from '@/ui-kit/text/Text';

export const IdpStepHeader = ({ title, description }: Record<'title' | 'description', () => string>) => (
  <AutoFocusElement>
    <Text tag="h2" size="h3" weight="bold" mb={2}>
      {title()}
    </Text>
    <Text tag="p" mb={3}>
      {description()}
    </Text>
  </AutoFocusElement>
);
