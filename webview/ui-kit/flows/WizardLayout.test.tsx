/*
 * Drives the wizard through the props that it gives to the current step, and through its buttons.
 * The test steps record those props in `seen`, so a test can call `next` or `goToStep` directly,
 * also from a render that is already out of date.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, it, vi } from 'vitest';
import { velto } from '@/core/global';
import { WizardLayout } from './WizardLayout';
import type { WizardStepProps } from './wizardStep';

/**
 * `getByRole` throws unless there is exactly one heading, so this also checks that a single step
 * is showing.
 */
const title = () => screen.getByRole('heading').textContent;
let seen: WizardStepProps[] = [];

/**
 * `more` adds further step options. Its button adds the step's own name to the data, which shows
 * later which steps were passed.
 */
const step = (name: string, more = {}) => ({
  title: name,
  ...more,
  render: (props: WizardStepProps) => {
    seen.push(props);
    return (
      <>
        <h2>{name}</h2>
        <button type="button" onClick={() => props.next({ ...props.data, [name]: true })}>
          Continue
        </button>
      </>
    );
  },
});

beforeEach(() => {
  seen = [];
  // jsdom doesn't implement `scrollTo`, so it is replaced with a mock that does nothing.
  vi.spyOn(window, 'scrollTo').mockImplementation(() => undefined);
});

it('takes one step for two "next", also when the second comes late, and hands over the data once', async () => {
  const done = vi.fn();
  render(<WizardLayout steps={[step('Who'), step('What'), step('Review')]} data={{ from: 'home' }} done={done} />);
  const first = seen.at(-1)!;
  // Both calls fall into one batch, before React renders again; the first one wins.
  act(() => {
    first.next({ a: 1 });
    first.next({ a: 2 });
  });
  expect(title()).toBe('What');
  // This `next` belongs to the step already left and must not move the one now showing.
  act(() => first.next({ a: 3 }));
  expect(title()).toBe('What');
  expect(seen.at(-1)!.data).toEqual({ a: 1 });

  const button = screen.getByRole('button', { name: 'Continue' });
  // A `detail` of 2 marks the second click of a double click, which mustn't carry over to the new
  // step.
  fireEvent.click(button, { detail: 2 });
  expect(title()).toBe('What');
  await userEvent.click(button);
  expect(title()).toBe('Review');
  expect(document.activeElement).toBe(screen.getByRole('group', { name: 'Review (Step 3 of 3)' }));
  expect(done).not.toHaveBeenCalled();
  // The promise never settles, so `done` is still under way when the second click arrives.
  done.mockReturnValue(new Promise(() => undefined));
  await userEvent.dblClick(screen.getByRole('button', { name: 'Continue' }));
  // `next` replaces the data as a whole: `from` went with the first `{ a: 1 }`, and the later
  // steps spread what they were given.
  expect(done.mock.calls).toEqual([[{ a: 1, What: true, Review: true }]]);
});

it('leads back to earlier steps only, and nowhere from a locked one', async () => {
  render(
    <WizardLayout
      steps={[step('Who'), step('What'), step('Sent', { preventNavigation: true })]}
      title="Send money"
      onClose={() => undefined}
      done={() => undefined}
    />,
  );
  const nav = (name: RegExp) => screen.getByRole<HTMLButtonElement>('button', { name });
  // A step not yet reached can't be chosen.
  expect(nav(/What/).disabled).toBe(true);
  act(() => seen.at(-1)!.next());
  await userEvent.click(nav(/Who/));
  expect(title()).toBe('Who');
  // Jumps over "What" straight to the locked step, where the way back and the close button are
  // both gone.
  act(() => seen.at(-1)!.goToStep(2));
  expect(nav(/Who/).disabled).toBe(true);
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});

it('keeps the name of the step in the document title', () => {
  document.title = 'Transfers | Fictitious Bank';
  render(<WizardLayout steps={[step('Who'), step('What')]} done={() => undefined} enableDocumentTitleSync />);
  act(() => seen.at(-1)!.next());
  // The part before the bar stays; the part after it gives way to the step.
  expect(document.title).toBe('Transfers | What (Step 2 of 2)');
});

it('keeps the way out in the native app', async () => {
  velto.mobile = 'android';
  const onClose = vi.fn();
  render(<WizardLayout steps={[step('Who')]} title="Send money" onClose={onClose} done={() => undefined} />);
  await userEvent.click(screen.getByRole('button', { name: 'Close' }));
  // `velto` is shared by the tests in this file, so the flag is taken off again.
  delete velto.mobile;
  expect(onClose).toHaveBeenCalledTimes(1);
});
