/*
 * Draws a row of page buttons between arrows and reports the index that was chosen. It holds no
 * page of its own: the caller passes the current index, gets the new one through the callback and
 * must render again with it. A window of neighbouring pages is worked out first, and the far
 * arrows join it when some pages lie outside. Indexes count from 0 throughout; one is added just
 * for what people read or hear.
 */
import { ChevronRight, ChevronsRight } from 'lucide-react';
import { translateWithDefault } from '@/core/l10n';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Icon } from '@/ui-kit/icons/Icon';
import { cx, makeStyles, useComponentStyles } from '@/ui-kit/style';
import { PaginationItem } from './PaginationItem';

interface PaginationProps {
  /** Counts from 0, as does the index that `onPageSelected` gets. */
  currentPage: number;
  numberOfPages: number;
  onPageSelected: (page: number) => void;
  /** Most page buttons shown at once. */
  size?: number;
  align?: 'left' | 'center' | 'right';
  ariaLabel?: string;
  className?: string;
}

const places = { left: 'flex-start', center: 'center', right: 'flex-end' };

const useStyles = makeStyles((theme, align: keyof typeof places) => ({
  root: { display: 'flex', justifyContent: places[align] },
  list: { display: 'flex', flexWrap: 'wrap', gap: theme.pxToRem(2), width: '100%', justifyContent: 'inherit', margin: 0, padding: 0, listStyle: 'none' },
}));

/** The first page button and how many there are: the current page stands in the middle where it can. */
function pageWindow(current: number, pages: number, size: number): { first: number; count: number } {
  // Rounded up, so an odd size puts the current page in the exact middle: size 5 gives 3, hence
  // two pages on either side.
  const half = Math.ceil(size / 2);
  const count = Math.min(pages, size);
  // The end is tested before the middle. With 6 pages, size 5 and index 4, the middle rule would
  // start at 2 and show a seventh page; this one starts at 1.
  if (pages > size && current + half >= pages) return { first: pages - count, count };
  // Index 5 of 10 with size 5 starts at 3, which shows pages 4 to 8.
  if (pages > size && current >= half) return { first: current - half + 1, count };
  return { first: 0, count };
}

/** The page buttons under a long list. The list's screen keeps the current page. */
export function Pagination(props: PaginationProps) {
  const { currentPage, numberOfPages, onPageSelected, size = 5, align = 'left', ariaLabel, className } = props;
  const isMobile = useIsMobile();
  const classes = useStyles(align);
  const colors = useComponentStyles('pagination');
  // This return must stay below the hooks, since React needs the same hooks on each render even
  // when the page count changes.
  if (numberOfPages <= 1) return null;

  // A phone has room for seven buttons as wide as a thumb, and four of them are the arrows.
  const shown = isMobile && numberOfPages > 5 ? Math.min(size, 3) : size;
  const { first, count } = pageWindow(currentPage, numberOfPages, shown);
  const lastPage = numberOfPages - 1;
  // Compared by range, so an index outside the pages disables the arrows that would lead further
  // out.
  const isFirst = currentPage <= 0;
  const isLast = currentPage >= lastPage;

  // The key serves both React and the text key.
  const step = (key: string, defaultText: string, page: number, disabled: boolean, backwards: boolean, far: boolean) => (
    <PaginationItem
      key={key}
      colors={colors}
      label={translateWithDefault(`pagination.${key}`, defaultText)}
      disabled={disabled}
      onSelect={() => onPageSelected(page)}
    >
      <Icon icon={far ? ChevronsRight : ChevronRight} flip={backwards} />
    </PaginationItem>
  );

  return (
    <nav className={cx('pagination', classes.root, className)} aria-label={ariaLabel}>
      <ul className={cx('pagination-list', classes.list)}>
        {numberOfPages > shown && step('first', 'Move to first page', 0, isFirst, true, true)}
        {step('previous', 'Move to previous page', currentPage - 1, isFirst, true, false)}
        {Array.from({ length: count }, (_, index) => first + index).map((page) => {
          const pageNumber = page + 1;
          const isCurrent = page === currentPage;
          const label = isCurrent
            ? translateWithDefault('pagination.currentPage', 'Page {{pageNumber}}, current page', { pageNumber })
            : translateWithDefault('pagination.page', 'Move to page {{pageNumber}}', { pageNumber });
          return (
            <PaginationItem
              key={page}
              colors={colors}
              label={label}
              active={isCurrent}
              onSelect={() => !isCurrent && onPageSelected(page)}
            >
              {pageNumber}
            </PaginationItem>
          );
        })}
        {step('next', 'Move to next page', currentPage + 1, isLast, false, false)}
        {numberOfPages > shown && step('last', 'Move to last page', lastPage, isLast, false, true)}
      </ul>
    </nav>
  );
}
