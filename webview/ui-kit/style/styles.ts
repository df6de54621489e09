import { emotion } from '@/core/theme/emotion';
import type { AppTheme } from '@/core/theme/types';

/** CSS in camel case; selectors and media queries nest. */
export type StyleRecord = Record<string, any>;

export type StyleSource<Props> = StyleRecord | ((props: Props & { theme: AppTheme }) => StyleRecord);

/** Joins class names, leaves out false values and merges generated classes: the last one wins. */
export const cx = (...names: Parameters<typeof emotion.cx>): string => emotion.cx(...names);

export const styleClass = (styles: StyleRecord): string => emotion.css(styles);

export const keyframes = (frames: StyleRecord): string => emotion.keyframes(frames);

export type ClassMap<Styles> = { [Name in keyof Styles]: string };

export function createClassMap<Styles extends Record<string, StyleRecord>>(styles: Styles): ClassMap<Styles> {
  return Object.fromEntries(Object.entries(styles).map(([name, style]) => [name, styleClass(style)])) as ClassMap<Styles>;
}

/** For what takes the focus for the screen reader's sake: nothing there can be pressed. */
export const quietFocus = styleClass({ '&:focus': { outline: 'none' } });
