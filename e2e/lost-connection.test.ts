/*
 * Puts a proxy between the browser and the bank that lets a payment through but cuts the
 * connection in place of the answer, then checks that the money leaves the account once. The
 * application itself is loaded through the proxy, so its other requests pass unharmed. Balances
 * and the record of requests are read without going through the proxy.
 */
import { createServer, request as ask, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterEach, expect, test } from 'vitest';
import { bankUrl, useBrowser } from './support/browser';

const open = useBrowser();

let proxy: Server | undefined;
afterEach(() => void proxy?.close());

/** Passes everything on to the bank. The answer to what `isLost` names never leaves it: the connection is closed. */
async function startProxy(isLost: (method: string, path: string) => boolean): Promise<string> {
  proxy = createServer((incoming, outgoing) => {
    const { method = 'GET', url = '/', headers } = incoming;
    // The browser names the proxy as host, so the header is replaced by the bank's own host before
    // the request goes on.
    const onward = ask(new URL(url, bankUrl), { method, headers: { ...headers, host: new URL(bankUrl).host } }, (answer) => {
      if (isLost(method, url)) {
        // Unread data would keep 'end' from coming. By that event the bank has given its whole
        // answer, so the payment is decided there before the browser sees the connection close.
        answer.resume().on('end', () => incoming.socket.destroy());
        return;
      }
      outgoing.writeHead(answer.statusCode ?? 502, answer.headers);
      answer.pipe(outgoing);
    });
    onward.on('error', () => outgoing.destroy());
    incoming.pipe(onward);
  });
  // Port 0 lets the system pick a free port, which can be read only after listening has begun.
  await new Promise<void>((resolve) => void proxy!.listen(0, resolve));
  return `http://localhost:${(proxy.address() as AddressInfo).port}`;
}

// Browsers send a request again by themselves when a connection that has served before closes without an answer.
test('a payment that the browser repeats by itself is made once', async () => {
  const address = await startProxy((method, url) => method === 'POST' && /\/mm\/transfers(\?|$)/.test(url));
  const { page, bank } = await open({
    as: 'customer',
    device: 'desktop',
    // Money leaves today also late in the evening.
    before: (control) => control.setSetting('moneyMovement.internal.transfer.cutoff', ''),
  });
  const balance = async () => {
    const answer = await page.request.get('/veltorest/v4/accounts/1001');
    return ((await answer.json()) as { balance: number }).balance;
  };
  const before = await balance();
  await page.goto(`${address}/#transfers/schedule`);
  for (const [field, account] of [[/^From/, /Everyday/], [/^To/, /Rent/]] as const) {
    await page.getByRole('combobox', { name: field }).click();
    await page.getByRole('option', { name: account }).first().click();
  }
  await page.getByRole('textbox', { name: /^Amount/ }).fill('12.34');
  await page.getByRole('button', { name: 'Next', exact: true }).click();
  await page.getByRole('button', { name: 'Submit transfer' }).click();
  await page.getByText(/may have gone through/).first().waitFor();

  // Without a repeat the balance below would be right anyway and prove nothing.
  expect((await bank.requests('POST', '/v3/mm/transfers')).length, 'the browser repeats nothing here').toBeGreaterThan(1);
  expect(before - (await balance())).toBeCloseTo(12.34, 5);
});
