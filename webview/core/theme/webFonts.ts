import { loadAssets, stylesheetAddresses } from '@/core/extensions/assets';
import { getCompanyAttribute } from '@/core/settings';
import { finishTheme, type PlatformTheme } from '.';

const fontQueries: Record<string, string> = {
  SourceSansProRegular: 'family=Source+Sans+Pro&display=swap',
  NewsCycleRegular: 'family=News+Cycle&display=swap',
  Roboto: 'family=Roboto:300,400,700&display=swap',
};

/** Loads the web fonts that the theme names, from the bank's font service. */
export function loadThemeFonts(theme: PlatformTheme): Promise<void> {
  const families = finishTheme(theme).typography.fontFamily ?? '';
  const service = getCompanyAttribute('fonts.service.url', '/fonts');
  const addresses = Object.entries(fontQueries)
    .filter(([font]) => families.includes(font))
    .map(([, query]) => `${service}/css?${query}`)
    // Loaded a second time, they would make the text flicker.
    .filter((address) => !document.head.querySelector(`link[href="${CSS.escape(address)}"]`));
  return loadAssets(stylesheetAddresses(addresses), true);
}
