/*
 * Renders a link, the main region and the announcer together, and reads what the live region says
 * after each step. Fake timers stand in for the announcer's half-second looks, so no test really
 * waits.
 */
import { act, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { history } from '@/core/router';
import { MainContent } from './MainContent';
import { PageAnnouncer } from './PageAnnouncer';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const Page = ({ title }: { title?: string }) => (
  <>
    <a href="#transfers">Transfers</a>
    <MainContent>{title && <h1 tabIndex={-1}>{title}</h1>}</MainContent>
    <PageAnnouncer />
  </>
);

const visit = (path: string) => act(() => history.push(path));
/**
 * One second covers two looks for the heading, and ends before the three seconds after which the
 * text is removed.
 */
const wait = () => act(() => void vi.advanceTimersByTime(1_000));
const said = () => document.querySelector('[aria-live]')?.textContent;

test('a page opened from the menu is named once its heading is there, and not where the page has taken the focus', () => {
  history.replace('/accounts');
  const { rerender } = render(<Page title="Accounts" />);
  wait();
  expect(said()).toBe('');

  // The link lies outside `#main`, so this focus doesn't silence the announcement.
  screen.getByRole('link').focus();
  visit('/transfers');
  rerender(<Page />);
  wait();
  expect(said()).toBe('');
  rerender(<Page title="Transfer money" />);
  wait();
  expect(said()).toBe('Transfer money');

  visit('/messages');
  rerender(<Page title="Messages" />);
  // Here the focus lies within `#main`, which must keep the region empty.
  screen.getByRole('heading').focus();
  wait();
  expect(said()).toBe('');
});
