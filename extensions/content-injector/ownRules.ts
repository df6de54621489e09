/*
 * Turns the bank's texts under the ext.content. prefix into rules and tells whether a rule fits a
 * route. A text that gives no settings still yields a rule, which appliesTo then turns down for
 * want of a page.
 */
import { getState } from '@/core/global';
import { parseL10nSettings } from '../shared/bankTexts';
import type { ContentSettings } from './ContentSettings';

export interface ContentInjectionRule {
  key: string;
  settings?: ContentSettings;
}

/** The rules of the bank's own texts; none at all where the texts can't be found. */
export function readOwnRules(): ContentInjectionRule[] | undefined {
  // A missing store gives undefined, a store without such texts an empty list.
  const texts = (getState().l10n as Record<string, object> | undefined)?.ui;
  if (!texts) {
    console.warn('Extensions: The translation store was not found where it is expected.');
    return undefined;
  }
  const keys = Object.keys(texts).filter((key) => key.startsWith('ext.content.'));
  return keys.map((key) => ({ key, settings: parseL10nSettings<ContentSettings>(key) }));
}

export function appliesTo(rule: ContentInjectionRule, route: string): boolean {
  const page = rule.settings?.page;
  if (page === undefined) return false;
  try {
    return new RegExp(page, 'i').test(route);
  } catch (error) {
    console.warn('Extensions: Error evaluating page pattern', error, rule);
    return false;
  }
}
