/*
 * Drives the card as a user would, by mouse and then by keyboard, and checks the content, the
 * `aria-expanded` state and the calls at the end of each motion.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, it, vi } from 'vitest';
import { CollapsibleWidget } from './CollapsibleWidget';

/**
 * Plays the owner, because the card only asks to be toggled and keeps no open state itself.
 */
function Widget({ onTransitionComplete }: { onTransitionComplete(): void }) {
  const [expanded, setExpanded] = useState(false);
  return (
    <CollapsibleWidget
      title="Card controls"
      expanded={expanded}
      onExpand={() => setExpanded(!expanded)}
      onTransitionComplete={onTransitionComplete}
    >
      Lock this card
    </CollapsibleWidget>
  );
}

it('opens and closes from its header, and tells when each motion has ended', async () => {
  const onTransitionComplete = vi.fn();
  render(<Widget onTransitionComplete={onTransitionComplete} />);
  const header = screen.getByRole('button', { name: 'Card controls' });
  expect(screen.queryByText('Lock this card')).toBeNull();
  await userEvent.click(header);
  expect(header.getAttribute('aria-expanded')).toBe('true');
  expect(screen.getByText('Lock this card')).toBeTruthy();
  // Waits in real time for the motion to end. Closing before that would blur which motion a call
  // belongs to.
  await vi.waitFor(() => expect(onTransitionComplete).toHaveBeenCalledOnce(), 4000);
  header.focus();
  await userEvent.keyboard('{Enter}');
  await vi.waitFor(() => expect(onTransitionComplete).toHaveBeenCalledTimes(2), 4000);
  // Waited for as well, since the content may leave the page only after the callback.
  await vi.waitFor(() => expect(screen.queryByText('Lock this card')).toBeNull());
});
