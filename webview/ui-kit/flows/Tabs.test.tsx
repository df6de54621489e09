/*
 * Runs the strip with real key presses and clicks, then with made-up sizes, as jsdom does no
 * layout and can't make tabs overflow by itself.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { Tab } from './Tab';
import { Tabs } from './Tabs';

it('reports a tab pressed by keyboard or pointer, by value or place, and never a disabled one', async () => {
  const onChange = vi.fn();
  const user = userEvent.setup();
  // Text and `false` take no place, but the disabled tab does: "Posted" is 0, "Pending" 1, "Held"
  // 2 and "All" 3.
  render(
    <Tabs selected={0} onChange={onChange}>
      text between
      <Tab label="Posted" />
      <Tab label="Pending" disabled />
      <Tab label="Held" value="held" />
      {false}
      <Tab label="All" />
    </Tabs>,
  );
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('Posted');
  await user.tab();
  await user.keyboard('{Enter}');
  // Focus skips the disabled tab and lands on "Held", which reports its value instead of its
  // place.
  await user.tab();
  await user.keyboard(' ');
  await user.click(screen.getByRole('tab', { name: 'Pending' }));
  await user.click(screen.getByRole('tab', { name: 'All' }));
  expect(onChange.mock.calls).toEqual([[0], ['held'], [3]]);
});

it('scrolls when the tabs do not fit: buttons at both ends, no shared width', () => {
  // Content of 900 in a visible width of 300 counts as overflowing.
  vi.spyOn(HTMLElement.prototype, 'scrollWidth', 'get').mockReturnValue(900);
  vi.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(450);
  vi.spyOn(HTMLElement.prototype, 'clientWidth', 'get').mockReturnValue(300);
  render(
    <Tabs selected="a" fullWidth>
      <Tab label="A" value="a" />
      <Tab label="B" value="b" />
    </Tabs>,
  );
  // The strip stands at its start, so there is nothing to scroll to on the left.
  expect(screen.getByRole<HTMLButtonElement>('button', { name: 'Scroll tab left' }).disabled).toBe(true);
  expect(screen.getByRole<HTMLButtonElement>('button', { name: 'Scroll tab right' }).disabled).toBe(false);
  expect(screen.getByRole('tab', { name: 'A' }).className).not.toContain('full-width');
});
