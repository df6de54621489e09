/*
 * Collects named pairs of text and ground colour from a finished theme and returns those whose
 * contrast is too low. Palette groups are paired first, then the component entries with the bank's
 * overrides laid over them. `contrast` judges each pair by the `luminance` of its two colours.
 */
import { parseColor } from './colors';
import type { AppTheme } from './types';

/**
 * Relative luminance from 0 for black to 1 for white. A colour that can't be parsed counts as
 * black.
 */
function luminance(color: string): number {
  const [red = 0, green = 0, blue = 0] = (parseColor(color)?.rgb ?? []).map((part) => {
    const share = part / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(one: string, other: string): number {
  // Sorting makes the order of the arguments irrelevant. Black and white give 1.05 / 0.05 = 21,
  // equal colours 1.
  const [dark = 0, light = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

/** For tests: every text colour of a theme that stands out less than 4.5 to 1 from its ground. */
export function unreadablePairs({ palette, defaultComponentTheme, overrides }: AppTheme): string[] {
  const paper = palette.common.white;
  const page = palette.default.main;
  const pairs: [name: string, text: string, ground: string][] = [['text on the page', palette.default.contrastText, page]];
  for (const group of ['primary', 'secondary', 'callToAction', 'error', 'grey'] as const) {
    const { main, dark, light, contrastText } = palette[group];
    pairs.push(
      [`${group} on paper`, main, paper],
      [`${group} on the page`, main, page],
      [`dark ${group} on the page`, dark, page],
      [`text on ${group}`, contrastText, main],
      [`text on light ${group}`, palette.default.contrastText, light],
    );
  }
  for (const [name, styles] of Object.entries(defaultComponentTheme)) {
    const entry = { ...styles, ...overrides[name] };
    const looks = { '': entry, hover: entry.hover, selected: entry.selected, active: entry.active };
    for (const [state, look] of Object.entries(looks)) {
      // A state without a text colour of its own keeps that of the entry; one without a ground
      // adds no pair.
      const text = look?.textColor ?? entry.textColor;
      if (text && look?.backgroundColor) pairs.push([`${name} ${state}`, text, look.backgroundColor]);
    }
    // Pairs members by name: `headerBackground` would be checked against `headerText`.
    for (const [member, ground] of Object.entries(entry)) {
      const text = member.endsWith('Background') && entry[member.replace(/Background$/, 'Text')];
      if (text) pairs.push([`${member} of ${name}`, text, ground]);
    }
    for (const member of ['activeTextColor', 'errorColor', 'placeholderColor']) {
      if (entry[member]) pairs.push([`${member} of ${name}`, entry[member], entry.activeBackgroundColor ?? entry.backgroundColor]);
    }
  }
  return pairs.filter(([, text, ground]) => contrast(text, ground) < 4.5).map((pair) => pair.join(' '));
}
