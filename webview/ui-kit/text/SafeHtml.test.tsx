/*
 * Covers what `SafeHtml` shows while it has no sanitiser: the text without its markup, after a
 * failed load or, for legal texts, at once.
 */
import { render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { SafeHtml } from './SafeHtml';

vi.mock('dompurify', () => {
  throw new Error('offline');
});

it('shows the bare text when the sanitiser cannot be had', async () => {
  const { container } = render(<SafeHtml tag="p" html={'<b onclick="x()">Fees</b> &amp; rates'} />);
  // Before the load fails, the text sits in a hidden span inside the paragraph. The selector
  // therefore matches only the final state.
  await screen.findByText('Fees & rates', { selector: 'p' });
  expect(container.querySelector('b')).toBeNull();
});

it('hides nothing that somebody agrees to, not even until the sanitiser has come', () => {
  const { container } = render(<SafeHtml isLegal html="<b>Terms</b>" />);
  expect(container.innerHTML).toBe('<span>Terms</span>');
});
