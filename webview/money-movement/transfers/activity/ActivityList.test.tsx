/*
 * Renders the list with undefined and then with false as its rows, as a failed `&&` condition
 * passes them, and expects the empty text.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ActivityList } from './ActivityList';

const list = { isLoading: false, error: undefined, reload: async () => {}, emptyText: 'Nothing yet' };

test.each([[undefined], [false]])('a list without rows says so: %s', (rows) => {
  render(<ActivityList {...list}>{rows}</ActivityList>);
  expect(screen.getByText('Nothing yet')).toBeTruthy();
});
