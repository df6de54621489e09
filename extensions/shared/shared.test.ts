/*
 * Tests two shared helpers: the watcher that patches the application's pages, and the bank's texts
 * that refer to one another. The watcher tests drive a real event service and a real document, so
 * a change of the page and a told navigation reach the rule as they would in use. The text tests
 * fill the translator with small entries and count warnings as well as results. The modules under
 * test are imported inside each test, after the setup has run.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { EventService } from '@/core/events';
import { velto } from '@/core/global';
import { addTranslations, initTranslations } from '@/core/l10n/translator';
import { l10nKeyExists, translate } from '@/core/l10n';

/**
 * Mutation observers report in a microtask, so a timer's turn is late enough for their callbacks
 * to have run.
 */
const nextTurn = () => new Promise((resolve) => setTimeout(resolve));

describe('a rule that changes pages', () => {
  const rule = {
    eventName: 'Badge',
    callOncePerPage: false,
    isTargetPage: vi.fn((route: string) => route === 'accounts/overview'),
    // The second half turns false once the mark is in. Without it, the inserted element would
    // itself be a change that calls for another insertion.
    filter: () => Boolean(document.querySelector('.accounts')) && !document.querySelector('.added'),
    eventCallback: vi.fn(() => document.querySelector('.accounts')!.insertAdjacentHTML('beforeend', '<b class="added"></b>')),
  };
  let events: EventService;
  let registrations: number;

  beforeEach(() => {
    // The watcher keeps its last route and its registered flag in the module. A fresh module per
    // test is needed, or the second test's registration would return at once.
    vi.resetModules();
    document.body.innerHTML = '';
    events = new EventService();
    registrations = 0;
    // Runs `init` immediately, so the rule is already listening when `registerPageWatcher`
    // returns.
    velto.registerExtension = ({ init }) => {
      registrations += 1;
      init!({ eventService: events } as never, () => {});
    };
  });

  it('waits for its page, also for one drawn before or after the navigation is told, and adds its mark once', async () => {
    const { registerPageWatcher } = await import('./pageWatcher');
    registerPageWatcher(rule);
    registerPageWatcher(rule);
    expect(registrations).toBe(1);

    document.body.innerHTML = '<p class="accounts"></p>';
    await nextTurn();
    expect(document.querySelector('.added')).toBeNull();

    // The page was drawn before this event, so no further mutation will come: the mark must be
    // there as soon as the dispatch returns.
    events.dispatchEvent('navigation', 'accounts/overview');
    expect(document.querySelectorAll('.added')).toHaveLength(1);

    events.dispatchEvent('navigation', 'messages');
    document.body.innerHTML = '<p class="accounts"></p>';
    await nextTurn();
    expect(document.querySelector('.added')).toBeNull();

    // The reverse order: the navigation finds an empty body and the filter refuses, then the
    // drawing sets the observer off. The second turn gives the rule's own insertion the chance to
    // be answered, which must not add another mark.
    document.body.innerHTML = '';
    events.dispatchEvent('navigation', 'accounts/overview');
    document.body.innerHTML = '<p class="accounts"></p>';
    await nextTurn();
    await nextTurn();
    expect(document.querySelectorAll('.added')).toHaveLength(1);
    expect(rule.isTargetPage).toHaveBeenCalledWith('messages', true);
  });

  it('acts at once on a page that is in view when the bundle comes late', async () => {
    const { registerPageWatcher } = await import('./pageWatcher');
    document.body.innerHTML = '<p class="accounts"></p>';
    // With a route given, the rule is applied during registration, so no turn is awaited here.
    registerPageWatcher(rule, 'accounts/overview');
    expect(document.querySelectorAll('.added')).toHaveLength(1);
  });
});

describe('texts that hold others', () => {
  beforeEach(() => {
    velto.lib = { translations: { t: translate, exists: l10nKeyExists } };
    // In `a.settings`, `[[b]]` becomes a sentence whose quotation marks were escaped when `c` went
    // into `b` and are not escaped twice, while `[[ids]]` begins with a bracket and goes in as raw
    // JSON.
    initTranslations({
      'a.settings': '{\n  "path": ".main",\n  "content": "[[b]]",\n  "filter": [[ids]]\n}',
      'b': 'Call us: [[c]]',
      'c': 'the "green" line',
      'ids': '["LOAN"]',
      'loop': 'round [[loop2]]',
      'loop2': 'and [[loop]]',
      'empty.settings': '',
      'broken.settings': '{"page"',
      'broken.other': '{"page"',
    });
    addTranslations('ui-quorvan', { title: 'Insights' });
  });

  it.each([
    ['a.settings', { path: '.main', content: 'Call us: the "green" line', filter: ['LOAN'] }, 0],
    ['empty.settings', undefined, 0],
    ['broken.settings', undefined, 1],
    ['broken.other', undefined, 0],
    ['missing', undefined, 1],
  ])('settings of "%s"', async (key, settings, warnings) => {
    const { parseL10nSettings } = await import('./bankTexts');
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    expect(parseL10nSettings(key)).toEqual(settings);
    expect(warn).toHaveBeenCalledTimes(warnings);
  });

  // `loop` opens `loop2`, which names `loop` again; that inner reference is already on the path
  // and yields nothing, leaving "round and ".
  it('a missing text gives its default, and texts that lead back to each other come to an end', async () => {
    const { resolveL10nValue } = await import('./bankTexts');
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    expect(resolveL10nValue('ui-quorvan:title', 'no')).toBe('Insights');
    expect(resolveL10nValue('ui-quorvan:other', 'Default')).toBe('Default');
    expect(resolveL10nValue('loop')).toBe('round and ');
  });
});
