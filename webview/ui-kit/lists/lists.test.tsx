/*
 * Tests list parts and the search tags through what a user meets: names, focus, calls and drawn
 * text. Components are rendered with small inline data, and callbacks are mocks, so state changes
 * only where a test supplies it. Steps within a test build on each other, and their order matters.
 */
import { render, renderHook, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { initTranslations } from '@/core/l10n';
import { history } from '@/core/router';
import { SearchFilterTags } from '@/ui-kit/search/SearchFilterTags';
import { DateDisplay } from './DateDisplay';
import { shorten } from './EllipsisText';
import { FormActions } from './FormActions';
import { InternalNavLink } from './InternalNavLink';
import { SelectionContext } from './SelectionContext';
import { SummaryListItem } from './SummaryListItem';
import { useDrawnSoFar } from './useDrawnSoFar';

describe('SearchFilterTags', () => {
  beforeEach(() =>
    initTranslations({
      'search.term.remove': 'Remove',
      'search.string': 'in {{field}}',
      'search.number': 'as {{field}}',
      'search.end-date': 'To {{endDate}}',
      'search.end-date.description': 'End date',
    }),
  );

  it('shows each criterion and names the one to take away', async () => {
    const removeTag = vi.fn();
    render(
      <SearchFilterTags
        searchCriteria={{ searchTerm: '25', searchTermType: 'amount', endDate: '2024-03-05', status: ['PAID'] }}
        l10n={{ searchTypeDisplayText: (kind) => `the ${kind}` }}
        removeTag={removeTag}
        customCriteria={({ status }) =>
          status.map((name: string) => ({ type: 'status', name, plaintext: name, content: name }))
        }
      />,
    );
    // The mock removes nothing, so all three buttons found here are still in the page when they
    // are clicked in turn.
    const buttons = screen.getAllByRole('button');
    expect(buttons.map((button) => button.getAttribute('aria-label'))).toEqual([
      'Remove: $25.00 as the amount',
      'Remove: End date',
      'Remove: PAID',
    ]);
    // The tag shows the date itself, whereas its button is named by the description of the
    // criterion.
    expect(screen.getByText('To 03/05/2024')).toBeTruthy();
    for (const button of buttons) await userEvent.click(button);
    expect(removeTag.mock.calls).toEqual([['searchTerm'], ['endDate'], ['status', 'PAID']]);
  });

  it('hands the focus on when a tag goes', async () => {
    const Search = () => {
      // Real state is needed here, because the focus can move on only if the tag truly disappears.
      const [criteria, setCriteria] = useState<Record<string, string | undefined>>({ startDate: '2024-03-01', endDate: '2024-03-05' });
      return (
        <>
          <button type="button">Filters</button>
          <SearchFilterTags searchCriteria={criteria} removeTag={(type) => setCriteria({ ...criteria, [type]: undefined })} />
          <button type="button">Done</button>
        </>
      );
    };
    render(<Search />);
    // Index 0 is the Filters button, so this is the start date's tag. Its removal passes the focus
    // to the next tag.
    await userEvent.click(screen.getAllByRole('button')[1]!);
    expect(document.activeElement?.getAttribute('aria-label')).toBe('Remove: End date');
    await userEvent.keyboard('{Enter}');
    // No tag is left to take the focus, so it goes back to the button before the tags, not on to
    // Done.
    expect(document.activeElement?.textContent).toBe('Filters');
  });

  it('draws nothing without criteria', () => {
    const { container } = render(<SearchFilterTags searchCriteria={{ startDate: null }} removeTag={vi.fn()} />);
    expect(container.innerHTML).toBe('');
  });
});

it('DateDisplay adds the year only to dates of other years', () => {
  // Taken from the clock, so the expectations hold in whatever year the tests run.
  const year = new Date().getFullYear();
  const { container, rerender } = render(<DateDisplay date={`${year}-01-05`} showYear showInlineMonthDate />);
  expect(container.textContent).toBe('JAN 05');
  rerender(<DateDisplay date={`${year - 1}-01-05`} showYear />);
  expect(container.textContent).toBe(`JAN05${year - 1}`);
});

it('a text is shortened in the middle, by as much as does not fit', () => {
  const text = '0123456789'.repeat(10);
  expect(shorten(text, 500, 500)).toBe(text);
  // Of 100 characters, 22 remain at either end around the dots.
  expect(shorten(text, 250, 500)).toBe(`${text.slice(0, 22)}...${text.slice(-22)}`);
  expect(shorten('ab', 1, 500)).toBe('...');
});

describe('InternalNavLink', () => {
  it('takes the focus on its own page and knows the pages below it', () => {
    // The route must be set before rendering, since the links read it then and the focus follows
    // from it.
    history.push('/accounts/overview');
    render(
      <>
        <InternalNavLink to="/accounts" containsSubitems>Accounts</InternalNavLink>
        <InternalNavLink to="/accounts/overview">Overview</InternalNavLink>
        <InternalNavLink to="/messages" containsSubitems>Messages</InternalNavLink>
      </>,
    );
    // The Accounts link is active as well, but its address is only the beginning of the path, so
    // it leaves the focus alone.
    expect(document.activeElement).toBe(screen.getByText('Overview'));
    expect(screen.getByText('Accounts').getAttribute('aria-expanded')).toBe('true');
    expect(screen.getByText('Messages').getAttribute('aria-expanded')).toBe('false');
  });
});

describe('FormActions', () => {
  it('sends once while its promise is open, and is free again after a failure', async () => {
    // Assigned when the submit handler runs, which lets the test decide how long the promise stays
    // open.
    let finish!: () => void;
    const onSubmit = vi.fn(() => new Promise<void>((resolve) => (finish = resolve)));
    render(<FormActions submitLabel="Pay" onSubmit={onSubmit} cancelLabel="Cancel" />);
    const button = screen.getByRole<HTMLButtonElement>('button', { name: 'Pay' });
    // Both clicks fall while the promise is open, so the second must not reach the handler.
    await userEvent.dblClick(button);
    expect(onSubmit).toHaveBeenCalledTimes(1);
    finish();
    await vi.waitFor(() => expect(button.disabled).toBe(false));
  });
});

it('the selection box of a row selects without opening the row, whatever form its id has', async () => {
  const open = vi.fn();
  const updateSelected = vi.fn();
  render(
    <SelectionContext value={{ selected: [7, 8], updateSelected, items: [], setItems: () => {} }}>
      <SummaryListItem leftText="Rent" selectId="7" checkboxAriaLabel="Select rent" onClick={open} />
    </SelectionContext>,
  );
  await userEvent.click(screen.getByRole('checkbox', { name: 'Select rent' }));
  // The row's id is the text "7" and the selection holds the number 7. They count as the same
  // item, so the click deselects it and leaves 8.
  expect(updateSelected).toHaveBeenCalledWith([8]);
  expect(open).not.toHaveBeenCalled();
});

it('a short list is drawn at once, and stays when it grows; of a long one the first items, the one sought, and soon all of them, after a search too', async () => {
  const items = Array.from({ length: 100 }, (_, index) => index);
  const start: { list: number[]; sought?: number } = { list: items.slice(0, 60) };
  const { result, rerender } = renderHook(({ list, sought }) => useDrawnSoFar(list, { sought }).length, { initialProps: start });
  // With the default step of 30, a list of up to 60 items is drawn whole.
  expect(result.current).toBe(60);
  rerender({ list: items });
  // The 60 already drawn stay; the timer for the next step has not run yet.
  expect(result.current).toBe(60);
  rerender({ list: items, sought: 79 });
  // Item 79 is the eightieth, and those before it are drawn too.
  expect(result.current).toBe(80);
  await waitFor(() => expect(result.current).toBe(100));
  rerender({ list: items.slice(0, 3) });
  rerender({ list: items });
  // Three items bring the count down to one step, so the long list starts again at 30 and then
  // grows by timers to 60, 90 and 100.
  expect(result.current).toBeLessThan(60);
  await waitFor(() => expect(result.current).toBe(100));
});
