/*
 * Draws the two buttons of a search form, stacked on narrow screens and in a row at its end on
 * wider ones. The action button submits the surrounding form, whose own handler does the search,
 * so it needs no callback here.
 */
import { mediaQueries } from '@/core/theme';
import { Button } from '@/ui-kit/buttons/Button';
import { cx, styleClass } from '@/ui-kit/style';

export interface SearchActionButtonsProps {
  cancelText: string;
  actionText: string;
  /**
   * Called by the button that bears `cancelText`; clearing is up to the caller, as no values are
   * held here.
   */
  clearOnClick(): void;
}

const rowClass = styleClass({
  display: 'flex',
  flexDirection: 'column',
  gap: '0.5rem',
  [mediaQueries.sm.min]: { flexDirection: 'row', justifyContent: 'flex-end' },
});

export function SearchActionButtons({ cancelText, actionText, clearOnClick }: SearchActionButtonsProps) {
  return (
    <div className={cx('search-action-btn-container', rowClass)}>
      <Button outlined className="search-action-cancel-btn" onClick={clearOnClick}>
        {cancelText}
      </Button>
      <Button type="submit" color="callToAction" className="search-action-submit-btn">
        {actionText}
      </Button>
    </div>
  );
}
