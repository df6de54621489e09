/*
 * Checks what localised texts look like once drawn: definitions through `renderL10nText`, single
 * texts through `L10n` and `HtmlL10n`, and bundles that load on demand through `L10nProvider`. The
 * page's address and the dictionary are shared, so both are set anew before each test. Only the
 * last group needs a store and a replaced `httpClient.get`, because its bundle is not in that
 * dictionary.
 */
import { render, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { defineTexts, initTranslations, l10nReducer, type L10nText } from '@/core/l10n';
import { httpClient } from '@/core/rest';
import { HtmlL10n } from './HtmlL10n';
import { L10n } from './L10n';
import { L10nProvider, useL10n } from './L10nProvider';
import { renderL10nText } from './renderL10nText';

/**
 * Holds tags, an ampersand, Markdown emphasis and a placeholder at once, so a parameter that gets
 * parsed on its way changes the text or adds an element.
 */
const recipient = 'Joe’s <b>Diner</b> & *Co* {{name}}';

beforeEach(() => {
  // The `translate` switch stands in the address; left there by one test, it would turn the next
  // one's texts into keys.
  window.history.replaceState(null, '', '/');
  initTranslations({
    greeting: 'Hello {{name}}',
    'greeting.html': '<i>Hello</i> {{name}}',
    'greeting.markdown': '**Hello** {{name}}',
  });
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
    // A parsed `recipient` would leave a `b` or an `em`. The texts themselves use `i` and
    // `strong`, so a match here can only come from the parameter.
    expect(container.querySelector('b, em')).toBeNull();
  });

  it('takes masked account numbers for what they are', () => {
    render(<L10n name="no.key" defaultValue="From *1234 to *5678" />);
    // Emphasis between the two asterisks would split the sentence over several elements, and no
    // single one would match.
    expect(screen.getByText('From *1234 to *5678')).toBeTruthy();
  });

  it('opens web links in a new window and drops addresses of other kinds', async () => {
    render(<L10n name="no.key" defaultValue="[web](https://example.com) [page](#accounts) [bad](javascript:alert)" />);
    const [web, page, bad] = await screen.findAllByText(/^(web|page|bad)$/);
    expect(web?.getAttribute('target')).toBe('_blank');
    expect([page?.getAttribute('href'), page?.getAttribute('target')]).toEqual(['#accounts', null]);
    // The `||` accepts a missing `href` as well as an empty one.
    expect(bad?.getAttribute('href') || null).toBeNull();
  });

  it('draws outside markup without its scripts', async () => {
    const { container } = render(<HtmlL10n tag="div" l10n={'<b onclick="x()">Rates</b><img src=x onerror="x()"><script>x()</script>'} />);
    // Without this wait the check below could pass on a container that is still empty.
    await screen.findByText('Rates');
    expect(container.innerHTML).not.toMatch(/x\(\)/);
  });
});

it('shows keys in place of texts only for translate=false', () => {
  // The switch is compared by case: `False` leaves the texts on.
  window.history.replaceState(null, '', '/?translate=False');
  expect(renderL10nText({ name: 'greeting', value: 'Hi', bundle: 'ui' }, { name: 'Ada' })).toBe('Hello Ada');
  window.history.replaceState(null, '', '/?translate=false');
  // The key has a text here, so seeing the key below is the work of the switch and not of a
  // missing entry.
  initTranslations({ greeting: 'Hello' });
  expect(renderL10nText({ name: 'greeting', value: 'Hi', bundle: 'ui' })).toBe('greeting');
  expect(renderL10nText({ name: 'greeting', value: 'Hi', bundle: 'ui-recipients' })).toBe('ui-recipients:greeting');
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

  // Each call makes a new store, so the second screen gets nothing from the first one's state.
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
    // Two texts and an `exists` of the same bundle make one request.
    expect(get.mock.calls.map(([path]) => path)).toEqual(['/v4/l10n/bundle/ui-test']);
    unmount();

    // The answer has no `note`, which therefore keeps its default beside the translated title.
    get.mockResolvedValueOnce({ data: { title: 'The bank’s title' } });
    show(<Screen />);
    await screen.findByText('The bank’s title');
    expect(screen.getByText('Default note')).toBeTruthy();
    expect(screen.getByText('translated')).toBeTruthy();
    expect(get).toHaveBeenCalledTimes(2);
  });
});
