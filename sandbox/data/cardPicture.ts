/*
 * Draws a bank card as an SVG and returns it as a data URL, from the card's color and masked
 * number and the theme's palette and logo. The logo's markup is read from disk on each call and
 * placed inside the drawing, since an SVG shown as an image can't load other files.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { PlatformTheme } from '../../webview/core/theme/types';
import { sandboxFolder } from '../files';
import type { BankCard } from './cards';

/** What the card looks like in the wallet: the bank's logo on its colors. */
export function pictureOf({ color, maskedCardNumber = '' }: BankCard, { palette, images }: PlatformTheme): string {
  const logo = readFileSync(join(sandboxFolder, String(images?.altLogo)), 'utf8');
  // The theme has to define the card's color with both a main and a dark shade; they are the two
  // ends of the background gradient.
  const { main, dark } = palette![color]!;
  // A number such as *4417 is drawn as four dots and 4417; a card without one gets empty text.
  // Encoding the whole drawing keeps the "#" of its colors from ending the URL.
  return `data:image/svg+xml,${encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" width="238" height="150" viewBox="0 0 320 202">' +
      `<linearGradient id="ground" x2="1" y2="1"><stop stop-color="${main}"/><stop offset="1" stop-color="${dark}"/></linearGradient>` +
      '<clipPath id="card"><rect width="320" height="202" rx="16"/></clipPath><g clip-path="url(#card)">' +
      '<path fill="url(#ground)" d="M0 0h320v202H0z"/>' +
      '<g fill="#fff" fill-opacity=".07"><circle cx="290" cy="30" r="120"/><circle cx="330" cy="170" r="130"/></g></g>' +
      `<g transform="translate(22 22) scale(.75)">${logo}</g>` +
      '<rect x="22" y="86" width="42" height="32" rx="6" fill="#e8cf96"/><path d="M22 102h14m14 0h14M36 86v32m14-32v32" stroke="#9c8149"/>' +
      `<text x="22" y="170" font-family="sans-serif" font-size="26" letter-spacing="1" fill="#fff">${maskedCardNumber.replace('*', '•••• ')}</text></svg>`,
  )}`;
}
