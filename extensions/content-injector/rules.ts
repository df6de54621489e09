/*
 * Merges the bank's texts with the built-in rules and matches a rule's page pattern against the
 * route. The bank's rules come first in the list, which is the order in which injectContent works
 * through it.
 */
import { getState } from '../host-contract';
import { parseL10nSettings } from '../shared/bankTexts';
import type { ContentSettings } from './ContentSettings';
import { defaultRules } from './defaultRules';

export interface ContentInjectionRule {
  key: string;
  settings?: ContentSettings;
}

/** The bank's own rules, and those built in that it has none of its own for. */
export function buildRules(): ContentInjectionRule[] {
  const texts = (getState().l10n as Record<string, object> | undefined)?.ui;
  if (!texts) {
    console.warn('Extensions: The translation store was not found where it is expected.');
    return [];
  }
  const keys = Object.keys(texts).filter((key) => key.startsWith('ext.content.'));
  const own = keys.map((key) => ({ key, settings: parseL10nSettings<ContentSettings>(key) ?? defaultRules[key] }));
  // A key the bank has is left out here even if its text is broken, since the line above has
  // already fallen back to the built-in settings for it.
  const others = Object.entries(defaultRules).filter(([key]) => !keys.includes(key));
  return [...own, ...others.map(([key, settings]) => ({ key, settings }))];
}

export function appliesTo(rule: ContentInjectionRule, route: string): boolean {
  const page = rule.settings?.page;
  if (page === undefined) return false;
  try {
    // The pattern may match anywhere in the route, in either case, unless it has anchors of its
    // own.
    return new RegExp(page, 'i').test(route);
  } catch (error) {
    console.warn('Extensions: Error evaluating page pattern', error, rule);
    return false;
  }
}
