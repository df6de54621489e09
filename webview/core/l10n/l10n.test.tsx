/*
 * Tests the public functions of the text module, its sanitizer and the loading of bundles on
 * demand. The translator keeps its texts in module state and reads the page's address, so both are
 * set anew before each test.
 */
import { act, render, screen } from '@testing-library/react';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { httpClient } from '@/core/rest';
import {
  fetchL10nBundle,
  initTranslations,
  l10nKeyExists,
  namespaceKeys,
  translate,
  translateCode,
  translateWithDefault,
  useL10nBundle,
} from '.';
import { sanitizeHtml } from './sanitize';

/**
 * Holds markup, Markdown and a placeholder of its own, to show that a value is neither escaped nor
 * filled in a second time.
 */
const recipient = 'Joe’s <b>Diner</b> & *Co* {{name}}';

beforeEach(() => {
  // The address goes first: `initTranslations` stores an empty bundle while `translate=false`
  // stands in it, which one test below leaves behind.
  window.history.replaceState(null, '', '/');
  initTranslations({
    greeting: 'Hello {{name}}',
    empty: '',
    'plan: monthly': 'Monthly plan',
  });
});

// Each row wraps its call in a function, because the table is built before `beforeEach` has
// supplied the texts. "Declined" is no loaded bundle, so the colon after it splits nothing.
it.each([
  ['a parameter is no markup', () => translate('greeting', { name: recipient }), `Hello ${recipient}`],
  ['a finished text keeps what stands before its colon', () => translate('Declined: limit reached'), 'Declined: limit reached'],
  ['a finished text stays as it is', () => translate(translate('greeting', { name: recipient })), `Hello ${recipient}`],
  ['a default text', () => translateWithDefault('unknown', '{{count}} paid', { count: 2 }), '2 paid'],
  ['a code without a text reads as words', () => translateCode('status.ON_HOLD', 'ON_HOLD'), 'On hold'],
  ['a name from right to left leaves the text around it in place', () => translate('greeting', { name: 'شركة' }), 'Hello \u2068شركة\u2069'],
  ['a definition without its default', () => translate({ name: 'unknown', bundle: 'ui' }), 'unknown'],
  ['a key that holds a colon', () => translate('plan: monthly'), 'Monthly plan'],
])('%s', (_name, read, expected) => expect(read()).toBe(expected));

// An empty text counts as none, and the prefix "ui:" leads to the same text as the bare key.
it('knows which keys have a text', () => {
  expect(['greeting', 'ui:greeting', 'empty', 'unknown', '', undefined].map(l10nKeyExists)).toEqual([true, true, false, false, false, false]);
});

it('prefixes keys, the results of functions and nested tables', () => {
  const table = namespaceKeys('ui-alerts', { title: 'a', item: (name: string) => `b.${name}`, more: { text: 'c' } });
  expect([table.title, table.item('x'), table.more.text]).toEqual(['ui-alerts:a', 'ui-alerts:b.x', 'ui-alerts:c']);
});

// A refused address costs the link its `href` only; the element and its words stay.
// "#accounts/overview" has no scheme and so passes.
it.each([
  ['<ul><li>a</li></ul><table><tbody><tr><td>b</td></tr></tbody></table>', /^<ul><li>a<\/li><\/ul><table><tbody><tr><td>b/],
  ['<a href="https://example.com">a</a>', /href="https:\/\/example.com"/],
  ['<a href="#accounts/overview">a</a>', /href="#accounts/],
  ['<a href="javascript:alert(1)">a</a>', /^<a>a<\/a>$/],
  ['<a href="data:text/html,x">a</a>', /^<a>a<\/a>$/],
  ['<p>a<input name="password"></p>', /^<p>a<\/p>$/],
  ['<p style="position:fixed">a</p>', /^<p>a<\/p>$/],
])('sanitised: %s', async (markup, expected) => expect(await sanitizeHtml(markup)).toMatch(expected));

it('gives default texts for translate=false', () => {
  // The texts must be added again after the address changes, since the switch takes effect on them
  // when they are stored.
  window.history.replaceState(null, '', '/?translate=false');
  initTranslations({ greeting: 'Hello' });
  expect(translateWithDefault('greeting', 'Hi')).toBe('Hi');
});

describe('bundles on demand', () => {
  it('never hold a screen back for good', async () => {
    // Each bundle is asked for twice before it is given up, so every request has to fail, not just
    // the first.
    vi.spyOn(httpClient, 'get').mockRejectedValue(new Error('offline'));
    const Waiting = () => <p>{useL10nBundle(['ui-a', 'ui-b']) ? 'ready' : 'wait'}</p>;
    render(<Waiting />);
    expect(screen.getByText('wait')).toBeTruthy();
    // Lets the rejected requests settle inside `act`, so that the state change they cause is
    // rendered.
    await act(async () => {});
    expect(await screen.findByText('ready')).toBeTruthy();
  });

  it('refuse the base bundle without a request', async () => {
    const get = vi.spyOn(httpClient, 'get');
    await expect(fetchL10nBundle('ui')).rejects.toThrow('[fetchL10nBundle] Cannot use the bundle `ui`.');
    expect(get).not.toHaveBeenCalled();
  });
});
