/*
 * Runs the list functions in sequence on a list where accounts 1 and 2 start hidden and 3 shown,
 * each taking the list that the one before returned.
 */
import { expect, test } from 'vitest';
import type { DisplayPreference } from '@/api/accounts';
import { setFavorite, showAll, toggleHidden, type DisplayList } from './displayList';

const item = (id: number, removedFromAccounts = false): DisplayPreference => ({
  id,
  name: `${id}`,
  group: 'Savings',
  defaultGroup: 'Savings',
  removedFromAccounts,
});
const hidden = ({ items }: DisplayList) => items.filter((one) => one.removedFromAccounts).map(({ id }) => id);
const start: DisplayList = { items: [item(1, true), item(2, true), item(3)] };

test('showing all and back hides the same accounts again, but for a new favourite', () => {
  const all = showAll(start, true);
  expect(hidden(all)).toEqual([]);
  // Showing all has remembered 1 and 2; the new favourite takes 2 out of that memory, so only 1 is
  // hidden again.
  const back = showAll(setFavorite(all, 2, true), false);
  expect(hidden(back)).toEqual([1]);
  expect(back.items[1]?.group).toBe('FAVORITES');
  expect(back.hiddenBefore).toBeUndefined();
});

test('a choice for one account ends the showing of all and keeps the others shown', () => {
  // With all shown, the toggle flips 3 to hidden and drops the memory of 1 and 2, which stay
  // visible.
  const chosen = toggleHidden(showAll(start, true), 3);
  expect(hidden(chosen)).toEqual([3]);
  expect(chosen.hiddenBefore).toBeUndefined();
});

test('a hidden account made a favourite is shown, and stays so in its old group', () => {
  // Removing the star restores the default group alone, not the hidden state.
  const back = setFavorite(setFavorite(start, 1, true), 1, false);
  expect(back.items[0]).toMatchObject({ group: 'Savings', removedFromAccounts: false });
});
