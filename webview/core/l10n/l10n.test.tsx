import { act, render, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { httpClient } from '@/core/rest';
import { L10n } from '@/ui-kit/text/L10n';
import {
  defineTexts,
  fetchL10nBundle,
  HtmlL10n,
  initTranslations,
  l10nKeyExists,
  l10nReducer,
  L10nProvider,
  namespaceKeys,
  renderL10nText,
  translate,
  translateCode,
  translateWithDefault,
  useL10n,
  useL10nBundle,
  type L10nText,
} from '.';
import { sanitizeHtml } from './sanitize';

const recipient = 'Joe’s <b>Diner</b> & *Co* {{name}}';

beforeEach(() => {
  window.history.replaceState(null, '', '/');
  initTranslations({
    greeting: 'Hello {{name}}',
    empty: '',
    'greeting.html': '<i>Hello</i> {{name}}',
    'greeting.markdown': '**Hello** {{name}}',
    'plan: monthly': 'Monthly plan',
  });
});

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

it('knows which keys have a text', () => {
  expect(['greeting', 'ui:greeting', 'empty', 'unknown', '', undefined].map(l10nKeyExists)).toEqual([true, true, false, false, false, false]);
});

it('prefixes keys, the results of functions and nested tables', () => {
  const table = namespaceKeys('ui-alerts', { title: 'a', item: (name: string) => `b.${name}`, more: { text: 'c' } });
  expect([table.title, table.item('x'), table.more.text]).toEqual(['ui-alerts:a', 'ui-alerts:b.x', 'ui-alerts:c']);
});

describe('drawn texts', () => {
  const text = (name: string, contentType?: L10nText['contentType']): L10nText => ({ name, value: '', bundle: 'ui', contentType });

  it.each([
    ['plain', text('greeting'), null],
    ['HTML', text('greeting.html', 'html'), 'I'],
    ['Markdown', text('greeting.markdown', 'md'), 'STRONG'],
  ])('%s shows a parameter character by character', async (_name, definition, emphasis) => {
    const { container } = render(<p>{renderL10nText(definition, { name: recipient })}</p>);
    await waitFor(() => expect(container.textContent?.trim()).toBe(`Hello ${recipient}`));
    if (emphasis) await waitFor(() => expect(screen.getByText('Hello').tagName).toBe(emphasis));
    expect(container.querySelector('b, em')).toBeNull();
  });

  it('takes masked account numbers for what they are', () => {
    render(<L10n name="no.key" defaultValue="From *1234 to *5678" />);
    expect(screen.getByText('From *1234 to *5678')).toBeTruthy();
  });

  it('opens web links in a new window and drops addresses of other kinds', async () => {
    render(<L10n name="no.key" defaultValue="[web](https://example.com) [page](#accounts) [bad](javascript:alert)" />);
    const [web, page, bad] = await screen.findAllByText(/^(web|page|bad)$/);
    expect(web?.getAttribute('target')).toBe('_blank');
    expect([page?.getAttribute('href'), page?.getAttribute('target')]).toEqual(['#accounts', null]);
    expect(bad?.getAttribute('href') || null).toBeNull();
  });

  it('draws outside markup without its scripts', async () => {
    const { container } = render(<HtmlL10n tag="div" l10n={'<b onclick="x()">Rates</b><img src=x onerror="x()"><script>x()</script>'} />);
    await screen.findByText('Rates');
    expect(container.innerHTML).not.toMatch(/x\(\)/);
  });
});

it.each([
  ['<ul><li>a</li></ul><table><tbody><tr><td>b</td></tr></tbody></table>', /^<ul><li>a<\/li><\/ul><table><tbody><tr><td>b/],
  ['<a href="https://example.com">a</a>', /href="https:\/\/example.com"/],
  ['<a href="#accounts/overview">a</a>', /href="#accounts/],
  ['<a href="javascript:alert(1)">a</a>', /^<a>a<\/a>$/],
  ['<a href="data:text/html,x">a</a>', /^<a>a<\/a>$/],
  ['<p>a<input name="password"></p>', /^<p>a<\/p>$/],
  ['<p style="position:fixed">a</p>', /^<p>a<\/p>$/],
])('sanitised: %s', async (markup, expected) => expect(await sanitizeHtml(markup)).toMatch(expected));

it('shows keys in place of texts only for translate=false', () => {
  window.history.replaceState(null, '', '/?translate=False');
  expect(renderL10nText({ name: 'greeting', value: 'Hi', bundle: 'ui' }, { name: 'Ada' })).toBe('Hello Ada');
  window.history.replaceState(null, '', '/?translate=false');
  initTranslations({ greeting: 'Hello' });
  expect(renderL10nText({ name: 'greeting', value: 'Hi', bundle: 'ui' })).toBe('greeting');
  expect(renderL10nText({ name: 'greeting', value: 'Hi', bundle: 'ui-recipients' })).toBe('ui-recipients:greeting');
  expect(translateWithDefault('greeting', 'Hi')).toBe('Hi');
});

describe('bundles on demand', () => {
  const texts = defineTexts({
    title: { name: 'title', value: 'Default title', bundle: 'ui-test' },
    note: { name: 'note', value: 'Default note', bundle: 'ui-test' },
  });

  function Screen() {
    const { t, exists } = useL10n();
    return (
      <>
        <h1>{t(texts.title)}</h1>
        <p>{t(texts.note)}</p>
        {exists(texts.title) && <i>translated</i>}
      </>
    );
  }

  const show = (screenElement: ReactNode) =>
    render(
      <Provider store={createStore(combineReducers({ l10n: l10nReducer }))}>
        <L10nProvider>{screenElement}</L10nProvider>
      </Provider>,
    );

  it('show default texts after a failure, and the next screen asks again', async () => {
    const get = vi.spyOn(httpClient, 'get').mockRejectedValueOnce(new Error('offline'));
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { unmount } = show(<Screen />);
    await screen.findByText('Default title');
    expect(get.mock.calls.map(([path]) => path)).toEqual(['/v4/l10n/bundle/ui-test']);
    unmount();

    get.mockResolvedValueOnce({ data: { title: 'The bank’s title' } });
    show(<Screen />);
    await screen.findByText('The bank’s title');
    expect(screen.getByText('Default note')).toBeTruthy();
    expect(screen.getByText('translated')).toBeTruthy();
    expect(get).toHaveBeenCalledTimes(2);
  });

  it('never hold a screen back for good', async () => {
    vi.spyOn(httpClient, 'get').mockRejectedValue(new Error('offline'));
    const Waiting = () => <p>{useL10nBundle(['ui-a', 'ui-b']) ? 'ready' : 'wait'}</p>;
    render(<Waiting />);
    expect(screen.getByText('wait')).toBeTruthy();
    await act(async () => {});
    expect(await screen.findByText('ready')).toBeTruthy();
  });

  it('refuse the base bundle without a request', async () => {
    const get = vi.spyOn(httpClient, 'get');
    await expect(fetchL10nBundle('ui')).rejects.toThrow('[fetchL10nBundle] Cannot use the bundle `ui`.');
    expect(get).not.toHaveBeenCalled();
  });
});
