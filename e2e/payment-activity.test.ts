import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();

const LIST = '/v4/mm/transfers';

badDay(open, 'canceling a series', {
  at: '#money-movement/transfers/4',
  fill: (page) => page.getByRole('button', { name: 'Cancel all' }).click(),
  send: 'Yes, cancel it',
  done: 'All coming payments to Jonas Weber are canceled.',
  movesMoney: true,
});

/** 45 payments of a dollar, page by page. */
const offerPayments = (page: Page) =>
  page.route(`**${LIST}?*`, (route) => {
    const query = new URL(route.request().url()).searchParams;
    const [size, number] = [Number(query.get('pageSize')), Number(query.get('page'))];
    const all = Array.from({ length: 45 }, (_, id) => ({
      id,
      amount: 1,
      status: 'PENDING',
      scheduledDate: id < 40 ? '2024-04-01' : '2025-01-02',
      destination: { id: 'EXTERNAL:7', name: 'A*B*C <b>Diner</b> & Co' },
    }));
    const content = all.slice(size * number, size * (number + 1));
    return route.fulfill({ json: { content, page: { number, size, totalElements: 45, totalPages: Math.ceil(45 / size) } } });
  });

test('the total counts all scheduled payments, whichever page is in view', async () => {
  const { page } = await open({ as: 'customer', before: (bank) => bank.setClock('2024-03-06T21:30:00-05:00') });
  await page.clock.setFixedTime('2024-03-06T21:30:00-05:00');
  const asked: URLSearchParams[] = [];
  await offerPayments(page);
  page.on('request', (request) => request.url().includes(`${LIST}?`) && asked.push(new URL(request.url()).searchParams));
  await page.goto('/#money-movement/transfers');
  await page.getByText('45 scheduled payments: $45.00').waitFor();
  expect([asked[0]?.get('startDate'), asked[0]?.get('status')]).toEqual(['2024-03-06', 'PENDING,UNAPPROVED']);
  expect(await page.getByText('A*B*C <b>Diner</b> & Co').count()).toBe(30);
  await page.getByRole('button', { name: 'Move to page 2' }).click();
  await page.getByRole('heading', { name: '2025' }).waitFor();
  await page.getByText('45 scheduled payments: $45.00').waitFor();

  const term = page.getByRole('combobox');
  await term.fill('25');
  await page.getByRole('option', { name: /\$25\.00/ }).click();
  await expect.poll(() => asked.at(-1)?.get('minAmount')).toBe('25');
  expect([asked.at(-1)?.get('maxAmount'), asked.at(-1)?.get('page')]).toEqual(['25', '0']);
});

test('what a company finds on its tabs, a customer finds in one list', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#money-movement/transfers/direct-deposit', device: 'desktop' });
  await page.getByText('Northern Grid').first().waitFor();
  expect(await page.getByRole('tab').count()).toBe(0);
  expect(await bank.requests('GET', /^\/v3\/mm\/transfers\//)).toEqual([]);
});
