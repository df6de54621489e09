/*
 * Presses links in plain markup next to a rendered interceptor and checks who takes them: the
 * browser, the native app or the warning. The markup has to hang in the body while it is pressed,
 * because the interceptor listens there.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import * as bridge from '@/core/bridge';
import { velto } from '@/core/global';
import { LinkInterceptor } from './LinkInterceptor';

afterEach(() => {
  velto.mobile = undefined;
  vi.useRealTimers();
});

/** True when the browser itself would follow the link. */
function press(markup: string, selector = 'a'): boolean {
  const page = document.createElement('div');
  page.innerHTML = markup;
  document.body.append(page);
  // fireEvent returns false when a listener has called preventDefault, which is how the
  // interceptor keeps a link from the browser.
  const isLeftToBrowser = fireEvent.click(page.querySelector(selector)!);
  page.remove();
  return isLeftToBrowser;
}

test.each([
  ['a page of the application', 'android', '<a href="#alerts">x</a>', undefined],
  ['an outside link in a browser', undefined, '<a href="#alerts" class="external">x</a>', undefined],
  ['a new window in the app', 'android', '<a href="http://a.example" target="_blank">x</a>', 'https://a.example'],
  ['bold words in the app', 'ios', '<a href="https://a.example" class="external"><b>x</b></a>', 'https://a.example'],
  ['an outside link in the app', 'ios', '<a href="tel:5550100" class="external">x</a>', 'tel:5550100'],
])('%s', (_name, mobile, markup, opened) => {
  velto.mobile = mobile;
  const request = vi.spyOn(bridge, 'requestNative').mockResolvedValue(undefined);
  render(<LinkInterceptor />);
  // Presses the bold words where a row has them, otherwise the link itself. A row without an
  // `opened` address must be left to the browser.
  expect(press(markup, 'a b, a:not(:has(b))')).toBe(opened === undefined);
  expect(request.mock.calls.map(([, payload]) => (payload as unknown as { url: string }).url)).toEqual(
    opened ? [opened] : [],
  );
});

test('a link that leaves the bank warns first, each time', async () => {
  vi.useFakeTimers();
  const open = vi.spyOn(window, 'open').mockReturnValue(window);
  render(<LinkInterceptor />);
  expect(press('<a class="external-redirect" href="#alerts"><b>x</b></a>', 'b')).toBe(true);
  // The test page has followed it.
  open.mockClear();

  // The second address shows that a warning already answered does not keep the next one from
  // opening.
  for (const address of ['https://a.example', 'https://b.example']) {
    expect(press(`<a class="external-redirect" href="${address}">x</a>`)).toBe(false);
    // One second is within the three of the countdown, so nothing may have opened yet.
    await act(() => vi.advanceTimersByTimeAsync(1000));
    expect(open).not.toHaveBeenCalled();
    fireEvent.click(screen.getByText('general.redirect.confirm'));
    // Five seconds run past the countdown: a timer still going after the confirmation would add a
    // second call to the list.
    await act(() => vi.advanceTimersByTimeAsync(5000));
    expect(open.mock.calls.map(([url]) => url)).toEqual([address]);
    open.mockClear();
  }
});
