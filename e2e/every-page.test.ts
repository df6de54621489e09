/*
 * Crawls the application from the accounts page: links found on an opened page join the list being
 * walked, until no new kind of link turns up. On each page axe-core, read from disk once and
 * evaluated in the browser, looks for accessibility violations. Faults are collected instead of
 * thrown, so one run can name several failing pages.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { useBrowser } from './support/browser';

const open = useBrowser();
const axe = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8');

/** Where the links in view lead inside the application; one of those that differ in a number only. */
async function linksOf(page: Page): Promise<Map<string, string>> {
  const addresses = await page.locator('a[href*="#"]').evaluateAll((links) => links.map((link) => new URL((link as HTMLAnchorElement).href).hash));
  // Runs of digits become 1 in the key, so #accounts/1003 and #accounts/1007 share #accounts/1 and
  // the later link wins. An empty hash, # and #main are dropped.
  return new Map(addresses.filter((address) => !/^(#(main)?)?$/.test(address)).map((address) => [address.replace(/\d+/g, '1'), address]));
}

async function seriousFaults(page: Page): Promise<string[]> {
  await page.evaluate(axe);
  return page.evaluate(async () => {
    // What only fades in has too little contrast until it is there.
    const settled = Promise.all(document.getAnimations().map(({ finished }) => finished.catch(() => {})));
    // An endless animation does not finish, so the wait is cut off after half a second.
    await Promise.race([settled, new Promise((resolve) => setTimeout(resolve, 500))]);
    const { violations } = await (window as any).axe.run(document, { resultTypes: ['violations'] });
    return violations
      .filter(({ impact }: any) => ['serious', 'critical'].includes(impact))
      .map(({ id, nodes }: any) => `${id}: ${nodes[0].html.slice(0, 200)} ${nodes[0].any[0]?.message ?? ''}`);
  });
}

test.each([
  ['a household on a phone', { as: 'customer', device: 'phone' }, 25],
  ['a company', { as: 'business', profile: 1, device: 'desktop' }, 25],
] as const)('every page that a link leads to opens for %s, and anybody can use it', async (_, who, least) => {
  const { page } = await open({ ...who, bypassCSP: true });
  await page.getByRole('heading', { name: 'Accounts', level: 1 }).waitFor();
  const menu = page.getByRole('button', { name: 'Menu' });
  if (await menu.isVisible()) await menu.click();
  const found = await linksOf(page);
  const faults: string[] = [];
  // A Map iterator also visits entries added during the loop, so the set below extends the walk.
  // Known kinds are not added again, which lets it end.
  for (const address of found.values()) {
    await page.evaluate((hash) => location.assign(hash), address);
    await page.waitForLoadState('networkidle');
    await page.waitForFunction(() => !document.querySelector('.content-loader, .screen-loading'));
    if (await page.locator('.page-not-found').count()) faults.push(`${address} leads nowhere`);
    faults.push(...(await seriousFaults(page)).map((fault) => `${address} ${fault}`));
    for (const [kind, next] of await linksOf(page)) if (!found.has(kind)) found.set(kind, next);
  }
  expect(faults).toEqual([]);
  // Without a least number, a page that showed hardly any links would pass.
  expect(found.size).toBeGreaterThan(least);
}, 240_000);
