/*
 * Renders the pagination with fixed page indexes and reads back what its buttons say and report.
 * The page list is given from outside and never moves by itself, so a click shows up solely in the
 * callback.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { Pagination } from './Pagination';

/**
 * A page button's text is its number followed by the hidden label, such as "3Move to page 3"; the
 * leading digits are cut off.
 */
const names = () => screen.queryAllByRole('button').map((button) => button.textContent?.replace(/^\d+/, ''));

it.each([
  [0, [1, 2, 3, 4, 5]],
  [2, [1, 2, 3, 4, 5]],
  [5, [4, 5, 6, 7, 8]],
  [6, [5, 6, 7, 8, 9]],
  [7, [6, 7, 8, 9, 10]],
  [9, [6, 7, 8, 9, 10]],
])('on page index %i of 10 the buttons %j show', (currentPage, pages) => {
  render(<Pagination currentPage={currentPage} numberOfPages={10} onPageSelected={vi.fn()} />);
  expect(names()).toEqual([
    'Move to first page',
    'Move to previous page',
    ...pages.map((page) => (page === currentPage + 1 ? `Page ${page}, current page` : `Move to page ${page}`)),
    'Move to next page',
    'Move to last page',
  ]);
});

it('has no far buttons while every page has its own, and nothing for a single page', () => {
  const { rerender } = render(<Pagination currentPage={0} numberOfPages={3} onPageSelected={vi.fn()} />);
  expect(names()).toHaveLength(5);
  rerender(<Pagination currentPage={0} numberOfPages={1} onPageSelected={vi.fn()} />);
  expect(screen.queryByRole('navigation')).toBeNull();
});

it('reports the chosen page, but neither the current one nor one beyond the end', async () => {
  const onPageSelected = vi.fn();
  render(<Pagination currentPage={9} numberOfPages={10} onPageSelected={onPageSelected} />);
  for (const name of [/current page/, /next page/, /last page/, /first page/, /previous page/, /page 7$/]) {
    await userEvent.click(screen.getByRole('button', { name }));
  }
  // The next and last buttons are disabled and the current page ignores its click; page 7 is
  // reported as index 6.
  expect(onPageSelected.mock.calls).toEqual([[0], [8], [6]]);
});
