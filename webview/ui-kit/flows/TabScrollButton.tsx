/*
 * Renders the arrow at one end of a tab strip. It doesn't scroll by itself: the strip decides when
 * it is disabled and what a press does.
 */
import { ChevronLeft, ChevronRight } from 'lucide-react';
import { translateWithDefault } from '@/core/l10n';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { styleClass, useComponentStyles } from '@/ui-kit/style';

interface TabScrollButtonProps {
  direction: 'left' | 'right';
  disabled: boolean;
  onClick(): void;
}

/**
 * Fallbacks for the translated names; the keys match `direction`, which also completes the text
 * key and the class name.
 */
const texts = { left: 'Scroll tab left', right: 'Scroll tab right' };

export function TabScrollButton({ direction, disabled, onClick }: TabScrollButtonProps) {
  const { scroll } = useComponentStyles('tabs');
  // The theme may leave out `scroll`; both colours are then undefined and this class sets none.
  const look = styleClass({
    minHeight: 48,
    flexShrink: 0,
    padding: 0,
    backgroundColor: scroll?.backgroundColor,
    color: scroll?.textColor,
  });
  const Icon = direction === 'left' ? ChevronLeft : ChevronRight;
  return (
    <TextButton
      className={`tab-scroll-btn tab-scroll-btn-${direction} ${look}`}
      aria-label={translateWithDefault(`common.tabs.scroll-btn.${direction}`, texts[direction])}
      disabled={disabled}
      aria-disabled={disabled || undefined}
      onClick={onClick}
    >
      <Icon aria-hidden="true" size="1.25rem" />
    </TextButton>
  );
}
