import { translate } from '@/core/l10n';
import { isMobileBuild } from '@/core/rest';
import { finishTheme, type PlatformTheme } from '.';

/** Names the page and colours the browser around it. */
export function applyPageMeta(theme: PlatformTheme): void {
  const title = translate('launchPage.index.title');
  const color = finishTheme(theme).palette.primary.main;
  const content: Record<string, string> = {
    'application-name': title,
    'apple-mobile-web-app-title': title,
    'theme-color': color,
    'msapplication-TileColor': color,
  };
  // The theme may change at sign-in, and a browser reads only the first element of a name.
  const metaOf = (name: string) => document.head.querySelector(`meta[name="${name}"]`) ?? document.createElement('meta');
  document.head.append(...Object.entries(content).map(([name, value]) => Object.assign(metaOf(name), { name, content: value })));
  if (!isMobileBuild()) document.title = title;
}
