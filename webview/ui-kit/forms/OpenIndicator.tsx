/*
 * Draws a decorative chevron, hidden from screen readers, that turns by half when `isOpen` is set.
 */
import { ChevronDown } from 'lucide-react';
import { cx, styleClass } from '@/ui-kit/style';

/**
 * Sits on the chevron in both states, so opening and closing are animated alike.
 */
const indicator = styleClass({
  flexShrink: 0,
  transition: 'transform 0.5s ease',
  '@media (prefers-reduced-motion: reduce)': { transition: 'none' },
});
const turned = styleClass({ transform: 'rotate(180deg)' });

interface OpenIndicatorProps {
  isOpen?: boolean;
}

/** The chevron of everything that opens downwards. */
export function OpenIndicator({ isOpen = false }: OpenIndicatorProps) {
  return <ChevronDown aria-hidden="true" size="1.25rem" className={cx('open-indicator', indicator, isOpen && turned)} />;
}
