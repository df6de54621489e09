import { act, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { destroyNotifications } from '@/ui-kit/notifications';
import { ExternalTransferDrawer } from './ExternalTransferDrawer';

const address = 'https://partner.example/pay';
const form = { url: address, method: 'POST', fields: { token: 'abc' } };

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('open', () => null);
});
afterEach(() => {
  destroyNotifications();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it.each([
  ['an address can be opened by hand', address, true],
  ['a form’s address is not offered, for alone it signs nobody in', form, false],
])('where the browser blocks the window, %s', (_, redirectUrl, isOffered) => {
  const visit = { redirect: { status: 'ready', redirect: form }, redirectUrl };
  render(<ExternalTransferDrawer done={() => {}} type="p2p" icon={<i />} meta={{ target: 'REDIRECT' }} externalRedirect={visit} />);
  act(() => void vi.advanceTimersByTime(1000));
  const warning = screen.getByRole('alert').textContent;
  expect(warning).toContain('general.redirect.popup-error.text');
  expect(warning?.includes('general.redirect.link.text')).toBe(isOffered);
});
