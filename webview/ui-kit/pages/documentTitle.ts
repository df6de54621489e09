import type { NavItem } from '@/core/featureModule';
import { translate } from '@/core/l10n';
import { isMobileBuild } from '@/core/rest';

export function setDocumentTitle(title: string): void {
  document.title = isMobileBuild() ? title : `${translate('launchPage.index.title')} | ${title}`;
}

/** Names the page after the menu entry that leads to it, the most exact one first; without one it names itself, or bears the bank's name. */
export function setDocumentTitleFromNav(items: NavItem[], path: string): void {
  const entry = items.flatMap((item) => [...(item.subitems ?? []), item]).find(({ href }) => path.startsWith(href));
  if (entry) setDocumentTitle(translate(entry.title));
  else if (!isMobileBuild()) document.title = translate('launchPage.index.title');
}
