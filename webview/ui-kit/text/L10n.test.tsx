/*
 * Renders `L10n` with parameters that contain Markdown signs and expects those signs to come out
 * as ordinary characters, while the Markdown of the text around them still takes effect.
 */
import { render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { L10n } from './L10n';

it.each([
  ['Sent to **`{{to}}`**.', '****1234', 'Sent to ****1234.', 'code'],
  ['Sent to `{{to}}`.', 'a`b*c*', 'Sent to a`b*c*.', 'code'],
  ['Sent to **{{to}}**.', '****1234', 'Sent to ****1234.', 'strong'],
])('%s with %s', async (defaultValue, to, expected, tag) => {
  const { container } = render(<L10n name="no.such.text" defaultValue={defaultValue} params={{ to }} />);
  // The renderer is imported lazily, and its fallback shows the raw text. Waiting for the tag
  // keeps the next check from reading that fallback.
  await vi.waitUntil(() => container.querySelector(tag), 10_000);
  expect(container.textContent).toBe(expected);
});

it('shows a finished text, which may hold a name, character by character', () => {
  render(<L10n name="Pay A*B*C* and [Click](https://example.com)?" />);
  expect(screen.getByText('Pay A*B*C* and [Click](https://example.com)?')).toBeTruthy();
});
