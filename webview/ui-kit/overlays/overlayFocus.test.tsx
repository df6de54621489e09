/*
 * Checks drawers and dialogs together: where the focus goes, what screen readers can reach, when
 * the page scrolls and what Escape closes. The tests render real components, with `Opener` holding
 * the open state, and drive them through `press` and the keyboard. Focus and hiding may change a
 * little after an action, so most expectations are retried with `vi.waitFor` or `focused`. The
 * order of steps within a test matters, as each one starts from the focus the last one left.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { StrictMode, useState, type ReactNode } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import { eventService } from '@/core/events';
import { ConfirmModal } from './ConfirmModal';
import { Drawer } from './Drawer';
import { useDrawerContext } from './DrawerContext';
import { DrawerHeader } from './DrawerHeader';

beforeEach(() => {
  // The focus lock takes elements without a place on the screen for hidden.
  vi.spyOn(Element.prototype, 'getClientRects').mockReturnValue([{}] as unknown as DOMRectList);
});

/**
 * Calls `children` while closed too, so the drawer or dialog inside stays mounted and sees
 * `isOpen` change in both directions.
 */
function Opener({ name, children }: { name: string; children: (close: () => void, isOpen: boolean) => ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <button onClick={() => setIsOpen(true)}>Open {name}</button>
      {children(() => setIsOpen(false), isOpen)}
    </>
  );
}

/**
 * `hidden: true` also finds buttons that are closed off from screen readers, so a press doesn't
 * depend on what an open drawer has hidden.
 */
const press = (name: string) => userEvent.click(screen.getByRole('button', { name, hidden: true }));
/**
 * Goes by the label first and the text second, and retries until the focus has arrived.
 */
const focused = (name: string) =>
  vi.waitFor(() => {
    const { activeElement } = document;
    expect(activeElement?.getAttribute('aria-label') ?? activeElement?.textContent).toBe(name);
  });

/**
 * The second drawer and its opener live inside the first, so closing the second must return the
 * focus into a drawer that is still open.
 */
function TwoDrawers() {
  return (
    <Opener name="first">
      {(closeFirst, isFirstOpen) => (
        <Drawer isOpen={isFirstOpen} onClose={closeFirst} eventName="first">
          <button onClick={closeFirst}>Close first</button>
          <Opener name="second">
            {(closeSecond, isSecondOpen) => (
              <Drawer isOpen={isSecondOpen} onClose={closeSecond}>
                <button onClick={closeSecond}>Close second</button>
                <button>Last</button>
              </Drawer>
            )}
          </Opener>
        </Drawer>
      )}
    </Opener>
  );
}

it('keeps the focus in the upper drawer, gives it back, and lets the page scroll when both are closed', async () => {
  const heard = vi.fn();
  eventService.addEventListener('drawer:first', heard);
  // Strict mode runs effects an extra time on mount in development, so a lock or listener that
  // isn't undone properly would show up here.
  render(<TwoDrawers />, { wrapper: StrictMode });

  await press('Open first');
  await focused('Close first');
  expect(heard).toHaveBeenLastCalledWith({ isOpen: true });
  await press('Open second');
  await focused('Close second');
  await userEvent.tab();
  await focused('Last');
  // 'Last' is the last button of the upper drawer, so Tab has to wrap round to its first one.
  await userEvent.tab();
  await focused('Close second');

  // Enter presses 'Close second', which has the focus from the step before.
  await userEvent.keyboard('{Enter}');
  await focused('Open second');
  // One drawer is still open, so closing the other must not release the page yet.
  expect(document.body.style.overflow).toBe('hidden');
  await press('Close first');
  await focused('Open first');
  expect(document.body.style.overflow).toBe('');
  await vi.waitFor(() => expect(heard).toHaveBeenLastCalledWith({ isOpen: false }));
});

it('leaves to screen readers only what lies above everything that is closed off', async () => {
  const root = document.createElement('div');
  root.id = 'root';
  document.body.append(root);
  render(
    <main>
      <TwoDrawers />
    </main>,
    { container: root },
  );
  // Without `hidden: true` the query skips whatever is closed off from screen readers, so this
  // lists just what they can reach, in document order.
  const readable = () => screen.queryAllByRole('button').map((button) => button.textContent);
  const readsOnly = (...names: string[]) => vi.waitFor(() => expect(readable()).toEqual(names));

  await press('Open first');
  await readsOnly('Close first', 'Open second');
  await press('Open second');
  await readsOnly('Close second', 'Last');
  await press('Close second');
  await readsOnly('Close first', 'Open second');
  // Escape leaves this drawer open, although it has an `onClose`: the same two buttons remain.
  await userEvent.keyboard('{Escape}');
  await readsOnly('Close first', 'Open second');
  await press('Close first');
  await readsOnly('Open first');
  root.remove();
});

it('leaves the drawer open when Escape closes the dialog above it, and also when pressed again', async () => {
  // A component of its own, because `useDrawerContext` has to be called below the `Drawer` that
  // provides the context.
  function Content() {
    const { labelId } = useDrawerContext();
    return (
      <>
        <DrawerHeader title="Card controls" />
        <output>{labelId}</output>
        <Opener name="question">
          {(close, isOpen) => <ConfirmModal isOpen={isOpen} onClose={close} title="Lock the card?" />}
        </Opener>
      </>
    );
  }
  const onClose = vi.fn();
  render(
    <Drawer isOpen onClose={onClose}>
      <Content />
    </Drawer>,
  );
  // An `output` element has the role 'status', so this compares the heading's id with the
  // `labelId` from the context.
  expect(screen.getByRole('heading', { name: 'Card controls' }).id).toBe(screen.getByRole('status').textContent);
  await focused('Close');
  await press('Open question');
  const question = () => screen.queryByRole('dialog', { name: 'Lock the card?' });
  // Waits until the dialog holds the focus, so that Escape is pressed from inside it.
  await vi.waitFor(() => expect(question()?.contains(document.activeElement)).toBe(true));

  await userEvent.keyboard('{Escape}');
  await vi.waitFor(() => expect(question()).toBeNull());
  await focused('Open question');
  // No dialog is above the drawer now, so this second Escape shows that the drawer itself doesn't
  // answer the key.
  await userEvent.keyboard('{Escape}');
  expect(onClose).not.toHaveBeenCalled();
  // The drawer covers the page: behind it nobody could see where the focus is.
  expect(screen.getByRole('dialog', { name: 'Card controls' }).contains(document.activeElement)).toBe(true);

  await press('Close');
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('lets the focus go while another trap needs it', async () => {
  function Content() {
    const { setFocusTrapDisable } = useDrawerContext();
    return (
      <>
        <button onFocus={() => setFocusTrapDisable(false)}>Inside</button>
        <button onClick={() => setFocusTrapDisable(true)}>Let go</button>
      </>
    );
  }
  render(
    <>
      <button>Outside</button>
      <Drawer isOpen>
        <Content />
      </Drawer>
    </>,
  );
  await focused('Inside');
  await press('Let go');
  expect(screen.getByRole('dialog').getAttribute('aria-modal')).toBe('false');
  // With the trap off, the focus may stay outside the drawer. `act` lets React finish the updates
  // that a focus handler causes.
  act(() => screen.getByText('Outside').focus());
  await focused('Outside');
  act(() => screen.getByText('Inside').focus());
  // 'Inside' is the first button in the drawer. With the trap back on, Shift+Tab wraps to 'Let go'
  // instead of reaching 'Outside'.
  await userEvent.tab({ shift: true });
  await focused('Let go');
});

it('gives the focus back also when it is closed while it is still opening', async () => {
  render(
    <Opener name="drawer">
      {(close, isOpen) => (
        <Drawer isOpen={isOpen} onClose={close}>
          <DrawerHeader title="Card controls" />
        </Drawer>
      )}
    </Opener>,
  );
  await press('Open drawer');
  // Pressed without waiting for the focus to enter the drawer, since that gap is what the test is
  // about.
  await press('Close');
  await focused('Open drawer');
});
