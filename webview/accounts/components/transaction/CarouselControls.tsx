/*
 * Draws a row with a previous button, a counter and a next button for a carousel. The position
 * belongs to the parent: activeIndex comes in, and previous and next only ask for a move, after
 * which the parent has to pass the new index. The inner button helper builds both buttons and
 * holds back clicks at either end.
 */
import { ChevronLeft, ChevronRight } from 'lucide-react';
import type { MouseEvent, ReactNode } from 'react';
import { translate } from '@/core/l10n';
import { Icon } from '@/ui-kit/icons/Icon';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { cx, makeStyles } from '@/ui-kit/style';

interface CarouselControlsProps {
  /**
   * Only the length is used, for the counter and for finding the end.
   */
  items: readonly unknown[];
  /**
   * Counts from zero; the counter adds one, so index 1 of 5 items reads 2/5.
   */
  activeIndex: number;
  previous(): void;
  next(): void;
  previousText?: string;
  nextText?: string;
}

const useStyles = makeStyles(({ palette }) => ({
  row: {
    'display': 'flex',
    'alignItems': 'center',
    'justifyContent': 'space-between',
    '& .carousel-counter': { flex: 1, textAlign: 'center' },
    '& .carousel-button': {
      display: 'inline-flex',
      alignItems: 'center',
      gap: '0.25rem',
      minHeight: '2.75rem',
      border: 0,
      background: 'none',
      color: palette.callToAction.main,
      font: 'inherit',
      cursor: 'pointer',
    },
    '& .carousel-button.disabled': { color: palette.grey.light, cursor: 'default' },
  },
}));

export function CarouselControls({ items, activeIndex, previous, next, previousText, nextText }: CarouselControlsProps) {
  const classes = useStyles();

  // The look of a disabled button comes from a class, because the disabled attribute is not set
  // and its styles would not apply.
  const button = (name: 'previous' | 'next', isDisabled: boolean, go: () => void, content: ReactNode) => (
    <button
      type="button"
      className={cx(`carousel-button ${name}`, isDisabled && 'disabled')}
      // Not `disabled`: the focus would be lost on the first and the last item.
      aria-disabled={isDisabled}
      onClick={(event: MouseEvent) => {
        event.preventDefault();
        // aria-disabled does not stop clicks, so without this check the parent would be asked to
        // move past the first or last item.
        if (!isDisabled) go();
      }}
    >
      {content}
    </button>
  );

  // The counter exists twice: a hidden sentence that screen readers announce when it changes, and
  // the short figure, which is kept from them. With no items or just one, both buttons are
  // disabled.
  return (
    <div className={classes.row}>
      {button(
        'previous',
        activeIndex === 0,
        previous,
        <>
          <Icon icon={ChevronLeft} /> {previousText ?? translate('common.carousel.previous.text')}
        </>,
      )}
      <span className="carousel-counter">
        <VisuallyHiddenText aria-live="polite">
          {translate('common.carousel.slides', { stepIndex: activeIndex + 1, totalSteps: items.length })}
        </VisuallyHiddenText>
        <span aria-hidden>
          {activeIndex + 1}/{items.length}
        </span>
      </span>
      {button(
        'next',
        activeIndex >= items.length - 1,
        next,
        <>
          {nextText ?? translate('common.carousel.next.text')} <Icon icon={ChevronRight} />
        </>,
      )}
    </div>
  );
}
