/*
 * Checks the count kept on a container while placeholders mount and unmount: with two, then one,
 * the sibling below still matches as waiting, and only at zero does it stop, so a plain on/off
 * mark would fail here.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { isAwaited } from './standsAlone';

test('what stands below waits until nothing above it is loading any more', () => {
  const page = (loading: number) => (
    <div>
      <section>{Array.from({ length: loading }, (_, index) => <ListPlaceholder key={index} alone />)}</section>
      <p>Below</p>
    </div>
  );
  const isWaiting = () => screen.getByText('Below').matches(`${isAwaited} ~ *`);
  const { rerender } = render(page(2));
  expect(isWaiting()).toBe(true);
  rerender(page(1));
  expect(isWaiting()).toBe(true);
  rerender(page(0));
  expect(isWaiting()).toBe(false);
});
