/*
 * Checks how rules are put together from texts and how their content lands in the document. The
 * rules and the account filter read the shared state, which useTexts and the tests write. Texts,
 * accounts and document are reset before each test, so the order of the tests does not matter.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import { velto } from '@/core/global';
import { initTranslations, l10nKeyExists, translate } from '@/core/l10n';
import type { ContentSettings } from './ContentSettings';
import { injectContent } from './injectContent';
import { buildRules } from './rules';

const state = { l10n: {} as Record<string, object>, accounts: {} as object };
/**
 * buildRules finds its keys in state.l10n.ui but hands parseL10nSettings only a key, so the same
 * texts must go to both the translations and the state.
 */
const useTexts = (texts: Record<string, string>) => {
  initTranslations(texts);
  state.l10n = { ui: texts };
};
const body = { target: document.body };
const settingsOf = (key: string) => buildRules().find((rule) => rule.key === key)?.settings;

beforeEach(() => {
  givenState(() => state);
  velto.lib = { translations: { t: translate, exists: l10nKeyExists } };
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  useTexts({});
  state.accounts = {};
  document.body.innerHTML = '';
});

describe('the rules', () => {
  const KEY = 'ext.content.cardview.settings';

  it('of the bank’s texts take the place of those built in; an empty or broken one brings the built-in back', () => {
    const builtIn = settingsOf(KEY);
    expect(builtIn?.position).toBe('beforeEnd');
    expect(buildRules()).toHaveLength(12);
    useTexts({ [KEY]: '{"page": "^messages", "content": "[[ext.content.words]]"}', 'ext.content.words': 'Say "hello"' });
    expect(settingsOf(KEY)).toEqual({ page: '^messages', content: 'Say "hello"' });
    // The text with the words has the prefix too and counts as a rule: 2 of the bank's own and the
    // 11 other built-in ones make 13.
    expect(buildRules()).toHaveLength(13);
    for (const text of ['', '{"page"']) {
      useTexts({ [KEY]: text });
      expect(settingsOf(KEY)).toBe(builtIn);
    }
  });
});

describe('content', () => {
  const rule = (settings: Partial<ContentSettings>) => [
    { key: 'ext.content.test', settings: { page: 'accounts/\\d+$', path: '.place', content: '<b>News</b>', ...settings } },
  ];
  const news = () => document.querySelectorAll('b').length;

  it('goes to its place once, on its pages only', () => {
    const rules = rule({ position: 'beforeEnd' });
    document.body.innerHTML = '<main><p class="place">Old</p></main>';
    injectContent(rules, 'accounts/7/manage', body);
    expect(news()).toBe(0);
    injectContent(rules, 'accounts/7', body);
    // The second call finds the id made from the content beside the place and adds nothing.
    injectContent(rules, 'accounts/7', body);
    expect(document.querySelector('.place')?.textContent).toBe('OldNews');
  });

  it('is for accounts of its kind', () => {
    const rules = rule({ position: 'afterend', filter: { sourceProductIds: ['MTG'] } });
    document.body.innerHTML = '<main><p class="place"></p></main>';
    // Each round first checks that the one before added nothing. LNMTG merely contains MTG and
    // fails; MTG30 begins with it and passes, which the check after the loop sees.
    for (const details of [undefined, {}, { sourceProductId: 'LNMTG' }, { sourceProductId: 'MTG30' }]) {
      expect(news()).toBe(0);
      state.accounts = { details };
      injectContent(rules, 'accounts/7', body);
    }
    expect(news()).toBe(1);
  });

  it('that replaces what is there leaves it to the application, which goes on changing it', () => {
    document.body.innerHTML = '<main><p class="place"><i>Old</i></p></main>';
    const old = document.querySelector('i')!;
    injectContent(rule({}), 'accounts/7', body);
    injectContent(rule({}), 'accounts/7', body);
    expect(news()).toBe(1);
    // Without a position the content is appended to the place, and the old node keeps its parent.
    expect(old.parentElement?.matches('.place[data-ext-covered]')).toBe(true);
  });

  it('with a broken page, path or position keeps no other back', () => {
    // The first three fail in turn in the RegExp, in querySelector and in insertAdjacentElement.
    // The third fails before its content is in the document, so no mark keeps the fourth out.
    const rules = [{ page: '(' }, { path: '<' }, { position: 'above' }, { position: 'beforebegin' }].flatMap(rule);
    document.body.innerHTML = '<main><p class="place"></p></main>';
    injectContent(rules, 'accounts/7', body);
    expect(news()).toBe(1);
  });
});
