/*
 * Checks that the history a component gets from `useHistory` stops navigating once it is
 * unmounted.
 */
import { renderHook } from '@testing-library/react';
import { StrictMode } from 'react';
import { expect, test } from 'vitest';
import { history } from './history';
import { useHistory } from './hooks';

test('a late answer takes nobody away from where they have gone', () => {
  // Strict mode runs the effect's clean-up once after mounting, so the effect must switch
  // navigation on again.
  const { result, unmount } = renderHook(useHistory, { wrapper: StrictMode });
  result.current.push('/transfers');
  expect(result.current.location.pathname).toBe('/transfers');
  unmount();
  history.push('/messages/new');
  result.current.replace('/transfers/done');
  expect(history.location.pathname).toBe('/messages/new');
});
