/*
 * Translates the page's title, takes the main colour of the theme's primary palette and appends
 * both to the head as meta elements. A call adds new elements and leaves any already there
 * untouched.
 */
import { translate } from '@/core/l10n';
import { isMobileBuild } from '@/core/rest';
import { createTheme, type PlatformTheme } from '@/core/theme';

/** Names the page and colours the browser around it. */
export function applyPageMeta(theme: PlatformTheme): void {
  const title = translate('launchPage.index.title');
  const color = createTheme(theme).palette.primary.main;
  const content: Record<string, string> = {
    'application-name': title,
    'apple-mobile-web-app-title': title,
    'theme-color': color,
    'msapplication-TileColor': color,
  };
  document.head.append(
    ...Object.entries(content).map(([name, value]) => Object.assign(document.createElement('meta'), { name, content: value })),
  );
  // In a mobile build the document keeps the title it has.
  if (!isMobileBuild()) document.title = title;
}
