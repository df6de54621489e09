/*
 * Tests the accordion alone and in a group, through what a user can reach: buttons,
 * `aria-expanded` and visible text. The cases cover the accordion that keeps its own state, the
 * one whose owner keeps it, and the group that decides for its items.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { Accordion } from './Accordion';
import { AccordionGroup } from './AccordionGroup';
import { AccordionGroupItem } from './AccordionGroupItem';

const header = (name: string) => screen.getByRole('button', { name });
const isOpen = (name: string) => header(name).getAttribute('aria-expanded') === 'true';

it('opens and closes by keyboard, and leaves the buttons in its header alone', async () => {
  const edit = vi.fn();
  const onChange = vi.fn();
  render(
    <Accordion title="Details" defaultClosed onChange={onChange} additionalActions={<button onClick={edit}>Edit</button>} />,
  );
  // The first stop is the title, which alone is the button here because the header has further
  // actions.
  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  expect(isOpen('Details')).toBe(true);
  await userEvent.keyboard(' ');
  expect(isOpen('Details')).toBe(false);

  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  await userEvent.click(header('Edit'));
  expect(edit).toHaveBeenCalledTimes(2);
  // Both calls come from the title, by Enter and by Space; the two presses of "Edit" add none.
  expect(onChange).toHaveBeenCalledTimes(2);
});

it('waits for its owner when the owner keeps the state', async () => {
  const onChange = vi.fn();
  render(<Accordion title="Details" expanded={false} onChange={onChange} />);
  await userEvent.click(header('Details'));
  // The owner is told the state asked for, `true`, but passes `expanded={false}` still, so the
  // body stays closed.
  expect(onChange).toHaveBeenCalledWith(expect.anything(), true);
  expect(isOpen('Details')).toBe(false);
});

it('keeps one item of a group open, or all of them for good', async () => {
  const group = (isExpandAll: boolean) => (
    <AccordionGroup selected="a" isExpandAll={isExpandAll}>
      <AccordionGroupItem id="a" title="A">
        Text of A
      </AccordionGroupItem>
      <AccordionGroupItem id="b" title="B">
        Text of B
      </AccordionGroupItem>
    </AccordionGroup>
  );
  // Looks for the texts in the document, so a closed item counts as gone only once its content is
  // unmounted.
  const shown = () => ['A', 'B'].filter((name) => screen.queryByText(`Text of ${name}`));
  const { rerender } = render(group(false));
  expect(shown()).toEqual(['A']);
  await userEvent.click(header('B'));
  // The content of A may outlast the click, hence the wait.
  await vi.waitFor(() => expect(shown()).toEqual(['B']));
  rerender(group(true));
  expect(shown()).toEqual(['A', 'B']);
  expect(screen.queryByRole('button')).toBeNull();
  // The group doesn't go back to B, nor to its `selected` item A: all items end up closed.
  rerender(group(false));
  await vi.waitFor(() => expect(shown()).toEqual([]));
});
