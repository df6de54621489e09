/*
 * Checks that the widget doesn't stay on a page that has ceased to exist. A fake bank serves a
 * list that the test shortens while its last page is on show, and a money change then makes the
 * widget read again.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import { tellMoneyChange } from '@/core/orders';
import { fakeBank } from '@/core/rest/fakeBank.testSupport';
import { UpcomingTransfersWidget } from './UpcomingTransfersWidget';

/**
 * The fake bank cuts its pages by this size, whatever size the widget asks for.
 */
const PAGE_SIZE = 2;

test('once the transfer that stood alone on the last page has gone, the page before it shows', async () => {
  window.matchMedia = () => ({ matches: false, addEventListener() {}, removeEventListener() {} }) as any;
  givenState(() => ({ systemSettings: {} }));
  // Page 0 holds Rainy Day and Holiday Club, page 1 Iceland alone.
  const waiting = ['Rainy Day', 'Holiday Club', 'Iceland'].map((name, id) => ({ id, amount: 5, destination: { name } }));
  const sent = fakeBank({
    'GET /v4/mm/transfers': () => {
      const number = Number(sent.at(-1)!.params!.page);
      const [totalElements, totalPages] = [waiting.length, Math.ceil(waiting.length / PAGE_SIZE)];
      return {
        content: waiting.slice(number * PAGE_SIZE, (number + 1) * PAGE_SIZE),
        page: { number, size: PAGE_SIZE, totalElements, totalPages },
      };
    },
  });
  render(<UpcomingTransfersWidget />);
  await userEvent.click(await screen.findByRole('button', { name: /2/ }));
  await screen.findByText('Iceland');
  // Two transfers are left, which make one page: page 1 would now be empty.
  waiting.pop();
  await act(async () => tellMoneyChange());
  await screen.findByText('Holiday Club');
  expect(screen.queryByText('Iceland')).toBeNull();
});
