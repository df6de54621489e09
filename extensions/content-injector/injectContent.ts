import { getAccountsState, isOfKind } from '../shared/pageState';
import type { PageChange } from '../shared/pageWatcher';
import { setMarkup } from '../shared/setMarkup';
import type { ContentSettings } from './ContentSettings';
import { appliesTo, type ContentInjectionRule } from './rules';

/** Equal contents get equal marks. */
function markOf(content: string): string {
  let hash = 0;
  for (const character of content) hash = (hash * 31 + character.codePointAt(0)!) % 0xffffffff;
  return `ext${hash}`;
}

function isForAccount({ filter }: ContentSettings): boolean {
  if (!filter?.sourceProductIds) return true;
  const { details } = getAccountsState();
  if (details?.sourceProductId) return isOfKind(details, filter.sourceProductIds);
  console.warn('Extension Error:', new Error('There is no account in view whose product is known.'));
  return false;
}

function createContent(content: string): Element {
  const element = document.createElement('span');
  element.id = markOf(content);
  // The page's policy takes style blocks that carry its nonce.
  setMarkup(element, content.replace(/<style(?=[\s>])/gi, `$& nonce="${window.CSP_NONCE ?? ''}"`));
  return element;
}

/** The application goes on drawing what was there, so it stays in the page, out of sight. */
function cover(element: HTMLElement, content: HTMLElement): void {
  content.style.fontSize = getComputedStyle(element).fontSize;
  content.classList.add('ext-cover');
  element.dataset.extCovered = 'true';
  element.append(content);
}

/** Puts the content of every rule that fits into its place below the changed node, once. */
export function injectContent(rules: ContentInjectionRule[], route: string, { target }: PageChange): void {
  for (const rule of rules) {
    const { path, position, content = '' } = rule.settings ?? {};
    if (!path || !appliesTo(rule, route) || !(target instanceof Element)) continue;
    try {
      const element = target.querySelector<HTMLElement>(path);
      if (!element || element.parentElement?.querySelector(`#${markOf(content)}`) || !isForAccount(rule.settings!)) continue;
      const added = createContent(content) as HTMLElement;
      if (position) element.insertAdjacentElement(position.toLowerCase() as InsertPosition, added);
      else cover(element, added);
    } catch (error) {
      // A path or a position that is none.
      console.warn('Extension Error:', error, rule);
    }
  }
}
