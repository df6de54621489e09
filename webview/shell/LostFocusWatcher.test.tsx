/*
 * Takes away the focused element in several ways and checks where the focus goes on. The watcher
 * acts only after a delay, so the tests wait for the focus to arrive, or long enough to show that
 * it does not.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { LostFocusWatcher } from './LostFocusWatcher';
import { MainContent } from './MainContent';

function Alerts() {
  const [alerts, setAlerts] = useState(['Deposit', 'Low balance']);
  return (
    <>
      <MainContent>
        <h1>Alerts</h1>
        <ul>
          {alerts.map((name) => (
            <li key={name}>
              <button type="button" onClick={() => setAlerts(alerts.filter((other) => other !== name))}>
                Delete {name}
              </button>
            </li>
          ))}
        </ul>
      </MainContent>
      <LostFocusWatcher />
    </>
  );
}

const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));
const focused = () => document.activeElement?.tagName;

// Without Deposit the list still has text, so it is the nearest place left. Once Low balance goes
// too, the list is connected but empty and is passed over for the main element, which still has
// its heading.
test('who deletes a row goes on in the list, and from an emptied list in the page', async () => {
  render(<Alerts />);
  await press('Delete Deposit');
  await vi.waitFor(() => expect(focused()).toBe('UL'));
  await press('Delete Low balance');
  await vi.waitFor(() => expect(focused()).toBe('MAIN'));
});

test('who waits for an answer has not left the button, though browsers take the focus off it meanwhile', async () => {
  render(<Alerts />);
  const button = screen.getByRole<HTMLButtonElement>('button', { name: 'Delete Deposit' });
  button.focus();
  button.blur();
  // Disabled before the watcher's zero-delay check runs, so the blur does not count as leaving and
  // the place is kept. The pause lets that check happen.
  button.disabled = true;
  await new Promise((resolve) => setTimeout(resolve, 10));
  // A disabled button ignores clicks, so it has to be enabled again first.
  button.disabled = false;
  button.click();
  await vi.waitFor(() => expect(focused()).toBe('UL'));
});

test('who has left a field is not taken back when it goes', async () => {
  render(<Alerts />);
  screen.getByRole('button', { name: 'Delete Deposit' }).focus();
  (document.activeElement as HTMLElement).blur();
  await new Promise((resolve) => setTimeout(resolve, 10));
  // Unlike a user's press, click() moves no focus, so the button is not remembered anew.
  screen.getByRole('button', { name: 'Delete Deposit' }).click();
  // Longer than the watcher's 300 ms, so a focus wrongly taken back would show by now.
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect(focused()).toBe('BODY');
});

test('a drawer goes on with its next step, not with its close button', async () => {
  // The focus lock takes elements without a place on the screen for hidden.
  vi.spyOn(Element.prototype, 'getClientRects').mockReturnValue([{}] as unknown as DOMRectList);
  function Steps() {
    const [isReview, setReview] = useState(false);
    return (
      <Drawer isOpen onClose={() => {}}>
        <button type="button">Close</button>
        <section>{isReview ? 'You pay $5.00.' : <button type="button" onClick={() => setReview(true)}>Next</button>}</section>
      </Drawer>
    );
  }
  render(
    <>
      <Steps />
      <LostFocusWatcher />
    </>,
  );
  // The drawer first places the focus itself. Pressing Next before that could mix its move with
  // the watcher's.
  await vi.waitFor(() => expect(document.activeElement?.textContent).toBe('Close'));
  await press('Next');
  // The exact text tells the section from the whole drawer, whose text would include Close as
  // well.
  await vi.waitFor(() => expect(document.activeElement?.textContent).toBe('You pay $5.00.'));
});
