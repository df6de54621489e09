/*
 * Draws a text button with a chevron that opens and closes a part of the transaction detail. It
 * keeps no state: the parent passes isOpen and changes it in onToggle.
 */
import { ChevronDown } from 'lucide-react';
import type { ReactNode } from 'react';
import { flushWords } from '@/ui-kit/buttons/flushWords';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { cx, styleClass } from '@/ui-kit/style';

interface DetailToggleProps {
  isOpen: boolean;
  onToggle(): void;
  className: string;
  children: ReactNode;
}

/**
 * The chevron turns by the button's aria-expanded, so it has to stay a direct child of that
 * element. With reduced motion it still turns, but at once.
 */
const chevronClass = styleClass({
  'transition': 'transform 200ms',
  '[aria-expanded="true"] > &': { transform: 'rotate(180deg)' },
  '@media (prefers-reduced-motion: reduce)': { transition: 'none' },
});

/** Shows and hides more of a transaction. */
export const DetailToggle = ({ isOpen, onToggle, className, children }: DetailToggleProps) => (
  <TextButton color="callToAction" className={cx(className, flushWords)} aria-expanded={isOpen} onClick={onToggle}>
    {children} <Icon icon={ChevronDown} className={chevronClass} />
  </TextButton>
);
