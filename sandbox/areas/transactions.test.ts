// @vitest-environment node
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import type { Bank } from '../bank';
import { startSandbox, visitBank } from '../testClient';

/**
 * One server runs for the whole file, while each test starts with a visit of its own.
 */
let bank: Bank;
let maya: Awaited<ReturnType<typeof visitBank>>;
const list = '/v4/accounts/1001/transactions';

beforeAll(async () => {
  bank = await startSandbox();
});
afterAll(() => bank.close());
beforeEach(async () => {
  maya = await visitBank(bank.url, 'customer');
});

interface Row {
  id: number;
  name: string;
  type: string;
  amount: number;
  balance?: number;
  status: string;
  categories: { id: number; name: string; amount: number }[];
}

/**
 * Collects the rows of all pages by following the next links, and stops at the page that has none.
 */
const readAll = async (query = '') => {
  const rows: Row[] = [];
  let path: string | undefined = `${list}${query}`;
  while (path) {
    const { body } = await maya.get(path);
    rows.push(...body.results);
    // The link is used just as it came, so it must carry the filters and the sorting itself.
    path = body.links.find((link: { rel: string }) => link.rel === 'next')?.href;
  }
  return rows;
};

test('the next links lead through the whole list, and each balance follows from the one before', async () => {
  const rows = await readAll();
  expect(rows.length).toBeGreaterThanOrEqual(70);
  // No id may turn up twice, which would happen if two pages overlapped.
  expect(new Set(rows.map(({ id }) => id)).size).toBe(rows.length);
  const posted = rows.filter(({ status }) => status === 'POSTED');
  // Because of slice(1), posted[index] is the row just above older, that is, the newer one. Its
  // balance already includes its own amount, so undoing that gives the older balance: 500 after a
  // debit of 20 means 520 before.
  posted.slice(1).forEach((older, index) => {
    const { balance, amount, type } = posted[index]!;
    expect(balance! + (type === 'DEBIT' ? amount : -amount)).toBeCloseTo(older.balance!, 2);
  });
});

test('filters hold on later pages too', async () => {
  const rows = await readAll('?type=DEBIT&minAmount=10&maxAmount=100&sort=amount%2Casc');
  expect(rows.length).toBeGreaterThan(25);
  expect(rows.every(({ type, amount }) => type === 'DEBIT' && amount >= 10 && amount <= 100)).toBe(true);
  // Each map makes its own array, so the sort cannot change the rows it is compared with.
  expect(rows.map(({ amount }) => amount)).toEqual(rows.map(({ amount }) => amount).sort((a, b) => a - b));
});

test('a new name leads to the transactions that had the old one, and can be given to them', async () => {
  const [first] = (await readAll('?term=Tidewater&status=POSTED')) as [Row];
  // The answer to the renaming carries the links for finding and changing the others of the old
  // name.
  const { body: saved } = await maya.put(`${list}/${first.id}`, { ...first, name: 'Morning coffee' });
  const href = (rel: string) => saved.links.find((link: { rel: string }) => link.rel === rel).href;
  const { body: matches } = await maya.get(href('renamingMatch'));
  expect(matches.total).toBe(2);
  // Only one of the two matches is named, so the other must keep its old name and stay out of the
  // last search.
  await maya.post(href('renamingApply'), { transactionIds: [matches.results[0].id] });
  expect((await readAll('?description=Morning')).map(({ id }) => id)).toEqual([first.id, matches.results[0].id]);
});

test('a split must add up', async () => {
  // Relies on a sample transaction of 142.37 that is already split in two.
  const [first] = (await readAll('?term=Fairweather&type=DEBIT')) as [Row];
  const [one, two] = first.categories;
  const save = (amounts: string[]) =>
    maya.put(`${list}/${first.id}`, {
      categories: [one, two].map((part, index) => ({ id: part!.id, amount: amounts[index] })),
    });
  // 100 and 42.36 make 142.36, one cent short. The amounts go out as text and come back as
  // numbers.
  expect((await save(['100', '42.36'])).status).toBe(400);
  expect((await save(['100', '42.37'])).body.categories.map(({ amount }: Row) => amount)).toEqual([100, 42.37]);
  expect((await maya.get(`${list}/${first.id}`)).body.categories).toHaveLength(2);
});

test('an export holds what the search found', async () => {
  const { body, headers } = await maya.get(`${list}/export?fileType=CSV&checkNum=1042`);
  expect(headers.get('content-disposition')).toContain('transactions.csv');
  // The check number must have narrowed the export, as the whole list would give far more lines.
  expect(body.split('\r\n')).toHaveLength(2);
  // Every PDF file begins with these characters.
  expect((await maya.get(`${list}/export?fileType=PDF`)).body).toMatch(/^%PDF/);
});
