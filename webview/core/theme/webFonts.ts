import { loadAssets, stylesheetAddresses } from '@/core/extensions/assets';
import { getCompanyAttribute } from '@/core/settings';
import { finishTheme, type PlatformTheme } from '.';

const webFonts: Record<string, string> = {
  SourceSansProRegular: 'Source+Sans+Pro',
  NewsCycleRegular: 'News+Cycle',
  Roboto: 'Roboto:300,400,700',
};
const webFamily = /Source ?Sans ?Pro|News ?Cycle|Roboto/;

/** How long a page keeps back for the letters it will have. */
const PATIENCE = 1_000;
/** On the body as long as it does. */
export const AWAITS_LETTERS = 'awaits-letters';

let isWaiting = false;
let haveArrived = true;

/** Letters of another width move a page that somebody already reads: what comes late shows with the next page. */
export function showLateFonts(): void {
  if (!isWaiting || !haveArrived) return;
  isWaiting = false;
  document.body.style.fontFamily = '';
}

/** Loads the web fonts that the theme names, from the bank's font service. */
export async function loadThemeFonts(theme: PlatformTheme): Promise<void> {
  const { fontFamily, fontWeightRegular, fontWeightBold } = finishTheme(theme).typography;
  const service = getCompanyAttribute('fonts.service.url', '/fonts');
  const addresses = Object.entries(webFonts)
    .filter(([font]) => fontFamily.includes(font))
    .map(([, query]) => `${service}/css?family=${query}&display=swap`)
    // Loaded a second time, they would make the text flicker.
    .filter((address) => !document.head.querySelector(`link[href="${CSS.escape(address)}"]`));
  if (!addresses.length) return;

  haveArrived = false;
  const { classList, style } = document.body;
  const hurry = setTimeout(() => {
    isWaiting = true;
    style.fontFamily = fontFamily.split(',').filter((family) => !webFamily.test(family)).join();
    classList.remove(AWAITS_LETTERS);
  }, PATIENCE);
  classList.add(AWAITS_LETTERS);
  await loadAssets(stylesheetAddresses(addresses), true);
  const letters = [fontWeightRegular, fontWeightBold].map((weight) => document.fonts?.load(`${weight} 1em ${fontFamily}`));
  // One that is lost leaves the page to the fonts of the device.
  await Promise.allSettled(letters);
  haveArrived = true;
  clearTimeout(hurry);
  classList.remove(AWAITS_LETTERS);
}
