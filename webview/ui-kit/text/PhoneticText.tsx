import type { ElementType, ReactNode } from 'react';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { Text } from './Text';

interface PhoneticTextProps {
  children?: ReactNode;
  /** What screen readers say in place of the text: "A B C", not "abc". */
  phoneticText: ReactNode;
  tag?: ElementType;
  size?: string;
  className?: string;
}

export function PhoneticText({ children, phoneticText, tag, size, className }: PhoneticTextProps) {
  return (
    <>
      <Text tag={tag} size={size} className={className} aria-hidden="true">
        {children}
      </Text>
      <VisuallyHiddenText>{phoneticText}</VisuallyHiddenText>
    </>
  );
}
