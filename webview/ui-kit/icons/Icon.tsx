import type { ComponentType, SVGProps } from 'react';
import { cx, styleClass } from '@/ui-kit/style';

/** Any icon of the stock set or one of the custom icons of this folder. */
export type IconGlyph = ComponentType<SVGProps<SVGSVGElement> & { size?: string | number }>;

/** Names follow the text around the icon: "2x" is twice its size. */
export type IconSize = 'xs' | 'sm' | 'md' | 'lg' | '2x' | '3x' | '4x' | (string & {}) | number;

const sizes: Record<string, string> = {
  xs: '0.75em',
  sm: '0.875em',
  md: '1.25em',
  lg: '1.5em',
  '2x': '2em',
  '3x': '3em',
  '4x': '4em',
};

/** A named size, a number of pixels or a ready CSS size as one CSS size. */
export const iconSize = (size: IconSize): string => (typeof size === 'number' ? `${size / 16}rem` : (sizes[size] ?? size));

export interface IconProps extends Omit<SVGProps<SVGSVGElement>, 'ref'> {
  /** Imported by name, so that a screen loads only what it draws: `import { House } from 'lucide-react'`. */
  icon: IconGlyph;
  size?: IconSize;
  /** Read aloud; without it the icon is decoration and hidden from screen readers. */
  title?: string;
  /** Mirrored, for icons that point the other way. */
  flip?: boolean;
  /** Turns for as long as it shows. */
  spin?: boolean;
}

const base = styleClass({ display: 'inline-block', verticalAlign: '-0.2em', flexShrink: 0 });
const flipped = styleClass({ transform: 'scaleX(-1)' });
const spinning = styleClass({
  '@keyframes velto-icon-spin': { to: { transform: 'rotate(360deg)' } },
  animation: 'velto-icon-spin 1.2s linear infinite',
});

export function Icon({ icon: Glyph, size = 'md', title, flip, spin, className, ...props }: IconProps) {
  const length = iconSize(size);
  const spoken = title || props['aria-label'];
  return (
    <Glyph
      width={length}
      height={length}
      focusable="false"
      {...(spoken ? { role: 'img', 'aria-label': spoken } : { 'aria-hidden': true })}
      {...props}
      className={cx('icon', base, flip && flipped, spin && spinning, className)}
    />
  );
}
