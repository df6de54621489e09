/*
 * Checks the two ways an address can leave the page. In a browser `window.open` is mocked, so its
 * calls show what would have opened; in the app the stubbed `Android` object receives a JSON text
 * instead, and no window may open.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { velto } from '@/core/global';
import { openExternalUrl, openFile, openLink } from './openExternal';

const phone = 'Mozilla/5.0 (Linux; Android 14) Mobile';
const opened = { opener: window as Window | null };

beforeEach(() => {
  // `openWindow` clears `opener` on this one shared object; without the reset, a later check for
  // null could pass on an earlier test's result.
  opened.opener = window;
  vi.spyOn(window, 'open').mockReturnValue(opened as unknown as Window);
});

afterEach(() => {
  delete velto.mobile;
});

// An undefined third value marks an address that must be refused: the call gives false and no
// window opens. `tel:5551234` is refused as an outside page but passes as a link.
it.each<[string, typeof openLink, string | undefined]>([
  ['http://shop.example/x', openExternalUrl, 'https://shop.example/x'],
  ['/terms', openExternalUrl, '/terms'],
  ['javascript:alert(1)', openExternalUrl, undefined],
  [' java\nscript:alert(1)', openLink, undefined],
  ['data:text/html,x', openLink, undefined],
  ['tel:5551234', openExternalUrl, undefined],
  ['tel:5551234', openLink, 'tel:5551234'],
])('%j', (address, open, expected) => {
  expect(open(address)).toBe(expected !== undefined);
  expect(vi.mocked(window.open).mock.calls).toEqual(expected ? [[expected, '_blank']] : []);
  if (expected) expect(opened.opener).toBeNull();
});

it('tells that the browser blocked the window', () => {
  vi.mocked(window.open).mockReturnValue(null);
  expect(openExternalUrl('https://shop.example')).toBe(false);
});

it('leaves addresses and documents to the native app', () => {
  const android = { openUrl: vi.fn(), download: vi.fn() };
  vi.stubGlobal('Android', android);
  velto.mobile = 'android';
  // The refused address never gets as far as the app, which is why `openUrl` has run only once.
  expect([openExternalUrl('https://shop.example'), openExternalUrl('javascript:alert(1)')]).toEqual([true, false]);
  openFile('/v4/edocs/7', 'pdf');
  expect(JSON.parse(android.openUrl.mock.lastCall![0])).toMatchObject({ url: 'https://shop.example' });
  expect(android.openUrl).toHaveBeenCalledOnce();
  expect(JSON.parse(android.download.mock.lastCall![0])).toMatchObject({ url: '/veltorest/v4/edocs/7' });
  expect(window.open).not.toHaveBeenCalled();
});

it('shows only PDF files on a phone', () => {
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(phone);
  // Upper case passes because the extension is lowercased before it is compared.
  expect(openFile('/v4/edocs/7', 'PDF')).toBe(true);
  expect(() => openFile('/v4/export', 'csv')).toThrow(
    'Invalid file extension: csv. Supported mobile file extensions are: pdf',
  );
});
