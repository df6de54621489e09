/*
 * Checks that `lazyPage` keeps loaded code for later mounts, and that a failed load reaches the
 * error boundary yet can be tried again. Both tests mount the same `Page` twice, since what it
 * keeps lives in the closure and outlasts the component.
 */
import { render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ErrorBoundary } from '@/ui-kit/overlays/ErrorBoundary';
import { lazyPage } from './lazyPage';

const Greeting = ({ name }: { name: string }) => <p>Hello {name}</p>;

test('the code is fetched once, and shown as soon as it is there', async () => {
  const load = vi.fn(async () => ({ default: Greeting }));
  const Page = lazyPage(load, <p>Wait</p>);
  const { unmount } = render(<Page name="Ada" />);
  expect(screen.getByText('Wait')).toBeTruthy();
  await screen.findByText('Hello Ada');
  unmount();
  render(<Page name="Bo" />);
  // Nothing is awaited here: the second mount has to draw the greeting at once, without the
  // placeholder.
  expect(screen.getByText('Hello Bo')).toBeTruthy();
  expect(load).toHaveBeenCalledOnce();
});

test('code that does not arrive is an error of the page, until it is opened again', async () => {
  // React reports errors caught by a boundary on the console, which would clutter the output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // The first call alone fails; the second mount calls `load` again, because a failure clears
  // `loading` and leaves `Page` unset.
  const load = vi.fn(async () => ({ default: Greeting })).mockRejectedValueOnce(new Error('offline'));
  const Page = lazyPage(load);
  const { unmount } = render(
    <ErrorBoundary fallback={<p>Failed</p>}>
      <Page name="Ada" />
    </ErrorBoundary>,
  );
  await screen.findByText('Failed');
  unmount();
  render(<Page name="Ada" />);
  await screen.findByText('Hello Ada');
});
